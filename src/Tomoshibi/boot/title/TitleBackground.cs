namespace Tomoshibi;

/// <summary>The title's living picture: its layers drift apart a little, the near ones more, and lanterns rise over the valley.</summary>
public sealed class TitleBackground : Component
{
    const float DriftSeconds = 48;
    const float DriftUnits = 50;
    const int LanternCount = 16;
    const float RiseSeconds = 46;

    /// <summary>Far to near.</summary>
    public UINode[] Layers = [];

    /// <summary>Where the lanterns hang between the layers.</summary>
    public UINode Sky = null!;

    readonly List<Graphic> _lanterns = [];

    protected override void OnStarted()
    {
        for (var i = 0; i < LanternCount; i++)
        {
            var lantern = Theme.Picture("SkyLantern");
            Sky.Children.Add(lantern);
            _lanterns.Add(lantern);
        }
    }

    protected override void OnFrame()
    {
        var time = (float)Time.Now;
        var drift = MathF.Sin(time * MathF.Tau / DriftSeconds) * DriftUnits;
        for (var i = 0; i < Layers.Length; i++) Layers[i].AnchoredPosition = new(drift * (i + 1) / Layers.Length, 0);
        for (var i = 0; i < _lanterns.Count; i++) Rise(_lanterns[i], i, time);
    }

    // Each lantern has a height, a size and a sway of its own, all from its number.
    static void Rise(Graphic lantern, int number, float time)
    {
        var far = number * 0.618f % 1;
        var way = (time / RiseSeconds * (1.4f - far) + number * 0.377f) % 1;
        var sway = MathF.Sin(time * 0.5f + number) * 14;
        lantern.UINode.AnchoredPosition = new((number * 0.731f % 1 - 0.5f) * Canvas.DesignWidth + sway, -230 + way * 640);
        lantern.UINode.LocalScale = new(0.85f - far * 0.6f);
        lantern.Color = Color.White.WithAlpha(MathF.Min(1, MathF.Min(way, 1 - way) * 6) * (1 - far * 0.4f));
    }
}
