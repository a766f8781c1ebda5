namespace Tomoshibi;

/// <summary>An owned costume piece; its master row is in <c>MstAvatar</c>.</summary>
public sealed class Cloth : EquipmentRecord<Cloth>;
