namespace Tomoshibi;

/// <summary>What the player can spend: action and battle points, as they recover, and the purse.</summary>
public sealed class SubHeaderParamView : Component
{
    /// <summary>Screens that change the player's points find the view by it.</summary>
    public const string NodeName = "SubParamView";

    public Text _APNumber = null!;
    public Text _APTimer = null!;
    public GaugeChange _APGauge = null!;
    public Text _BPNumber = null!;
    public Text _BPTimer = null!;

    /// <summary>A light for each battle point.</summary>
    public SwitchUI[] _BPGauge = [];

    public Text _ZecNumber = null!;
    public Text _VelNumber = null!;

    // What the texts show now. They are only written anew when a value changes.
    Points m_AP;
    Points m_BP;
    int m_Zec = -1;
    int m_Vel = -1;

    /// <summary>Writes everything anew, for screens that have changed the player's points.</summary>
    public void UpdateUserParam() => (m_AP, m_BP, m_Zec, m_Vel) = (default, default, -1, -1);

    public void SetBPGaugeUI(int battle_point)
    {
        for (var i = 0; i < _BPGauge.Length; i++) _BPGauge[i].SetSwitchOn(i < battle_point);
    }

    public void OnButton_AP() => APRecoveryDialog.Open();
    public void OnButton_BP() => BPRecoveryDialog.Open();

    /// <summary>To the shelf of the shop where stones are sold.</summary>
    public void OnButton_AddGem()
    {
        MenuGameData.Instance!.SelectShopCategory = ShopCategory.Vel;
        MainMenuButton.Instance?.OnButton_Shop();
        // If the shop is open already, its page stays as it is: it still has to turn to the shelf with the stones.
        Node.FindComponent<ShopItemView>()?.OnButton_StoneTab();
    }

    // Points have recovered while the game was away, so the notification of full points is due at another time.
    protected override void OnAppPaused(bool paused)
    {
        if (!paused) Player.UpdateLocalNotification();
    }

    protected override void OnFrame()
    {
        if (Player.GetUser() is not { name: not null } user) return;

        var actionPoints = new Points(UserManager.ActionPoint, user.max_action_point, SecondsToNext(
            user.action_point, user.max_action_point, user.action_point_recover_interval, UserManager.LastActionPointAt));
        if (Change(ref m_AP, actionPoints))
        {
            m_AP.Write(_APNumber, _APTimer);
            _APGauge.SetValue(Math.Min(m_AP.Now, m_AP.Max), m_AP.Max);
        }

        var battlePoints = new Points(UserManager.BattlePoint, user.max_battle_point, SecondsToNext(
            user.battle_point, user.max_battle_point, user.battle_point_recover_interval, UserManager.LastBattlePointAt));
        if (Change(ref m_BP, battlePoints))
        {
            m_BP.Write(_BPNumber, _BPTimer);
            SetBPGaugeUI(m_BP.Now);
        }

        if (Change(ref m_Zec, UserManager.Format_Zec)) _ZecNumber.Value = $"{m_Zec:N0}";
        if (Change(ref m_Vel, UserManager.Format_AllStone)) _VelNumber.Value = $"{m_Vel:N0}";
    }

    static int SecondsToNext(int points, int max, int interval, DateTime since)
    {
        if (interval <= 0 || points >= max) return 0;

        // A clock behind the server's counts as no time gone by.
        var toFull = interval * (max - points) - Math.Max(0, (Time.LocalNow - since).TotalSeconds);
        return (int)Math.Max(0, toFull) % interval;
    }

    readonly record struct Points(int Now, int Max, int SecondsToNext)
    {
        public void Write(Text number, Text timer)
        {
            number.Value = $"{Now}/{Max}";
            timer.Value = $"{SecondsToNext / 60:00}:{SecondsToNext % 60:00}";
        }
    }
}
