/*
 * Answers the presses on the camp's buttons. Many are passed on to the shared shelf, while the
 * news, the chat and the companion's voice are handled here. A press on the voice plays a random
 * line and opens the speech window; when the sound ends, OnFinishSound starts the routine that
 * closes it. _openedAt and _closing link these two halves.
 */
namespace Tomoshibi;

// What the buttons of the camp do. Those that the shelf has too are answered there.
public sealed partial class HomeMenuView
{
    const double SecondsPerCharacter = 0.12;

    Routine? _closing;
    double _openedAt;

    /// <summary>
    /// Looked up anew at each press; the shelf has to exist by then.
    /// </summary>
    static MainMenuButton Shelf => MainMenuButton.Instance!;

    public void OnButton_Quest() => Shelf.OnButton_QuestMain();
    public void OnButton_QuestStory() => Shelf.OnButton_QuestStoryMain();
    public void OnButton_Exercises() => Shelf.OnButton_QuestExerciseMain();
    public void OnButton_Arena() => Shelf.OnButton_Arena();
    public void OnButton_Expedition() => Shelf.OnButton_MenuExpedition();
    public void OnButton_EventPanel() => Shelf.OnButton_EventPanel();
    public void OnButton_GiftBox() => Shelf.OnButton_GiftBox();
    public void OnButton_Mission() => Shelf.OnButton_Mission();
    public void OnButton_PanelMission() => Shelf.OnButton_PanelMission();
    public void OnButton_BeginnersGuide() => Shelf.OnButton_BeginersGuide();
    public void OnButton_Infomation() => OpenInfomationDlg();
    public void OnButton_EquipmentExtensionView() => Shelf.OnButtonSub_EquipmentExtension();
    public void OnButton_TakeoverSetView() => Shelf.OnButtonSub_Inheritance();
    public void OnButton_ChatRoom() => PrefabController.OpenResoucesPrefab(ChatViewList.PrefabName, PrefabController.DirType.Common, isActive: true);

    public void OnButton_Shop()
    {
        Cache.SelectShopCategory = ShopCategory.None;
        Shelf.OnButton_Shop();
    }

    /// <summary>The companion says something, which can also be read.</summary>
    public void OnButton_RundomPlayVoice()
    {
        // Negative until Initialize has found a favourite; without one, nobody can speak.
        if (_FavoriteUnitID < 0) return;

        var line = UnitVoiceManager.PlayVoiceRandom(_VoicePlayer, _FavoriteUnitID, UnitVoiceCategoryType.Conversation, OnFinishSound);
        if (TextOf(_FavoriteUnitID) is { } text)
        {
            // A number outside 0 to 4 leaves the former text in place.
            _VoiceText.Value = line switch
            {
                0 => text.homeVoiceText1,
                1 => text.homeVoiceText2,
                2 => text.homeVoiceText3,
                3 => text.homeVoiceText4,
                4 => text.homeVoiceText5,
                _ => _VoiceText.Value,
            };
        }

        // A wait left from the line before would close the window over the new one.
        StopRoutine(_closing);
        _openedAt = Time.RealNow;
        _TweenVoiceWindow.Node.Active = true;
        _TweenVoiceWindow.PlayForward();
    }

    public void OnFinishSound() => _closing = StartRoutine(CloseVoiceWindow());

    // The voice can end before its text is read, so the window stays as long as reading takes.
    IEnumerator CloseVoiceWindow()
    {
        // 25 characters take 3 seconds: opened at second 10, the window closes at 13 if the voice
        // ends at 11, and at once if it ends at 14.
        var end = _openedAt + _VoiceText.Value.Length * SecondsPerCharacter;
        while (Time.RealNow < end) yield return null;
        _TweenVoiceWindow.PlayBackward();
    }
}
