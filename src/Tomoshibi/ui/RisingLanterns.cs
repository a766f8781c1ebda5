namespace Tomoshibi;

/// <summary>Small lanterns that are let go into the night. Where each is follows from its number and the time.</summary>
public sealed class RisingLanterns : Component
{
    const float Width = 1500, Height = 1100;

    public UINode[] _Lanterns = [];

    public float _Gap;

    float _age;

    /// <param name="gap">The width that the lanterns leave free in the middle.</param>
    public static UINode Build(int count = 46, float gap = 0)
    {
        var lanterns = Enumerable.Range(0, count).Select(static i => Theme.Picture("SkyLantern").At(Point.Bottom).UINode).ToArray();
        var sky = new UINode("Sky") { Components = { new RisingLanterns { _Lanterns = lanterns, _Gap = gap } } };
        foreach (var lantern in lanterns) sky.Children.Add(lantern);
        sky.Stretch();
        return sky;
    }

    protected override void OnShown()
    {
        _age = 0;
        Move();
    }

    protected override void OnFrame()
    {
        _age += Time.UnscaledDelta;
        Move();
    }

    void Move()
    {
        for (var i = 0; i < _Lanterns.Length; i++)
        {
            // Large ones rise faster. The square scatters them; with these steps, found by trying, none touches another for 20 seconds.
            var (column, start, size) = (i * 0.159f % 1, i * i * 0.395f % 1, 0.35f + i * 0.201f % 1 * 0.6f);
            var aside = (column - 0.5f) * (Width - _Gap);
            var height = (start * Height + _age * 260 * size) % Height - 80;
            _Lanterns[i].AnchoredPosition = new(aside + MathF.CopySign(_Gap / 2, aside) + MathF.Sin(_age * 1.4f + i) * 12, height);
            _Lanterns[i].LocalScale = new(size);
        }
    }
}
