/*
 * Builds the first scene, in which a dark lantern appears above a ring, is lit in the colour of
 * the rank, and all ends in white light. Opening lays out the scene, while Ball and Ring make the
 * variants for a rank that go into the view's _EF_Ball and _EF_Magic.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Art;

// A dark lantern is lit, and its ring with it.
static partial class SummonsStage
{
    const float OpeningSeconds = 4.2f;
    /// <summary>
    /// The dark lantern fades in from 0.1 for 0.5 seconds, so it is fully there just when the light
    /// begins.
    /// </summary>
    const float LitAfter = 0.6f;

    static SummonsSceneEffect Opening(SummonsEffectView view)
    {
        var scene = Scene("Opening", new SummonsSceneEffect(), OpeningSeconds);
        view._EffectScene = scene;
        view._EF_Magic = InColors("Ring", Ring);
        var ring = Group("Rings").Sized(0, 0).At(Point.Bottom, 0, 120).With(view._EF_Magic);
        scene._Ring = ring.Node;

        view._EF_Ball = InColors("Ball", Ball);
        var lantern = Group("Lantern").Sized(0, 0).At(Point.Bottom, 0, 372).With(Picture("LanternDark").FadingIn(0.1f, 0.5f), view._EF_Ball);
        // Sways the group, so that the dark lantern and the lit one over it move as one.
        lantern.Node.Add(new TweenRotation { From = new(0, 0, -1.6f), To = new(0, 0, 1.6f), Duration = 1.9f, Ease = Ease.InOutSine, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });

        // The whole scene grows, as if one came nearer.
        var world = Group("World").Filling().Growing(1, 0, OpeningSeconds, Ease.InOutQuad, to: 1.16f);
        world.UINode.Pivot = new(0.5f, 0.4f);
        // Stands outside the world, so it does not grow with it. It begins at 3.5 seconds and is
        // full at 4.1, just before the scene ends.
        var dawn = Picture("Halo", Color.White).Sized(1800, 1800).At(Point.Bottom, 0, -540).FadingIn(OpeningSeconds - 0.7f, 0.6f, 0.95f);
        return scene.With(PageTemplate.Place(Picture("Dark")), world.With(ring, lantern), dawn);
    }

    static Component Ball(int rank)
    {
        var color = s_colors[rank];
        var ball = Group($"Ball{rank}").Sized(0, 0).Sounding($"SE_SYS_Summon_Lit0{rank + 1}").With(
            Picture("Halo", color).Sized(900, 900).FadingIn(LitAfter, 0.5f, 0.55f).Growing(0.3f, LitAfter, 0.9f),
            Picture($"Lantern{rank}").FadingIn(LitAfter, 0.16f).Growing(1.12f, LitAfter, 0.5f));
        if (rank >= 2) ball.With(Picture("Fan", color).Sized(1300, 1300).FadingIn(LitAfter + 0.3f, 0.8f, 0.28f).Turning(40));
        return ball;
    }

    static Component Ring(int rank)
    {
        var color = s_colors[rank];
        // It lies on the ground, and turns there.
        var flat = Group("Ground").Sized(0, 0);
        // Flattened here, on the outside, while the turning is on the picture within. The seal
        // thus turns as a circle and is flattened afterwards; the other way round, a flat oval
        // would spin.
        flat.Node.LocalScale = new(1, 0.3f, 1);
        flat.With(
            Picture("Halo", color).Sized(1100, 1100).FadingIn(0, 0.5f, 0.5f),
            Group("Seal").Sized(0, 0).Growing(0.2f, 0, 0.6f, Ease.OutBack).With(Picture("Ring", color.WithAlpha(0)).FadingIn(0, 0.3f).Turning(16)));
        var pillar = Picture("Pillar", color).Sized(760, 640).At(Point.Center).FadingIn(0.2f, 0.8f, 0.4f);
        pillar.UINode.Pivot = Point.Bottom;
        return Group($"Ring{rank}").Sized(0, 0).Sounding($"SE_SYS_Summon_Ring0{rank + 1}").With(flat, pillar, Sparks(8 + rank * 6, 700, 460, color));
    }
}
