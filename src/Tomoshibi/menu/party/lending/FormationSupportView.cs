/*
 * Shows the lending page: a row of cards, one for each support slot, and a button to save. The
 * edits live in MenuGameData's FormationSupportData and not in the page, so a trip to a picker and
 * back keeps them. UpdateView copies that session into the cards, and both ways out pass through
 * Session.Leave, which gets the page change as a callback.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Whom other players can borrow from this one.</summary>
public sealed class FormationSupportView : SubPageContent
{
    const float Pitch = 208;

    public FormationSupportUnit[] _SupportUnits = [];
    public Button _SaveButton = null!;

    static MenuFormationSupportData Session => MenuGameData.Instance!.FormationSupportData;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        // Has to come before UpdateView, which reads the slots. After a picker it is skipped, or
        // the choice just made would be lost.
        if (!IsAnswer(prevMoniker)) Session.Init();
        UpdateView();
    }

    public override void OnRefresh() => UpdateView();

    public override void OnBackMenu() => Session.Leave(MainMenuController.Instance!.ChangeMenu_FormationMain);

    public override void OnLeave(Action leave) => Session.Leave(leave);

    public void OnButtonSupportUnitOK() => Session.Save();

    /// <summary>Whether the player comes back from a picker that this page has opened. From anywhere else, editing begins anew.</summary>
    static bool IsAnswer(WinMoniker from)
    {
        // The page alone doesn't settle it, because the pickers also have other root types.
        var (unit, memoria) = (MenuGameData.Instance!.UnitSelectData, MenuGameData.Instance.MemoriaSelectData);
        return from == MenuPage.FormationUnitSelect.Main && unit.UnitSelectRootType == MenuUnitSelectData.RootType.FormationSupport
            || from == MenuPage.FormationMemoriaSelect.Main && memoria.MemoriaSelectRootType == MenuMemoriaSelectData.RootType.FormationSupport;
    }

    void UpdateView()
    {
        // Pairs by order and stops at the shorter list, so the slots must come in the order of the
        // positions.
        foreach (var (card, slot) in _SupportUnits.Zip(Session.SupportSlots)) card.UpdateDisp(slot);
        _SaveButton.Interactable = Session.IsEdited;
    }

    [Template(MenuPage.Folder + nameof(MenuPage.FormationSupport))]
    static Node Build()
    {
        Artwork.Open("Lending");
        // Spreads the cards around the row's centre: position 1 lies at (1 - 3.5) * 208 = -520,
        // position 6 at 520. Another number of places needs another middle than 3.5 and another
        // row width below.
        var page = new FormationSupportView
        {
            _SupportUnits = [.. Enumerable.Range(1, MenuFormationSupportData.SupportSlotMax).Select(static position =>
                FormationSupportUnit.Build(position).At(Point.Center, (position - 3.5f) * Pitch))],
        };
        var row = new UINode("Cards").Add(new CanvasGroup()).Sized(6 * Pitch, FormationCardTemplate.Height).At(Point.Center, 0, 24).With(page._SupportUnits);
        var save = Theme.GoButton("保存", page.OnButtonSupportUnitOK).At(Point.BottomRight, -24, 24);
        page._SaveButton = save;
        return PageTemplate.Page(page, "PlaceCamp", row, save,
            Theme.Caption("ここにいる仲間は、ほかの旅団の助っ人として戦います。", Theme.ButtonText, Theme.Moonlight, Alignment.Left).Sized(700, 40).At(Point.BottomLeft, 128, 52));
    }
}
