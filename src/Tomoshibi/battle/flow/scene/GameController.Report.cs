/*
 * Tells the server how a battle ended and takes in its answer. PostFinish sends the units' state
 * at the moment of the call, by the arena's request or the quest's. It returns before the answer:
 * callbacks fill result or set hasFailed later, so the caller reads them once the request is done.
 */
using System.Globalization;

namespace Tomoshibi;

// What the server hears of a battle.
public sealed partial class GameController
{
    /// <summary>How everybody stands right now.</summary>
    public static BattleReport BuildBattleReport()
    {
        // OfType drops a missing supporter, and a lookup without friend units gives an empty
        // sequence, not an error.
        var party = Field!.GetPlayers().Append(Field.GetSupporter()).OfType<UnitController>().ToLookup(static unit => unit.entryUnit.isFriendUnit, Describe);
        return new BattleReport
        {
            total_times = Field.GetGameTimer(),
            players = [.. party[false]],
            friend = party[true].FirstOrDefault(),
            enemies = [.. Enumerable.Range(0, Field.waveCount).SelectMany(Field.GetEnemies).Select(Describe)],
        };
    }

    /// <param name="result">Gets what the battle brought.</param>
    /// <returns>Null when there is no server to tell, or when none has started the battle.</returns>
    public static JsonRpcPacket? PostFinish(bool isCleared, StageResultData result, Value<bool> hasFailed)
    {
        // Finish doesn't wait on null: it goes on with result unfilled and hasFailed false.
        if (Info.questCode == 0) return null;

        var cleared = isCleared ? 1 : 0;
        var code = Info.questCode.ToString(CultureInfo.InvariantCulture);
        QuestUnit[] units = [.. Info.units!.Select(static id => new QuestUnit { id = id })];
        long[] enemies = [.. Info.map!.waves!.SelectMany(static wave => wave?.enemyUnits ?? []).OfType<GameEntryUnit>().Select(static enemy => enemy.id)];
        return IsArena
            ? MenuNetworkManager.Post_ArenaFinish([], cleared, code, enemies, units, BuildBattleReport(), OnArenaFinished, OnError)
            : MenuNetworkManager.Post_QuestFinish([], cleared, code, enemies, units, BuildBattleReport(), OnQuestFinished, OnError);

        void OnQuestFinished(JsonRpc.QuestFinishRes response)
        {
            // After a lost quest, Finish leaves for the menu without showing result; the arena
            // shows it even then.
            if (!isCleared) return;

            result.Set(response);
            QuestFinishTelemetryManager.Call(Info.stageId);
        }

        void OnArenaFinished(JsonRpc.ArenaFinishRes response)
        {
            result.Set(response);
            // A draw is cleared too, so victory is tested first: not won but cleared gives "draw".
            TelemetryCall.Event("arena", IsVictory ? "win" : isCleared ? "draw" : "lose");
        }

        void OnError(int code) => hasFailed.val = true;
    }

    static BattleReportUnit Describe(UnitController unit) => new() { id = unit.entryUnit.id, hp = unit.hp, max_hp = unit.maxHP };
}
