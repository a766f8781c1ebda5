/*
 * Gives the armour a low, sad voice that says "guu".
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class RustyArmour
{
    public override Voice Voice { get; } = new(new(96, 1.2, 0.9), "guu", Mood.Sad);
}
