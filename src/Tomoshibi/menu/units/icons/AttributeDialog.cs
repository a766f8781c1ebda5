/*
 * Draws a fixed chart of six classes, with arrows pointing from the attacker to the one it hits
 * harder. Build reads each position for both a seal and its arrows, so moving a point moves
 * everything tied to it. No unit goes in, so Open has nothing to fill.
 */
namespace Tomoshibi;

/// <summary>Which class hits which one harder.</summary>
public sealed class AttributeDialog : DialogBase
{
    const string PrefabName = "PrefabAttributeDialog";
    const float SealSize = 88;

    // Three in a ring, and two against each other.
    static readonly Vector2 s_powerful = new(-190, 132);
    static readonly Vector2 s_tricky = new(-90, -22);
    static readonly Vector2 s_schemer = new(-290, -22);
    static readonly Vector2 s_negative = new(100, 112);
    static readonly Vector2 s_positive = new(290, 112);
    /// <summary>
    /// No arrow starts or ends here; the label to its right explains this class instead.
    /// </summary>
    static readonly Vector2 s_ten = new(100, -22);

    public static void Open() => Open<AttributeDialog>(PrefabName, PrefabController.DirType.Dialog);

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new AttributeDialog();
        DialogTemplate.Title(out var plate).Value = "属性の相性";
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            820, 500, plate,
            Arrow(s_powerful, s_tricky), Arrow(s_tricky, s_schemer), Arrow(s_schemer, s_powerful),
            Arrow(s_negative, s_positive, 14), Arrow(s_positive, s_negative, 14),
            Seal(UnitElementType.Powerful, s_powerful), Seal(UnitElementType.Tricky, s_tricky), Seal(UnitElementType.Schemer, s_schemer),
            Seal(UnitElementType.Negative, s_negative), Seal(UnitElementType.Positive, s_positive), Seal(UnitElementType.Ten, s_ten),
            Theme.Label("ほかの属性から\n受けるダメージが少ない", Theme.ButtonText, alignment: Alignment.Left).Sized(230, 64).At(Point.Center, 270, -22),
            Theme.Label("矢印の先の相手に、大きなダメージを与えます。").Sized(720, 34).At(Point.Center, 0, -112),
            Theme.Button("閉じる", dialog.OnButton_Close).At(Point.Bottom, 0, 30).OnBackKey()));
    }

    static Component Seal(UnitElementType type, Vector2 place)
    {
        var seal = IconTemplate.Element(SealSize).At(Point.Center, place.X, place.Y);
        seal.SetIcon(type);
        return seal;
    }

    /// <param name="aside">To the left of the way, where another arrow comes back on it.</param>
    static Component Arrow(Vector2 from, Vector2 to, float aside = 0)
    {
        // The two points must differ: a zero vector can't be normalized and would give NaN for
        // place and angle.
        var way = Vector2.Normalize(to - from);
        // Takes the middle of the way and shifts it along the direction turned left by a quarter.
        // From negative to positive the way is (1, 0), so 14 aside gives (195, 126); the way back
        // is (-1, 0) and gives (195, 98). The same positive number thus parts the two arrows by
        // 28.
        var place = (from + to) / 2 + new Vector2(-way.Y, way.X) * aside;
        var head = Theme.Picture("IconNext", Theme.Brass).Sized(36, 36).At(Point.Right, 9);
        // The length is fixed, not derived from the distance. The closest centres are about 184
        // apart, which leaves about 96 between seals of 88, enough for a shaft of 52 and its head.
        var arrow = new UINode("Arrow").Add(new Image { Color = Theme.Brass, RaycastTarget = false }).Sized(52, 5)
            .At(Point.Center, place.X, place.Y).With(head);
        // The shaft lies along the x axis with its head at the right end, so the angle of the way
        // can be used directly: about -57 degrees from powerful to tricky, 180 from tricky to
        // schemer. The head is a child and turns along.
        arrow.Node.LocalEulerAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
        return arrow;
    }
}
