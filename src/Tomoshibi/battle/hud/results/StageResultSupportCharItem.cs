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
    public SimpleSoundPlayer _Voice = null!;

    SupportChar? _Risen;
    Node? _CbObj;
    string _CbMethodName = "";

    /// <param name="methodName">Called on the owner when the bar stands still.</param>
    public void Init(SupportChar after, SupportChar before, bool isEnabled, Node owner, string methodName)
    {
        (_Risen, _CbObj, _CbMethodName) = (after.level > before.level ? after : null, owner, methodName);
        _SupportCharIcon.LoadSupportCharIcon(after);
        _SupportCharName.Value = SupportCharManager.GetSupportCharName(after.mst_id);
        _ExpGauge.BeginGaugeAnimation(before, after, Node, nameof(OnCallback_FinishGauge));
        (_Enabled.Active, _Disabled.Active) = (isEnabled, !isEnabled);
    }

    public void SetForceFinishGaugeAnim()
    {
        // No voice here: when the player skips the bar, SupportCharLevelUpDialog follows at once and plays it.
        _Risen = null;
        if (Node.Active) _ExpGauge.StopGaugeAnimation();
    }

    [Handler]
    public void OnCallback_FinishGauge()
    {
        Log.Info("OnCallback_FinishGauge");
        if (_Risen is not null) SupportCharVoiceManager.PlayVoiceLvUp(_Risen, _Voice);
        if (_CbObj.Alive()) _CbObj.Call(_CbMethodName);
    }
}
