/*
 * Builds a Blow from effects that the caller chooses, instead of by weapon as Blow.Of does.
 */
using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Motions;

/// <summary>Strikes of those who have no weapon.</summary>
static class CreatureBlows
{
    /// <summary>
    /// Without a bullet, Blow.AddTo starts the sound 4 frames before the hit, but not before frame
    /// 0.
    /// </summary>
    public static Blow Near(string hit, string sound, Color[] light, IEnumerable<(float, ParticleLook)> layers, bool isHeavy = false) =>
        new(Strikes.Of(hit, light, isHeavy, hasFlown: false, layers), sound);

    /// <summary>
    /// The bullet makes Blow.AddTo keep the attacker in place and clear the dash.
    /// </summary>
    public static Blow Far(string hit, string sound, Color[] light, Node bullet, IEnumerable<(float, ParticleLook)> layers) =>
        new(Strikes.Of(hit, light, isCritical: false, hasFlown: true, layers), sound, bullet);
}
