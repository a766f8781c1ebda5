namespace Tomoshibi;

/// <summary>What a server call changed in the player's state. Nearly every answer carries one.</summary>
public class PlayerCommon : WireRecord
{
}
