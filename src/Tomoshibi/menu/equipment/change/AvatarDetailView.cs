/*
 * Shows one piece with its icon, level, name, value and description, or an empty place when the
 * piece is null. Build creates the parts once and attaches the view to its frame; Show can then be
 * called repeatedly, since it rewrites each part that changes.
 */
namespace Tomoshibi;

/// <summary>A piece at its place: what it is, and what it is worth there.</summary>
public sealed class AvatarDetailView : Component
{
    /// <summary>
    /// The icon starts at 14 and is 88 wide, so the text begins 12 to the right of it.
    /// </summary>
    const float ToText = 114;

    public WornIcon _ItemIcon = null!;
    public Text _ItemLevel = null!;
    public Text _ItemName = null!;
    public Text _TopicName = null!;
    public Text _TopicNumber = null!;
    public Text _Comment = null!;

    /// <param name="piece">Null where nothing is worn.</param>
    public void Show(EquipmentPosition position, EquipmentCommon? piece)
    {
        // The place, not the piece, decides the empty icon and the caption, so both are right even
        // where nothing is worn.
        var isWeapon = TriedOutfit.IsForWeapons(position);
        _ItemIcon.Show(position, piece?.id ?? 0, isWeapon ? ResourceNames.WeaponIconEmpty : ResourceNames.AvatarIconEmpty);
        _ItemName.Value = piece?.name ?? "-";
        _ItemLevel.Value = piece is null ? "" : $"Lv {piece.level}";
        _TopicName.Value = isWeapon ? "攻撃" : "防御";
        // The value depends on the place as well: ValueOf counts a piece by its sub value at a sub
        // place and by its full one elsewhere.
        _TopicNumber.Value = piece is null ? "" : $"{TriedOutfit.ValueOf(position, piece.id)}";
        _Comment.Value = piece is null ? "" : EquipmentManager.GetDisp(piece);
    }

    /// <summary>
    /// The height must leave room for the comment at the bottom. At 148 it starts 148 - 10 - 26 =
    /// 112 below the top, just under the number, which ends at 106.
    /// </summary>
    public static AvatarDetailView Build(string title, float width, float height)
    {
        var icon = IconTemplate.Icon(88).At(Point.TopLeft, 14, -16);
        var view = new AvatarDetailView
        {
            _ItemIcon = icon.Node.Add(new WornIcon { _Icon = icon }),
            _ItemName = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Left).Sized(width - ToText, 28).At(Point.TopLeft, ToText, -16),
            _ItemLevel = Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(90, 24).At(Point.TopLeft, ToText, -44),
            _TopicName = Theme.Caption("", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(44, 30).At(Point.TopLeft, ToText, -74),
            _TopicNumber = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(80, 36).At(Point.TopLeft, ToText + 46, -70),
            _Comment = Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(width - 28, 26).At(Point.BottomLeft, 14, 10),
        };
        (view._ItemName.Bold, view._TopicNumber.Bold) = (true, true);
        return Theme.Frame("Glass").Sized(width, height).With(
            icon, view._ItemName, view._ItemLevel, view._TopicName, view._TopicNumber, view._Comment,
            Theme.Tag(title, Theme.Brass, 80).At(Point.TopRight, -10, 14)).Node.Add(view);
    }
}
