using System.Globalization;

namespace Tomoshibi;

/// <summary>One unit of a test battle: who, at which level, and how well trained in both skills.</summary>
public sealed class BattleTestUnitSet : Component
{
    /// <summary>The unit takes part.</summary>
    public Toggle _Active = null!;

    /// <summary>What can be set while it does.</summary>
    public Node _DisactiveRoot = null!;

    public bool _PlayerSide;

    /// <summary>Waits to be swapped in.</summary>
    public bool _IsFriend;

    public Dropdown _MstId = null!;
    public Dropdown _Lv = null!;
    public Dropdown _SkillLvA = null!;
    public Dropdown _SkillLvB = null!;

    public bool IsActive => _Active.IsOn;

    public void Reset()
    {
        Fill(_MstId, Player.units!.Select(static unit => $"{unit.mst_id}({MstUnit.instance.Search(unit.mst_id)?.name})"));
        Fill(_Lv, Numbers(UnitManager.UnitMaxLv));
        Fill(_SkillLvA, Numbers(UnitManager.UnitSkillLvMax));
        Fill(_SkillLvB, Numbers(UnitManager.UnitSkillLvMax));
        _Active.IsOn = false;
        OnActiveChange(false);
    }

    /// <summary>Fills a list whose first option stands for nothing, and chooses the second.</summary>
    public static void Fill(Dropdown list, IEnumerable<string> options)
    {
        list.Options = [new(), .. options.Select(static text => new DropdownOption { Text = text })];
        list.Value = 1;
    }

    public void OnActiveChange(bool isActive) => _DisactiveRoot.Active = isActive;

    /// <param name="index">The unit's place in its row, from 0.</param>
    /// <returns>Null when nobody takes part here.</returns>
    public GameEntryUnit? MakeEntryUnit(int index)
    {
        if (!IsActive || Player.units!.ElementAtOrDefault(_MstId.Value - 1) is not { } unit || MstUnit.instance.Search(unit.mst_id) is not { } row) return null;

        return GameInfo.MakeEntryUnit(row, new GameEntryUnit
        {
            id = unit.id,
            unit_level = Chosen(_Lv),
            weapon_level = 1,
            posIdx = index + 1,
            posX = 1,
            posZ = index + 1,
            add_skill_level_a = Chosen(_SkillLvA) - 1,
            add_skill_level_b = Chosen(_SkillLvB) - 1,
            isPlayerSide = _PlayerSide,
            isFriendUnit = _IsFriend,
        });
    }

    static int Chosen(Dropdown list) => Math.Max(1, list.Value);

    static IEnumerable<string> Numbers(int count) => Enumerable.Range(1, count).Select(static number => number.ToString(CultureInfo.InvariantCulture));
}
