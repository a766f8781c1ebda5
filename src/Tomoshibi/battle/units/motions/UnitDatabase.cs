namespace Tomoshibi;

/// <summary>Models with their motions at hand, as figures use them.</summary>
public static class UnitDatabase
{
    public sealed class Unit
    {
        public int modelId;
        public string model = ""; // name of the body's template
        public string boneType = "";
        public SubUnit[] subUnits = [];

        /// <summary>The one set that the figure uses, or none.</summary>
        public MotionSet[] motionSet = [];
    }

    /// <summary>A further body that belongs to the unit. It is built with it, and hidden at first.</summary>
    [Saved]
    public sealed class SubUnit
    {
        public int modelId;
        public int[] avatorIds = [];
    }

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
