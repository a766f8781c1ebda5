/*
 * The scroll list hands this row an index through CallUpdate, which takes the text and the mark
 * from the GeneralPurposeList above it in the tree. A click passes the last index to that list's
 * Select, which closes the dialog and tells its owner.
 */
namespace Tomoshibi;

/// <summary>A text to pick in a <see cref="GeneralPurposeList"/>.</summary>
public sealed class GeneralPurposeListItem : ScrollItem
{
    public Text _Text = null!;
    public Node _Cursor = null!;

    GeneralPurposeList List => Node.GetInParents<GeneralPurposeList>()!;

    public static UINode Build(float width, float height)
    {
        var item = new GeneralPurposeListItem { _Text = Theme.Label("").Filling(20, 0, 20, 0) };
        var cursor = Theme.Frame("Selection").Filling(-6, -6, -6, -6);
        item._Cursor = cursor.Node;
        var button = Theme.Pressable<UISA.ButtonSA>("ButtonPaper").Filling(6, 3, 6, 3).With(item._Text, cursor);
        button.Clicked.Bind(item.OnButton);
        return new UINode("Item") { Size = new(width, height), Components = { item }, Children = { button } };
    }

    public void OnButton() => List.Select(m_Index);

    public override void CallUpdate(int index)
    {
        m_Index = index;
        var items = List.GetItemDataList();
        // With three items, indices 0 to 2 show the row, while -1 or 3 hides it before the array
        // is read.
        Node.Active = index >= 0 && index < items.Length;
        if (!Node.Active) return;

        _Text.Value = items[index];
        _Cursor.Active = List.IsSelected(index);
    }
}
