namespace Tomoshibi;

/// <summary>The costume pieces and weapons that a player owns or receives.</summary>
public sealed class Equipment : WireRecord
{
    public Cloth[]? cloths;
    public Weapon[]? weapons;
}
