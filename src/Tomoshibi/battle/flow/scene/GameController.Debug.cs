using System.Globalization;

namespace Tomoshibi;

// For developers: battles that no quest has started, and what one wants to see and do in them.
public sealed partial class GameController
{
    const int DebugStage = 9130010;

    const int LogLines = 10;

    public Text? m_DebugText;
    public Text? m_DebugSpeed;
    public Text? m_StepText;
    public Text? m_TurnText;
    public Text? m_SideText;

    readonly Queue<string> m_DebugString = [];
    bool m_DebugResurrection;

    /// <summary>Adds a line to the developers' log on the screen.</summary>
    public void DebugOut(string text)
    {
        if (!m_DebugText.Alive()) return;

        if (m_DebugString.Count == LogLines) m_DebugString.Dequeue();
        m_DebugString.Enqueue(text);
        m_DebugText.Value = string.Join('\n', m_DebugString);
    }

    public void DebugStepText(int step, int turn, bool playerSide)
    {
        if (m_StepText.Alive()) m_StepText.Value = step.ToString(CultureInfo.InvariantCulture);
        if (m_TurnText.Alive()) m_TurnText.Value = turn.ToString(CultureInfo.InvariantCulture);
        if (m_SideText.Alive()) m_SideText.Value = playerSide ? "P" : "E";
    }

    /// <summary>Shows the log.</summary>
    public void DebugLogDisable()
    {
        if (m_DebugText.Alive()) m_DebugText.Node.Active = true;
    }

    /// <summary>Leaves for the scene that test battles start from.</summary>
    public void DebugExit()
    {
        (m_DebugSpeedIdx, m_BaseTimeScale, Time.Scale) = (m_OneSpeedIdx, 1, 1);
        ScreenFade.Instance!.SwitchScene(StageLoader.NoDebugBattleTestTool ? TestMenu.SceneName : BattleTestScene.SceneName, userBar: false, useFadeMark: true);
    }

    /// <summary>The dead of both sides stand up at the end of the step.</summary>
    public void DebugResurrection() => m_DebugResurrection = true;

    /// <summary>Whether that was asked for since the last call.</summary>
    public bool GetDebugResurrection()
    {
        var isWanted = m_DebugResurrection;
        m_DebugResurrection = false;
        return isWanted;
    }

    public void DebugAddAttack()
    {
        foreach (var unit in Field?.GetPlayers() ?? []) unit.TestAddAttack();
    }

    /// <summary>Makes a set-up for a battle or a film that was entered without one.</summary>
    internal static void Debug1()
    {
        Player.Debug_OfflineSetup();
        DeleteSaves();
        var units = StageLoader.DebugUnitIds ?? [.. Player.units!.Take(4).Select(static unit => unit.id)];
        var hasPlaces = StageLoader.DebugUnitIds is not null && StageLoader.DebugUnitPosXs is not null && StageLoader.DebugUnitPosZs is not null;
        var info = new GameInfo
        {
            units = units,
            posIdx = hasPlaces ? StageLoader.DebugUnitPosIdx : [.. Enumerable.Range(1, units.Length)],
            posXs = hasPlaces ? StageLoader.DebugUnitPosXs : [.. units.Select(static _ => 1)],
            posZs = hasPlaces ? StageLoader.DebugUnitPosZs : [.. Enumerable.Range(1, units.Length)],
            memoria1s = [.. units.Select(static _ => -1L)],
            memoria2s = [.. units.Select(static _ => -1L)],
            support_unit = StageLoader.DebugFriendUnit,
            isBuddy = true,
            supportUnitId = StageLoader.DebugSupportCharId,
            leaderIdx = 0,
            formationId = StageLoader.DebugFormationId == 0 ? 101 : StageLoader.DebugFormationId,
            stageId = StageLoader.DebugMapId == 0 ? DebugStage : StageLoader.DebugStageId,
            mapId = StageLoader.DebugMapId == 0 ? DebugStage : StageLoader.DebugMapId,
        };
        if (TestMenu.SameCharaBattleFlag) info.BuildGameInfoDebugArena();
        else if (TestMenu.SamePartyFlag) info.BuildGameInfoDebugSameParty();
        else info.BuildGameInfo(0);
        (StageLoader.gameInfo, StageLoader.gameUnitInfo) = (info, null);
    }
}
