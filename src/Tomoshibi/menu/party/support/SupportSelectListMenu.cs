/*
 * Opens a popup that shows the present unit beside a picker and hands the choice to the caller's
 * callback. Open creates the dialog first and then gives it the callback and the request. A picked
 * unit, or null from the button that removes the present one, goes through Decide, which calls
 * back and closes. The plain close button skips Decide, so the callback then doesn't run.
 */
namespace Tomoshibi;

/// <summary>Picks one of the player's own units, over any page, beside what the present one is worth.</summary>
public sealed class SupportSelectListMenu : DialogBase
{
    const string PrefabName = "PrefabSupportSelectListMenu";
    const int Columns = 5;

    public UnitPicker _Picker = null!;
    public UnitViewEasy _UnitViewEasy = null!;

    Action<Unit?> _decided = null!;

    /// <param name="request">Whom the player can choose from, and who is there now.</param>
    /// <param name="decided">Gets the new one, or null for nobody.</param>
    public static void Open(MenuUnitSelectData request, Action<Unit?> decided)
    {
        // Without a dialog the callback is dropped, so a caller can't count on getting an answer.
        if (Open<SupportSelectListMenu>(PrefabName, PrefabController.DirType.Dialog) is not { } menu) return;

        menu._decided = decided;
        menu._UnitViewEasy.SetUnitData(request.SelectedUnit);
        menu._Picker.SetData(request);
    }

    public void OnButtonSelect(Unit unit) => Decide(unit);

    public void OnButtonUnitSelectCancel() => Decide(null);

    void Decide(Unit? unit)
    {
        // A second tap while the dialog closes would otherwise run the callback twice.
        if (IsClosing) return;

        Log.Info("OnButtonDecision");
        // The callback runs before closing begins, so the dialog is still open during whatever it
        // does.
        _decided(unit);
        OnButton_Close();
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var picker = UnitPickerTemplate.Picker();
        (picker._CountFormat, picker._UnitCountNumber) = ("キャラ数 {0}", Theme.Label("", Theme.ButtonText, Theme.FaintInk));
        var menu = new SupportSelectListMenu { _Picker = picker, _UnitViewEasy = UnitViewEasy.Build().At(Point.TopLeft, 88, -104) };
        picker._Picked.Bind(menu.OnButtonSelect);
        // The row and SetList below both take Columns, which keeps the cells of a row and the
        // picker's count in step.
        var row = UnitPickerTemplate.Row(Columns, Columns);
        var list = ListTemplate.Vertical(row, row.Size.X + 22, 470);
        UnitPickerTemplate.SetList(picker, list, Columns);
        DialogTemplate.Title(out var plate).Value = "仲間をえらぶ";
        var night = Theme.Frame("PanelNight").Sized(row.Size.X + 34, 490).At(Point.TopRight, -28, -104).With(list.At(Point.Center));
        var paper = DialogTemplate.Paper(1200, 660,
            plate, menu._UnitViewEasy, night, UnitPickerTemplate.Classes(picker._Switchs).At(Point.TopLeft, 36, -48),
            PageTemplate.Sorting(picker._SortTypeText, picker.OnButtonSortType, picker._OrderSwitch).At(Point.TopRight, -28, -48),
            picker._UnitCountNumber.Sized(400, 34).At(Point.BottomRight, -28, 20),
            Theme.Button("はずす", menu.OnButtonUnitSelectCancel, ButtonLook.Night).Sized(180, 62).At(Point.BottomLeft, 36, 40),
            Theme.Button("閉じる", menu.OnButton_Close, ButtonLook.Night).Sized(180, 62).At(Point.BottomLeft, 240, 40).OnBackKey());
        // The picker is a component without a place of its own in the layout, so it joins the
        // paper's node.
        paper.Node.Add(picker);
        return DialogTemplate.Popup(PrefabName, menu, paper);
    }
}
