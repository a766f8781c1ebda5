namespace Tomoshibi;

/// <summary>The parties while the player edits them.</summary>
public sealed class MenuFormationData
{
    public PartyEditType EditMode;

    /// <summary>Working copies of all parties, by number.</summary>
    public UserParty[]? TmpAllParty;

    public UserParty? NowTeamData;
    public PartyType NowSelectParty;

    /// <summary>The place that a picker is choosing for, and which of its two memoria cards.</summary>
    public TeamUnitSlot? SelectedSlot { get; set; }
    public int SelectedMemoriaIndex;

    /// <summary>The copies differ from what was last saved.</summary>
    public bool IsEdited { get; set; }
}

/// <summary>Why the party page is open.</summary>
public enum PartyEditType { FormationEdit, PartySelect, ArenaSelect }
