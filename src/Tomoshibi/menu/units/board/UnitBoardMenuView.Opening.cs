/*
 * Sends the request for the chosen cell and plays its opening once the answer comes.
 * SphereBoardOpen redraws the board, runs the gauge from the old count to the new, and then shows
 * the rewards one window after another. _InputLock is on for the whole run, and OnRefresh keeps
 * away while it is.
 */
namespace Tomoshibi;

// Opens the chosen cell, from the request to the last reward.
public sealed partial class UnitBoardMenuView
{
    /// <summary>Lies over the page while a cell opens, and takes all taps.</summary>
    public Node _InputLock = null!;

    public void OpenSphereBoardAPICall()
    {
        if (_SelectedCell?.Board is not { } board) return;

        Log.Info("Post_UnitOpen_sphereboard");
        InputLock.Lock(MenuNetworkManager.Post_UnitOpen_sphereboard(_WorkUnit.id, board.id, _Page, answer =>
        {
            MainMenuController.Instance?.RefreshHeader();
            if (this.Alive()) StartRoutine(SphereBoardOpen(_SelectedCell, answer));
        }));
    }

    IEnumerator SphereBoardOpen(SphereBoardCell cell, JsonRpc.UnitOpen_sphereboardRes answer)
    {
        _InputLock.Active = true;
        // Counted before Refresh replaces _WorkUnit, since the gauge needs the old count as its
        // start.
        var before = UnitBoardManager.GetOpenSphereBoardsAmount(_WorkUnit);
        Refresh(MenuGameData.Instance!.GetSelectedUnit(), _Page);
        RunGauge(before, UnitBoardManager.GetOpenSphereBoardsAmount(_WorkUnit));
        cell.OnOpen();
        yield return Wait.Seconds(0.5f);

        PrefabController.OpenResoucesPrefab(Mode == SphereBoardMode.Awake ? "PrefabAwakeOpen" : "PrefabSphereBoardOpen", PrefabController.DirType.SphereBoard, true);
        // Refresh has marked the cell as open, so the values are now shown without its gain on
        // top.
        UpdateUnitParam();
        // Each rank reward gets a window of its own, and the next waits until that one is closed.
        foreach (var reward in answer.rewards_rank ?? [])
            yield return Hand("ランクアップ", $"能力解放 ランク{UnitRewardWindow.GetZenkakuNum($"{_WorkUnit.sphere_board_level}")} 報酬", [reward]);
        if (answer.rewards_panel is { } rewards) yield return Hand("コンプリート", GetPanelText(), rewards);

        // Puts the gauge and the reward at rest on the new count, after RunGauge may have left the
        // bar full.
        ShowGauge();
        // Chooses the cell again, so the panel below shows it as open.
        OnClickCell(cell);
        _InputLock.Active = false;
    }

    void RunGauge(int before, int now)
    {
        if (now == before) return;

        // A remainder of 0 means that the rank was just filled, so the bar runs to its end: from 9
        // to 10 cells it goes from 0.9 to 1, from 12 to 13 it goes from 0.2 to 0.3.
        var end = now % CellsPerRank;
        _TweenGauge.SetGauge(before % CellsPerRank / (float)CellsPerRank, end == 0 ? 1 : end / (float)CellsPerRank);
    }

    string GetPanelText() =>
        (UnitBoardManager.GetSphereBoardPanelMstFromUnit(_WorkUnit.mst_id, _Page)?.name ?? "パネル") + " コンプリート報酬";

    IEnumerator Hand(string topic, string text, RewardData[] rewards)
    {
        var window = UnitRewardWindow.Open(topic, text, rewards, _WorkUnit);
        while (window.Alive()) yield return null;
    }
}
