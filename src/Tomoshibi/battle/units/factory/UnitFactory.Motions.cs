namespace Tomoshibi;

public sealed partial class UnitFactory
{
    /// <summary>Finds a model in the table, with the motions for a kind of weapon and job.</summary>
    /// <param name="onComplete">Gets the model at once, or null. Its motions are there when all loads have ended.</param>
    IEnumerator LoadUnitDB(
        int modelId, WeaponType weaponType, JobMotionType jobMotionType, bool useShield, LoadList loads,
        Action<UnitDatabase.Unit?> onComplete)
    {
        while (!m_TableIsLoaded) yield return null;

        var row = Array.Find(unitDBT?.unit ?? [], unit => unit.modelId == modelId);
        onComplete(row is null ? null : Resolve(row, ChooseMotionSet(row.motionSet, weaponType, jobMotionType, useShield), loads));
    }

    /// <summary>
    /// The best set for a request. The weapon counts most, and sets for any weapon are better than those for another one; then
    /// the job, then the shield. The first of equals wins.
    /// </summary>
    internal static UnitDBT.MotionSet? ChooseMotionSet(
        UnitDBT.MotionSet[] sets, WeaponType weaponType, JobMotionType jobMotionType, bool useShield)
    {
        return sets.MaxBy(Rate);

        int Rate(UnitDBT.MotionSet set)
        {
            var weapon = set.weaponType == weaponType ? 8 : set.weaponType == WeaponType.None ? 4 : 0;
            if (weapon == 0) return 0;

            return weapon + (set.jobMotionType == jobMotionType ? 2 : 0) + (set.useShield == useShield ? 1 : 0);
        }
    }

    UnitDatabase.Unit Resolve(UnitDBT.Unit row, UnitDBT.MotionSet? names, LoadList loads)
    {
        var unit = new UnitDatabase.Unit { modelId = row.modelId, model = row.model, boneType = row.boneType, subUnits = row.subUnits };
        if (names is null) return unit;

        var set = new UnitDatabase.MotionSet
        {
            weaponType = names.weaponType,
            jobMotionType = names.jobMotionType,
            useShield = names.useShield,
            skills = new UnitSkillMotionTemplate?[names.skills.Length],
        };
        unit.motionSet = [set];
        LoadMotions(names.normal, loads, link => set.normal = link?.normal);
        for (var i = 0; i < names.skills.Length; i++)
        {
            var place = i;
            LoadMotions(names.skills[i], loads, link => set.skills[place] = link?.skill);
        }

        LoadMotions(names.etc, loads, link => set.etc = link?.etc);
        LoadMotions(names.buff, loads, link => set.buff = link?.buff);
        LoadMotions(names.emo, loads, link => set.emo = link?.emo);
        return unit;
    }

    void LoadMotions(string name, LoadList loads, Action<UnitDBLink?> onComplete)
    {
        if (name.Length == 0) return;

        loads.Add(onProgress => LoadUnitDBM(ResourceNames.UMDB(name), template =>
        {
            var link = template?.Get<UnitDBLink>();
            if (link is null) Log.Error($"Motions {name} are not found!");
            onComplete(link);
        }, onProgress));
    }
}
