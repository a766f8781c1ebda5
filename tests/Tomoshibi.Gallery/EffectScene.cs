/*
 * Lays out copies of the hit and blessing effects in a grid, each row one effect at five points of
 * its life. A camera draws them into a render texture, which an ordinary gallery page then shows
 * as a picture. Each copy carries a Moment, which on start runs the particle systems below its
 * node forward to its own time.
 */
using Tomoshibi.Content.Visuals;

namespace Tomoshibi.Gallery;

/// <summary>What hits look like, each at five moments side by side: particles are where the time says.</summary>
static class EffectScene
{
    const int Rows = 7;

    static readonly float[] s_moments = [0.04f, 0.10f, 0.20f, 0.34f, 0.52f];

    [Scene("Effects")]
    static IEnumerable<Node> Build()
    {
        // The same size as the box that shows it, so the picture is not stretched.
        var picture = new RenderTexture(1200, 616);
        var nodes = new List<Node>
        {
            new("Camera")
            {
                LocalPosition = new(0, 0, -20),
                Components = { new Camera { Target = picture, Orthographic = true, OrthographicSize = 6, Background = Color.FromHex("#2a2c54") } },
            },
        };
        // The order matters: the longer times below go by position in this joined array.
        var effects = HitEffects.All.Concat(Blessings.All).ToArray();
        for (var i = 0; i < effects.Length; i++)
        {
            for (var moment = 0; moment < s_moments.Length; moment++)
            {
                var effect = effects[i].Copy();
                effect.Get<DestroyAtTime>()?.SetSkipDestroy();
                // Seven effects fill a block of five columns, then the next block starts to the
                // right. Effect 8 at moment 2 is in column 7, row 1, which gives x = 5.75 and y =
                // 2.65.
                effect.LocalPosition = new((i / Rows * s_moments.Length + moment) * 2.3f - 10.35f, 4.35f - i % Rows * 1.7f, 0);
                // From the side, as in a battle, and a little from above.
                effect.LocalRotation = Maths.FromEuler(new(-14, 0, 0)) * Maths.FromEuler(new(0, -90, 0));
                // From the tenth effect on, times are stretched by 1.6, so the last moment is
                // 0.832 instead of 0.52.
                effect.Add(new Moment { Seconds = s_moments[moment] * (i < 9 ? 1 : 1.6f) });
                nodes.Add(effect);
            }
        }

        return [.. nodes, .. Kit.Scene("効果", Kit.Box("Picture", 40, 84, 1200, 616, new RawImage { Texture = picture }))];
    }

    sealed class Moment : Component
    {
        public float Seconds;

        protected override void OnStarted()
        {
            foreach (var particles in Node.GetAllInChildren<ParticleSystem>()) particles.Simulate(Seconds, restart: true);
        }
    }
}
