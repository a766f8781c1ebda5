namespace Tomoshibi;

/// <summary>The units lent to other players, while the player edits them.</summary>
public sealed class MenuFormationSupportData
{
    public const int SupportSlotMax = 6;

    /// <summary>Working copies of the lent places, by number.</summary>
    public List<TeamSupportUnitSlot> SupportSlots { get; } = [];

    /// <summary>The place that a picker is choosing for, and which of its two memoria cards.</summary>
    public TeamSupportUnitSlot? SelectedSlot { get; set; }
    public int SelectedMemoriaIndex;

    /// <summary>The copies differ from what was last saved.</summary>
    public bool IsEdited { get; set; }
}
