namespace Tomoshibi;

/// <summary>Says who won in the arena, and what it has changed. A draw counts as a defeat.</summary>
public sealed class StageResultArenaFrame : Component
{
    public Node _VictoryFrame = null!;
    public Node _DefeatFrame = null!;
    public ArenaUserInfoView _InfoView = null!;

    public void Init(GameInfo info)
    {
        var isVictory = Battlefield.instance?.GetGameStatus() == Battlefield.GAMESTATUS.VICTORY;
        (_VictoryFrame.Active, _DefeatFrame.Active) = (isVictory, !isVictory);
        _InfoView.Init(info.units ?? [], isBattleStart: false);
    }
}
