namespace Tomoshibi;

/// <summary>The stars that the icon of a thing wears, on a blank plate instead of its picture.</summary>
public abstract class RarityBadge : IconBase
{
    // The plate lies where icons have their stars, at the lower edge of an empty picture.
    const float PlateMiddle = 0.87f;

    int _rarityIndex;

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        _Icon.IconDataRef = icondata;
        (_Icon.overrideFrameIndex, _Icon.overrideClassIndex, _Icon.overrideRarityIndex) = (-1, -1, _rarityIndex);
        (_Icon.overrideOverTalentIndex, _Icon.overrideAwakeIndex) = (-1, -1);
    }

    /// <param name="plate">Name of the blank picture; null for an unknown thing.</param>
    protected void Load(string? plate, int rarityIndex)
    {
        _rarityIndex = rarityIndex;
        if (plate is null) Release();
        else IconManager.LoadIcon(plate, OnLoadIcon);
    }

    /// <param name="y">Where the middle of the plate is to be, from the point that the badge is tied to.</param>
    public static T Build<T>(float width, Vector2 point, float x, float y) where T : RarityBadge, new()
    {
        var icon = IconTemplate.Picture(width, width).At(point, x, y + width * (PlateMiddle - 1 + point.Y));
        return icon.Node.Add(new T { _Icon = icon });
    }
}
