namespace Tomoshibi;

/// <summary>A piece at its place: what it is, and what it is worth there.</summary>
public sealed class AvatarDetailView : Component
{
    public WornIcon _ItemIcon = null!;
    public Text _ItemLevel = null!;
    public Text _ItemName = null!;
    public Text _TopicName = null!;
    public Text _TopicNumber = null!;
    public Text _Comment = null!;

    /// <param name="piece">Null where nothing is worn.</param>
    public void Show(EquipmentPosition position, EquipmentCommon? piece)
    {
        var isWeapon = TriedOutfit.IsForWeapons(position);
        _ItemIcon.Show(position, piece?.id ?? 0, isWeapon ? ResourceNames.WeaponIconEmpty : ResourceNames.AvatarIconEmpty);
        _ItemName.Value = piece?.name ?? "-";
        _ItemLevel.Value = piece is null ? "" : $"Lv {piece.level}";
        _TopicName.Value = isWeapon ? "攻撃" : "防御";
        _TopicNumber.Value = piece is null ? "" : $"{TriedOutfit.ValueOf(position, piece.id)}";
        _Comment.Value = piece is null ? "" : EquipmentManager.GetDisp(piece);
    }

    public static AvatarDetailView Build(string title, float width, float height)
    {
        var icon = IconTemplate.Icon(96).At(Point.TopLeft, 14, -42);
        var view = new AvatarDetailView
        {
            _ItemIcon = icon.Node.Add(new WornIcon { _Icon = icon }),
            _ItemName = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Left).Sized(width - 28, 28).At(Point.TopLeft, 14, -10),
            _ItemLevel = Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(90, 26).At(Point.TopLeft, 122, -46),
            _TopicName = Theme.Caption("", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(60, 30).At(Point.TopLeft, 122, -80),
            _TopicNumber = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(90, 36).At(Point.TopLeft, 166, -76),
            _Comment = Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(width - 28, 26).At(Point.BottomLeft, 14, 8),
        };
        (view._ItemName.Bold, view._TopicNumber.Bold) = (true, true);
        return Theme.Frame("Glass").Sized(width, height).With(
            icon, view._ItemName, view._ItemLevel, view._TopicName, view._TopicNumber, view._Comment,
            Theme.Tag(title, Theme.Brass, 70).At(Point.TopRight, -10, 10)).Node.Add(view);
    }
}
