/*
 * Fills in the left half of the header, when it is created and whenever UpdateUserParam is called.
 * Online, a routine waits for the player's data, writes the texts and the gauge, and loads the
 * icon last. Offline, placeholders are written at once.
 */
namespace Tomoshibi;

/// <summary>Who the player is: name, level, experience and icon.</summary>
public sealed class MainHeaderParamView : Component
{
    public Text _UserName = null!;
    public Text _UserRank = null!;
    public TweenGauge _ExpGauge = null!;
    public PlayerIcon _PlayerIcon = null!;

    public PlayerIcon PlayerIcon => _PlayerIcon;

    /// <summary>For screens that have changed the name or the icon.</summary>
    public void UpdateUserParam()
    {
        if (MenuNetworkManager.IsOnline)
        {
            StartRoutine(UpdateParam());
            return;
        }

        (_UserName.Value, _UserRank.Value) = ("????", "0");
        _ExpGauge.SetGauge(0);
    }

    public void OnButton_MyProfile() => MainMenuButton.Instance?.OnButtonSub_MyProfile();

    protected override void OnCreated()
    {
        (_UserName.Value, _UserRank.Value) = ("", "?");
        UpdateUserParam();
    }

    IEnumerator UpdateParam()
    {
        // An id of 0 counts as no user yet, so the former texts stay until real data is there.
        yield return Wait.Until(static () => Player.GetUser() is { id: not 0 });
        var user = Player.GetUser()!;
        _UserName.Value = user.name ?? "";
        _UserRank.Value = $"{user.level}";
        // With 150 experience, a target of 100 for this level and 200 to the next, the bar stands
        // at 50 / 200 = 0.25.
        _ExpGauge.SetGauge(ShareOfLevel(user));

        // The icon waits for the units as well; name and level needn't, so they are shown before.
        yield return Wait.Until(static () => Player.units is not null);
        _PlayerIcon.LoadPlayerIcon(user.selected_usericon, isFriend: false);
    }

    // Nothing follows the highest level: its bar stays full.
    public static float ShareOfLevel(User user) => UserManager.GetNextTableExp(user.level) is > 0 and var levelExp
        ? (float)(user.exp - UserManager.GetTargetLevelExp(user.level)) / levelExp
        : 1;
}
