/*
 * Answers the presses on the unit list page. A new sorting, direction or filter is stored in List,
 * saved under PageName, and followed by a rebuilt list and a reset selection. The growth buttons
 * leave for other menus through MainMenuController.
 */
namespace Tomoshibi;

// What the player can press.
public sealed partial class UnitListMenuView
{
    static MainMenuController Menu => MainMenuController.Instance!;

    public void OnButton_SortChange() => UnitSort.OpenSetting(List.Index, Node, nameof(SortTypeCallBack));

    [Handler]
    public void SortTypeCallBack(int selectItemIndex)
    {
        // The index is cast without a check, so the setting's entries must match the numbers of
        // UnitSort.Type.
        List.Index = (UnitSort.Type)selectItemIndex;
        ChangeOrder();
    }

    public void OnButtonOrder()
    {
        List.FlipOrder();
        ChangeOrder();
    }

    public void OnMask_Powerful() => Flip(UnitElementType.Powerful);
    public void OnMask_Tricky() => Flip(UnitElementType.Tricky);
    public void OnMask_Schemer() => Flip(UnitElementType.Schemer);
    public void OnMask_Negative() => Flip(UnitElementType.Negative);
    public void OnMask_Positive() => Flip(UnitElementType.Positive);
    public void OnMask_Ten() => Flip(UnitElementType.Ten);

    public void OnButton_UnitDetails()
    {
        // Looks the unit up by id to open its current record; nothing opens if the player has no
        // such unit.
        if (UnitManager.GetUnit(Selection.id) is { } unit) OpenDetails(unit);
    }

    public void OpenDetails(Unit unit) => UnitDetailDialog.Open(unit, Node, nameof(OnCloseUnitDetail));

    /// <summary>Somebody may have become a favourite there.</summary>
    [Handler]
    public void OnCloseUnitDetail() => OnFavoriteChanged();

    /// <summary>
    /// Unlike ChangeOrder, this saves nothing and leaves the selection alone.
    /// </summary>
    public void OnFavoriteChanged()
    {
        // The server's answer has put a new record in the place of the unit's old one.
        List.Filtering();
        List.Sorting();
        _ScrollLimited.ReFresh();
    }

    /// <summary>Gives the figure the whole page, or takes it back.</summary>
    public void OnButton_ViewMode()
    {
        // Flipped first, so the branch below acts on the new state.
        _IsViewMode = !_IsViewMode;
        _Stage.Viewport.SwitchMove();
        if (_IsViewMode)
        {
            _Windows.PlayForward();
            _ModelZoomSlider.PlayForward();
            return;
        }

        _Windows.PlayBackward();
        _ModelZoomSlider.PlayReverse();
        _Stage.Orbit.Initialize();
    }

    public void OnButton_Strengthen() => Menu.ChangeMenu_UnitEnhance();

    public void OnButton_Evolution() => Menu.ChangeMenu_UnitEvolution();

    public void OnButton_Awakening()
    {
        // Awakening and the board share this static mode, so each sets it before changing menus;
        // otherwise the value from the last visit would remain.
        UnitBoardMenuView.Mode = SphereBoardMode.Awake;
        Menu.ChangeMenu_UnitAwake();
    }

    public void OnButton_SphereBoard()
    {
        UnitBoardMenuView.Mode = SphereBoardMode.Normal;
        Menu.ChangeMenu_UnitBoard();
    }

    void Flip(UnitElementType element)
    {
        // Exclusive or switches just this element's filter: a second press restores what was there
        // before.
        List.Filter ^= element.ToFilterType();
        List.SaveUserSetting(PageName);
        UpdateUnitList();
        ResetSelectedUnit();
    }

    /// <summary>
    /// Shared by the choice of sorting and the flip of direction, both of which change List before
    /// they call it.
    /// </summary>
    void ChangeOrder()
    {
        List.SaveUserSetting(PageName);
        UpdateUnitList();
        ResetSelectedUnit();
    }
}
