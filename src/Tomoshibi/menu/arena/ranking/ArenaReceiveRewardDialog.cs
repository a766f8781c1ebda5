/*
 * Shows the final place, the grade and the rewards of the last season. Open creates the dialog and
 * passes the arena answer to SetItemData, which looks up place and points in the master tables and
 * lets ArenaRewards gather what both have brought. Build lays out the empty texts and the one icon
 * that is copied.
 */
namespace Tomoshibi;

/// <summary>What the last season has brought: the final place, the grade, and the rewards for both.</summary>
public sealed class ArenaReceiveRewardDialog : DialogBase
{
    const string PrefabName = "PrefabArenaReceiveRewardDialog";

    public Text _Grade = null!;
    public Text _Rank = null!;

    /// <summary>Copied for each reward.</summary>
    public RewardIcon _Item = null!;

    public static void Open(JsonRpc.ArenaRes standing) =>
        Open<ArenaReceiveRewardDialog>(PrefabName, PrefabController.DirType.Dialog)?.SetItemData(standing);

    void SetItemData(JsonRpc.ArenaRes standing)
    {
        var (place, points) = (standing.arena_last_ranking, standing.arena_last_point);
        // The number appears only if the reward table has a row for the place: 5 becomes "5位", a
        // place without a row "-位".
        _Rank.Value = (MstArenaRankReward.Of(place) is null ? "-" : $"{place}") + "位";
        _Grade.Value = MstArenaRankList.Of(points)?.rank ?? "-";
        // The rewards for the place come before those for the grade. A place or points of 0 add
        // nothing, so the list can be empty.
        _Item.CopyFor(ArenaRewards.Of(place, points));
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        const float IconSize = 88;

        var dialog = new ArenaReceiveRewardDialog
        {
            _Rank = Theme.Label("", Theme.HeroText).Sized(240, 60).At(Point.Top, -140, -92),
            _Grade = Theme.Label("", Theme.HeroText).Sized(240, 60).At(Point.Top, 140, -92),
            _Item = RewardIcon.Build(IconSize),
        };
        dialog._Rank.Bold = dialog._Grade.Bold = true;
        DialogTemplate.Title(out var plate).Value = "闘技場の報酬";
        // A layout centres the icons, as their number is known only when SetItemData runs.
        var row = new UINode("Rewards").Add(new HorizontalLayout { Spacing = 12, ChildAlignment = Alignment.Center }).Sized(660, IconSize).At(Point.Top, 0, -184);
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            720, 400, plate,
            Theme.Label("最終順位", Theme.SmallText, Theme.FaintInk).Sized(200, 28).At(Point.Top, -140, -60), dialog._Rank,
            Theme.Label("最終段位", Theme.SmallText, Theme.FaintInk).Sized(200, 28).At(Point.Top, 140, -60), dialog._Grade,
            row.With(dialog._Item),
            Theme.Button("閉じる", dialog.OnButton_Close).At(Point.Bottom, 0, 34).OnBackKey()));
    }
}
