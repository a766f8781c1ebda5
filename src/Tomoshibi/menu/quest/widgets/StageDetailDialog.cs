/*
 * Lists a stage's enemies and possible rewards in two rows of icons, under a line with its level
 * and waves. Open creates the dialog and has Initialize fill it from the selected stage. Each row
 * is built with one prototype icon, which Fill hides and copies once per entry; the copies answer
 * taps themselves through the guide that closing the dialog also closes.
 */
namespace Tomoshibi;

/// <summary>All enemies of a stage, and everything that can be won there.</summary>
public sealed class StageDetailDialog : DialogBase
{
    const string PrefabName = "PrefabStageDetailDialog";
    const float IconSize = 84;

    public Text _StageTitle = null!;
    public EnemyIcon _EnemyItemPrototype = null!;
    public DropIcon _DropItemPrototype = null!;
    public ChapterDetail _ChapterDetail = null!;

    public static void Open(SelectStageElement stage, Node? owner, string methodEnter)
    {
        if (Open<StageDetailDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        dialog.Initialize(stage);
        dialog.SetCallBack(owner, methodEnter, "");
    }

    public override void OnButton_Close()
    {
        // The guide is opened apart from this dialog, so it has to be closed here or it could
        // outlast it.
        SimpleGuideDialog.Close();
        base.OnButton_Close();
    }

    void Initialize(SelectStageElement stage)
    {
        // The section must exist in the master data; a missing one throws here.
        _StageTitle.Value = StageManager.GetMstSection(stage.SectionID)!.name;
        Fill(_EnemyItemPrototype, stage.EnemyList, static (icon, enemy, index) => icon.SetItemData(enemy, index));
        Log.Info($"出現エネミー数: {stage.EnemyList.Count}");
        Fill(_DropItemPrototype, stage.DropItemList, static (icon, item, index) => icon.SetItemData(item, index));
        Log.Info($"ドロップアイテム数: {stage.DropItemList.Count}");
        // Progress 0 means that just the total of waves is shown.
        _ChapterDetail.Init(MstStage.instance.Search(stage.mst_id), waveProgress: 0, stage.Difficulty);
    }

    /// <summary>
    /// Fills a row with copies of its prototype, placed under the same parent. It adds without
    /// removing earlier copies, so it is meant to run once per row; an empty list leaves the row
    /// empty.
    /// </summary>
    static void Fill<TIcon, T>(TIcon prototype, List<T> items, Action<TIcon, T, int> set) where TIcon : Component
    {
        prototype.Node.Active = false;
        for (var i = 0; i < items.Count; i++)
        {
            // The copy is taken from a hidden node, so it must be activated before it can be seen.
            var copy = prototype.Node.Copy(prototype.Node.Parent);
            copy.Active = true;
            set(copy.Get<TIcon>()!, items[i], i);
        }
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new StageDetailDialog
        {
            _StageTitle = DialogTemplate.Title(out var plate),
            _EnemyItemPrototype = EnemyIcon.Build(IconSize),
            _DropItemPrototype = DropIcon.Build(IconSize),
            _ChapterDetail = ChapterDetail.Build(onPaper: true).At(Point.Top, 0, -52),
        };
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(880, 470, plate, dialog._ChapterDetail,
            Heading("出会う敵").At(Point.Top, 0, -92),
            Row(dialog._EnemyItemPrototype).At(Point.Top, 0, -122),
            Heading("手に入るもの").At(Point.Top, 0, -222),
            Row(dialog._DropItemPrototype).At(Point.Top, 0, -252),
            Theme.Button("閉じる", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, 0, 34).OnBackKey()));
    }

    static Text Heading(string text) => Theme.Label(text, Theme.SmallText, Theme.FaintInk).Sized(400, 26);

    /// <summary>
    /// Eight icons fit the width: 8 × 84 + 7 × 14 = 770 of 784. A ninth would need 868.
    /// </summary>
    static Component Row(Component prototype) =>
        new UINode("Row").Add(new HorizontalLayout { Spacing = 14, ChildAlignment = Alignment.Center }).Sized(784, IconSize).With(prototype);
}
