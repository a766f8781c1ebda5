namespace Tomoshibi;

/// <summary>Whom the timeline of a skill is about. Its clips find it by the name of this class.</summary>
public sealed class TimelineBaseUnitLineUp
{
    public delegate Vector3 FunctionVector3(Vector3 point);

    public delegate bool FunctionBoolBool(bool visible, bool flatBase);

    public int nest; // how many timelines this one runs in

    // The scene's fog before the timeline, which may change it.
    public bool fog = Surroundings.Fog.Enabled;
    public Color fogColor = Surroundings.Fog.Color;
    public float fogDensity = Surroundings.Fog.Density;
    public float fogEndDistance = Surroundings.Fog.End;
    public FogMode fogMode = Surroundings.Fog.Mode;
    public float fogStartDistance = Surroundings.Fog.Start;

    public Director? rootPlayableDirector;
    public string skillName = "";
    public string supportSkillName = "";
    public bool playerSide;
    public UnitController.AttackMode attackMode;
    public UnitControllerBase? ownerUnit; // who attacks
    public UnitControllerBase? unit; // who moves: the attacker, or one of its further bodies
    public UnitControllerBase[] playerUnits = [];
    public UnitControllerBase[] enemyUnits = [];

    // "Involved" targets only stand too near to a chosen one.
    public UnitControllerBase[] targetUnits = [];
    public bool[] involvedTargetUnits = [];
    public UnitControllerBase[] subTargetUnits = [];
    public bool[] involvedSubTargetUnits = [];

    public WaveSetup? waveSetup;
    public FunctionVector3? mapClosestPoint;
    public FunctionBoolBool? mapVisible;
    public UnitControllerBase.AttackPosture attackPosture;

    /// <summary>Whom the skill is aimed at first; it may be gone by now.</summary>
    public UnitControllerBase? MainTarget => targetUnits.Length > 0 ? targetUnits[0] : subTargetUnits.FirstOrDefault();

    /// <summary>What a director's clips are to work with.</summary>
    public static TimelineBaseUnitLineUp? Of(Director director) =>
        director.GetReference(nameof(TimelineBaseUnitLineUp)) as TimelineBaseUnitLineUp;

    public static void Bind(Director director, TimelineBaseUnitLineUp? tbulu) =>
        director.SetReference(nameof(TimelineBaseUnitLineUp), tbulu);

    /// <summary>The same skill, seen from one of the attacker's further bodies.</summary>
    public TimelineBaseUnitLineUp ForSubUnit(UnitControllerBase subUnit)
    {
        var tbulu = (TimelineBaseUnitLineUp)MemberwiseClone();
        tbulu.nest++;
        tbulu.unit = subUnit;
        (tbulu.skillName, tbulu.supportSkillName, tbulu.attackMode) = ("", "", UnitController.AttackMode.Normal);
        return tbulu;
    }

    /// <summary>One of the unit's further bodies; numbers below 0 mean the first.</summary>
    public UnitControllerBase? SubUnit(int ch) => unit.OrNull()?.subUnits.ElementAtOrDefault(Math.Max(0, ch)).OrNull();

    public bool ExistTarget(UnitControllerBase target) => Array.IndexOf(targetUnits, target) >= 0;
}
