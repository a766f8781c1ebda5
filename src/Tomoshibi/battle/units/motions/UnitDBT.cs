namespace Tomoshibi;

/// <summary>The table of all models: what each is built from, and how it moves.</summary>
public sealed class UnitDBT : EngineObject
{
    public Unit[] unit = [];

    [Saved]
    public sealed class Unit
    {
        public int modelId;
        public string model = ""; // name of the body's template
        public string boneType = "";
        public UnitDatabase.SubUnit[] subUnits = [];
        public MotionSet[] motionSet = [];
    }

    /// <summary>How a model moves with one kind of weapon in one kind of job: names of templates, empty for none.</summary>
    [Saved]
    public sealed class MotionSet
    {
        public WeaponType weaponType; // None: any
        public JobMotionType jobMotionType;
        public bool useShield;
        public string normal = "";
        public string[] skills = [];
        public string etc = "";
        public string buff = "";
        public string emo = "";
    }
}
