namespace Tomoshibi;

/// <summary>Which panels of a unit's board are shown.</summary>
public enum SphereBoardMode
{
    None = 0,
    Normal = 1,
    Awake = 2,
}
