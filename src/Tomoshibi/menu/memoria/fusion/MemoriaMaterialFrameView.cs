using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The places of the cards that are to be fused with another.</summary>
public sealed class MemoriaMaterialFrameView : Component
{
    public MemoriaSelectIcon[] memoriaIcons = [];

    /// <summary>Nothing more is to be chosen: only the cards are shown, and they stand in the middle.</summary>
    public bool _HidesEmptyPlaces;

    public float _Pitch;

    /// <param name="memorias">More than there are places for are not shown.</param>
    public void SetMemorialData(IReadOnlyList<Memorial> memorias)
    {
        for (var i = 0; i < memoriaIcons.Length; i++)
        {
            memoriaIcons[i].SetItemData(memorias.ElementAtOrDefault(i), MemoriaSort.Type.Level, i);
            memoriaIcons[i].Node.Active = i < memorias.Count;
            if (_HidesEmptyPlaces) memoriaIcons[i].Node.Parent!.Active = i < memorias.Count;
        }

        if (_HidesEmptyPlaces) UINode.SizeDelta = UINode.SizeDelta with { X = memorias.Count * _Pitch };
    }

    /// <summary>Places side by side.</summary>
    public static MemoriaMaterialFrameView Build(int places, float size, float gap = 8, int rows = 1)
    {
        var (columns, pitch) = (places / rows, size + gap);
        var row = new UINode("Materials").Add(new MemoriaMaterialFrameView { _Pitch = pitch }).Sized(columns * pitch - gap, rows * pitch - gap);
        row.memoriaIcons = [.. Enumerable.Range(0, places).Select(place =>
        {
            var (icon, label) = (IconTemplate.Icon(size), IconTemplate.Line(size));
            icon.RaycastTarget = false;
            var ground = Theme.Frame("Glass").Sized(size, size).At(Point.TopLeft, place % columns * pitch, -(place / columns) * pitch).With(
                Theme.Picture("IconPlus", Theme.Moonlight.WithAlpha(0.5f)).Sized(20, 20), icon.With(label));
            ground.RaycastTarget = false;
            row.With(ground);
            return icon.Node.Add(new MemoriaSelectIcon { _Icon = icon, _Label = label, _Info = label.Node });
        })];
        return row;
    }
}
