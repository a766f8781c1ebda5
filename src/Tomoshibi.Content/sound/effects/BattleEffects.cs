/*
 * Renders what is heard on the target of a blow, an element or a change of strength. Each method
 * opens a scene of a fixed length, plays instruments into it at given seconds and finishes it at
 * the level of its kind; the list binds these methods to bundle names and runs none of them. Where
 * chance is used the seed is fixed, so a sound comes out the same whenever it is made.
 */
namespace Tomoshibi.Content.Sounds;

/// <summary>What blows, elements and blessings sound like on whoever gets them. Each element is known with closed eyes.</summary>
static class BattleEffects
{
    // LUFS of the loudest tenth of a second: everyday blows come all the time.
    const double Blow = -14, Element = -12, Change = -18;

    /// <summary>
    /// Names and methods don't always agree: the bundle for ice holds the water drops. Stronger and
    /// Weaker share three pitches and differ only in their order, so rising means gain and falling
    /// means loss.
    /// </summary>
    public static IEnumerable<(string Name, Func<Sound> Make)> All =>
    [
        ("SE_HIT_Cut01", Cut),
        ("SE_HIT_Stab01", Stab),
        ("SE_HIT_Blow01", Strike),
        ("SE_HIT_Spell01", Spell),
        ("SE_HIT_Critical01", Critical),
        ("SE_HIT_Guard01", Guard),
        ("SE_HIT_GuardBreak01", GuardBreak),
        ("SE_HIT_Fire01", Fire),
        ("SE_HIT_Wind01", Wind),
        ("SE_HIT_Ice01", Water),
        ("SE_HIT_Elec01", Lightning),
        ("SE_HIT_Light01", Light),
        ("SE_HIT_Dark01", Dark),
        ("SE_HIT_Stronger01", () => Steps(69, 74, 81)),
        ("SE_HIT_Weaker01", () => Steps(81, 74, 69)),
        ("SE_HIT_Poison01", Poison),
    ];

    static Sound Cut()
    {
        var scene = new Scenery(0.45);
        scene.Play(new Gust(1800, 5200, 2400) { Width = 0.4, Peak = 0.2 }, 0, 60, 0.16, 1);
        // Comes 0.02 seconds after the edge begins, so that the cut is heard first and the body
        // after it.
        scene.Play(Drum.SmallTaiko, 0.02, 60, 0.1, 0.5);
        return scene.Finish(0.5, Blow);
    }

    static Sound Stab()
    {
        var scene = new Scenery(0.35);
        scene.Play(new Gust(3000, 900) { Width = 0.5, Peak = 0.05 }, 0, 60, 0.09, 1);
        scene.Play(Chime.WoodBlock, 0.015, 62, 0.1, 0.5);
        return scene.Finish(0.4, Blow);
    }

    static Sound Strike()
    {
        var scene = new Scenery(0.6);
        scene.Play(Drum.SmallTaiko, 0, 60, 0.2, 1);
        scene.Play(Drum.Taiko, 0, 60, 0.2, 0.6);
        scene.Play(new Gust(2600, 900) { Peak = 0.05 }, 0, 60, 0.1, 1);
        scene.Play(Chime.WoodBlock, 0.005, 74, 0.1, 0.35);
        return scene.Finish(0.5, Blow);
    }

    static Sound Spell()
    {
        var scene = new Scenery(0.7);
        // The last argument places a note, negative to the left and positive to the right. These
        // two lie a little apart, and five semitones from each other.
        scene.Play(Chime.Glass, 0, 93, 0.2, 0.8, -0.2);
        scene.Play(Chime.Glass, 0.03, 98, 0.2, 0.6, 0.2);
        scene.Play(new Gust(4200, 1200) { Peak = 0.05 }, 0, 60, 0.14, 0.8);
        return scene.Finish(0.6, Blow);
    }

    // Lies over the sound of the edge itself.
    static Sound Critical()
    {
        var scene = new Scenery(0.9);
        scene.Play(Drum.Taiko, 0, 60, 0.4, 1);
        scene.Play(Chime.Bell, 0.01, 86, 0.3, 0.5);
        scene.Play(new Gust(5600, 300) { Peak = 0.03, Width = 0.9 }, 0, 60, 0.24, 0.9);
        // Written out and not taken from Blow, so this level stays where it is if Blow is changed.
        return scene.Finish(0.8, -14);
    }

    static Sound Guard()
    {
        var scene = new Scenery(0.5);
        scene.Play(Chime.WoodBlock, 0, 66, 0.1, 1);
        scene.Play(Chime.Bell, 0, 81, 0.1, 0.35);
        return scene.Finish(0.5, Blow);
    }

    static Sound GuardBreak()
    {
        var scene = new Scenery(0.8);
        scene.Play(Drum.SmallTaiko, 0, 60, 0.1, 1);
        // The remainder is taken before the subtraction, so the pitches run 100, 95, 99, 94, 98,
        // 93, 97: splinters that tumble instead of a plain scale. Strength falls from 0.6 to 0.24
        // meanwhile, and the sine scatters them between the sides.
        for (var i = 0; i < 7; i++) scene.Play(Chime.Glass, 0.03 + i * 0.035, 100 - i * 5 % 9, 0.1, 0.6 - i * 0.06, 0.6 * Math.Sin(i * 2.4));
        // 2 dB above an ordinary blow, which makes -12.
        return scene.Finish(0.7, Blow + 2);
    }

