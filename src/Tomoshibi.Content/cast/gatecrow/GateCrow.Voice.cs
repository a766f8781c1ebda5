/*
 * Sets the crow's voice once for each instance.
 */
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

partial class GateCrow
{
    public override Voice Voice { get; } = new(new(118, 1.12, 0.2), "oya", Mood.Plain);
}
