/*
 * Lists a support character's lines in a dialog, where they can be played. Open stores the lines
 * in the shared menu data, from which each SupportCharVoiceListItem takes its own by index. All
 * rows play through the dialog's one player, so closing has a single voice to stop.
 */
namespace Tomoshibi;

/// <summary>A support character's lines, to be heard.</summary>
public sealed class SupportCharVoiceListDialog : DialogBase
{
    const string PrefabName = "PrefabSupportCharVoiceListDialog";

    public ItemScrollLimited _ScrollLimited = null!;
    public SimpleSoundPlayer _SimplePlayer = null!;

    public static void Open(SupportChar? character)
    {
        if (character is null || Open<SupportCharVoiceListDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        // Silences a voice that is still speaking from the page below.
        SimpleSoundPlayer.GetAudioSource(SimpleSoundPlayer.SoundType.Voice)?.Stop();
        // The lines must be stored before RefreshAll, since the rows read them from there as they
        // are filled.
        var lines = MenuGameData.Instance!.SupportCharVoiceList = SupportCharVoiceManager.GetSupportCharVoiceList(character);
        dialog._ScrollLimited.RefreshAll(lines.Count);
    }

    public override void OnButton_Close()
    {
        // Stopped before the base closes the dialog, so that no line speaks on without it.
        _SimplePlayer.Stop();
        base.OnButton_Close();
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new SupportCharVoiceListDialog { _SimplePlayer = new SimpleSoundPlayer { _IsOnDestoryStop = true } };
        DialogTemplate.Title(out var plate).Value = "ボイス";
        var list = ListTemplate.Vertical(SupportCharVoiceListItem.Build(720), 744, 400).At(Point.Top, 0, -56);
        dialog._ScrollLimited = list._LimitedController;
        list.Node.Add(dialog._SimplePlayer);
        list.Node.Add(new QuietMusic());
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            820, 570, plate, list, Theme.Button("閉じる", dialog.OnButton_Close).At(Point.Bottom, 0, 30).OnBackKey()));
    }
}
