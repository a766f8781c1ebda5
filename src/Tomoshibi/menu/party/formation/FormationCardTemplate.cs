/*
 * Builds the party card as a tree of layers and hands back the FormationUnit that runs it. Build
 * creates that component first, because the helpers store the nodes they make in its fields and
 * bind buttons to its methods. What it shows or hides later are those stored nodes. Person,
 * Memorias, Memoria, Empty and Whole don't need a FormationUnit: they return their parts through
 * out parameters or as the result, so that other pages can use them as well.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>A card of the party page: the person above, their two memoria cards below. Other pages with people use its parts.</summary>
static class FormationCardTemplate
{
    public const float Width = 192;
    public const float Height = 396;

    // Where the reserve's tag begins: beside the seal of a person's class, or in its place.
    public const float BesideSeal = 46;
    /// <summary>
    /// The class seal begins at 2 and is 40 wide, so it ends at 42. BesideSeal leaves 4 after it,
    /// while this one moves the tag into the seal's own place.
    /// </summary>
    public const float InPlaceOfSeal = 10;

    /// <summary>
    /// Two of these with a margin of 14 at either side fill the card's width but for a gap of 8: 14
    /// + 78 + 8 + 78 + 14 = 192.
    /// </summary>
    const float MemoriaSize = 78;
    /// <summary>
    /// The space under the memoria cards. Night counts it twice, for an equal space above them.
    /// </summary>
    const float MemoriaRow = 12;
    static readonly Color s_locked = Color.FromHex("#9aa4d0");
    static readonly Color s_friend = Color.FromHex("#1d7f68");
    static readonly Color s_lent = Color.FromHex("#2f62b0");
    static readonly Color s_reserve = Color.FromHex("#5a3f92");

    public static FormationUnit Build(int position)
    {
        var card = new FormationUnit { _PositionID = position, _DragLongPress = new ButtonDragLongPress { _IsDraggableVertical = false, intervalAction = 0.6f } };
        var swap = Theme.Frame("Selection").Filling(-8, -8, -8, -8);
        // The frame starts hidden, and it never catches touches, so the card below can still be
        // tapped and dragged while it shows.
        swap.RaycastTarget = swap.Node.Active = false;
        var (front, back) = (Theme.Frame("PanelNight").Filling(), Theme.Frame("Glass").Filling());
        (front.RaycastTarget, back.RaycastTarget) = (false, false);
        var reserve = Theme.Tag("控え", s_reserve, 48).At(Point.TopLeft, BesideSeal, -6);
        // With a foot of 105, the words reach from 105 to 135 and the round plus sign begins at
        // 105 + 37 = 142, which leaves 7 between them.
        var empty = Empty(Theme.Picture("IconUnit", Color.FromHex("#3d4f9a")).Sized(96, 96).At(Point.Center, 0, 60), foot: 105);
        var shadow = Theme.Frame("PanelShadow").Filling(-26, -44, -26, -10);
        shadow.RaycastTarget = shadow.Node.Active = false;
        (card._SwapLight, card._EmptyImage, card._DragShadow) = (swap.Node, empty.Node, shadow.Node);

        // Listed from back to front: the shadow and the swap light come first and show around the
        // card's edge, the tags come last and lie over the person. SupportEmpty, Data, Friend and
        // Lent also fill the card's fields while this line runs.
        var look = Whole("Look").With(shadow, swap, front, back, empty, SupportEmpty(card), Data(card), reserve, Friend(card), Lent(card));
        (card._FrontImage, card._BackImage, card._ReserveTag, card._Look) = (front.Node, back.Node, reserve.UINode, look.UINode);
        // The size is set on the tap area alone; the look fills it. The look is also kept in
        // _Look, apart from the area that takes the touches.
        var area = Theme.TapArea(card.OnTap, look.UINode).Sized(Width, Height).With(look);
        card._DragLongPress.onLongPress.Bind(card.OnHold);
        card._DragLongPress.onDragStart.Bind(card.OnDragStart);
        card._DragLongPress.onDragEnd.Bind(card.OnDragEnd);
        area.Node.Add(card._DragLongPress);
        // The tap area, the long press and the card share one node, so whoever places the card
        // moves all three.
        return area.Node.Add(card);
    }

    /// <summary>A layer that covers the card.</summary>
    public static Component Whole(string name) => new UINode(name).Add(new CanvasGroup()).Filling();

    /// <summary>Nobody stands here yet.</summary>
    /// <param name="sign">A picture that stands for somebody.</param>
    /// <param name="foot">How high the words stand over the lower edge.</param>
    public static Component Empty(Component sign, float foot) => Whole("Empty").With(sign,
        Theme.Picture("ButtonRound").Sized(52, 52).At(Point.Bottom, 0, foot + 37).With(Theme.Picture("IconPlus", Theme.Gold).Sized(24, 24)),
        Theme.Caption("仲間をえらぶ", Theme.ButtonText, Theme.Moonlight).Sized(170, 30).At(Point.Bottom, 0, foot));

    /// <summary>
    /// Stands in for a supporter's card while none is chosen, with its node kept in _SupportEmpty.
    /// Unlike Empty it has no plus sign.
    /// </summary>
    static Component SupportEmpty(FormationUnit card)
    {
        var empty = Whole("SupportEmpty").With(
            Theme.Picture("IconFriend", Theme.Moonlight.WithAlpha(0.5f)).Sized(96, 96).At(Point.Center, 0, 40),
            Theme.Caption("助っ人の場所", Theme.ButtonText, Theme.Moonlight).Sized(170, 30).At(Point.Center, 0, -40));
        card._SupportEmpty = empty.Node;
        return empty;
    }

    /// <summary>
    /// Everything that tells of a person hangs under the one node in _Data, so a single switch
    /// shows or hides it all. The memoria places belong to it too and go with the person.
    /// </summary>
    static Component Data(FormationUnit card)
    {
        card._Rarity = IconTemplate.Rarity().At(Point.Bottom, 0, 128);
        card._AwakeIcon = UnitAwakeIcon.Build().At(Point.TopRight, -6, -30);
        card._SphereBoard = SphereCompIcon.Build().At(Point.TopLeft, 4, -38);
        card._BattleTypeIcon = IconTemplate.Element(40).At(Point.TopLeft, 2, -2);
        // The sign is right-aligned and ends 12 left of the middle; the number is left-aligned and
        // begins 6 left of it. So they stay together however many digits the level has.
        var sign = Theme.Caption("Lv.", Theme.ButtonText, alignment: Alignment.Right).Sized(50, 28).At(Point.Bottom, -37, 98);
        card._Level = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Left).Sized(90, 28).At(Point.Bottom, 39, 98);
        sign.Bold = card._Level.Bold = true;
        // Both veils come after the memoria cards and the person in the list below, so they lie
        // over the picture and darken it.
        var disable = Night("出撃できません", out card._Disable);
        var away = Night("遠征中", out card._Absent);
        var data = Whole("Data").With(
            Person(out card._CharaImage, out card._Air), card._BattleTypeIcon, card._AwakeIcon, card._SphereBoard, card._Rarity, sign, card._Level,
            Memorias(card), disable, away);
        card._Data = data.Node;
        return data;
    }

    static Component Night(string text, out Node? node)
    {
        // The inset of 78 + 2 * 12 = 102 keeps the veil off the row of memoria cards. The veil
        // lets touches through, so the card can still be tapped under it.
        var night = Theme.Frame("PlatePlain").Filling(3, MemoriaSize + 2 * MemoriaRow, 3, 3).With(Theme.Caption(text, Theme.ButtonText).Filling());
        (night.Color, night.RaycastTarget, node) = (Theme.Night.WithAlpha(0.66f), false, night.Node);
        return night;
    }

    /// <summary>The picture that fills the card, darker where the memoria cards lie.</summary>
    /// <param name="air">What the person stands before, by their class.</param>
    public static Component Person(out UnitUpperBodyIcon person, out UnitElementIcon air)
    {
        Artwork.Open("Cards");
        air = IconTemplate.ByClass("Card");
        // At 360 by 480 the picture is larger than the card, and CropToParent cuts it to the
        // window around it. It therefore has to be a direct child of that window.
        var picture = IconTemplate.Picture(360, 480).At(Point.Top, 0, 8);
        person = picture.Node.Add(new UnitUpperBodyIcon { _Icon = picture });
        // Begins 204 below the window's top. On a card 396 high the window has 396 - 8 - 6 = 382,
        // so the lower 178 are darkened.
        var dusk = Theme.Picture("Dusk").Filling(top: 204);
        picture.Node.Add(new CropToParent());
        // Its square lower corners stay within the round frame.
        return new UINode("Window").Add(new CanvasGroup()).Filling(6, 8, 6, 6).With(air, picture, dusk);
    }

    /// <summary>
    /// Gives the card's own handlers to the two places and keeps their icons, plus signs and the
    /// lock in its fields.
    /// </summary>
    static Component Memorias(FormationUnit card) => Memorias(
        Memoria(card.OnMemoria1, out card._MemoriaIcon1, out card._MemoriaEmpty1),
        Memoria(card.OnMemoria2, out card._MemoriaIcon2, out card._MemoriaEmpty2), out card._MemoriaSlotLock);

    /// <summary>The places of both memoria cards.</summary>
    /// <param name="slotLock">Lies over the second, which the person's board has to open first.</param>
    public static Component Memorias(ButtonSA first, ButtonSA second, out Node? slotLock)
    {
        // The lock is a child of the second place, so it moves with it and is drawn over its
        // contents. Showing or hiding it is left to whoever gets slotLock.
        var locked = Theme.Picture("IconLock", s_locked).Sized(26, 26);
        slotLock = locked.Node;
        return new UINode("Memorias").Add(new CanvasGroup()).Sized(Width, MemoriaSize).At(Point.Bottom, 0, MemoriaRow)
            .With(first.At(Point.Left, 14), second.At(Point.Right, -14).With(locked));
    }

    /// <summary>
    /// One place for a memoria card: a tap calls pressed, while a hold opens the details of the
    /// memoria in it. The plus sign is handed out as empty, so that the owner can hide it once a
    /// card lies there.
    /// </summary>
    public static ButtonSA Memoria(Action pressed, out MemoriaSelectIcon memoria, out Node? empty)
    {
        var icon = IconTemplate.Icon(MemoriaSize);
        memoria = icon.Node.Add(new MemoriaSelectIcon { _Icon = icon });
        var plus = Theme.Picture("IconPlus", Theme.Moonlight).Sized(24, 24);
        empty = plus.Node;
        var place = Theme.Frame("Glass").Filling().With(plus, icon);
        var area = Theme.TapArea(pressed, place.UINode).Sized(MemoriaSize, MemoriaSize).With(place);
        // The long press sits on the tap area's node, since that is where the touches arrive.
        area.Node.Add(new ButtonLongPress { intervalAction = UnitIcon.HoldSeconds }).onLongPress.Bind(memoria.OnButton_Details);
        return area;
    }

    /// <summary>
    /// The tag and the skill band are kept as separate nodes, so either can show without the other.
    /// The skill's name is a child of the band and disappears with it.
    /// </summary>
    static Component Friend(FormationUnit card)
    {
        card._SupportSkillName = Theme.Caption("", Theme.SmallText).Filling();
        var band = new UINode("Skill").Add(new Image { Color = s_friend.WithAlpha(0.85f), RaycastTarget = false }).Sized(Width - 12, 24).At(Point.Bottom, 0, 153);
        var tag = Theme.Tag("フレンド", s_friend, 84).At(Point.TopRight, -6, -6);
        (card._SupportSkillParent, card._FriendIcon) = (band.Node, tag.Node);
        return Whole("Friend").With(tag, band.With(card._SupportSkillName));
    }

    /// <summary>
    /// Takes the same corner as the friend tag, so the two would cover each other if both were
    /// shown.
    /// </summary>
    static Component Lent(FormationUnit card)
    {
        var tag = Theme.Tag("助っ人", s_lent, 76).At(Point.TopRight, -6, -6);
        card._NPCIcon = tag.Node;
        return tag;
    }
}
