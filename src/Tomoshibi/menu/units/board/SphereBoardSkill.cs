namespace Tomoshibi;

/// <summary>A skill of the unit, with the level that the chosen cell would lead to.</summary>
public sealed class SphereBoardSkill : Component
{
    public Text _Name = null!;
    public Text _Level = null!;
    public Text _Description = null!;
    public Node _Up = null!;

    public void Set(string? name, int level, bool isUp, Func<int, string> describe)
    {
        _Name.Value = name ?? "";
        _Level.Value = isUp ? $"Lv. <color=orange>{level}</color>/{UnitManager.UnitSkillLvMax}" : $"Lv. {level}/{UnitManager.UnitSkillLvMax}";
        _Up.Active = isUp;
        _Description.Value = describe(level);
    }
}
