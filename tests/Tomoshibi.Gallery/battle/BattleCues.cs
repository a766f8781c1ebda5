namespace Tomoshibi.Gallery;

/// <summary>Shows what a battle shows only now and then, at a key: B the boss, C a cut-in, T a caption, W the victory, L the defeat, R the arena's result.</summary>
sealed class BattleCues : Component
{
    protected override void OnFrame()
    {
        if (StageInterfaceController.instance is not { } overlay) return;

        if (Input.WentDown(Key.B)) ShowBoss();
        if (Input.WentDown(Key.C)) overlay.ShowCutin(0);
        if (Input.WentDown(Key.T)) overlay.ShowSkillCaption(0);
        if (Input.WentDown(Key.W)) overlay.GameWinCut();
        if (Input.WentDown(Key.L)) overlay.GameOverCut();
        if (Input.WentDown(Key.R) && MenuGameData.Instance is { } menu) ShowArenaResult(menu);
    }

    // The first enemy stands in for a boss.
    static void ShowBoss()
    {
        if (Battlefield.instance is not { } field || field.GetEnemies(field.waveIndex) is not [var first, ..]) return;

        first.entryUnit.boss = true;
        Node.FindComponent<Map>()!.m_WaveSetups[0].bossRoundSignPrefab?.Copy();
    }

    void ShowArenaResult(MenuGameData menu)
    {
        menu.ArenaResultPoint = menu.ArenaPoint + 120;
        var result = new StageResultData();
        result.Set(new JsonRpc.ArenaFinishRes());
        StageResultWindow.Open(result, StageLoader.gameInfo!, Node, "", oldUser: null);
    }
}
