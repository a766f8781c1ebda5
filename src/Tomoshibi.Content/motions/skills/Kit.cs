/*
 * Turns one cue of a skill's score into clips on its timeline. Show finds the place the cue names
 * and asks Effects for one or more nodes with a start and a length; each becomes a
 * SkillEffectAsset at that place. Effects picks a builder by the cue's part and leaves parts it
 * doesn't know to Pictures. Builders read bare numbers from the cue in order, so swapping two such
 * reads swaps their meaning. The hot air material and the table of places are shared by all cues.
 */
using System.Globalization;
using Tomoshibi.Content.Models;
using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;
using static Tomoshibi.UnitMotionTemplate;

namespace Tomoshibi.Content.Motions;

/// <summary>
/// What skills are put together from, besides motions, shots and blows: pictures (see <see cref="Pictures"/>), things that fly, and what
/// happens to the light, the camera and those who look on.
/// </summary>
static class Kit
{
    // Frames.
    const int TintIn = 3, TintOut = 6, FadeTime = 3, ShakeTime = 10;

    /// <summary>
    /// One material for all hot air: changing it at run time changes every shimmer on screen.
    /// </summary>
    static readonly Material s_hotAir = MakeHotAir();

    /// <summary>
    /// The words a cue may use for its place. The message in Show lists these keys, so a new entry
    /// is named there by itself.
    /// </summary>
    static readonly Dictionary<string, (EffectType Type, string Id)> s_places = new()
    {
        ["self"] = (EffectType.Zero, ""), ["weapon"] = (EffectType.Weapon, ""),
        ["targets"] = (EffectType.Targets, ""), ["neighbours"] = (EffectType.InvolvedTargets, ""), ["helped"] = (EffectType.SubTargets, ""),
        ["middle"] = (EffectType.TargetCenter, ""), ["field"] = (EffectType.TargetFieldCenter, ""),
        ["chest"] = On(Anchor.Chest), ["head"] = On(Anchor.Head), ["above"] = On(Anchor.AboveHead),
        ["right"] = On(Anchor.RightHand), ["left"] = On(Anchor.LeftHand), ["hook"] = On(Anchor.Lantern),
    };

    /// <summary>
    /// An iterator, so a fault in the cue is thrown when the caller enumerates the clips, not when
    /// it calls this.
    /// </summary>
    public static IEnumerable<TimelineClip> Show(Cue cue, SkillTimeline timeline)
    {
        var name = cue.Place(PlaceOf(cue.Part));
        if (!s_places.TryGetValue(name, out var place)) throw cue.Fault($"there is no place \"{name}\", but {string.Join(", ", s_places.Keys)}");

        // All clips of a cue share one place. Most parts give a single clip, but a fade that
        // leaves something visible gives two.
        foreach (var (from, frames, effect) in Effects(cue, timeline))
            yield return timeline.Clip(from, frames, new SkillEffectAsset { effect = effect, type = place.Type, id = place.Id });
        // Comes after the builders have read the cue, and runs only if the caller enumerates to
        // the end.
        cue.Finish();
    }

    static IEnumerable<(int From, int Frames, Node Effect)> Effects(Cue cue, SkillTimeline timeline)
    {
        switch (cue.Part)
        {
            case "tint":
                return [Once(cue, 12, Tint)];
            case "shake":
                return [Once(cue, ShakeTime + 2, Shake)];
            case "relax":
                return [Once(cue, 30, static (_, _) => new TLIdleRelax { m_Power = Swell(0.15f, 1) })];
            case "react":
                return [Once(cue, 12, static (_, _) => new TLKnockback { m_KnockbackType = TLKnockback.KnockbackType.Flinch })];
            case "dome":
                return [Once(cue, 40, Dome)];
            case "total":
                return [Once(cue, 2, static (_, _) => new TLTotalDamagePopup())];
            case "caption":
                return [(cue.From, cue.FramesOr(30), Caption())];
            case "fade":
                return Fade(cue, timeline);
            case "fly":
                return [Once(cue, 10, Fly)];
            case "heads":
                return [Once(cue, 30, static (_, _) => new TLTargetsLookAtCamera { m_Power = Swell(0.2f, 1) })];
            case "fog":
                return [Once(cue, 40, Fog)];
            case "heat":
                // Both defaults must agree, or the haze would be timed for another length than its
                // clip.
                return [(cue.From, cue.FramesOr(20), HotAir(cue, cue.FramesOr(20)))];
            case "blur":
                return [Once(cue, 6, static (cue, _) => new RadialBlur { m_Power = cue.Number(0.5f) })];
            case "doors":
                return [(cue.From, cue.FramesOr(30), ShuttingGate.Build(cue.FramesOr(30), shut: (int)cue.Number(15)))];
            case "aura":
                return [Once(cue, 20, static (cue, _) => new AuraEffect { AuraColor = cue.Colors("gold")[0], Weapon = cue.Has("armed"), Body = true })];
            default:
                // A misspelt part lands here too: FramesOf gives it 18 frames, then Pictures.Show
                // throws the fault.
                var frames = cue.FramesOr(Pictures.FramesOf(cue.Part));
                return [(cue.From, frames, Pictures.Show(cue, frames))];
        }
    }

