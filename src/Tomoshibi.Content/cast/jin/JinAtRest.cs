namespace Tomoshibi.Content.Art;

/// <summary>迅 has crossed his arms; the spear leans behind his shoulder.</summary>
sealed class JinAtRest() : JinPortrait(new(new(316, 574), new(262, 790), new(560, 738)), new(new(642, 574), new(700, 796), new(350, 800)))
{
    public override Face Face { get; } = new(Mouth.Calm, 0.74f, 0.35f);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, _ => { });
        Add(picture, Left, canvas => Rest(canvas, Left, 0, 0.2f, 1, glove: Glove));
        Shoulders(picture);
    }
}
