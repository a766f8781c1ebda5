namespace Tomoshibi;

/// <summary>A party unit in the report of a finished battle.</summary>
public sealed class QuestUnit : WireRecord
{
    public long id;
}