    // The picture bends where its green changes.
    static Material MakeHotAir()
    {
        var air = new Material("GX/HotAir") { MainTexture = Layers.Material.MainTexture };
        air.SetColor("_OutlineColor", new(0, 1, 0));
        return air;
    }

    static (int, int, Node) Once(Cue cue, int frames, Func<Cue, int, Component> make)
    {
        // A length in the cue wins over the default. The lambda below captures the result, so the
        // component is timed for the same length as its clip.
        frames = cue.FramesOr(frames);
        return (cue.From, frames, Holding(cue.Part, () => make(cue, frames)));
    }

    static Node Holding(string name, Func<Component> make) => Templates.Build(() => new(name) { Components = { make() } });

    /// <summary>The name of a companion's skill, at the place where other skills are named.</summary>
    static Node Caption() => Templates.Build(static () =>
    {
        // This same label goes into the ribbon and into TLSetSupportSkillName. It starts empty, so
        // the two must stay one object.
        var name = Theme.Label("", 24, Theme.Cream).Filling();
        var edge = new UINode("Class") { Components = { new SetUnitMasterColor() } }.Add(new Image { Color = Theme.Gold, RaycastTarget = false }).Sized(8, 40).At(Point.Right);
        var ribbon = new UINode("Ribbon").Add(new Image { Color = Color.FromHex("#1c2a68").WithAlpha(0.85f), RaycastTarget = false }).Sized(320, 40).At(Point.TopLeft, 0, -84).With(edge, name);
        var canvas = new UINode("Caption") { Components = { new Canvas(), new TLSetSupportSkillName { m_Text = name } }, Children = { ribbon } };
        return new("caption") { Children = { canvas } };
    });

    /// <summary>One number is how strong it is, two are from where to where it goes.</summary>
    static TLGlobalColor Tint(Cue cue, int frames)
    {
        // -1 stands for a missing second number, because 0 is a real end: ".3 0" fades the tint
        // out.
        var (from, to) = (cue.Number(0.3f), cue.Number(-1));
        // With one number and 12 frames it rises until 0.25, holds until 0.5 and is gone at 1.
        // With two it is a straight line, whose slope is the difference: 0.3 to 1 gives 0.7.
        return new()
        {
            m_TargetColor = cue.Colors("night")[0],
            m_Power = to < 0 ? Swell((float)TintIn / frames, from, 1 - (float)TintOut / frames) : new(new CurveKey(0, from, 0, to - from), new CurveKey(1, to, to - from, 0)),
        };
    }

    static ShakeCamera Shake(Cue cue, int frames)
    {
        const float Step = 0.03f;
        const float BetweenTurns = 1 / 28f;

        var strength = cue.Number(1) * Step;
        // X and Y turn at the same moments with opposite signs, so the camera swings along one
        // diagonal, more in height than in width.
        return new() { m_XCurve = Swing(0.7f), m_YCurve = Swing(-1) };

        Curve Swing(float direction)
        {
            // Counted in seconds from ShakeTime, so a longer cue doesn't shake longer. At 30
            // frames a second, 10 / 30 * 28 = 9.3 gives 9 turns.
            var turns = (int)(ShakeTime / FramesPerSecond / BetweenTurns);
            // Each key changes sides and is weaker than the last. Of 9 turns, the fourth key has 1
            // - 3 / 9, two thirds of the strength. The last is 0, so the camera ends where it
            // began.
            return new([.. Enumerable.Range(0, turns + 1).Select(turn =>
                new CurveKey(turn * BetweenTurns, turn == turns ? 0 : strength * direction * (turn % 2 == 0 ? 1 : -1) * (1 - (float)turn / turns), 0, 0))]);
        }
    }

    /// <summary>
    /// Hides whoever acts, or with "others" everybody else; a number says how much of them is still seen. "targets" treats the targets
    /// like whoever acts. They fade for a moment, unless a new shot begins just then, or something stands before them: "covered".
    /// </summary>
    static IEnumerable<(int, int, Node)> Fade(Cue cue, SkillTimeline timeline)
    {
        var (others, targets, covered, visible, frames) = (cue.Has("others"), cue.Has("targets"), cue.Has("covered"), cue.Number(0), cue.FramesOr(20));
        // 0 for neither word, 1 for "others", 2 for "targets", 3 for both. The number is cast to
        // two different enums, which must agree on this order.
        var whom = (others ? 1 : 0) + (targets ? 2 : 0);
        // No number means wholly hidden, which one clip does with its own fade times. Any other
        // number needs the pair of clips below.
        if (visible == 0)
            return
            [
                (cue.From, frames, Holding("fade", () => new TLUnitFadeOut
                {
                    m_SelectType = (TLUnitFadeOut.SelectType)whom, fadeOutTime = TimeAt(cue.From), fadeInTime = TimeAt(cue.From + frames),
                })),
            ];

        // One clip at each end: 20 frames from frame 10 give 10-13 and 27-30. Below 6 frames the
        // two would overlap.
        return [(cue.From, FadeTime, Change(1, visible)), (cue.From + frames - FadeTime, FadeTime, Change(visible, 1))];

        // Start and end are asked separately, so a fade can begin at once on a cut and still end
        // softly.
        float TimeAt(int frame) => covered || timeline.CutsAt(frame) ? 0 : FadeTime / FramesPerSecond;
        Node Change(float from, float to) => Holding("fade", () => new UnitFadeInOut
        {
            m_SelectType = (UnitFadeInOut.SelectType)whom, m_StartAlpha = from, m_EndAlpha = to, m_Duration = FadeTime / FramesPerSecond,
        });
    }

