namespace Tomoshibi;

/// <summary>Has the player pick one of several texts.</summary>
public sealed class GeneralPurposeList : DialogBase
{
    public const string PrefabName = "PrefabGeneralPurposeList";

    const float RowHeight = 62;
    const float MostRows = 5.5f; // one sees that there are more
    const float AroundRows = 159;

    public ItemScrollLimited _ScrollLimited = null!;
    public Text _TopicText = null!;
    public UINode _Rows = null!;
    public UINode _Paper = null!;

    string[] _ItemData = [];
    int _SelectIndex = -1;

    /// <param name="selected">The item that holds now.</param>
    /// <param name="methodEnterCB">The owner's handler that gets the index of the new one.</param>
    public static void Open(string topicName, string[] items, int selected, Node owner, string methodEnterCB)
    {
        if (Open<GeneralPurposeList>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        dialog.SetItemDataList(topicName, items);
        dialog.SetSelectIndex(selected);
        dialog.SetCallBack(owner, methodEnterCB, "");
    }

    public void SetItemDataList(string topicName, string[] nItemListData)
    {
        _TopicText.Value = topicName;
        _ItemData = nItemListData;
        var height = RowHeight * MathF.Min(nItemListData.Length, MostRows);
        _Rows.Size = _Rows.Size with { Y = height };
        _Paper.Size = _Paper.Size with { Y = height + AroundRows };
        // The template leaves room for one row after the last.
        _ScrollLimited.RefreshAll(nItemListData.Length - 1);
    }

    public string[] GetItemDataList() => _ItemData;

    /// <summary>Marks an item as the one that was chosen before.</summary>
    public void SetSelectIndex(int index)
    {
        _SelectIndex = index;
        _ScrollLimited.ReFresh();
    }

    public bool IsSelected(int index) => index == _SelectIndex;

    /// <summary>The player has picked an item.</summary>
    public void Select(int index)
    {
        if (IsClosing) return;

        _SelectIndex = index;
        Log.Info($"Select[{index}]={_ItemData[index]}");
        OnButton_Decide();
    }

    public void OnButton_Decide()
    {
        Log.Info("OnButton_Decide");
        OnButton_Close();
        SendMessageEnterCallback(_SelectIndex);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new GeneralPurposeList { _TopicText = DialogTemplate.Title(out var plate) };
        var list = ListTemplate.Vertical(GeneralPurposeListItem.Build(480, RowHeight), 500, RowHeight * MostRows).At(Point.Top, 0, -56);
        (dialog._Rows, dialog._ScrollLimited) = (list.UINode, list._LimitedController);
        dialog._ScrollLimited._CorrectionSize = (int)RowHeight;
        var paper = DialogTemplate.Paper(
            600, RowHeight * MostRows + AroundRows, plate, list, Theme.Button("閉じる", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, 0, 24).OnBackKey());
        dialog._Paper = paper.UINode;
        return DialogTemplate.Popup(PrefabName, dialog, paper);
    }
}
