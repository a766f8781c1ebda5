namespace Tomoshibi;

/// <summary>The party's companion on the page of the people.</summary>
public sealed class StageResultSupportCharItem : Component
{
    public Node _Enabled = null!;

    /// <summary>Says that the stage allows no companion.</summary>
    public Node _Disabled = null!;

    public SupportCharIcon _SupportCharIcon = null!;
    public Text _SupportCharName = null!;
    public TweenSupportCharExpGauge _ExpGauge = null!;

    /// <param name="methodName">Called on the owner when the bar stands still.</param>
    public void Init(SupportChar after, SupportChar before, bool isEnabled, Node owner, string methodName)
    {
        _SupportCharIcon.LoadSupportCharIcon(after);
        _SupportCharName.Value = SupportCharManager.GetSupportCharName(after.mst_id);
        _ExpGauge.BeginGaugeAnimation(before, after, owner, methodName);
        (_Enabled.Active, _Disabled.Active) = (isEnabled, !isEnabled);
    }

    public void SetForceFinishGaugeAnim()
    {
        if (Node.Active) _ExpGauge.StopGaugeAnimation();
    }
}
