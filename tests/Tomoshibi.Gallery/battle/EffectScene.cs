/*
 * Lays effects out as still moments in a picture, so that their course can be compared at a
 * glance. The scenes differ in the list they gather; apart from the shapes, they pass it to
 * `Show`, which copies each effect once per moment, films the copies with an orthographic camera
 * into a texture and puts that on the page. `Moment` runs the particles forward to the wanted time
 * when the node starts.
 */
using Tomoshibi.Content;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Visuals;

namespace Tomoshibi.Gallery;

/// <summary>What hits and conditions look like, each at five moments side by side.</summary>
static class EffectScene
{
    /// <summary>
    /// The fewest rows that the picture is laid out for; with more, `Show` widens the view in
    /// proportion.
    /// </summary>
    const int Rows = 7;

    static readonly float[] s_moments = [0.04f, 0.10f, 0.20f, 0.34f, 0.52f];

    [Scene("Effects")]
    static IEnumerable<Node> Build() => Show("効果", [.. HitEffects.All, .. Defences.All]);

    [Scene("Everyday blows")]
    static IEnumerable<Node> BuildBlows() => Show("通常攻撃", [.. Blows.Select(blow => blow.Hit)]);

    [Scene("Critical blows")]
    static IEnumerable<Node> BuildCriticalBlows() => Show("会心", [.. Styles.Select(style => Blow.Of(style, Hues.Light, isCritical: true, isCounter: false).Hit)]);

    /// <summary>
    /// `OfType` also drops the nulls, so blows without a bullet leave no gap.
    /// </summary>
    [Scene("Bullets")]
    static IEnumerable<Node> BuildBullets() => Show("飛び道具", [.. Blows.Select(blow => blow.Bullet).OfType<Node>()]);

    /// <summary>All shapes that a skill's score can name.</summary>
    [Scene("Shapes")]
    static IEnumerable<Node> BuildShapes()
    {
        const int Columns = 10;

        var picture = new RenderTexture(1200, 616);
        yield return new("Camera")
        {
            LocalPosition = new(5.6f, -2.4f, -20),
            Components = { new Camera { Target = picture, Orthographic = true, OrthographicSize = 3.1f, Background = Color.FromHex("#2a2c54") } },
        };
        foreach (var (i, shape) in Enum.GetValues<Shape>().Index())
        {
            // Wide shapes are made smaller so as to fit their cell: a proportion of 2 gives 0.525,
            // while 1 or less keeps 1.05, under the column step of 1.24.
            var look = Layers.Drawn(shape, 1, 1.05f / Math.Max(1, ShapeAtlas.Proportion(shape)), 1, Hues.Light, look => (look.Growth, look.Heat) = (1, 0.5f));
            // Ten to a row: shape 23 stands in column 3 of row 2, at (3.72, -3).
            yield return new($"{shape}")
            {
                LocalPosition = new(i % Columns * 1.24f, i / Columns * -1.5f, 0),
                Components = { new ParticleSystem { Look = look, Materials = [Layers.Material] }, new Moment { Seconds = 0.3f } },
            };
        }

        foreach (var node in Kit.Scene("形", Kit.Box("Picture", 40, 84, 1200, 616, new RawImage { Texture = picture }))) yield return node;
    }

    [Scene("Conditions")]
    static IEnumerable<Node> BuildConditions() => Show("状態", [.. LastingEffects.All.SelectMany(row => new[] { row.effectPrefab, row.effectPrefab2 }).OfType<Node>()], pace: 4);

    /// <summary>
    /// Takes the weapon types strictly between `None` and `Monster`, so the order of that enum
    /// decides which styles appear here.
    /// </summary>
    static IEnumerable<FightingStyle> Styles => Enum.GetValues<WeaponType>()
        .Where(weapon => weapon is > WeaponType.None and < WeaponType.Monster).Select(weapon => new FightingStyle(weapon)).Append(FightingStyle.Witch);

    static IEnumerable<Blow> Blows
    {
        get
        {
            // The tables are set up before the styles and creatures are gone through, and the list
            // is filled at once, so no blow is made later while somebody enumerates.
            MasterDecoder.SetupMaster(ShippedTables.Read());
            return [.. Styles.Select(style => Blow.Of(style, Hues.Light, isCritical: false, isCounter: false)), .. Cast.All.OfType<Creature>().Select(creature => creature.Blow)];
        }
    }

    /// <param name="pace">How far the moments lie apart, for what takes its time.</param>
    static IEnumerable<Node> Show(string title, Node[] effects, float pace = 1)
    {
        // The effects fill two columns, rounded up: 20 effects need 10 rows, 9 still get 7.
        var rows = Math.Max(Rows, (effects.Length + 1) / 2);
        var picture = new RenderTexture(1200, 616);
        var nodes = new List<Node>
        {
            new("Camera")
            {
                LocalPosition = new(0, 0, -20),
                Components = { new Camera { Target = picture, Orthographic = true, OrthographicSize = 6f * rows / Rows, Background = Color.FromHex("#2a2c54") } },
            },
        };
        for (var i = 0; i < effects.Length; i++)
        {
            for (var moment = 0; moment < s_moments.Length; moment++)
            {
                // The changes below go to the copy; the effect itself is shared and must stay as
                // it is.
                var effect = effects[i].Copy();
                effect.Get<DestroyAtTime>()?.SetSkipDestroy();
                effect.Get<SlowMotion>()?.Destroy();
                // Counts down the rows first, then over to the second block of five moments. With
                // 7 rows, effect 8 at moment 1 is in block 1, row 1: x = 6 * 2.3 - 10.35 = 3.45
                // and y = 4.35 - 1.7 = 2.65. The ten columns run from -10.35 to 10.35, even about
                // the middle.
                effect.LocalPosition = new(((i / rows * s_moments.Length + moment) * 2.3f - 10.35f) * rows / Rows, 4.35f * rows / Rows - i % rows * 1.7f, 0);
                // From the side, as in a battle, and a little from above.
                effect.LocalRotation = Maths.FromEuler(new(-14, 0, 0)) * Maths.FromEuler(new(0, -90, 0));
                // A pace of 4 turns the moments 0.04 to 0.52 into 0.16 to 2.08 seconds.
                effect.Add(new Moment { Seconds = s_moments[moment] * pace });
                nodes.Add(effect);
            }
        }

        return [.. nodes, .. Kit.Scene(title, Kit.Box("Picture", 40, 84, 1200, 616, new RawImage { Texture = picture }))];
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
