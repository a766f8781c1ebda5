/*
 * Pops up a list of voice lines over the current screen, reusing UnitDetailVoiceList for the rows
 * and the sound.
 */
namespace Tomoshibi;

/// <summary>What somebody has to say, without the rest of their details.</summary>
public sealed class VoiceListDialog : DialogBase
{
    const string PrefabName = "PrefabVoiceListDialog";

    public UnitDetailVoiceList _Voices = null!;

    public static void Open(List<MenuVoiceParam> list)
    {
        // Without a dialog nothing else happens, so a voice that is already sounding plays on.
        if (Open<VoiceListDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        // Silences the voice left over from the screen below, if there is a source for it, before
        // the list is filled.
        SimpleSoundPlayer.GetAudioSource(SimpleSoundPlayer.SoundType.Voice)?.Stop();
        dialog._Voices.SetList(list);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new VoiceListDialog { _Voices = UnitDetailVoiceList.Build(796, 400).At(Point.Top, 0, -60) };
        DialogTemplate.Title(out var plate).Value = "ボイス";
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            880, 570, plate, dialog._Voices, Theme.Button("閉じる", dialog.OnButton_Close).At(Point.Bottom, 0, 30).OnBackKey()));
    }
}
