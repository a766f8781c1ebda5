/*
 * Tells of hidden missions in one dialog, however many reports come while it is open. Callers take
 * Instance, which returns the open dialog or opens one, and then call SetItemData, which appends
 * the names to the text and hands the rewards to the icon.
 */
namespace Tomoshibi;

/// <summary>Surprises the player with missions that no list showed, and what they have brought.</summary>
public sealed class HiddenMissionReceiveDialog : DialogBase
{
    const string PrefabName = "PrefabHiddenMissionReceiveDialog";

    /// <summary>
    /// Read it through Instance, which replaces a dialog that is gone or closing; text added to a
    /// closing one would hardly be seen.
    /// </summary>
    static HiddenMissionReceiveDialog? _Instance;

    public Text _ReceiveLog = null!;
    public RewardIcon _Item = null!;

    /// <summary>The open dialog; asking for it opens one.</summary>
    public static HiddenMissionReceiveDialog? Instance =>
        _Instance.Alive() && !_Instance.IsClosing ? _Instance : _Instance = Open<HiddenMissionReceiveDialog>(PrefabName, PrefabController.DirType.Dialog);

    /// <summary>Adds them to what the player has yet to read there.</summary>
    public void SetItemData(MissionList[] missions)
    {
        // Text that is there becomes the first entry, and empty text is left out, or the log would
        // begin with a blank line. "A" followed by missions B and C gives three lines: A, B, C.
        string[] told = _ReceiveLog.Value.Length > 0 ? [_ReceiveLog.Value] : [];
        _ReceiveLog.Value = string.Join('\n', [.. told, .. missions.Select(static mission => MissionManager.GetMstMissionParam(mission)?.name)]);
        // Missions without a reward are dropped here, though their names are still listed.
        _Item.CopyFor(missions.Select(static mission => mission.reward).OfType<RewardData>());
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new HiddenMissionReceiveDialog
        {
            _ReceiveLog = Theme.Label("").Filling(40, 210, 40, 84),
            _Item = RewardIcon.Build(88),
        };
        var rewards = new UINode("Rewards").Add(new HorizontalLayout { Spacing = 14, ChildAlignment = Alignment.Center }).Sized(600, 92).At(Point.Bottom, 0, 112);
        DialogTemplate.Title(out var plate).Value = "隠し任務を達成！";
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(700, 430, plate,
            Theme.Label("誰も頼んでいないのに、やりとげました。", Theme.SmallText, Theme.FaintInk).Sized(600, 30).At(Point.Top, 0, -52),
            dialog._ReceiveLog, rewards.With(dialog._Item), Theme.Button("受け取る", dialog.OnButton_Close).At(Point.Bottom, 0, 28).OnBackKey()));
    }
}
