/*
 * Celebrates a companion's new level with its picture, a moving experience gauge, a line of text
 * and a voice. Open fills a dialog made from the template that Build registers, and links the
 * owner's handlers last. The character before the level-up serves as the gauge's start; everything
 * else shows the one after it.
 */
namespace Tomoshibi;

/// <summary>The party's companion has reached a new level.</summary>
public sealed class SupportCharLevelUpDialog : DialogBase
{
    const string PrefabName = "PrefabSupportCharLevelUpDialog";

    public SupportCharIcon _SupportCharIcon = null!;
    public TweenSupportCharExpGauge _ExpGauge = null!;
    public Text _Line = null!;
    public SimpleSoundPlayer _Voice = null!;

    /// <returns>Whether there is something to close.</returns>
    public static bool Open(SupportChar before, SupportChar after, Node owner, string methodEnterCB, string methodCloseCB)
    {
        // When no dialog comes up, the handlers are never linked, so the caller has to carry on by
        // itself on false.
        if (Open<SupportCharLevelUpDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return false;

        dialog._SupportCharIcon.LoadSupportCharIcon(after);
        dialog._ExpGauge.BeginGaugeAnimation(before, after, 0);
        // A character without a master row gets an empty line.
        dialog._Line.Value = MstSupportchar.instance.Search(after.mst_id)?.textLevelUp ?? "";
        SupportCharVoiceManager.PlayVoiceLvUp(after, dialog._Voice);
        dialog.SetCallBack(owner, methodEnterCB, methodCloseCB);
        return true;
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var icon = IconTemplate.Icon(150);
        var dialog = new SupportCharLevelUpDialog
        {
            _SupportCharIcon = icon.Node.Add(new SupportCharIcon { _Icon = icon }),
            _ExpGauge = GaugeTemplate.Experience<TweenSupportCharExpGauge>(380, onPaper: true),
            _Line = Theme.Label("", alignment: Alignment.Left).Sized(400, 40).At(Point.Right, -30, 66),
            _Voice = new SimpleSoundPlayer(),
        };
        // The voice player shares the icon's node, so it belongs to the dialog's tree and goes
        // when that does.
        icon.Node.Add(dialog._Voice);
        return LevelUpTemplate.Build(
            PrefabName, dialog, "同行の仲間レベルアップ", InterfaceSound.Open, 350,
            icon.At(Point.Left, 50, 10), dialog._Line, dialog._ExpGauge.At(Point.Right, -50, 0));
    }
}
