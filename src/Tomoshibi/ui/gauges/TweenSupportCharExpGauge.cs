namespace Tomoshibi;

/// <summary>How a support character has grown. Its owner is told by name when the bar stands still.</summary>
public sealed class TweenSupportCharExpGauge : TweenExpGauge
{
    Node? _CbObj;
    string _CbMthdName = "";

    /// <summary>Sets what the gauge will show, without starting the bar.</summary>
    public void Begin(SupportChar before, SupportChar after, Node? cbObj, string CbMethodName)
    {
        (_CbObj, _CbMthdName) = (cbObj, CbMethodName);
        Prepare(GrowthOf(before), GrowthOf(after));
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

    protected override ExpData StandOf(Growth growth, int exp) =>
        SupportCharManager.GetLevelAndNextExp(growth.ExpType, exp, growth.LevelCap);

    protected override void OnFinished()
    {
        if (_CbObj.Alive()) _CbObj.Call(_CbMthdName);
    }

    static Growth GrowthOf(SupportChar character)
    {
        var row = MstSupportchar.instance.Search(character.mst_id)!;
        return new(character.level, character.exp, row.expTypeId, row.levelCap);
    }
}
