/*
 * Copies the picture three times while a volume is shown: with an offset across into a small
 * borrowed picture, with one along the height into a second, and then from the source to the
 * target, with the second as glow.
 */
namespace Tomoshibi;

/// <summary>Finishes the picture of its camera as the <see cref="PostProcessVolume"/> of the place says.</summary>
public sealed class PostProcessLayer : ImagePass
{
    // Only what is brighter than this glows.
    const float Threshold = 0.62f;

    readonly Material _soften = new("GX/Bloom");
    readonly Material _finish = new("GX/Bloom");

    public PostProcessLayer() => _finish.EnableKeyword("LAST");

    protected override bool HasEffect => PostProcessVolume.Current is not null;

    protected override void Apply(RenderTexture source, RenderTexture target)
    {
        var (first, second) = (RenderTexture.Borrow(320, 180), RenderTexture.Borrow(320, 180));
        Soften(source, first, new(1 / 220f, 0, 0, 0), Threshold);
        // The threshold is 0 here because the first copy has already applied it to the source.
        Soften(first, second, new(0, 1 / 124f, 0, 0), 0);
        _finish.SetTexture("_GlowTex", second);
        _finish.SetFloat("_Glow", PostProcessVolume.Current?.Glow ?? 0);
        _finish.SetFloat("_Shade", PostProcessVolume.Current?.Shade ?? 0);
        Graphics.Copy(source, target, _finish);
        RenderTexture.GiveBack(first);
        RenderTexture.GiveBack(second);
    }

    void Soften(Texture source, RenderTexture target, Vector4 step, float threshold)
    {
        // Both softening copies share this material, so each sets its values anew.
        _soften.SetVector("_Offset", step);
        _soften.SetFloat("_Threshold", threshold);
        Graphics.Copy(source, target, _soften);
    }
}
