namespace Tomoshibi;

/// <summary>In an effect: shows a cut-in when the effect begins.</summary>
public sealed class ShowCutin : Component
{
    public int CutinTypeId;

    protected override void OnStarted() => EffectController.instance?.ShowCutin(CutinTypeId);
}
