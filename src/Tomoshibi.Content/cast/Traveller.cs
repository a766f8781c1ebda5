/*
 * Declares inherited members abstract again, so that the compiler makes every concrete traveller
 * name their own home, figure, skills and voice, and none of them silently falls back on what a
 * base class would give.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

/// <summary>One of the people who are on the road together.</summary>
abstract class Traveller(int series, string name) : Human(series, name)
{
    public abstract override AtRest AtRest { get; }

    public abstract override OwnPlace Home { get; }

    public abstract override Person Figure { get; }

    public abstract Bearing Bearing { get; }

    public abstract override string Skill { get; }

    public abstract override string GreatSkill { get; }

    public abstract override Voice Voice { get; }
}
