using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

/// <summary>One of the company, whom players can summon and let fight. They have all that anybody can have.</summary>
abstract class Comrade(int series, string name) : Human(series, name)
{
    public abstract override Portrait AtRest { get; }

    public abstract override OwnPlace Home { get; }

    public abstract override Posture Posture { get; }

    public abstract override Person Figure { get; }

    public abstract override Bearing Bearing { get; }

    public abstract override string Skill { get; }

    public abstract override string GreatSkill { get; }

    public abstract override Voice Voice { get; }

    /// <summary>The picture that a skill opens with.</summary>
    public abstract PersonInBattle InBattle { get; }

    /// <summary>What their skill's name stands on.</summary>
    public abstract BandSign Band { get; }

    /// <summary>What shines on them at home.</summary>
    public abstract Lamp Lamp { get; }

    /// <summary>What they shout: two for blows, and one for each skill.</summary>
    public abstract string[] Cries { get; }
}
