/*
 * Carries one support character's progress, with created_at left as unparsed text.
 */
namespace Tomoshibi;

/// <summary>An owned support character.</summary>
public sealed class SupportChar : IdRecord<SupportChar>
{
    public int mst_id;
    public int level;
    public int exp;
    public int protect;
    public string? created_at;
}
