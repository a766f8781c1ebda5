namespace Tomoshibi;

/// <summary>From where to where an experience bar runs. Whole numbers are levels gained, the rest is the share of a level.</summary>
public class ProgressParam
{
    public float StartValue { get; protected set; }

    public float EndValue { get; protected set; }

    public ExpData Before { get; protected set; } = new();

    public ExpData After { get; protected set; } = new();

    public void DebugLog(string name)
    {
        Log.Info($"***** {name} *****");
        Log.Info($"before : lv = {Before.Level} / rest = {Before.RestExp} / next = {Before.NextExp}");
        Log.Info($"after : lv = {After.Level} / rest = {After.RestExp} / next = {After.NextExp}");
        Log.Info($"start = {StartValue} / end = {EndValue}");
    }
}
