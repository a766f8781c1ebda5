using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Which companion goes with the party. A tap chooses, and leads back.</summary>
public sealed class SupportCharSelectListMenu : SubPageContent
{
    public ItemScrollLimited _ScrollLimited = null!;

    static MenuSupportcharSelectData Request => MenuGameData.Instance!.SupportcharSelectData;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker) => _ScrollLimited.RefreshAll(Request.SupportcharList.Count);

    public override void OnBackMenu()
    {
        if (Request.SupportcharSelectRootType == MenuSupportcharSelectData.RootType.ArenaFormationParty) MainMenuController.Instance?.ChangeMenu_ArenaFormationParty();
        else MainMenuController.Instance?.ChangeMenu_FormationParty();
    }

    public void OnButtonSelect(SupportChar character)
    {
        Request.OnDecideSupportchar?.Invoke(character);
        OnBackMenu();
    }

    [Template(MenuPage.Folder + nameof(MenuPage.FormationSupportCharacterSelect))]
    static Node Build()
    {
        var page = new SupportCharSelectListMenu();
        var list = PageTemplate.LongList(SupportCharSelectListItem.Build());
        page._ScrollLimited = list._LimitedController;
        return PageTemplate.Page(page, "PlaceCamp", list);
    }
}
