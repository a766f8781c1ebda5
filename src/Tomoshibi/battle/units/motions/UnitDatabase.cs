namespace Tomoshibi;

/// <summary>Models with their motions at hand, as the units use them.</summary>
public sealed class UnitDatabase : EngineObject
{
    public Unit[] unit = [];

    [Saved]
    public sealed class Unit
    {
        public int modelId;
        public string model = "";
        public string boneType = "";
        public SubUnit[] subUnits = [];

        /// <summary>For a unit that stands: the set that it uses, or none.</summary>
        public MotionSet[] motionSet = [];
    }

    /// <summary>A further body that belongs to the unit. It is built with it, and hidden at first.</summary>
    [Saved]
    public sealed class SubUnit
    {
        public int modelId;
        public int[] avatorIds = [];
    }

    [Saved]
    public sealed class MotionSet
    {
        public WeaponType weaponType;
        public JobMotionType jobMotionType;
        public bool useShield;
        public UnitNormalMotionTemplate? normal;
        public UnitSkillMotionTemplate?[] skills = [];
        public UnitEtcMotionTemplate? etc;
        public UnitBuffMotionTemplate? buff;
        public UnitEmoteMotionTemplate? emo;
    }
}
