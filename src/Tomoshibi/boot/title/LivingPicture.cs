namespace Tomoshibi;

/// <summary>A picture of several layers that drift apart a little, the near ones more, with lights that move between them.</summary>
public sealed class LivingPicture : Component
{
    /// <summary>Seconds until all layers are back where they began.</summary>
    public const float Length = 48;

    const float DriftUnits = 50;

    /// <summary>Puts a light where it belongs at that time. All that tells it from the others follows from its number.</summary>
    public delegate void Motion(Graphic light, int number, float time);

    /// <summary>The shipped sheet that holds its layers.</summary>
    public string Sheet = "";

    /// <summary>Far to near.</summary>
    public UINode[] Layers = [];

    public (Graphic[] Lights, Motion Move)[] Lights = [];

    float _time;

    protected override void OnFrame()
    {
        _time += Time.Delta;
        var drift = MathF.Sin(_time * MathF.Tau / Length) * DriftUnits;
        for (var i = 0; i < Layers.Length; i++) Layers[i].AnchoredPosition = new(drift * (i + 1) / Layers.Length, 0);
        foreach (var (lights, move) in Lights)
            for (var i = 0; i < lights.Length; i++) move(lights[i], i, _time);
    }
}
