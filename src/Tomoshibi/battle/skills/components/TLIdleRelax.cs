namespace Tomoshibi;

/// <summary>Lets everybody but the attacker relax while they watch.</summary>
public sealed class TLIdleRelax : Component, ITLEffect
{
    /// <summary>How relaxed they are, over the clip from 0 to 1.</summary>
    public Curve m_Power = new();

    public void ProcessFrame(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) =>
        Relax(tbulu, true, m_Power.Evaluate(clip.Progress));

    public void OnBehaviourPause(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) => Relax(tbulu, false, 0);

    static void Relax(TimelineBaseUnitLineUp tbulu, bool isOn, float blend)
    {
        Relax(tbulu.playerUnits, tbulu.unit, isOn, blend);
        Relax(tbulu.enemyUnits, tbulu.unit, isOn, blend);
    }

    static void Relax(UnitControllerBase[] units, UnitControllerBase? attacker, bool isOn, float blend)
    {
        foreach (var unit in units)
            if (unit.Alive() && unit != attacker) unit.IdleMotionOverride(isOn, blend);
    }
}
