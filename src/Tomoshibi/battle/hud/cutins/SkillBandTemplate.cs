/*
 * Builds the node tree of the band that opens a skill and hands back its root, which is inactive
 * and carries the SkillBand component. Build fills the component with its layers first, then hangs
 * the same objects under the root, so the component and the tree share them. Layer and Name make
 * single parts; Said gathers the speaker's tag and line into one node tilted along the band's
 * edge.
 */
namespace Tomoshibi;

static class SkillBandTemplate
{
    public static Node Build()
    {
        var band = new SkillBand
        {
            Shade = new UINode("Shade").Add(new Image { Color = Theme.Night, RaycastTarget = false }).Filling(),
            Ground = Layer<BandGround>("Ground"),
            Streaks = Layer<BandLines>("Streaks"),
            Behind = Layer<BandFigure>("Behind"),
            Trail = Layer<BandFigure>("Trail"),
            Person = Layer<BandFigure>("Person"),
            Flare = Layer<BandFigure>("Flare"),
            Drift = Layer<BandDrift>("Drift"),
            Edges = Layer<BandLines>("Edges"),
            Skill = Name(),
            Tag = Theme.Frame("BandTag").Sized(80, 34).At(Point.Left),
            Who = Theme.Label("", 22, Theme.Night).Filling(),
            Line = Theme.Caption("", 27, Color.White, Alignment.Left).Sized(900, 40).At(Point.Left),
        };
        band.Behind.IsFlat = band.Trail.IsFlat = band.Flare.IsFlat = true;
        // Hides the outline behind the person left of their face, so that nothing but light lies between face and weapon.
        (band.Behind.From, band.Trail.Trail) = (910, 5);
        (band.Who.Bold, band.Line.Bold) = (true, true);
        band.Said = Said(band);
        // The group lets touches through, so the band can cover the screen without taking them
        // from what lies beneath.
        var sign = new UINode("Cut-in") { Components = { new CanvasGroup { BlocksRaycasts = false }, band }, Active = false };
        sign.Stretch();
        // This list sets the order of the children, and it isn't the initializer's: Edges comes
        // before Drift, and the name follows both. Tag, Who and Line are missing because they hang
        // under Said.
        foreach (var part in (ReadOnlySpan<Component>)[band.Shade, band.Ground, band.Streaks, band.Behind, band.Trail, band.Person, band.Flare, band.Edges, band.Drift, band.Skill])
            sign.Children.Add(part);
        sign.Children.Add(band.Said);
        return sign;
    }

    /// <summary>Lies along the band's upper edge.</summary>
    static Node Said(SkillBand band)
    {
        // The 30 is taken off in the band's own measure, before the point is converted to the
        // canvas.
        var place = BandShape.ToCanvas(84, BandShape.Upper.At(84) - 30);
        // Turns the edge's slope into degrees: a Fall of 0.1 gives about -5.7.
        var said = new UINode("Said") { LocalEulerAngles = new(0, 0, -MathF.Atan(BandShape.Upper.Fall) * 180 / MathF.PI), Children = { band.Tag.With(band.Who), band.Line } };
        (said.Size, said.AnchoredPosition) = (Vector2.Zero, new(place.X, place.Y));
        return said;
    }

    static BandLetters Name()
    {
        var text = Theme.Label("", 166, Color.White, Alignment.Left).Sized(2000, 200);
        // Keeps a long name on one line.
        text.Wrap = false;
        return text.Node.Add(new BandLetters { Text = text });
    }

    static T Layer<T>(string name) where T : Graphic, new() => new UINode(name) { Size = Vector2.Zero }.Add(new T { RaycastTarget = false });
}
