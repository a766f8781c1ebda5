namespace Tomoshibi;

/// <summary>One form of a unit or a memoria card in the dictionary. All forms of a series are known together.</summary>
/// <param name="Kind">The class of a unit (<see cref="UnitElementType"/>) or of a card (<see cref="EquipmentType"/>).</param>
public sealed record DictionaryEntry(int MstId, int SeriesId, int Kind, int DictionaryId, int Grade, int Rarity)
{
    public DictionaryState State { get; set; }
}

/// <summary>What the player knows of an entry, in the order in which the dictionary shows them.</summary>
public enum DictionaryState
{
    /// <summary>The player has it, or had it once.</summary>
    Possessed,

    Seen,
    Undiscovered,
}
