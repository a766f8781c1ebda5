/*
 * Shows what an expedition has brought: a gauge for each member, the gold, and icons for the other
 * rewards. Open is the way in. It creates the dialog from the prefab that Build lays out, gives
 * each ExpeditionResultUnit its member's earlier level and experience, and then fills in the
 * rewards. The caller must note those earlier values before the rewards are booked, because the
 * present state is read from UnitManager only when the dialog opens.
 */
using System.Globalization;

namespace Tomoshibi;

/// <summary>The party is back: how they have grown, and what they have brought.</summary>
public sealed class ExpeditionResultDialog : DialogBase
{
    const string PrefabName = "PrefabExpeditionResultDialog";
    /// <summary>
    /// Keep this in step with ExpeditionSelectPartyView.MaxMembers: a larger party would have more
    /// members than Build makes places.
    /// </summary>
    const int Members = 5;

    public Node NotExistRewardLabel = null!;
    public Text Gold = null!;
    public ExpeditionResultUnit[] ResultUnits = [];

    /// <summary>Copied for each reward.</summary>
    public RewardIcon Reward = null!;

    public SimpleSoundPlayer SE_Exp = null!;

    /// <param name="before">The party as it was before the rewards.</param>
    public static void Open(List<(long Id, int Level, int Exp)> before, RewardData[] results)
    {
        if (Open<ExpeditionResultDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        dialog.ResultUnits.ShowEach(before, static (place, unit) => place.Init(unit.Id, unit.Level, unit.Exp));
        dialog.ShowRewards(results);
    }

    void ShowRewards(RewardData[] results)
    {
        var goldItem = MstItem.instance.list.Find(static item => item.subType == ItemSubType.Gold);
        if (goldItem is null) Log.Error("ゴールドのマスターIDを取得失敗");
        // Without a gold item in the master data the id is null and equals no reward's id, so the
        // label shows 0 and all the rewards become icons.
        var gold = Array.Find(results, reward => reward.mst_id == goldItem?.id);
        // The invariant culture groups digits the same way on any device: 12500 becomes "12,500".
        Gold.Value = (gold?.amount ?? 0).ToString("N0", CultureInfo.InvariantCulture);
        // Gold counts as a reward here. A result of gold alone shows neither this label nor an
        // icon, only the amount.
        NotExistRewardLabel.Active = results.Length == 0;
        // The gold entry has its own label, so it gets no icon.
        Reward.CopyFor(results.Where(reward => reward != gold));
        if (results.Length > 0) SE_Exp.Play("SE_SYS_GetExp01", SimpleSoundPlayer.SoundType.SE, null);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        const float IconSize = 92;

        var dialog = new ExpeditionResultDialog
        {
            ResultUnits = [.. Enumerable.Range(0, Members).Select(static _ => ExpeditionResultUnit.Build())],
            Gold = Theme.Label("", Theme.LargeText, alignment: Alignment.Left).Sized(140, 40).At(Point.Left, 236),
            Reward = RewardIcon.Build(IconSize),
            SE_Exp = new SimpleSoundPlayer(),
        };
        dialog.Gold.Bold = true;
        DialogTemplate.Title(out var plate).Value = "おかえりなさい";
        var people = new UINode("Party").Add(new HorizontalLayout { Spacing = 8, ChildAlignment = Alignment.Center })
            .Sized(940, ExpeditionResultUnit.Height).At(Point.Top, 0, -56).With(dialog.ResultUnits);
        var rewards = new UINode("Rewards").Add(new HorizontalLayout { Spacing = 10, ChildAlignment = Alignment.Left })
            .Sized(520, IconSize).At(Point.Left, 392).With(dialog.Reward);
        // It lies on the same spot as the row of rewards, which has nothing to show when this
        // label is active.
        var empty = Theme.Label("持ち帰ったものはありません", color: Theme.FaintInk).Sized(500, 40).At(Point.Left, 392);
        dialog.NotExistRewardLabel = empty.Node;
        var brought = Theme.Frame("PanelInset").Sized(932, 112).At(Point.Bottom, 0, 112).With(
            Theme.Label("持ち帰ったもの", Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(150, 28).At(Point.Left, 24),
            Theme.Picture("CurrencyGold").Sized(48, 48).At(Point.Left, 180), dialog.Gold, rewards, empty);
        var paper = DialogTemplate.Paper(
            1000, 520, people, brought, plate,
            Theme.Button("閉じる", dialog.OnButton_Close).At(Point.Bottom, 0, 30).OnBackKey());
        // The player is a component and needs a node; beneath the paper it belongs to the dialog's
        // own tree.
        paper.Node.Children.Add(new Node("Sound") { Components = { dialog.SE_Exp } });
        return DialogTemplate.Popup(PrefabName, dialog, paper);
    }
}
