/*
 * Writes its index as text, so that index 3 reads "バナー[3]"; Build frames the caption at the given
 * size, and without a caption CallUpdate just keeps the index.
 */
namespace Tomoshibi;

/// <summary>A place in a list of banners that shows only its number.</summary>
public sealed class TapBannerAction : ScrollItem
{
    public Text? _IndexView;

    public override void CallUpdate(int index)
    {
        m_Index = index;
        if (_IndexView.Alive()) _IndexView.Value = $"バナー[{index}]";
    }

    public static UINode Build(float width, float height)
    {
        var item = new TapBannerAction { _IndexView = Theme.Caption("").Filling() };
        var banner = Theme.Frame("Signboard").Filling(2, 2, 2, 2).With(item._IndexView);
        return new UINode("Banner") { Size = new(width, height), Components = { item }, Children = { banner } };
    }
}
