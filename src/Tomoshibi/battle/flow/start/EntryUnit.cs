/*
 * Holds the model ids that GameInfo.MakeEntryUnit and GameEntryUnit.MstLookUp fill in from the
 * tables, along with the boss and leader marks.
 */
namespace Tomoshibi;

/// <summary>What a unit's model is built from.</summary>
public class EntryUnit
{
    public long id;
    public int modelId;
    public int[]? clothIds;
    public int[]? headIds;
    public int[]? accessoryIds;
    public int shieldId;
    public int unitSeriesId;
    public WeaponType weaponType;
    public JobMotionType jobMotionType;
    public int weaponId;
    public bool boss;
    public bool leader;
}
