using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

/// <summary>One of the company, whom players can summon and let fight.</summary>
abstract class Comrade(int series, string name) : Traveller(series, name)
{
    /// <summary>The picture that a skill opens with.</summary>
    public abstract PersonInBattle InBattle { get; }

    /// <summary>What their skill's name stands on.</summary>
    public abstract BandSign Band { get; }

    /// <summary>What shines on them at home.</summary>
    public abstract Lamp Lamp { get; }

    /// <summary>What they shout: two for blows, and one for each skill.</summary>
    public abstract string[] Cries { get; }
}
