namespace Tomoshibi;

/// <summary>How a support character has grown. Its owner is told by name when the bar stands still.</summary>
public sealed class TweenSupportCharExpGauge : TweenExpGauge<SupportChar>
{
    Node? _CbObj;
    string _CbMthdName = "";

    public void Begin(SupportChar before, SupportChar after, Node? cbObj, string CbMethodName)
    {
        (_CbObj, _CbMthdName) = (cbObj, CbMethodName);
        Prepare(before, after);
    }

    public void BeginGaugeAnimation(SupportChar before, SupportChar after, Node? cbObj, string CbMethodName)
    {
        Begin(before, after, cbObj, CbMethodName);
        Run();
    }

    public void BeginGaugeAnimation(SupportChar before, SupportChar after, float duration)
    {
        Begin(before, after, null, "");
        Run(duration);
    }

    protected override int LevelOf(SupportChar state) => state.level;

    protected override int ExpOf(SupportChar state) => state.exp;

    protected override int LevelCapOf(SupportChar state) => RowOf(state).levelCap;

    protected override ExpData StandOf(SupportChar state, int exp) =>
        SupportCharManager.GetLevelAndNextExp(RowOf(state).expTypeId, exp, RowOf(state).levelCap);

    protected override void OnFinished()
    {
        if (_CbObj.Alive()) _CbObj.Call(_CbMthdName);
    }

    static MstSupportchar.Param RowOf(SupportChar state) => MstSupportchar.instance.Search(state.mst_id)!;
}
