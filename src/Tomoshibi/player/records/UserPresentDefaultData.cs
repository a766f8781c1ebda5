/*
 * Holds gift-box entries as plain data: the store matches them in PresentList by the inherited id,
 * so a sent entry replaces the held one whole, and a removal needs only the id.
 */
namespace Tomoshibi;

/// <summary>An entry of the gift box.</summary>
public sealed class UserPresentDefaultData : IdRecord<UserPresentDefaultData>
{
    public int is_browsed;
    public int category; // tab of the gift box
    public UserPresentType type;
    public int mst_id;
    public int amount;
    public string? title;
    public string? comment;
    public string? name;
    public int rarity;
    public string? end_at;
    public string? received_at;
    public int received_flag;
}

public enum UserPresentType
{
    None = 0,
    Item = 1,
    Unit = 2,
    Weapon = 3,
    Avatar = 4,
    Gold = 5,
    Seed = 6,
    Memoria = 7,
    SupportChar = 8,
    UserIcon = 9,
}
