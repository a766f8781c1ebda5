/*
 * Opens the result pages of a battle with made-up data, in the same form as the server's answer.
 * Build only sets up the master data and a nearly empty camp; the work is in Show.OnStarted, which
 * takes a party from the offline player, describes the battle in a GameInfo, puts the gains into a
 * StageResultData, and opens the window with both. When the window closes, OnClosed loads the
 * scene again, so the pages can be walked through over and over.
 */
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Gallery;

/// <summary>The pages after a won battle: a party that has grown, its companion, and rewards of all kinds.</summary>
static class ResultScene
{
    [Scene("Results of a battle")]
    static IEnumerable<Node> Build()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        Company.OpenArtwork();
        return Company.Camp(new Show(), Theme.Label("").Sized(10, 10));
    }

    sealed class Show : Component
    {
        protected override void OnStarted()
        {
            // Has to come first, since the companion and the party are read from this player.
            Player.Debug_OfflineSetupForBattleTest();
            var companion = Player.SupportChars![0];
            var party = Player.units!.Take(5).ToArray();
            var info = new GameInfo
            {
                stageId = 10203,
                frontUnits = Array.ConvertAll(party, static unit => new GameEntryUnit { id = unit.id, unit_mst_id = unit.mst_id, unit_level = 1 }),
                supportUnit = new() { mst_id = companion.mst_id, skill_level = 1, unit = new() { id = companion.id } },
                support_user = new() { id = 7, name = "こはる", comment = "いつでも呼んでね！", level = 12, icon_id = 2 },
            };
            var result = new StageResultData();
            // Experience and level rise with the place in the party: the third unit comes out at
            // level 4 with 540. Only the second unit gains a favorite level, and the friendship
            // rewards below name the same unit, so the two must change together.
            result.Set(new JsonRpc.QuestFinishRes
            {
                exp = 130,
                units = [.. party.Select(static (unit, i) => new UserUnittoDefaultData
                {
                    id = unit.id, mst_id = unit.mst_id, level = 2 + i, exp = 180 * (i + 1), favorite_level = i == 1 ? 1 : 0, favorite_exp = i == 1 ? 130 : 20,
                })],
                first_rewards = [new() { reward_type = RewardType.Item, mst_id = 1, amount = 20 }],
                rewards = [.. MstItem.instance.list.Take(7).Select(static item => new RewardData { reward_type = RewardType.Item, mst_id = item.id, amount = 3 })],
                friendship_rewards = [new() { unit_id = party[1].id, rewards = [new() { reward_type = RewardType.Item, mst_id = 1, amount = 5 }] }],
            });
            result.user_data = new() { exp = 130, level = 2 };
            companion.exp = 40;
            // The last argument is the player before the battle, level 1 with no experience,
            // against level 2 and 130 in the result.
            StageResultWindow.Open(result, info, Node, nameof(OnClosed), new() { exp = 0, level = 1 });
        }

        [Handler]
        public void OnClosed() => Scenes.Load("Results of a battle");
    }
}
