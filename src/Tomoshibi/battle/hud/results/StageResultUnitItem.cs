/*
 * Fills one row of the results with a unit's icon and starts its experience and bond bars from
 * their values before the battle. The page copies the row, calls Init on each copy, polls
 * IsFinished before it calls its own owner back, and can stop both bars early.
 */
namespace Tomoshibi;

/// <summary>One of the party on the page of the people: experience and bond, before and after.</summary>
public sealed class StageResultUnitItem : Component
{
    public UnitIcon _UnitIcon = null!;
    public TweenUnitExpGauge _ExpGauge = null!;
    public UnitFriendshipGauge _FriendshipGauge = null!;
    public SimpleSoundPlayer _Voice = null!;

    /// <summary>Both bars have come to their ends.</summary>
    public bool IsFinished => !_ExpGauge.IsActive && !_FriendshipGauge.IsMoving;

    public void Init(UserUnittoDefaultData after, GameEntryUnit before)
    {
        _UnitIcon.LoadUnitIcon(UnitManager.GetUnit(after.id));
        // Both are made from the same master id, so the level and experience set below are what
        // tells them apart for the gauge.
        var (old, present) = (UnitManager.MakeDummyUnit(before.unit_mst_id), UnitManager.MakeDummyUnit(before.unit_mst_id));
        // The icon is already loaded by now, but neither bar is started.
        if (old is null || present is null) return;

        (old.level, old.exp, present.level, present.exp) = (before.unit_level, before.unit_exp, after.level, after.exp);
        _ExpGauge.BeginGaugeAnimation(old, present);
        // Takes the old value and the gain, not the new value: from 120 to 150 it gets 120 and 30.
        _FriendshipGauge.SetValue(
            before.unit_mst_id, UnitManager.GetFriendshipMaxLevel(), before.favorite_exp, after.favorite_exp - before.favorite_exp);
    }

    public void SetForceFinishGaugeAnim()
    {
        Log.Info("OnForceFinished");
        _ExpGauge.StopGaugeAnimation();
        _FriendshipGauge.StopGaugeAnimation();
    }

    /// <summary>Bound to the bond's bars.</summary>
    public void OnFriendshipLevelUp(int level)
    {
        if (_UnitIcon.Unit is { } unit)
            UnitVoiceManager.PlayVoiceRandom(_Voice, unit.mst_id, UnitVoiceManager.GetUnitVoiceCategoryTypeForBondUp(level), null);
    }
}
