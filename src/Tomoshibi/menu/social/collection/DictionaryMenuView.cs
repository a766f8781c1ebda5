/*
 * Offers three doors, to the card dictionary, the character introductions and the unit dictionary,
 * and hands each tap to the main menu, which changes the page.
 */
namespace Tomoshibi;

/// <summary>The ways to all that the player has met: people, cards, and what the company says of itself.</summary>
public sealed class DictionaryMenuView : SubPageContent
{
    /// <summary>
    /// Looked up at each tap and not kept, so the page holds no controller of its own. The main
    /// menu must exist by then.
    /// </summary>
    static MainMenuController Menu => MainMenuController.Instance!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker) => SoundManager.PlayBGM((int)BGM.HOME);

    public void OnButton_DictionaryUnit() => Menu.ChangeMenu_DictionaryUnitMain();

    public void OnButton_DictionaryMemoria() => Menu.ChangeMenu_DictionaryMemoriaMain();

    public void OnButton_DictionaryCharacter() => Menu.ChangeMenu_CharacterIntroduction();

    [Template(MenuPage.Folder + nameof(MenuPage.Dictionary))]
    static Node Build()
    {
        Artwork.Open("Dictionary");
        var page = new DictionaryMenuView();
        return PageTemplate.Page(page, "PlaceLibrary",
            DoorTemplate.Wide("WayCards", "翠環録図鑑", "旅の途中で拾った絵と言葉", page.OnButton_DictionaryMemoria, 0, height: 232),
            DoorTemplate.Wide("WayPortraits", "人物紹介", "旅団の十二人", page.OnButton_DictionaryCharacter, 1, height: 232),
            DoorTemplate.Flame("WayPeople", "仲間図鑑", "旅の道で出会った仲間たち", page.OnButton_DictionaryUnit));
    }
}
