namespace Tomoshibi;

/// <summary>Small lanterns that are let go into the night. Where each is follows from its number and the time.</summary>
public sealed class RisingLanterns : Component
{
    const int Count = 46;
    const float Height = 1100;

    public UINode[] _Lanterns = [];

    float _age;

    public static UINode Build()
    {
        var lanterns = Enumerable.Range(0, Count).Select(static i => Theme.Picture("SkyLantern").At(Point.Bottom).UINode).ToArray();
        var sky = new UINode("Sky") { Components = { new RisingLanterns { _Lanterns = lanterns } } };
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
            // Golden steps spread them evenly, and never in rows.
            var (column, start, size) = (i * 0.57f % 1, i * 0.755f % 1, 0.35f + i * 0.382f % 0.6f);
            var height = (start * Height + _age * 260 * size) % Height - 80;
            _Lanterns[i].AnchoredPosition = new((column - 0.5f) * 1500 + MathF.Sin(_age * 1.4f + i) * 12, height);
            _Lanterns[i].LocalScale = new(size);
        }
    }
}
