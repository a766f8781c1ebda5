using Tomoshibi.Content.Models;
using Tomoshibi.Content.Motions;

namespace Tomoshibi.Content;

/// <summary>Somebody in a fight who is no human.</summary>
abstract class Creature(int series, string name) : Character(series, name)
{
    public abstract override CreatureBody Body { get; }

    /// <summary>How they strike. Who has no hands throws, spits or shakes something off.</summary>
    public abstract Blow Blow { get; }

    /// <summary>The number of their shadow's model, if it gets up and does something of its own.</summary>
    public virtual int? Shadow => null;
}
