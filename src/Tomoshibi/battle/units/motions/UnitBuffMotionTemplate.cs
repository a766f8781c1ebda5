namespace Tomoshibi;

/// <summary>How a model stands while buffs or ailments are on it.</summary>
public sealed class UnitBuffMotionTemplate : UnitMotionTemplate
{
    public BuffData[] buffMotions = [];

    [Saved]
    public sealed class BuffData
    {
        public BuffFuntion function;
        public Clip? clip;
    }
}
