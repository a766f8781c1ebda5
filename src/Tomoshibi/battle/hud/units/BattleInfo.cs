/*
 * Polls the battlefield every frame and passes on only what has changed. The clock runs whenever
 * there is a battlefield. The arena half also needs Initialize, which stores the GameInfo and
 * takes both sides' hit points as the baseline; from then on each change goes to a BattleStatus as
 * a difference.
 */
namespace Tomoshibi;

/// <summary>The battle's clock, and in the arena how both sides stand.</summary>
public sealed class BattleInfo : Component
{
    public Text? m_GameTimer;
    public BattleStatus? m_BattleStatusAlly;
    public BattleStatus? m_BattleStatusEnemy;

    GameInfo? m_GI;
    int m_CurrentPlayerHP;
    int m_CurrentEnemyHP;
    /// <summary>
    /// Seconds are never below 0, so -1 makes the first frame write the clock.
    /// </summary>
    int currT = -1;

    static Battlefield? Field => Battlefield.instance;

    /// <summary>For the arena; without it only the clock runs.</summary>
    public void Initialize(GameInfo gi)
    {
        m_GI = gi;
        (m_CurrentPlayerHP, m_CurrentEnemyHP) = (Field!.GetTotalPlayersHP(), Field.GetTotalEnemiesHP());
        var (user, enemy) = (Player.GetUser(), MenuGameData.Instance?.ArenaEnemyUser);
        m_BattleStatusAlly?.SetStatus(user?.name ?? "", user?.selected_usericon ?? 0, Field.GetTotalPlayersMaxHP());
        m_BattleStatusEnemy?.SetStatus(enemy?.name ?? "", enemy?.selected_usericon ?? 0, Field.GetTotalEnemiesMaxHP());
    }

    public void UnitParamUpdate()
    {
        Update(m_BattleStatusAlly!, ref m_CurrentPlayerHP, Field!.GetTotalPlayersHP());
        Update(m_BattleStatusEnemy!, ref m_CurrentEnemyHP, Field.GetTotalEnemiesHP());
    }

    protected override void OnFrame()
    {
        if (Field is null) return;

        ShowTime();
        if (m_GI is not null && m_BattleStatusAlly is not null && m_BattleStatusEnemy is not null) UnitParamUpdate();
    }

    static void Update(BattleStatus status, ref int shown, int now)
    {
        if (now == shown) return;

        // Positive for a loss: from 500 to 380 hit points it passes 120.
        status.SetDamage(shown - now);
        shown = now;
    }

    void ShowTime()
    {
        var limit = Field!.GetGameTimeLimit();
        // With a limit it counts down and stops at 0, otherwise up. Limit 180 and timer 12.3 give
        // 167, shown as 00:02:47.
        var seconds = (int)Math.Max(0, MathF.Floor(limit > 0 ? limit - Field.GetGameTimer() : Field.GetGameTimer()));
        if (seconds == currT) return;

        currT = seconds;
        if (m_GameTimer.Alive())
            m_GameTimer.Value = $"{seconds / 3600 % 60:D2}:{seconds / 60 % 60:D2}:{seconds % 60:D2}";
    }
}
