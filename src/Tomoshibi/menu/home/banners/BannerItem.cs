namespace Tomoshibi;

/// <summary>A banner with its picture.</summary>
public sealed class BannerItem(Banner banner, Texture imageData)
{
    public readonly Banner banner = banner;
    public readonly Texture imageData = imageData;
}
