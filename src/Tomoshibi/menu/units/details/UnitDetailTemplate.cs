/*
 * Builds the dialog that UnitDetailDialog.Open shows and fills its fields with the controls that
 * the dialog writes to later. Build makes the dialog first, because the tabs and buttons bind its
 * methods, and then lets Person, Status, Skills and Picture each make one region. Tabs and pages
 * must keep the same order, as ShowPage switches both with one index. The small helpers at the end
 * make the rows and texts that the regions share.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout of a unit's details: the person at the left, three pages about them at the right.</summary>
static class UnitDetailTemplate
{
    /// <summary>
    /// Used both in the template's path and by UnitDetailDialog.Open, so the two can't drift apart.
    /// </summary>
    public const string PrefabName = "PrefabUnitDetailDialog";

    const float Side = 300;
    /// <summary>
    /// The pages start at 1180 - 32 - 796 = 352 on the paper, 18 to the right of the person's
    /// column, which ends at 34 + 300 = 334.
    /// </summary>
    const float PageWidth = 796;
    const float PageHeight = 448;
    /// <summary>
    /// Two columns with a gap of 20 between them: (796 - 20) / 2 = 388.
    /// </summary>
    const float Half = (PageWidth - 20) / 2;

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new UnitDetailDialog();
        // The order is fixed by the handlers, which show pages 0, 1 and 2. SetDetailData also
        // hides the tab at index 2 when the player doesn't own the unit, so the voices must stay
        // there.
        dialog._Tabs =
        [
            TabTemplate.OnPaper("ステータス", 168, dialog.OnTabStatus),
            TabTemplate.OnPaper("スキル", 168, dialog.OnTabSkill),
            TabTemplate.OnPaper("ボイス", 168, dialog.OnTabVoiceList),
        ];
        dialog._DetailVoiceList = UnitDetailVoiceList.Build(PageWidth, PageHeight);
        dialog._UnitViewDetailSkill = Skills();
        // In the order of the tabs; a page out of its place would open under the wrong one.
        Component[] pages = [Status(dialog), dialog._UnitViewDetailSkill, dialog._DetailVoiceList];
        dialog._Pages = [.. pages.Select(static page => page.Node)];
        // All pages share one place, and ShowPage leaves just one of them active.
        foreach (var page in pages) page.Sized(PageWidth, PageHeight).At(Point.TopRight, -32, -102);
        // Person is evaluated first and sets plate, which the next element already uses. The row
        // of tabs is 3 * 176 = 528 wide, and its right edge is set so that its left one meets that
        // of the pages; a fourth tab would change that sum. Picture comes last, to lie over all
        // the rest.
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(1180, 640,
        [
            Person(dialog, out var plate), plate,
            TabTemplate.Row(dialog._Tabs, 176).At(Point.TopRight, -32 - PageWidth + 3 * 176, -48),
            .. pages,
            Theme.Button("閉じる", dialog.OnButton_Close).At(Point.BottomRight, -32, 22).OnBackKey(),
            Picture(dialog),
        ]));
    }

    /// <summary>
    /// The name's plate goes out separately, because it is placed on the paper and not inside the
    /// person's column, though its text belongs to the info built here.
    /// </summary>
    static Component Person(UnitDetailDialog dialog, out ImageSA plate)
    {
        // The picture is 300 * 1.26 = 378 high, and the texts below it start at 384.
        var picture = IconTemplate.Icon(Side).Sized(Side * 0.95f, Side * 1.26f).At(Point.Top);
        dialog._UnitIcon = picture.Node.Add(new UnitLargeIcon { _Icon = picture });
        dialog._FavoriteSwitch = FavoriteSwitch.Build(56).At(Point.TopRight, 14, 10);
        var info = dialog._UnitViewDetailInfo = new()
        {
            _UnitName = DialogTemplate.Title(out plate, 480),
            _UnitStatus = Theme.Label("", Theme.ButtonText, alignment: Alignment.Left).Sized(Side, 26).At(Point.TopLeft, 0, -384),
            _UnitNameRuby = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(Side, 24).At(Point.TopLeft, 0, -408),
        };
        dialog._ActorName = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(Side, 24).At(Point.TopLeft, 0, -430);
        dialog._FlavorText = Theme.Label("", Theme.SmallText, alignment: Alignment.TopLeft).Sized(Side, 118).At(Point.TopLeft, 0, -456);
        // Lets a long text shrink into its box, which ends at 456 + 118 = 574 of the column's 580.
        dialog._FlavorText.BestFit = true;
        return new UINode("Person").Add(info).Sized(Side, 580).At(Point.TopLeft, 34, -44).With(
            picture, dialog._FavoriteSwitch, Theme.RoundButton("Unit", dialog.OnButton_UnitPictureView).Sized(56, 56).At(Point.TopRight, 14, -54),
            info._UnitStatus, info._UnitNameRuby, dialog._ActorName, dialog._FlavorText);
    }

    /// <summary>
    /// Lays out three panels: growth above strength at the left, the hidden parameters at the
    /// right. The left ones fill the page exactly: 188 + 10 + 250 = 448.
    /// </summary>
    static Component Status(UnitDetailDialog dialog)
    {
        var unit = dialog._UnitViewDetailParam = new()
        {
            _UnitLevel = Word(Theme.LargeText, Alignment.Left).Sized(150, 40).At(Point.TopLeft, 48, -8),
            _UnitExpToNextLevel = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Right).Sized(160, 30).At(Point.TopRight, -16, -16),
            _UnitRarityIcon = IconTemplate.Rarity().At(Point.TopLeft, 126, -84),
            _UnitSphereCompIcon = SphereCompIcon.Build(isRow: true).At(Point.TopLeft, 126, -109),
            _AwakeIcon = UnitAwakeIcon.Build(isRow: true).At(Point.TopLeft, 126, -141),
        };
        var gauge = Theme.Gauge(GaugeLook.Experience, Half - 32, 14, out unit._ExpGauge).At(Point.Top, 0, -52);
        // The out arguments fill the fields of unit while the tree is being built, so unit has to
        // exist before this line.
        var growth = Theme.Frame("PanelInset").Sized(Half, 188).At(Point.TopLeft).With(
            Theme.Label("Lv.", Theme.ButtonText, Theme.FaintInk, Alignment.Left).Sized(40, 30).At(Point.TopLeft, 16, -14),
            unit._UnitLevel, unit._UnitExpToNextLevel, gauge, unit._UnitRarityIcon, unit._UnitSphereCompIcon, unit._AwakeIcon,
            Line("レアリティ", out unit._UnitRarity, 0, -80), Line("能力解放", out unit._UnitSphereComp, 0, -112), Line("覚醒", out unit._UnitAwake, 0, -144));

        var status = dialog._UnitViewDetailStatus = new() { _UnitParam = UnitParameter.Build(270), _FriendshipGauge = StageResultTemplate.Bond(Half - 112) };
        var power = Line("戦闘力", out var total, 0, -138);
        // Wraps the text that the row just gave out; the component itself is added to that row's
        // node below.
        status._ParamBattlePower = new() { _BattlePower = total };
        var strength = Theme.Frame("PanelInset").Sized(Half, 250).At(Point.TopLeft, 0, -198).With(
            Line("HP", out status._ParamHP, 0, -10), Line("ATK", out status._ParamATK, 0, -42), Line("DEF", out status._ParamDEF, 0, -74),
            Line("SPD", out status._ParamSPD, 0, -106), power, status._FriendshipGauge.At(Point.TopRight, -16, -185),
            Theme.Label("貢献度", Theme.ButtonText, Theme.FaintInk, Alignment.Left).Sized(100, 30).At(Point.TopLeft, 16, -180));
        power.Node.Add(status._ParamBattlePower);
        var hidden = Theme.Frame("PanelInset").Sized(Half, PageHeight).At(Point.TopRight).With(status._UnitParam.At(Point.Center, 0, -4));
        // Both components sit on the page's node, so hiding the page hides them together. Either
        // could be returned, as Build only needs the node behind it.
        return new UINode("Status").Add(unit).With(growth, strength, hidden).Node.Add(status);
    }

    public static UnitSkillView Skills()
    {
        // Two panels and one gap of 12 fill the height: (448 - 12) / 2 = 218.
        const float Tall = (PageHeight - 12) / 2;
        // Three panels and two gaps of 12 fill the same height, so both columns end level.
        const float Low = (PageHeight - 24) / 3;

        var skills = new UnitSkillView
        {
            _Skill_1 = Skill("アクティブ", Tall),
            _Skill_2 = Skill("オート", Tall).At(Point.BottomLeft),
            _AbilityUnit = Ability("アビリティ", Low).At(Point.TopRight),
            _AbilityJob = Ability("ジョブ", Low).At(Point.Right),
            _AbilitySupport = Ability("助っ人", Low).At(Point.BottomRight),
        };
        // Sets its own size, for callers that don't, unlike Build, which sets it again.
        return new UINode("Skills").Add(skills).Sized(PageWidth, PageHeight).With(
            skills._Skill_1.At(Point.TopLeft), skills._Skill_2, skills._AbilityUnit, skills._AbilityJob, skills._AbilitySupport);
    }

    static UnitSkillView.UnitSkillDetail Skill(string kind, float height)
    {
        var icon = IconTemplate.Icon(72).At(Point.TopLeft, 14, -14);
        // The name runs from 100 to 372 and so keeps 16 clear at the right. The description starts
        // 96 below the top, under the icon, which ends at 14 + 72 = 86.
        var skill = new UnitSkillView.UnitSkillDetail
        {
            _Icon = icon,
            _Name = Word(Theme.NormalText, Alignment.Left).Sized(Half - 116, 32).At(Point.TopLeft, 100, -44),
            _Level = Theme.Label("", Theme.ButtonText, Theme.FaintInk, Alignment.Right).Sized(100, 28).At(Point.TopRight, -16, -14),
            _Infomation = Text().Filling(16, 8, 14, 96),
        };
        return Theme.Frame("PanelInset").Sized(Half, height).With(
            icon, Theme.Tag(kind, Theme.Brass, 108).At(Point.TopLeft, 100, -14), skill._Name, skill._Level, skill._Infomation).Node.Add(skill);
    }

    static UnitSkillView.AbilityPanel Ability(string kind, float height)
    {
        // The tag ends at 14 + 108 = 122 and the name starts at 130; the description begins at 46,
        // below the name's end at 42.
        var ability = new UnitSkillView.AbilityPanel
        {
            _Name = Word(Theme.NormalText, Alignment.Left).Sized(Half - 148, 32).At(Point.TopLeft, 130, -10),
            _Infomation = Text().Filling(16, 6, 14, 46),
        };
        return Theme.Frame("PanelInset").Sized(Half, height).With(
            Theme.Tag(kind, Color.FromHex("#5a6aa8"), 108).At(Point.TopLeft, 14, -12), ability._Name, ability._Infomation).Node.Add(ability);
    }

    /// <summary>The whole person; a tap anywhere leads back.</summary>
    static Component Picture(UnitDetailDialog dialog)
    {
        // Reaches from -570 to -30 around the middle, and the profile from 20 to 580, so the two
        // stand side by side.
        var picture = IconTemplate.Picture(540, 720).At(Point.Center, -300);
        dialog._Profile = UnitProfileView.Build().At(Point.Center, 300);
        dialog._FullPicture = picture.Node.Add(new UnitFullIcon { _Icon = picture });
        var night = new UINode("Picture").Add(new Image { Color = Theme.Night.WithAlpha(0.92f) }).Filling(-400, -400, -400, -400).With(picture, dialog._Profile);
        // The whole dark area is one button without a look of its own. Its back key ranks one
        // above the dialog's order, so that the key closes the picture before it closes the
        // dialog.
        night.Node.Add(new Button { Transition = SelectableTransition.None }).OnBackKey(DialogTemplate.SortingOrder + 1).Clicked.Bind(dialog.OnButton_ClosePicture);
        night.Node.Active = false;
        dialog._PictureView = night.Node;
        return night;
    }

    /// <summary>
    /// Name and value fill the same row and are kept apart by their alignment alone, so a long
    /// value can run into the name. The row starts 16 + x from the left, and the default width
    /// leaves 16 at the right when x is 0.
    /// </summary>
    static Component Line(string name, out Text value, float x, float y, float width = Half - 32)
    {
        value = Word(Theme.NormalText, Alignment.Right).Filling();
        return new UINode(name).Add(new CanvasGroup()).Sized(width, 30).At(Point.TopLeft, 16 + x, y).With(
            Theme.Label(name, Theme.ButtonText, Theme.FaintInk, Alignment.Left).Filling(), value);
    }

    static Text Word(float size, Alignment alignment)
    {
        var word = Theme.Label("", size, alignment: alignment);
        word.Bold = true;
        return word;
    }

    /// <summary>
    /// Aligned to the top, so that a short text stays close beneath its heading.
    /// </summary>
    static Text Text() => Theme.Label("", Theme.SmallText, alignment: Alignment.TopLeft);
}
