namespace Tomoshibi;

/// <summary>Says who won in the arena. A draw counts as a defeat.</summary>
public sealed class StageResultArenaFrame : Component
{
    public Node _VictoryFrame = null!;
    public Node _DefeatFrame = null!;

    public void Init()
    {
        _VictoryFrame.Active = Battlefield.instance?.GetGameStatus() == Battlefield.GAMESTATUS.VICTORY;
        _DefeatFrame.Active = !_VictoryFrame.Active;
    }
}
