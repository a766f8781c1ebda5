/*
 * Builds the node tree of the test menu scene and wires it to one TestMenu. Build makes the menu
 * first; Model, Battle, Tools and Showcase then create the controls, store them in the menu's
 * public fields and bind its methods to them. The menu's own start-up code reads those fields, so
 * a field left out here is still null when the scene starts. Two cameras share the screen: one
 * paints the background, the other draws the models into a corner.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Lays the test menu out: the battle on the left, the other tools on the right, and the showcase below them.</summary>
static class TestMenuTemplate
{
    /// <summary>
    /// Labels are 52 high, which leaves a gap of 2 between rows.
    /// </summary>
    const float RowPitch = 54;
    const float ListWidth = 176;
    const float WideListWidth = 270;

    // The showcase's part of the screen, and how far its two models stand from its middle.
    static readonly Rect s_models = new(0.82f, 0.02f, 0.17f, 0.3f);
    /// <summary>
    /// Measured from the middle to one model, so the two stand 0.9 apart.
    /// </summary>
    const float ModelGap = 0.45f;

    [Scene(TestMenu.SceneName)]
    static IEnumerable<Node> Build()
    {
        Artwork.Open("Interface");
        // Made before anything else, because the helpers below write to its fields and bind its
        // methods.
        var menu = new TestMenu();
        var (costume, weapon) = (Model(-ModelGap, out menu.m_Avatar), Model(ModelGap, out menu.m_Weapon));
        // The background camera draws no layer and has depth -1, so it just lays down the night
        // colour. The model camera clears depth alone and keeps that colour behind the models; its
        // mask leaves out the UI layers.
        return
        [
            JsonRpcErrorPolicy.CreateNode(),
            SoundManager.Build(),
            new Node(nameof(MenuGameData)) { Components = { new MenuGameData() } },
            new Node("Units") { Components = { UnitTemplates.CreateFactory() } },
            new Node("Background") { Components = { new Camera { LayerMask = 0, Background = Theme.Night, Depth = -1 } } },
            new Node("Models")
            {
                Children =
                {
                    costume, weapon,
                    new Node("Camera")
                    {
                        LocalPosition = new(0, 0.1f, -4),
                        Components = { new Camera { Viewport = s_models, Clear = ClearMode.Depth, LayerMask = ~LayerSettings.UI_Mask, FieldOfView = 30 } },
                    },
                },
            },
            .. SceneFrame.Around(menu, Battle(menu).At(Point.TopLeft, 16, -16), Tools(menu).At(Point.TopRight, -16, -16), Showcase(menu).At(Point.BottomRight, -16, 16)),
        ];
    }

    /// <summary>
    /// The drop-downs are created and stored first, since Rows and the panel below take them from
    /// the menu's fields.
    /// </summary>
    static Component Battle(TestMenu menu)
    {
        // This list, the one for all enemies and the map list report a change to the menu. The
        // lists for single places are built without a handler.
        menu.m_UnitDropdownAll = List(menu.OnDropdownUnitAllChanged);
        menu.m_UnitDropdowns = [List(), List(), List(), List()];
        (menu.m_UnitDropdownFriend, menu.m_UnitDropdownSupport) = (List(), List());
        menu.m_EnemyDropdownAll = List(menu.OnDropdownEnemyAllChanged);
        menu.m_EnemyDropdowns = [List(), List(), List(), List(), List()];
        // Wider than the others: it stands with the formation list below both columns, at x 30 and
        // 330, with 30 between them.
        menu.m_MapDropdown = List(menu.StateListUpdate, WideListWidth);
        menu.m_FormationDropdown = List(width: WideListWidth);
        menu.m_ButtonStageText = Theme.Caption("", Theme.NormalText, Theme.Gold, Alignment.Left);
        menu.m_BattleTestInfoToggle = Theme.CheckBox("開発者の表示", 230);
        menu.m_BattleTestInfoToggle.Changed.Bind(menu.OnBattleTestInfoToggleChanged);

        var paper = Theme.Panel(640, 688);
        // Seven rows end at y -354 with a height of 52, so they stay clear of the map list at
        // -424. An eighth row at -408 would run into it.
        Rows(paper, 0, ("全員", menu.m_UnitDropdownAll), ("1人目", menu.m_UnitDropdowns[0]), ("2人目", menu.m_UnitDropdowns[1]),
            ("3人目", menu.m_UnitDropdowns[2]), ("4人目", menu.m_UnitDropdowns[3]), ("助っ人", menu.m_UnitDropdownFriend), ("相棒", menu.m_UnitDropdownSupport));
        Rows(paper, 1, ("敵全員", menu.m_EnemyDropdownAll), ("敵1", menu.m_EnemyDropdowns[0]), ("敵2", menu.m_EnemyDropdowns[1]),
            ("敵3", menu.m_EnemyDropdowns[2]), ("敵4", menu.m_EnemyDropdowns[3]), ("敵5", menu.m_EnemyDropdowns[4]));
        return paper.With(
            menu.m_MapDropdown.At(Point.TopLeft, 30, -424), menu.m_FormationDropdown.At(Point.TopLeft, 330, -424),
            menu.m_BattleTestInfoToggle.At(Point.TopLeft, 330, -486), menu.m_ButtonStageText.Sized(270, 52).At(Point.TopLeft, 36, -486),
            Theme.Button("この敵と戦う", menu.Button2_SameParty, ButtonLook.Paper).Sized(186, 52).At(Point.BottomLeft, 30, 104),
            Theme.Button("自分たちと戦う", menu.ButtonSameParty, ButtonLook.Paper).Sized(186, 52).At(Point.BottomLeft, 226, 104),
            Theme.Button("すぐに勝つ", menu.ButtonQuickWin, ButtonLook.Paper).Sized(186, 52).At(Point.BottomLeft, 422, 104),
            Theme.Button("開始", menu.Button2).Sized(270, 56).At(Point.Bottom, 0, 38));
    }

    /// <summary>
    /// Without a handler nothing is bound, and a change is seen only by code that reads the list's
    /// value.
    /// </summary>
    static DropdownSA List(Action<int>? changed = null, float width = ListWidth)
    {
        var list = DropdownTemplate.Build(width);
        if (changed is not null) list.Changed.Bind(changed);
        return list;
    }

    /// <summary>
    /// Column 0 has its labels at x 30 and its lists at 118; column 1 lies 300 further right. The
    /// rows' order on the panel follows the arguments, although they are added from last to first.
    /// </summary>
    static void Rows(Component paper, int column, params (string Name, DropdownSA List)[] rows)
    {
        // Drop-downs open over those that come later in the tree: the lowest row comes first.
        for (var i = rows.Length - 1; i >= 0; i--)
        {
            // Taken from the row's index and not from the order of adding: row 0 gets -30 and row
            // 6 gets -30 - 6 * 54 = -354.
            var y = -30 - i * RowPitch;
            paper.With(
                Theme.Label(rows[i].Name, Theme.SmallText, alignment: Alignment.Left).Sized(90, 52).At(Point.TopLeft, 30 + column * 300, y),
                rows[i].List.At(Point.TopLeft, 118 + column * 300, y));
        }
    }

    /// <summary>
    /// The order of the array is the order on the panel, read from left to right and then down.
    /// </summary>
    static Component Tools(TestMenu menu)
    {
        (string Name, Action Press)[] tools =
        [
            ("戦闘テスト", menu.ButtonBattleTest), ("人物と技", menu.Button4), ("人物を並べる", menu.Button10), ("人物を回す", menu.Button1),
            ("召喚の演出", menu.ButtonSummonsTest), ("一覧", menu.Button9), ("ウェブ", menu.Button8), ("端末情報", menu.Button3),
            ("品物をもらう", menu.Button5), ("通貨をもらう", menu.Button6), ("手引き終了", menu.ButtonTutorialSkip), ("野営地へ", menu.Button7),
            ("着せ替え", menu.ButtonDressingRoom), ("小さな画面", menu.ButtonPanelTest), ("翠環録", menu.ButtonMemoriaRoom),
            ("装備の写真", menu.ButtonEquipmentPhoto), ("場面", menu.ButtonSceneTest),
            ("焚き火の輪", menu.ButtonCampTest), ("全部の物語", menu.ButtonWholeHistory),
            ("カメラの道", menu.ButtonCameraPaths), ("先に取らない", menu.ButtonBundleLogger),
        ];
        // Holds seven rows of three buttons above the scenario line. The 21 tools fill them; a
        // 22nd would begin at y -332 and cover the name field, so the panel must grow with the
        // next row.
        var paper = Theme.Panel(592, 440);
        // Index 20 falls in column 20 % 3 = 2 and row 20 / 3 = 6, which gives x 394 and y -288.
        for (var i = 0; i < tools.Length; i++)
            paper.With(Theme.Button(tools[i].Name, tools[i].Press, ButtonLook.Paper).Sized(172, 42).At(Point.TopLeft, 26 + i % 3 * 184, -24 - i / 3 * 44));
        // As wide as two buttons and the gap of 12 between them: 172 + 12 + 172 = 356. The button
        // that reads the scenario then stands under the third column.
        menu.m_ScenarioName = Theme.Field("シナリオ名", 40).Sized(356, 56).At(Point.BottomLeft, 26, 46);
        return paper.With(menu.m_ScenarioName, Theme.Button("読む", menu.ButtonScenarioTest).Sized(172, 60).At(Point.BottomLeft, 394, 44));
    }

    /// <summary>
    /// The small icons form two columns, 96 apart for a size of 84. The full picture starts right
    /// of both, at x 204.
    /// </summary>
    static Component Showcase(TestMenu menu)
    {
        (menu.m_Icon, menu.m_MemoriaIcon, menu.m_ItemIcon, menu.m_SoulIcon) = (IconTemplate.Icon(84), IconTemplate.Icon(84), IconTemplate.Icon(84), IconTemplate.Icon(84));
        menu.m_UnitFullIcon = IconTemplate.Picture(150, 200);
        return new UINode("Showcase").Add(new CanvasGroup()).Sized(592, 232).With(
            menu.m_Icon.At(Point.TopLeft, 4, -10), menu.m_MemoriaIcon.At(Point.TopLeft, 100, -10),
            menu.m_SoulIcon.At(Point.TopLeft, 4, -116), menu.m_ItemIcon.At(Point.TopLeft, 100, -116), menu.m_UnitFullIcon.At(Point.TopLeft, 204, -10));
    }

    /// <summary>
    /// The offset lies on the outer node, so turning that node spins the model in its own place and
    /// not round the middle of the showcase.
    /// </summary>
    static Node Model(float x, out EquipmentModelLoader loader)
    {
        var pivot = new Node("Pivot");
        var rotate = new Node("Rotate") { LocalPosition = new(x, 0, 0), Children = { pivot } };
        // The loader is a component of the same node that it receives as _Rotate; the pivot is
        // that node's child.
        loader = rotate.Add(new EquipmentModelLoader { _Rotate = rotate, _Pivot = pivot });
        return rotate;
    }
}
