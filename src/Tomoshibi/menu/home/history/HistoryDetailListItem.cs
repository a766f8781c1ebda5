/*
 * Shows one of the selected stages held in MenuGameData, and plays its scenarios on a tap.
 * CallUpdate keeps the index it is given, and the tap looks up the same list by it, so rows have
 * to be updated whenever that list is replaced.
 */
namespace Tomoshibi;

/// <summary>A stage in the history. A tap plays its story again.</summary>
public sealed class HistoryDetailListItem : ScrollItem
{
    const float Width = 712;
    const float Height = 72;

    public Text _SectionTitle = null!;
    public Text _StageTitle = null!;

    static List<MstStage.Param> Stages => MenuGameData.Instance!.SelectHistoryStages;

    public override void CallUpdate(int index)
    {
        m_Index = index;
        // With 3 stages, the indices -1 and 3 both hide the row, and nothing is looked up for
        // them.
        Node.Active = index >= 0 && index < Stages.Count;
        if (!Node.Active) return;

        _StageTitle.Value = Stages[index].title;
        if (MstSection.instance.Search(Stages[index].mstSectionId) is { } section) _SectionTitle.Value = $"{section.worldCountText} {section.name}";
    }

    public void OnButton_ListItem()
    {
        var stage = Stages[m_Index];
        // The choice travels to the next scene in static members, so they are set before the
        // switch. A scenario number of 0 adds no name: a stage with only an epilogue gives a list
        // of one.
        StageLoader.ScenarioReadback = true;
        ScenarioReadbackController.ScenarioNames =
        [
            .. stage.prologueScenario > 0 ? [stage.prologueScenarioFileName] : Array.Empty<string>(),
            .. stage.epilogueScenario > 0 ? [stage.epilogueScenarioFileName] : Array.Empty<string>(),
        ];
        ScreenFade.Instance?.SwitchScene(ScenarioReadbackController.SceneName, userBar: false, useFadeMark: true);
    }

    public static ScrollListManager List()
    {
        var item = new HistoryDetailListItem
        {
            _SectionTitle = Theme.Caption("", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(230, 40).At(Point.Left, 24),
            _StageTitle = Theme.Caption("", alignment: Alignment.Left).Filling(260, 0, 60, 0),
        };
        // The section ends at 24 + 230 = 254, just before the stage title at 260. The title stops
        // 60 from the right, clear of the arrow, which reaches 44.
        var glass = Theme.Frame("Glass").Filling().With(
            item._SectionTitle, item._StageTitle, Theme.Picture("IconNext", Theme.Gold).Sized(22, 22).At(Point.Right, -22));
        var button = Theme.TapArea(item.OnButton_ListItem, glass.UINode).Sized(Width, Height).With(glass);
        var row = new UINode("Stage") { Size = new(Width, Height + 12), Components = { item }, Children = { button } };
        return PageTemplate.LongList(row);
    }
}
