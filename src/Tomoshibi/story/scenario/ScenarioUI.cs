namespace Tomoshibi;

/// <summary>Keeps a part of the scene out of sight until somebody opens it.</summary>
public sealed class ScenarioUI : Component
{
    protected override void OnCreated() => Node.Active = false;
}
