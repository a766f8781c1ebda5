/*
 * A row of the destination list: CallUpdate shows the destination at its index in the open dialog,
 * and a tap passes that index back to SelectStage.
 */
namespace Tomoshibi;

/// <summary>A destination in the list. A tap chooses it.</summary>
public sealed class ExpeditionStageSelectListItem : ScrollItem
{
    const float Width = 916;
    const float Height = 112;

    public ExpeditionInfoView ItemView = null!;

    public override void CallUpdate(int index)
    {
        m_Index = index;
        // Past the end of the list, or with no dialog open, there is no destination and the row is
        // hidden.
        var row = index < 0 ? null : ExpeditionStageSelectDialog.Instance?.Items.ElementAtOrDefault(index);
        Node.Active = row is not null;
        if (row is not null) ItemView.UpdateUI(row);
    }

    public void OnButton_SelectItem() => ExpeditionStageSelectDialog.Instance?.SelectStage(m_Index);

    public static UINode Build()
    {
        var item = new ExpeditionStageSelectListItem();
        var paper = Theme.Frame("PanelRow").Filling();
        item.ItemView = ExpeditionTemplate.Row(paper);
        var area = Theme.TapArea(item.OnButton_SelectItem, paper.UINode).Sized(Width, Height).At(Point.Center).With(paper);
        // The node is 8 higher than the centred area, which leaves a gap of 8 between neighbours.
        return new UINode("Destination").Add(item).Sized(Width, Height + 8).With(area).UINode;
    }
}
