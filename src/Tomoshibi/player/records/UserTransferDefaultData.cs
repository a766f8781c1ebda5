namespace Tomoshibi;

/// <summary>The code that moves the account to another device.</summary>
public sealed class UserTransferDefaultData : WireRecord
{
    public string? code;
    public int state;
}
