/*
 * Shows one row of the notice window and reacts to its touch. The row knows only its current
 * index; which notices were touched is kept by InfomationList, so a mark survives when the row is
 * given another index.
 */
namespace Tomoshibi;

/// <summary>A numbered notice. Once touched, it keeps its mark.</summary>
public sealed class InfomationItem : ScrollItem
{
    const float Height = 80;

    public Text _Title = null!;
    public Text _Message = null!;
    public Node _Mark = null!;

    /// <summary>
    /// Sets the mark both ways, since the row may have shown a touched notice before. With no
    /// window open the mark is off.
    /// </summary>
    public override void CallUpdate(int index)
    {
        m_Index = index;
        _Title.Value = $"お知らせ[{index}]";
        _Message.Value = $"メッセージ[{index}]";
        _Mark.Active = InfomationList.GetInstance?.GetSelectList().Contains(index) == true;
    }

    public void TapItem()
    {
        // A notice that is already marked is not added a second time.
        if (InfomationList.GetInstance is not { } window || window.IsOverlap(m_Index)) return;

        window.Add(m_Index);
        _Mark.Active = true;
    }

    public static UINode Build()
    {
        var mark = Theme.Picture("CheckMark").At(Point.Right, -16);
        var item = new InfomationItem
        {
            _Title = Theme.Label("", alignment: Alignment.Left).Filling(20, 34, 60, 4),
            _Message = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Left).Filling(20, 6, 60, 38),
            _Mark = mark.Node,
        };
        var paper = Theme.Frame("PanelRow").Filling(0, 4, 0, 4).With(item._Title, item._Message, mark);
        var button = Theme.TapArea(item.TapItem, paper.UINode).Filling().With(paper);
        return new UINode("Notice") { Size = new(640, Height), Components = { item }, Children = { button } };
    }
}