    /// <summary>One picture to each target, which are all there when the cue ends.</summary>
    static TLBulletEffect Fly(Cue cue, int frames)
    {
        var seconds = frames / FramesPerSecond;
        // A throw that lasts T seconds under gravity g rises g * T * T / 8, solved here for g. A
        // height of 1 in half a second needs 8 * 1 / 0.25 = 32.
        var bullet = new JustInTimeBullet { m_Gravity = 8 * cue.Number("high", 0.3f) / (seconds * seconds) };
        // The node isn't needed by name: the effect refers to the bullet, which sits on it.
        _ = Pictures.Flying(cue, seconds).Add(bullet);
        return new() { bullet = bullet, positionTag = cue.Has("hook") ? (int)Anchor.Lantern : 0 };
    }

    /// <summary>The number is how thick it is: 0.1 hides what is thirty metres away.</summary>
    static TLFogColor Fog(Cue cue, int frames) =>
        new() { fog = true, fogMode = FogMode.Exponential, fogColor = cue.Colors("night")[0], fogDensity = cue.Number(0.06f) };

    /// <summary>
    /// If several words are given, the first one tested wins: stars, then belly, then curtain.
    /// </summary>
    static TLShowSkillDome Dome(Cue cue, int frames) => new()
    {
        m_EffectId = cue.Has("stars") ? Domes.Stars : cue.Has("belly") ? Domes.Belly : cue.Has("curtain") ? Domes.Curtain : 0,
        m_flatBase = true,
    };

    /// <summary>It rises before whoever is hot, and what is behind it shimmers.</summary>
    static Node HotAir(Cue cue, int frames)
    {
        const float Life = 0.4f;

        var (count, size, reach, ahead) = (cue.Number(10), cue.Number("size", 1), cue.Number("reach", 0.6f), cue.Number("ahead", 0.8f));
        // Nothing new rises during the last Life seconds, so the haze is gone when the clip ends.
        // The rate spreads the count over what remains: 10 in a cue of 0.9 seconds make 20 a
        // second. The cue must therefore last longer than Life.
        var look = Layers.Drawn(Shape.Haze, 0, (size * 0.6f, size), Life, [Color.White], look =>
        {
            (look.Duration, look.Rate) = (frames / FramesPerSecond - Life, count / (frames / FramesPerSecond - Life));
            (look.Speed, look.Area, look.FadesIn) = ((1, 2), new(reach, reach, reach), 0.3f);
        });
        return Templates.Build(() => new("heat")
        {
            Components = { new DistortionEffectEnabler() },
            Children = { new Node { LocalPosition = new(0, 0.5f, ahead), Components = { new ParticleSystem { Look = look, Materials = [s_hotAir] } } } },
        });
    }

    /// <summary>
    /// Rises from 0 to the strength, holds it and falls back to 0, in fractions of the clip. Max
    /// keeps the third key behind the second: a tint of 4 frames has until 0.75 and from -0.5, so
    /// it holds until 0.76. Until must stay below 0.99 for the keys to be in order.
    /// </summary>
    static Curve Swell(float until, float strength, float from = 0.85f) =>
        new(new CurveKey(0, 0, 0, 0), new CurveKey(until, strength, 0, 0), new CurveKey(Math.Max(from, until + 0.01f), strength, 0, 0), new CurveKey(1, 0, 0, 0));

    /// <summary>
    /// Only the default, for a cue that names no place. "fly" stays with "self", since its bullets
    /// start there and find the targets themselves.
    /// </summary>
    static string PlaceOf(string part) => part switch
    {
        "flare" => "hook",
        "card" or "puff" or "ring" or "beam" or "fall" or "arc" or "blur" => "targets",
        _ => "self",
    };

    /// <summary>
    /// The id is the anchor's number as text, written alike whatever the language of the device.
    /// </summary>
    static (EffectType, string) On(Anchor anchor) => (EffectType.OnPositionTag, ((int)anchor).ToString(CultureInfo.InvariantCulture));
}
