namespace Tomoshibi;

/// <summary>A party unit in the report of a finished battle; the server takes 32 bits of its id.</summary>
public sealed class QuestUnit : WireRecord
{
    public int id;
}
