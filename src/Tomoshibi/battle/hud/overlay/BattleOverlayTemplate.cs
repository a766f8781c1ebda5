/*
 * Builds the whole overlay of a battle in code and hands its parts to two owners: most to
 * StageInterfaceController, the plates over the units' heads to GameController. Build makes the
 * layers first, lets PopupTemplates and BattleCuts add to them, then builds the commands, the bars
 * at the top and the switches, and at the end hangs everything under one root. The order there
 * decides what lies over what. The buttons are bound here to methods of the controllers and
 * frames, so those objects are made before their buttons. Parts that merely show something are
 * kept from catching touches.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>
/// The overlay of a battle: small lit things on the night, below and above the fight. Sizes and places are units of the
/// canvas; what stands below is tied to the lower edge, so that tall windows show more of the fight between.
/// </summary>
static class BattleOverlayTemplate
{
    /// <summary>From one unit's frame and skills to the next one's.</summary>
    public const float FramePitch = 134;

    /// <summary>The left end of a frame that stands in the middle.</summary>
    const float Frame = 576;

    /// <summary>So far the frame's round corners reach into the picture.</summary>
    const float FaceInset = 3;

    /// <summary>How many frames a life bar can have: one for each level of a unit's sphere board.</summary>
    const int Ranks = 6;

    // The fifth place of the formation is the substitute's, who has no frame.
    static readonly int[] s_places = [0, 1, 2, 3, 5];

    static readonly Color s_cover = Color.FromHex("#080b22").WithAlpha(196 / 255f);
    static readonly Color s_off = Color.FromHex("#8c98c8");

    public static StageInterfaceController Build(GameController battle)
    {
        var overlay = new StageInterfaceController { _Sound = new SimpleSoundPlayer() };
        var loading = LoadingBackground.Build(hasSky: true);
        overlay._LoadingBG = loading.Get<LoadingBackground>();
        // Takes the place of the loading bar, below the hint's picture, which stays.
        overlay.m_Title = Theme.Caption("", Theme.NormalText).Sized(860, 110).At(Point.Bottom, 0, 36);
        overlay.m_DamagePopupRoot = Layer("Popups");
        overlay.m_SkillReport = Layer("Skill names");
        overlay.m_CutinRoot = Layer("Cut-ins");
        overlay.m_SkillCaptionRoot = Layer("Captions");
        // Has no size and is tied to the middle of the upper edge, so the talk keeps its place
        // there whatever the window's width.
        overlay.m_BattleChatPrefabRoot = new UINode("Talk") { AnchorMin = Point.Top, AnchorMax = Point.Top, Pivot = Point.Top, Size = Vector2.Zero };
        battle.m_UnitHUDRoot = Layer("Plates");
        battle.m_UnitHUD = Plate();
        PopupTemplates.AddTo(overlay);
        // Must follow the making of the layers, since it hangs the signs under m_CutinRoot. It
        // also sets _ContinueDlg, which the tree at the end needs.
        BattleCuts.AddTo(overlay);
        overlay.m_UnitSelecterPrefab = TargetTemplates.Selector();
        overlay.m_UnitTargetMarkPrefab = TargetTemplates.Mark();

        var commands = Layer("Commands");
        overlay.m_SkillRoot = commands;
        var fade = Fade();
        // Goes in before the units, so it lies behind their frames and skills.
        commands.Children.Add(fade);
        AddUnits(overlay, commands);
        overlay.m_SubCharacterButtonFrame = Companion();
        overlay.m_SupportButtonFrame = Substitute();
        commands.Children.Add(overlay.m_SubCharacterButtonFrame);
        commands.Children.Add(overlay.m_SupportButtonFrame);

        // Built ahead of the tree because the overheads below need their nodes.
        var (waves, arena, switches) = (Waves(overlay), Arena(overlay), Switches(overlay, battle));
        // Takes the very nodes that go into the tree, not copies, so it can look at where they
        // are.
        var overheads = new Overheads
        {
            Plates = battle.m_UnitHUDRoot,
            Popups = overlay.m_DamagePopupRoot,
            Controls = [fade.UINode, waves.UINode, arena.UINode, switches.UINode],
            Talk = overlay.m_BattleChatPrefabRoot,
        };
        // Later children lie over earlier ones: the plates at the bottom, then popups, commands,
        // bars and switches, the layers of signs, the offer to go on, and the loading picture with
        // the title on top. A new part must be put in at the depth where it should be seen. The
        // offer comes after the cut-ins, so none of them covers its buttons.
        return new UINode("Overlay") { Components = { overlay._Sound, overheads } }.Add(overlay).Filling().With(
            battle.m_UnitHUDRoot.Add(new CanvasGroup { BlocksRaycasts = false }), overlay.m_DamagePopupRoot.Add(new CanvasGroup { BlocksRaycasts = false }),
            commands.Add(new CanvasGroup()), waves, arena, switches,
            Still(overlay.m_SkillReport), Still(overlay.m_BattleChatPrefabRoot), Still(overlay.m_SkillCaptionRoot), Still(overlay.m_CutinRoot),
            overlay._ContinueDlg!, overlay._LoadingBG!, overlay.m_Title);
    }

    /// <summary>
    /// For layers that lie above the buttons but are only looked at: what passes there must not
    /// take the touches meant for the commands.
    /// </summary>
    static CanvasGroup Still(Node layer) => layer.Add(new CanvasGroup { BlocksRaycasts = false });

    /// <summary>
    /// A node that fills its parent and draws nothing itself.
    /// </summary>
    static UINode Layer(string name)
    {
        var layer = new UINode(name);
        layer.Stretch();
        return layer;
    }

    static Component Fade()
    {
        // The width of 0 isn't the final one: the anchors set next run from the lower left to the
        // lower right corner, so the picture is as wide as its parent and 172 high.
        var fade = Theme.Picture("NightBehind").Sized(0, 172).At(Point.Bottom);
        (fade.UINode.AnchorMin, fade.UINode.AnchorMax) = (Vector2.Zero, Vector2.UnitX);
        return fade;
    }

    /// <summary>
    /// Fills arrays that run parallel: one index means the same unit in all of them. The frames and
    /// both rows of skills must be there before the last array is made, because Commands reads them
    /// by index.
    /// </summary>
    static void AddUnits(StageInterfaceController overlay, UINode commands)
    {
        overlay.m_SkillButtonFrames = [.. s_places.Select(Unit)];
        // The two skills stand at 577 and 642, each 61 wide, with 4 between them. Together they
        // reach from 577 to 703, so their middle is 640, the middle of the screen and of the frame
        // above them. With the pitch of 134, 8 units stay free between two units.
        overlay.m_XSkill1Buttons = [.. s_places.Select(static _ => Skill("Skill 1", Frame + 1))];
        overlay.m_XSkill2Buttons = [.. s_places.Select(static _ => Skill("Skill 2", Frame + 66))];
        overlay.UnitCommands = [.. s_places.Select((_, index) => Commands(overlay, index))];
        foreach (var unit in overlay.UnitCommands) commands.Children.Add(unit);
    }

    /// <summary>One unit's frame and skills. Where they stand in the row depends on how many there are.</summary>
    static UINode Commands(StageInterfaceController overlay, int index)
    {
        var (frame, skill1, skill2) = (overlay.m_SkillButtonFrames[index], overlay.m_XSkill1Buttons[index], overlay.m_XSkill2Buttons[index]);
        // The tag counts the entries from 1 without a gap, while the frame's PlaceId comes from
        // s_places and leaves out 4. For the last entry both are 5.
        skill1.m_Button.Node.Add(new BattleTutorialTag { TagId = index + 1 });
        // A long press on a skill is answered by the unit's frame, which has the descriptions; a
        // plain press goes to the SkillButton itself.
        skill1.m_Button.Node.Add(new ButtonLongPress { intervalAction = UnitIcon.HoldSeconds }).onLongPress.Bind(frame.ShowSkillDescription);
        skill2.m_Button.Node.Add(new ButtonLongPress { intervalAction = UnitIcon.HoldSeconds }).onLongPress.Bind(frame.ShowSkill2Description);
        // A point without size at the middle of the lower edge. The pieces keep their places
        // relative to it, so moving this one node moves the whole unit along the row.
        return new UINode("Unit's commands")
        {
            AnchorMin = Point.Bottom, AnchorMax = Point.Bottom, Pivot = Point.Bottom, Size = Vector2.Zero, Children = { frame, skill1, skill2 },
        };
    }

    /// <summary>Ties a piece to the middle of the lower edge, given its place on a screen of 1280 by 720.</summary>
    static T Low<T>(this T part, float x, float y, float width, float height) where T : Component =>
        part.Sized(width, height).At(Point.Bottom, x + width / 2 - Canvas.DesignWidth / 2, Canvas.DesignHeight - y - height);

    static SkillButtonFrame Unit(int place)
    {
        // The portrait is larger than its window on purpose: 126 square, against 118 by 60 that
        // the frame leaves open. The mask of the face cuts off the rest.
        var frame = new SkillButtonFrame
        {
            PlaceId = place,
            m_Icon = new UINode("Icon").Add(new Icon { RaycastTarget = false }).Sized(126, 126).At(Point.Center, 0, 8),
            m_Image = Bar("Class", 124, 5).At(Point.Bottom),
            m_UnitName = Theme.Caption("", 17).Sized(122, 24).At(Point.Bottom, 0, 5),
            m_ChangeMask = Cover(38),
            _SupportIcon = Theme.Picture("IconFriend", Theme.Gold).Sized(18, 18).At(Point.TopLeft, 5, -5).Node,
        };
        frame.m_UnitName.BestFit = true;
        // Stands out of the frame's upper right corner by 11. It therefore hangs on the body and
        // not in the face, whose mask would cut it.
        var change = Theme.RoundButton("Swap", frame.OnButtonUnitChange).Sized(38, 38).At(Point.TopRight, 11, 11);
        (frame.m_ButtonChange, frame.m_ButtonChangeImage) = (change.Node, change.Node.Get<Image>());
        change.With(frame.m_ChangeMask);
        var face = new UINode("Face") { Components = { new RectMask() } }.Add(new Image { Color = Theme.Night }).Filling(FaceInset, FaceInset, FaceInset, FaceInset)
            .With(frame.m_Icon, frame.m_Image, frame.m_UnitName);
        // Listens on the face, whose picture takes the touch; the portrait and the frame above it
        // let touches through.
        var hold = face.Node.Add(new ButtonLongPress());
        hold.onLongPress.Bind(frame.ShowSkillDescription);
        var body = Layer("Body");
        // The visible parts hang under a node of their own, so they can be hidden while the node
        // with the component stays active.
        frame.m_ButtonBody = body;
        // The face comes first, so the frame covers its edges, and the friend's sign and the swap
        // button lie over both.
        body.Children.Add(face);
        body.Children.Add(FaceFrame());
        body.Children.Add(frame._SupportIcon);
        body.Children.Add(change);
        // Traced through Low: 578 + 62 - 640 = 0, so the frame stands in the middle, and 720 - 562
        // - 66 = 92 above the lower edge.
        return new UINode("Unit") { Children = { body } }.Add(frame).Low(Frame + 2, 562, 124, 66);
    }

    static Image FaceFrame()
    {
        var frame = Theme.Frame("FaceFrame").Filling(-1, -1, -1, -1);
        // It covers the face completely and would otherwise take the long press from it.
        frame.RaycastTarget = false;
        return frame;
    }

    /// <summary>
    /// Builds one skill's button at x on the design screen. The SkillButton component sits on the
    /// outer node and the pressable part below it.
    /// </summary>
    static SkillButton Skill(string name, float x)
    {
        var skill = new SkillButton
        {
            m_Icon = new UINode("Icon").Add(new Icon { RaycastTarget = false }).Filling(1, 1, 1, 1),
            m_Mask = Cover(59),
            _WaitCount = Theme.Caption("", 28, Color.White).Filling(),
            _ReserveCount = Theme.Caption("", 18, Color.White).Filling(),
            _ChageMax = Theme.Picture("SkillReady").Sized(85, 85).At(Point.Center).Node,
            Sparks = ReadySparks(),
        };
        skill.m_Button = Theme.Pressable<ButtonSA>("PanelInset").Sized(61, 61);
        skill.m_Button.Node.Name = name;
        // The press goes to the skill as a request; whether it can be used now is not decided
        // here.
        skill.m_Button.Clicked.Bind(skill.RequestSkill);
        // Hung before the icon and the cover, so the sparks come out from behind the picture.
        skill.m_Button.Node.Children.Add(skill.Sparks.Node);
        // Starts hidden, and the number inside is hidden along with it.
        var reserved = Theme.Picture("FlameDisc").Sized(28, 28).At(Point.TopLeft, -8, 8).With(skill._ReserveCount);
        reserved.Node.Active = false;
        var root = new UINode("Skill").Add(skill).Low(x, 633, 61, 61).With(skill.m_Button.At(Point.Center).With(skill.m_Icon, skill.m_Mask));
        // The sign of readiness is 85 wide on a button of 61 and stands out by 12 all round. It
        // hangs beside the button, under the same root.
        root.Node.Children.Add(skill._ChageMax);
        // The waiting count and the disc come last, so the cover doesn't darken them.
        return root.With(skill._WaitCount, reserved);
    }

    static StaticParticleController ReadySparks()
    {
        // Starts inactive, so the sparks don't fly as soon as the overlay is built.
        var sparks = OverlaySparks.Burst(size: 61, count: 16);
        sparks.Active = false;
        return sparks.Add(new StaticParticleController { _LifeTimeSec = 0.6f });
    }

    /// <summary>A shade that opens like a fan.</summary>
    static Image Cover(float size) => new UINode("Cover").Add(new Image
    {
        Sprite = Artwork.Sprite("White"),
        Color = s_cover,
        Kind = ImageKind.Filled,
        FillMethod = FillMethod.Radial360,
        FillOrigin = 2,
        FillClockwise = false,
        FillAmount = 0,
        RaycastTarget = false,
    }).Sized(size, size).At(Point.Center);

    /// <summary>
    /// Gives no place and no colour; the caller or the component sets them.
    /// </summary>
    static Image Bar(string name, float width, float height) =>
        new UINode(name).Add(new Image { Sprite = Artwork.Sprite("White"), RaycastTarget = false }).Sized(width, height);

    static SubCharacterButtonFrame Companion()
    {
        var frame = new SubCharacterButtonFrame
        {
            _SubCharacterIcon = IconTemplate.Icon(72).At(Point.TopLeft),
            m_CurrCost = Theme.Caption("", 26, Theme.Gold, Alignment.Right).Sized(44, 36).At(Point.Left, 26),
            m_BaseCost = Theme.Caption("", 17, alignment: Alignment.Left).Sized(36, 30).At(Point.Left, 82, -2),
        };
        // Shows the points as "current/base" behind a lantern: the first number ends at 70, where
        // the stroke begins, and the second starts at 82, where it ends.
        var points = Theme.Frame("TitlePlate").Sized(130, 36).At(Point.TopLeft, 68, -14).With(
            Theme.Picture("IconLantern", Theme.Flame).Sized(20, 20).At(Point.Left, 18), frame.m_CurrCost,
            Theme.Caption("/", 17).Sized(12, 30).At(Point.Left, 70, -2), frame.m_BaseCost);
        points.RaycastTarget = false;
        // The index ties a skill's request and description to its icon, button, price and mark. A
        // further skill needs an entry in both arrays, or the loop runs past the shorter one.
        Action[] requests = [frame.OnSkill1Click, frame.OnSkill2Click, frame.OnSkill3Click];
        Action[] descriptions = [frame.ShowSkill1Description, frame.ShowSkill2Description, frame.ShowSkill3Description];
        var root = new UINode("Companion").Add(frame).Sized(220, 144).At(Point.BottomLeft, 12, 14).With(frame._SubCharacterIcon, points);
        var (icons, buttons, prices, marks) = (new List<Icon>(), new List<ButtonSA>(), new List<Text>(), new List<Node>());
        for (var i = 0; i < requests.Length; i++)
        {
            // The buttons start at 1, 70 and 139, with 11 between them. The last one ends at 197,
            // within the root's 220.
            var button = Theme.Pressable<ButtonSA>("PanelInset").Sized(58, 58).At(Point.BottomLeft, 1 + 69 * i, 13);
            button.Clicked.Bind(requests[i]);
            button.Node.Add(new ButtonLongPress()).onLongPress.Bind(descriptions[i]);
            icons.Add(new UINode("Icon").Add(new Icon { RaycastTarget = false }).Filling(1, 1, 1, 1));
            prices.Add(Theme.Caption("", 17, Color.White).Filling());
            var price = Theme.Picture("FlameDisc").Sized(28, 28).At(Point.BottomRight, 7, -7).With(prices[i]);
            // Stands out by 5 on each side and is hung before the price, so the disc stays
            // readable where the two overlap.
            var mark = Theme.Frame("Selection").Filling(-5, -5, -5, -5);
            mark.RaycastTarget = false;
            marks.Add(mark.Node);
            buttons.Add(button);
            root.With(button.With(icons[i], mark, price));
        }

        (frame.m_SkillIcon, frame.m_SkillButton, frame.m_SkillCost, frame.m_SkillReserve) = ([.. icons], [.. buttons], [.. prices], [.. marks]);
        // Lies at the height of the points and takes their place: the plate and the buttons are
        // listed as the enabled objects, this caption as the disabled one.
        var resting = Theme.Caption("見守り中", 17, Theme.Moonlight, Alignment.Left).Sized(130, 36).At(Point.TopLeft, 82, -14);
        (frame.m_EnabledObjs, frame.m_DisabledObj) = ([points.Node, .. buttons.Select(static button => button.Node)], resting.Node);
        return root.With(resting);
    }

    static SupportButtonFrame Substitute()
    {
        var frame = new SupportButtonFrame
        {
            m_Icon = new UINode("Icon").Add(new Icon { RaycastTarget = false }).Sized(102, 102).At(Point.Center, 0, 6),
            _SupportIcon = Theme.Picture("IconFriend", Theme.Gold).Sized(18, 18).At(Point.TopLeft, 5, -5).Node,
        };
        // Cuts the portrait of 102 down to the 94 by 60 inside the frame, as with the units in the
        // row.
        var face = new UINode("Face") { Components = { new RectMask() } }.Add(new Image { Color = Theme.Night }).Filling(FaceInset, FaceInset, FaceInset, FaceInset)
            .With(frame.m_Icon, Theme.Caption("控え", 17).Sized(98, 24).At(Point.Bottom));
        var body = new UINode("Body").Add(new CanvasGroup()).Sized(100, 66).At(Point.TopRight, -12).With(face, FaceFrame());
        body.Node.Children.Add(frame._SupportIcon);
        // The button's own picture is the switch turned off. The lit picture lies over it as a
        // child and is kept as m_ReserveMark, so showing or hiding that one node changes the look.
        var toggle = Theme.Pressable<ButtonSA>("SwitchOff").Sized(88, 40).At(Point.Right, -18, -26);
        toggle.Clicked.Bind(frame.OnSummonReg);
        var on = Theme.Picture("SwitchOn").Sized(88, 40).At(Point.Center);
        var row = new UINode("Automatic").Add(new CanvasGroup()).Filling().With(toggle.With(on), Theme.Caption("自動で交代", 17).Sized(124, 24).At(Point.BottomRight));
        (frame.m_ReserveMark, frame.m_ButtonBody, frame.m_ButtonBody2) = (on.Node, body.Node, row.Node);
        // The row comes before the body, so the portrait lies over the switch's part where they
        // touch.
        return new UINode("Substitute").Add(frame).Sized(126, 144).At(Point.BottomRight, 0, 14).With(row, body);
    }

    static Component Waves(StageInterfaceController overlay)
    {
        overlay.m_WaveIndex = Theme.Caption("", 24, Theme.Cream, Alignment.Left).Sized(60, 32).At(Point.Left, 240);
        var clock = Theme.Caption("", 20, Theme.Gold, Alignment.Left).Sized(110, 32).At(Point.Left, 306);
        // At ties the pivot to the left end. The line after next moves it to the centre and x to
        // 74 + 124 / 2 = 136: the place stays the same, but a change of length now spreads to both
        // sides.
        var line = new UINode("Line").Add(new Image { Color = Theme.Gold.WithAlpha(0.7f), RaycastTarget = false }).Sized(124, 4).At(Point.Left, 74);
        (line.UINode.Pivot, line.UINode.AnchoredPosition) = (Point.Center, new(136, 0));
        overlay.m_WaveLine = line.UINode;
        (overlay.m_WaveIconBase1, overlay.m_WaveIcon1) = WaveMark(line, Point.Left);
        (overlay.m_WaveIconBase2, overlay.m_WaveIcon2) = WaveMark(line, Point.Center);
        (overlay.m_WaveIconBase3, overlay.m_WaveIcon3) = WaveMark(line, Point.Right);
        // Begins 40 left of the screen, so its left end isn't seen. Places inside it count from
        // there: the line at 74 shows up at 34, the wave's number at 240 at 200.
        var strip = Theme.Frame("Caption").Sized(430, 44).At(Point.TopLeft, -40, -10).With(line, overlay.m_WaveIndex, clock);
        strip.RaycastTarget = false;
        overlay.m_BattleInfo_Normal = strip.Node.Add(new BattleInfo { m_GameTimer = clock });
        return strip;
    }

    static (Node Base, Node Light) WaveMark(Component line, Vector2 place)
    {
        var light = Theme.Picture("WaveMarkLit").Sized(24, 24).At(Point.Center);
        var mark = Theme.Picture("WaveMark").Sized(24, 24).At(place).With(light);
        // At has put the pivot on the same side as the anchor, which would leave the outer marks
        // inside the line. With the centre as pivot they sit right on its ends.
        mark.UINode.Pivot = Point.Center;
        line.With(mark);
        return (mark.Node, light.Node);
    }

    static Component Arena(StageInterfaceController overlay)
    {
        var clock = Theme.Caption("", 24, Theme.Gold).Sized(160, 34).At(Point.Top, 0, -12);
        // Two sides of 350 in a width of 900 leave 200 in the middle, where the clock of 160
        // stands.
        var (ally, enemy) = (Side(Point.TopLeft, GaugeLook.Life), Side(Point.TopRight, GaugeLook.Enemy));
        overlay.m_BattleInfo_Arena = new UINode("Arena").Add(new BattleInfo { m_GameTimer = clock, m_BattleStatusAlly = ally, m_BattleStatusEnemy = enemy })
            .Sized(900, 70).At(Point.Top, -30, -6).With(ally, enemy, clock);
        return overlay.m_BattleInfo_Arena;
    }

    static BattleStatus Side(Vector2 corner, GaugeLook look)
    {
        var icon = IconTemplate.Icon(52).At(corner);
        // Mirrors the offsets for the right side: 60 becomes -60. Counted from the corner, the
        // icon's 52 and a gap of 8 give 60, the name's 180 leads to 240, and the text's 110 to
        // 350, the full width. The gauge of 290 ends there too.
        var side = corner == Point.TopLeft ? 1 : -1;
        var status = new BattleStatus
        {
            _PlayerIcon = icon.Node.Add(new PlayerIcon { _Icon = icon }),
            _Name = Theme.Caption("", 17).Sized(180, 24).At(corner, 60 * side),
            _HPText = Theme.Caption("", 17, Theme.Gold).Sized(110, 24).At(corner, 240 * side),
            _HpGauge = GaugeTemplate.Bar(look, 290).At(corner, 60 * side, -28),
        };
        // Set so that a player's name is shown letter by letter as it is.
        status._Name.Literal = true;
        status._HpGaugeDamage = Theme.Frame("GaugeFlame").Filling(Theme.GaugeRim, Theme.GaugeRim, Theme.GaugeRim, Theme.GaugeRim);
        (status._HpGaugeDamage.Kind, status._HpGaugeDamage.FillMethod, status._HpGaugeDamage.RaycastTarget) = (ImageKind.Filled, FillMethod.Horizontal, false);
        status._HpGauge.UINode.Children.Add(status._HpGaugeDamage);
        // Moved to the front of the children, so it lies beneath the gauge's other parts and shows
        // where they don't cover it.
        status._HpGaugeDamage.Node.SiblingIndex = 0;
        return new UINode("Side").Add(status).Sized(350, 60).At(corner).With(icon, status._Name, status._HPText, status._HpGauge);
    }

    static Component Switches(StageInterfaceController overlay, GameController battle)
    {
        overlay.m_AutoSkill = Switch("オート", 16);
        // The first action belongs to switching off and the second to switching on, so single
        // speed comes first.
        overlay.m_SpeedSwitch = Switch("倍速", 20, battle.OneSpeed, battle.DoubleSpeed);
        // Both fields hold the same switch; a change through one is seen through the other.
        overlay.m_ArenaSpeedSwitch = overlay.m_SpeedSwitch;
        var pause = Theme.RoundButton("Pause", battle.OnButton_Pause).Sized(60, 60).At(Point.TopRight, -14, -12).OnBackKey(priority: 0);
        overlay.m_PauseButtons = [pause];
        // Counted from the right edge, the three stand at 14, 84 and 154. Each is 60 wide, so 10
        // units lie between them.
        return new UINode("Switches").Add(new CanvasGroup()).Sized(220, 80).At(Point.TopRight).With(
            overlay.m_AutoSkill.At(Point.TopRight, -154, -12), overlay.m_SpeedSwitch.At(Point.TopRight, -84, -12), pause);
    }

    /// <summary>A round switch: it burns while it is on.</summary>
    static SwitchUI Switch(string word, float size, Action? off = null, Action? on = null)
    {
        var choice = new SwitchUI();
        var (lit, dark) = (Half("ButtonRoundOn", Theme.Burning(word, size)), Half("ButtonRound", Theme.Caption(word, size, s_off)));
        // Either half turns the switch over, since just the one that shows can be pressed.
        foreach (var half in new[] { lit, dark }) half.Clicked.Bind(choice.Switch);
        // The lit half is pressed in order to switch off, so it gets the action for off, and the
        // dark half the one for on.
        if (off is not null) lit.Clicked.Bind(off);
        if (on is not null) dark.Clicked.Bind(on);
        // The glow hangs in the same node as the lit half, so it comes and goes with it.
        var light = new UINode("On").Add(new CanvasGroup()).Filling().With(Theme.Picture("Glow", Theme.Flame.WithAlpha(0.6f)).Sized(104, 104), lit);
        (choice._OnTarget, choice._OffTarget) = (light.Node, dark.Node);
        return new UINode(word).Add(choice).Sized(60, 60).With(light, dark);
    }

    static ButtonSA Half(string picture, Text word) => Theme.Pressable<ButtonSA>(picture).Sized(60, 60).At(Point.Center).With(word.Filling());

    /// <summary>What hangs over a unit's head.</summary>
    public static UINode Plate()
    {
        var hud = new UnitHUD
        {
            m_Level = Theme.Caption("", 17, alignment: Alignment.Left).Sized(40, 22).At(Point.Left, 28, 15),
            m_HPBar = Bar("Life", 80, 8),
            Gloss = Theme.Picture("LifeGloss").Sized(80, 8).At(Point.Center),
            _ElementIcon = IconTemplate.Element(26).At(Point.Left, -2),
            m_StatePrefabs = PopupTemplates.StateIcons(),
            m_DebugText = ServerAddress.noDebug ? null : Theme.Caption("", 14, Theme.Cream).Sized(200, 20).At(Point.Bottom, 0, -16),
        };
        // Both are cut horizontally by their fill amount, so the gloss can be shortened along with
        // the life below it.
        foreach (var part in (ReadOnlySpan<Image>)[hud.m_HPBar, hud.Gloss]) (part.Kind, part.FillMethod) = (ImageKind.Filled, FillMethod.Horizontal);
        // The dark ground is 84 by 12 around a bar of 80 by 8, which leaves a rim of 2 on every
        // side.
        var groove = new UINode("Bar").Add(new Image { Color = Theme.Night, RaycastTarget = false }).Sized(84, 12).At(Point.Center, 10);
        hud.m_HPBarRoot = groove.Node;
        groove.With(hud.m_HPBar.At(Point.Center), hud.Gloss);
        // Making a frame also hangs it on the bar. The list is gathered once, so each rank gets
        // one frame, and its index is the rank. They come after the bar and the gloss and so lie
        // over them.
        hud.m_HPGauges = [.. Enumerable.Range(0, Ranks).Select(rank =>
        {
            var frame = Theme.Frame($"LifeFrame{rank}").Filling(-3, -3, -3, -3);
            frame.RaycastTarget = false;
            groove.With(frame);
            return frame.Node;
        })];

        var states = new UINode("States").Add(new HorizontalLayout { Spacing = 4, ChildAlignment = Alignment.Left }).Sized(124, 28).At(Point.Left, 50, 22);
        hud.m_StateRoot = states.Node;
        hud.Shown = new UINode("Shown").Add(new CanvasGroup { BlocksRaycasts = false }).Filling().With(groove, hud._ElementIcon, hud.m_Level, states);
        // The field is null when debugging is switched off, and then nothing is hung here.
        if (hud.m_DebugText is { } gauge) hud.Shown.With(gauge);
        hud.m_Root = hud.Shown.Node;
        // Hides the inner node only. The outer one, which carries the UnitHUD, stays active and
        // can show it later.
        hud.m_Root.Active = false;
        return new UINode("Plate").Add(hud).Sized(110, 24).With(hud.Shown).UINode;
    }
}
