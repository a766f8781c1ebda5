/*
 * Builds the node trees of the card views and ties each text, picture and arrow to the field
 * through which the view fills it. OnPlace and OnPaper share Build and differ only in ground and
 * inks; Small has measures of its own. Each layout makes its parts, puts them into a new view,
 * places them on the ground and adds the view to the ground's node. The texts start empty, and get
 * their values when the view's Init or SetMemoriaData is called.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layouts of a card at a glance: its picture at the left, its values at the right, what it does below.</summary>
static class MemoriaViewTemplate
{
    public const float Width = 520;
    public const float Height = 404;

    const float PictureWidth = 204;
    /// <summary>
    /// The picture stands 16 from the left, so its right edge is at 220 and the column at 236
    /// leaves a gap of 16.
    /// </summary>
    const float Column = PictureWidth + 32;
    /// <summary>
    /// 520 - 236 - 20 = 264, which leaves a margin of 20 at the right.
    /// </summary>
    const float ColumnWidth = Width - Column - 20;
    const float SmallWidth = 400;
    /// <summary>
    /// The small picture ends at 16 + 112 = 128, again with a gap of 16; the column is then 400 -
    /// 144 - 16 = 240 wide.
    /// </summary>
    const float SmallColumn = 144;
    const float SmallColumnWidth = SmallWidth - SmallColumn - 16;

    /// <summary>
    /// The order is text, names, headings, risen. On paper, names and headings share one ink.
    /// </summary>
    static readonly Inks s_onPlace = new(Theme.Cream, Theme.Moonlight, Theme.Gold, Theme.Flame);
    static readonly Inks s_onPaper = new(Theme.Ink, Theme.FaintInk, Theme.FaintInk, Color.FromHex("#c8501c"));

    /// <summary>On a page, in glass.</summary>
    public static MemoriaViewEasy OnPlace() => Build(Theme.Frame("Glass"), s_onPlace);

    /// <summary>In a dialog, on its paper.</summary>
    public static MemoriaViewEasy OnPaper() => Build(new UINode("Card").Add(new CanvasGroup()), s_onPaper);

    /// <summary>In small, on a page.</summary>
    public static MemoriaInfoView Small(float height)
    {
        // The height goes to the frame and to the description, which starts at 192 and ends 12
        // above the bottom. It must be more than 204; a height of 300 leaves 96 for the text.
        var inks = s_onPlace;
        var picture = IconTemplate.Icon(112).At(Point.TopLeft, 16, -16);
        var complete = Theme.Tag("MAX", Theme.Closing, 60).At(Point.Right);
        var gauge = Theme.Gauge(GaugeLook.Experience, SmallColumnWidth, 12, out var bar).At(Point.TopLeft, SmallColumn, -80);
        // The level's arrow is moved to the left, behind the highest level, since the right end of
        // that line holds the remaining experience. The others keep the place that Rise gives
        // them.
        var (levelRise, hpRise, attackRise, defenseRise) = (Rise(inks).At(Point.Left, 108), Rise(inks), Rise(inks), Rise(inks));
        // The view reads these fields without a null check, so each must be set here. The stars
        // are placed from the middle of the top: 72 - 200 = -128 puts them under the picture,
        // whose middle is 16 + 56 = 72 from the left.
        var view = new MemoriaInfoView
        {
            _MemoriaIcon = picture.Node.Add(new MemoriaSelectIcon { _Icon = picture }),
            _Rality = IconTemplate.Rarity().At(Point.Top, 72 - SmallWidth / 2, -134),
            _DictionaryID = inks.Label("", Theme.SmallText, Alignment.Center).Sized(112, 24).At(Point.TopLeft, 16, -162),
            _Name = inks.Word(Theme.NormalText).Sized(SmallColumnWidth, 32).At(Point.TopLeft, SmallColumn, -12),
            _Level = inks.Word(Theme.NormalText, Alignment.Right).Sized(36, 30).At(Point.Left, 28, 1),
            _MaxLevel = inks.Word(Theme.SmallText).Sized(30, 28).At(Point.Left, 78),
            _NextExp = inks.Label("", Theme.SmallText, Alignment.Right).Sized(110, 28).At(Point.Right),
            _ExpGauge = bar,
            _Completed = complete.Node,
            _HP = Value(inks),
            _ATK = Value(inks),
            _DEF = Value(inks),
            _Description = inks.Word(Theme.SmallText, Alignment.TopLeft).Sized(SmallWidth - 32, height - 204).At(Point.TopLeft, 16, -192),
            _UpLv = levelRise.Node,
            _UpHP = hpRise.Node,
            _UpATK = attackRise.Node,
            _UpDEF = defenseRise.Node,
        };
        (view._Name.Bold, view._Level.Bold) = (true, true);
        // A part has to be both in the view and in this tree: the first lets it be filled, the
        // second lets it be seen.
        return Theme.Frame("Glass").Sized(SmallWidth, height).With(
            picture, view._Rality, view._DictionaryID, view._Name, gauge, view._Description,
            SmallLine(
                -44, inks.Label("Lv.", Theme.SmallText).Filling(), view._Level, inks.Label("/", Theme.SmallText).Filling(68), view._MaxLevel,
                levelRise, view._NextExp, complete),
            SmallLine(-96, inks.Label("HP", Theme.SmallText).Filling(), view._HP, hpRise),
            SmallLine(-126, inks.Label("ATK", Theme.SmallText).Filling(), view._ATK, attackRise),
            SmallLine(-156, inks.Label("DEF", Theme.SmallText).Filling(), view._DEF, defenseRise)).Node.Add(view);
    }

    /// <summary>
    /// Leaves _Description unset, as this layout has no room for it. The view then skips that text,
    /// unless the caller makes a label and assigns it, as the detail dialog does.
    /// </summary>
    static MemoriaViewEasy Build(Component ground, Inks inks)
    {
        // Three wide to four high: 204 gives 272, so the picture reaches from 16 to 288 below the
        // top.
        var picture = IconTemplate.Icon(PictureWidth).Sized(PictureWidth, PictureWidth * 4 / 3).At(Point.TopLeft, 16, -16);
        // Hangs on the picture, not on the ground, so its offset counts from the picture's corner.
        var worn = Theme.Tag("装備中", Color.FromHex("#2f62b0"), 72).At(Point.TopRight, 6, 6);
        var complete = Theme.Tag("MAX", Theme.Closing, 60).At(Point.Right, -90);
        var gauge = Theme.Gauge(GaugeLook.Experience, ColumnWidth, 14, out var bar).At(Point.TopLeft, Column, -120);
        var (levelRise, hpRise, attackRise, defenseRise) = (Rise(inks).At(Point.Left, 118), Rise(inks), Rise(inks), Rise(inks));
        var view = new MemoriaViewEasy
        {
            _MemoriaIcon = picture.Node.Add(new MemoriaLargeIcon { _Icon = picture }),
            _Rality = RarityBadge.Build<MemoriaRarityIcon>(96, Point.Right, -34, 0),
            _Ruby = inks.Label("", Theme.SmallText).Sized(ColumnWidth, 24).At(Point.TopLeft, Column, -12),
            _Name = inks.Word(Theme.LargeText).Sized(ColumnWidth, 40).At(Point.TopLeft, Column, -36),
            _Level = inks.Word(Theme.LargeText, Alignment.Right).Sized(44, 36).At(Point.Left, 26, 2),
            _MaxLevel = inks.Word(Theme.ButtonText).Sized(40, 30).At(Point.Left, 86),
            _NextExp = inks.Label("", Theme.SmallText, Alignment.Right).Sized(120, 28).At(Point.Right),
            _ExpGauge = bar,
            _Completed = complete.Node,
            _HP = Value(inks),
            _ATK = Value(inks),
            _DEF = Value(inks),
            _Action = inks.Word(Theme.ButtonText).Sized(Width - 36, 58).At(Point.BottomLeft, 18, 10),
            _Target = inks.Label("", Theme.SmallText, Alignment.Right).Sized(300, 26).At(Point.BottomRight, -18, 66),
            _Organization = worn.Node,
            _UpLv = levelRise.Node,
            _UpHP = hpRise.Node,
            _UpATK = attackRise.Node,
            _UpDEF = defenseRise.Node,
        };
        (view._Name.Bold, view._Level.Bold) = (true, true);
        return ground.Sized(Width, Height).With(
            picture.With(worn), view._Ruby, view._Name, gauge,
            Line(-80, inks.Label("Lv.", Theme.SmallText).Filling(), view._Level, inks.Label("/", Theme.ButtonText).Filling(74), view._MaxLevel, levelRise, view._NextExp, complete),
            Line(-152, inks.Label("HP", Theme.ButtonText).Filling(), view._HP, hpRise),
            Line(-192, inks.Label("ATK", Theme.ButtonText).Filling(), view._ATK, attackRise),
            Line(-232, inks.Label("DEF", Theme.ButtonText).Filling(), view._DEF, defenseRise),
            Line(-270, inks.Label("レアリティ", Theme.SmallText).Filling(), view._Rality),
            inks.Heading("効果").Sized(100, 26).At(Point.BottomLeft, 18, 66), view._Target, view._Action).Node.Add(view);
    }

    /// <summary>
    /// A line is a bare node; the group on it is the component that can be sized, placed and given
    /// parts. Parts are placed relative to the line, not to the card.
    /// </summary>
    static Component Line(float y, params ReadOnlySpan<Component> parts) =>
        new UINode("Line").Add(new CanvasGroup()).Sized(ColumnWidth, 36).At(Point.TopLeft, Column, y).With(parts);

    static Component SmallLine(float y, params ReadOnlySpan<Component> parts) =>
        new UINode("Line").Add(new CanvasGroup()).Sized(SmallColumnWidth, 30).At(Point.TopLeft, SmallColumn, y).With(parts);

    /// <summary>
    /// Keeps 34 free at the right for the arrow, which is 28 wide, so that a mark does not cover
    /// the number.
    /// </summary>
    static Text Value(Inks inks) => inks.Word(Theme.NormalText, Alignment.Right).Filling(right: 34);

    /// <summary>
    /// The colour given here also reaches the risen values, because the view reads it back from the
    /// arrow.
    /// </summary>
    static ImageSA Rise(Inks inks)
    {
        var arrow = Theme.Picture("IconDown", inks.Risen).Sized(28, 28).At(Point.Right);
        // Turns the downward picture over, so that it points up.
        arrow.Node.LocalScale = new(1, -1, 1);
        return arrow;
    }

    /// <summary>The colours of what is read, of what names it, of small headings, and of what has risen.</summary>
    readonly record struct Inks(Color Text, Color Name, Color Title, Color Risen)
    {
        /// <summary>
        /// For what is read of the card. The view's name and values must share this ink, because a
        /// value that has not risen is given the colour of the name.
        /// </summary>
        public Text Word(float size, Alignment alignment = Alignment.Left) => Theme.Label("", size, Text, alignment);

        /// <summary>
        /// For fixed names and for lesser texts that the view fills later.
        /// </summary>
        public Text Label(string text, float size, Alignment alignment = Alignment.Left) => Theme.Label(text, size, Name, alignment);

        public Text Heading(string text) => Theme.Label(text, Theme.SmallText, Title, Alignment.Left);
    }
}
