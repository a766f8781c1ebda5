/*
 * Shows the waiting substitute and lets the player switch its summoning on and off. Init looks up
 * the wave, sets which parts are visible and asks for the icon. OnSummonReg flips the flag on the
 * wave and saves it to the preferences as 1 or 0. The wave holds the only copy that OnFrame reads,
 * so the mark also follows changes made elsewhere.
 */
namespace Tomoshibi;

/// <summary>The substitute, and whether it comes in by itself when somebody falls.</summary>
public sealed class SupportButtonFrame : Component
{
    const string SummonFriendKey = "RequestSummonFriend";

    public UISA.Icon m_Icon = null!;

    // Shown while a living substitute waits.
    public Node m_ButtonBody = null!;
    public Node m_ButtonBody2 = null!;

    public Node m_ReserveMark = null!;

    /// <summary>Marks a unit that a friend has lent.</summary>
    public Node _SupportIcon = null!;

    NormalGameWave? m_GameWave;

    static UnitController? Substitute => Battlefield.instance?.GetSupporter();

    public void Init()
    {
        m_GameWave = Battlefield.instance?.GetGameWave() as NormalGameWave;
        _SupportIcon.Active = Substitute is { entryUnit.isFriendUnit: true };
        m_ButtonBody.Active = m_ButtonBody2.Active = Substitute is { isDead: false };
        if (Substitute is { isDead: false } unit) IconManager.LoadIcon(ResourceNames.UnitIcon(unit.mstUnit.unitSeriesId), OnLoadIcon);
    }

    public void OnSummonReg()
    {
        if (m_GameWave is null) return;

        m_GameWave.RequestSummonFriend = !m_GameWave.RequestSummonFriend;
        PPlayerPrefs.SetInt(SummonFriendKey, m_GameWave.RequestSummonFriend ? 1 : 0);
        PPlayerPrefs.Save();
    }

    protected override void OnFrame()
    {
        if (m_GameWave is not null) m_ReserveMark.Active = m_GameWave.RequestSummonFriend;
    }

    protected override void OnDestroyed()
    {
        m_Icon.IconDataRef = null;
        IconManager.DelegateUnlink(OnLoadIcon);
    }

    void OnLoadIcon(IconDataRef? data)
    {
        m_Icon.IconDataRef = data;
        // Looked up again because the icon comes by callback, and the substitute that Init saw may
        // be gone by then.
        if (Substitute is { } unit) m_Icon.overrideRarityIndex = unit.mstUnit.rarity;
    }
}
