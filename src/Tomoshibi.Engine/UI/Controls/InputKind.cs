namespace Tomoshibi.Engine;

/// <summary>What may be typed into a field.</summary>
public enum InputKind
{
    Text,
    Integer,
    Decimal,
    /// <summary>Letters and digits without accents: codes and ids.</summary>
    Alphanumeric,
    Email,
    /// <summary>Anything, shown as dots.</summary>
    Password,
}

static class InputKinds
{
    const char FirstFullWidth = '！';
    const char LastFullWidth = '～';

    public static bool Accepts(this InputKind kind, char character) => kind switch
    {
        InputKind.Integer => char.IsAsciiDigit(character) || character == '-',
        InputKind.Decimal => char.IsAsciiDigit(character) || character is '-' or '.',
        InputKind.Alphanumeric => char.IsAsciiLetterOrDigit(character),
        InputKind.Email => char.IsAsciiLetterOrDigit(character) || "@.!#$%&'*+-/=?^_`{|}~".Contains(character),
        _ => true,
    };

    /// <summary>Japanese input methods type full-width digits and letters, which codes and numbers don't have.</summary>
    public static char Narrow(this InputKind kind, char character)
    {
        var isFree = kind is InputKind.Text or InputKind.Password;
        return isFree || character is < FirstFullWidth or > LastFullWidth ? character : (char)(character - FirstFullWidth + '!');
    }
}
