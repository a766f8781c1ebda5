namespace Tomoshibi;

/// <summary>Where the player stands on each sheet of the login bonus.</summary>
public sealed class LoginBonusInfo : WireRecord
{
    public int total_login_day;
    public LoginBonusState? daily_bonus;
    public LoginBonusState? beginner_bonus;
    public LoginBonusState[]? special_bonus;
}

/// <summary>One sheet. An id of 0 or less has nothing to show.</summary>
public sealed class LoginBonusState : WireRecord
{
    public int id;
    public int day;
    public int sheet_num;
}