    // Flickers over a thump, and the last cracks of the wood.
    static Sound Fire()
    {
        var (scene, random) = (new Scenery(1.1), new Random(2));
        scene.Play(new Gust(300, 1500, 350) { Flickers = 28, Width = 0.9, Peak = 0.25 }, 0, 60, 0.8, 1);
        scene.Play(Drum.Taiko, 0.15, 60, 0.3, 0.8);
        // Cracks begin between 0.25 and 0.8 seconds, at pitches 96 to 105. The arguments draw from
        // the generator in turn, so reordering or adding a draw changes every crack after it.
        for (var i = 0; i < 9; i++)
            scene.Play(Chime.WoodBlock, 0.25 + 0.55 * random.NextDouble(), 96 + random.Next(10), 0.02, 0.05 + 0.08 * random.NextDouble(), random.NextDouble() - 0.5);
        return scene.Finish(0.8, Element);
    }

    // Nine drops, each rising, while the water falls.
    static Sound Water()
    {
        var (scene, random) = (new Scenery(1.1), new Random(4));
        for (var i = 0; i < 9; i++)
        {
            var pitch = 420 + 460 * random.NextDouble();
            // Each drop glides up to 1.9 times its starting pitch, from 420 to 798 for the lowest.
            // They start 0.055 seconds apart, the last at 0.44.
            scene.Play(new Drum { ToneStart = pitch, ToneEnd = pitch * 1.9, ToneDecay = 0.09 }, i * 0.055, 60, 0.1, 0.5 + 0.3 * random.NextDouble(), 0.5 * Math.Sin(i * 2));
        }

        scene.Play(new Gust(2600, 500) { Peak = 0.1 }, 0.05, 60, 0.6, 0.5);
        return scene.Finish(1, Element);
    }

    // From left to right, without any stroke.
    static Sound Wind()
    {
        var scene = new Scenery(1);
        scene.Play(new Gust(500, 2600, 700) { Width = 0.12, Peak = 0.35 }, 0, 60, 0.7, 1, -0.7);
        // The same gust again, 0.12 seconds later on the other side; this delay is what makes the
        // wind seem to pass.
        scene.Play(new Gust(500, 2600, 700) { Width = 0.12, Peak = 0.35 }, 0.12, 60, 0.75, 1, 0.7);
        return scene.Finish(1, Element);
    }

    static Sound Lightning()
    {
        var scene = new Scenery(1);
        scene.Play(new Gust(5200, 900) { Flickers = 60, Width = 0.8, Peak = 0.02 }, 0, 60, 0.1, 1, -0.3);
        // Starts 0.03 seconds after the first crackle ends, so that two discharges are heard, the
        // second one longer.
        scene.Play(new Gust(6000, 400) { Flickers = 45, Width = 0.9, Peak = 0.02 }, 0.13, 60, 0.35, 1, 0.2);
        scene.Play(Drum.Taiko, 0.14, 60, 0.3, 0.6);
        return scene.Finish(1.2, Element);
    }

    static Sound Light()
    {
        var scene = new Scenery(1.4);
        // Later notes of the hook are louder and further right: one at time 2 starts at 0.06
        // seconds with strength 0.62 and pan -0.06.
        foreach (var (time, step) in Scenery.Hook) scene.Play(Chime.Glass, time * 0.03, 86 + step, 0.3, 0.5 + time * 0.06, -0.3 + time * 0.12);
        return scene.Finish(1.4, Element);
    }

    // All light is drawn in; nothing; then two notes that rub.
    static Sound Dark()
    {
        var scene = new Scenery(1.7);
        scene.Play(new Gust(3000, 260) { Peak = 0.95 }, 0, 60, 0.36, 1);
        // The gust ends at 0.36, which leaves 0.06 seconds of nothing before the bells.
        // Lengthening the one or advancing the other closes that gap.
        scene.Play(Chime.Bell, 0.42, 62, 0.8, 0.8);
        scene.Play(Chime.Bell, 0.42, 63, 0.8, 0.6);
        return scene.Finish(0.12, Element);
    }

    static Sound Steps(params int[] pitches)
    {
        var scene = new Scenery(0.8);
        // Notes start 0.07 seconds apart, in the order given.
        for (var i = 0; i < pitches.Length; i++) scene.Play(Pluck.Harp, i * 0.07, pitches[i], 0.3, 0.6);
        return scene.Finish(0.8, Change);
    }

    static Sound Poison()
    {
        var scene = new Scenery(0.9);
        // Odd bubbles come 0.03 seconds late, so the starts are 0, 0.12, 0.18, 0.3 and 0.36: an
        // uneven bubbling. Each glides upwards, and each begins higher than the one before.
        for (var i = 0; i < 5; i++)
            scene.Play(new Drum { ToneStart = 190 + i * 25, ToneEnd = 330 + i * 40, ToneDecay = 0.1 }, i * 0.09 + i % 2 * 0.03, 60, 0.1, 0.6, 0.4 * Math.Sin(i * 2));
        return scene.Finish(0.6, Change);
    }
}
