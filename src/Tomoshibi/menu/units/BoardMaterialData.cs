namespace Tomoshibi;

/// <summary>An item that opening a cell of the sphere board takes, and how many the player has.</summary>
public sealed record BoardMaterialData(int MstItemID, int Use, int Possassion);
