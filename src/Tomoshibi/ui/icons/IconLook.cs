namespace Tomoshibi;

/// <summary>How an icon is shown, whatever it shows.</summary>
/// <param name="monochrome">1 takes all colour away: things that can't be used.</param>
/// <param name="shadowX">Shadow offsets are fractions of the icon's size.</param>
public readonly record struct IconLook(
    bool splitAlpha = false, float monochrome = 0,
    bool isDropShadow = false, float shadowX = 0, float shadowY = 0, Color shadowcolor = default);
