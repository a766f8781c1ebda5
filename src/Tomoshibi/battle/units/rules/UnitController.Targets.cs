/*
 * Chooses the units that an attack or passive skill affects. PickUpTarget sorts both sides into
 * pools by life, tag and condition, AddMainTargets arranges the pool that fits the kind of target
 * and takes units from it, and AddArea adds those around the first. The pools are fields refilled
 * by each choice, so they hold only the latest one, while the returned list is new each time.
 * Provoking units are taken before plain ones and hiding ones last, whatever the order within
 * these groups; only an enemy the player has tapped goes ahead of them.
 */
namespace Tomoshibi;

public abstract partial class UnitController
{
    // Refilled by every choice.
    readonly List<UnitController> g_friends = [];
    /// <summary>
    /// Holds the drawn order while PotentialShuffle empties its list.
    /// </summary>
    readonly List<UnitController> g_plist = [];
    /// <summary>
    /// Enemies and friends are meant as this unit sees them, not as the player does.
    /// </summary>
    readonly TargetTiers g_livingEnemies = new();
    readonly TargetTiers g_livingFriends = new();
    readonly TargetTiers g_deceasedEnemies = new();
    readonly TargetTiers g_deceasedFriends = new();
    /// <summary>
    /// Friends with a buff of type State go here, for StateBuffFriends; those with type Bad go into
    /// the next pool, for NegativeBuffFriends.
    /// </summary>
    readonly TargetTiers g_badstatusFriends = new();
    readonly TargetTiers g_statusdownFriends = new();

    /// <summary>Who has hit this unit in the attack under way, and so is the target of its counter.</summary>
    UnitController? m_LastDamageTarget;

    /// <summary>Chooses whom an attack or a passive skill affects, from this unit's point of view.</summary>
    /// <param name="withSupporter">The substitute who waits beside the field counts as a friend.</param>
    /// <param name="targetExtentRange">Per cent that the area around the first target gets.</param>
    public List<TargetUnit> PickUpTarget(
        AttackTarget target, int targetCount, bool withSupporter, UnitTag limitedTarget, AttackTargetExtent targetExtent,
        int targetExtentRange)
    {
        var result = new List<TargetUnit>();
        if (target == AttackTarget.None || Battlefield.instance is not { } battlefield) return result;

        var players = battlefield.GetPlayers();
        var enemies = battlefield.GetEnemies(battlefield.waveIndex);
        SortCandidates(entryUnit.isPlayerSide ? enemies : players, FriendsOf(withSupporter), limitedTarget);
        AddMainTargets(result, target, targetCount, limitedTarget);
        // AddArea reads the first target, so an empty choice has to end here.
        if (result.Count == 0) return result;

        var dead = target is AttackTarget.DeceasedFriends or AttackTarget.DeceasedEnemies;
        // The area lies on the side of the first target, which may be this unit's own. It is
        // checked for neither the tag nor the target count.
        AddArea(result, result[0].unit.entryUnit.isPlayerSide ? players : enemies, targetExtent, targetExtentRange, dead);
        return result;

        List<UnitController> FriendsOf(bool withSupporter)
        {
            if (!entryUnit.isPlayerSide) return enemies;
            if (!withSupporter || battlefield.GetSupporter() is not { } supporter) return players;

            // A separate list, because players is used again as the side for AddArea, where the
            // supporter must not appear.
            g_friends.Clear();
            g_friends.AddRange(players);
            g_friends.Add(supporter);
            return g_friends;
        }
    }

    /// <summary>
    /// No tag asked for means that anybody passes.
    /// </summary>
    bool HasTag(UnitTag tag) => tag == UnitTag.None || Array.IndexOf(tags, tag) >= 0;

    void SortCandidates(List<UnitController> enemies, List<UnitController> friends, UnitTag limitedTarget)
    {
        g_livingEnemies.Clear();
        g_livingFriends.Clear();
        g_deceasedEnemies.Clear();
        g_deceasedFriends.Clear();
        g_badstatusFriends.Clear();
        g_statusdownFriends.Clear();

        foreach (var enemy in enemies)
            if (enemy.HasTag(limitedTarget)) (enemy.isDead ? g_deceasedEnemies : g_livingEnemies).Add(enemy, enemy.Lure);

        foreach (var friend in friends)
        {
            if (!friend.HasTag(limitedTarget)) continue;

            // Read once and kept: each read counts as a use of both buffs, and a friend may go
            // into up to three pools.
            var lure = friend.Lure;
            (friend.isDead ? g_deceasedFriends : g_livingFriends).Add(friend, lure);
            // The fallen stay out of the two condition pools, so skills aimed at those find only
            // the living.
            if (friend.isDead) continue;

            if (friend.m_CurrentBuff.Exists(static buff => buff.buffType == BuffType.State)) g_badstatusFriends.Add(friend, lure);
            if (friend.m_CurrentBuff.Exists(static buff => buff.buffType == BuffType.Bad)) g_statusdownFriends.Add(friend, lure);
        }
    }

    /// <summary>Above 0 for a unit that provokes, below for one in hiding; one that does both is like any other.</summary>
    int Lure => Use(BuffKind.BuffProvocative) - Use(BuffKind.BuffStealth);

    void AddMainTargets(List<TargetUnit> result, AttackTarget target, int count, UnitTag limitedTarget)
    {
        switch (target)
        {
            case AttackTarget.Myself:
                // This unit and the counter's target are taken directly, whatever the count, and
                // no pool is read.
                if (HasTag(limitedTarget)) result.Add(new(this, false, 100));
                return;

            case AttackTarget.Counter:
                // Without anybody who has hit this unit, the counter finds no target and the
                // result stays empty.
                if (m_LastDamageTarget is not null) result.Add(new(m_LastDamageTarget, false, 100));
                return;

            case AttackTarget.AllFriends:
                // Takes the living friends without limit, so their order needs no draw.
                AddTargetList(result, int.MaxValue, null, g_livingFriends, target);
                return;
        }

        // A number without a name in the enum would otherwise fall through to the living friends.
        if (!Enum.IsDefined(target)) return;

        var isAtEnemies = IsAtEnemies(target);
        var candidates = target switch
        {
            AttackTarget.DeceasedFriends => g_deceasedFriends,
            AttackTarget.DeceasedEnemies => g_deceasedEnemies,
            AttackTarget.NegativeBuffFriends => g_statusdownFriends,
            AttackTarget.StateBuffFriends => g_badstatusFriends,
            _ => isAtEnemies ? g_livingEnemies : g_livingFriends,
        };
        // Kinds that ask for a highest or lowest value are sorted; the rest are drawn, with the
        // weapon's row weights only against enemies.
        if (IsOrdered(target)) candidates.Arrange(list => Sort(list, target));
        else candidates.Arrange(isAtEnemies ? PotentialShuffle : Shuffle);
        AddTargetList(result, count, isAtEnemies ? ForcedTarget(target, limitedTarget) : null, candidates, target);
    }

    /// <summary>The enemy that the player has tapped.</summary>
    UnitController? ForcedTarget(AttackTarget target, UnitTag limitedTarget)
    {
        // A tap steers only the player's units, and never a choice among the fallen.
        if (!entryUnit.isPlayerSide || target == AttackTarget.DeceasedEnemies) return null;

        var forced = StageInterfaceController.instance?.GetDirectAttackTarget();
        // A tapped enemy that has fallen or lacks the tag is ignored, and the choice goes on as if
        // there were no tap.
        return forced is { isDead: false } && forced.HasTag(limitedTarget) ? forced : null;
    }

    static void AddTargetList(
        List<TargetUnit> result, int targetCount, UnitController? forceTarget, TargetTiers candidates, AttackTarget target)
    {
        // The tapped enemy still has to pass Matches. With a count of 2, A tapped, B provoking and
        // A and C plain, the result is A and B.
        if (forceTarget is not null) AddIfWanted(forceTarget);
        foreach (var unit in candidates.Provoking) AddIfWanted(unit);
        foreach (var unit in candidates.Plain) AddIfWanted(unit);
        foreach (var unit in candidates.Hiding) AddIfWanted(unit);

        void AddIfWanted(UnitController unit)
        {
            // The tapped enemy is met again in its own group, so the check for doubles is needed.
            if (result.Count < targetCount && Matches(unit, target) && !Contains(result, unit)) result.Add(new(unit, false, 100));
        }
    }

    static bool Contains(List<TargetUnit> result, UnitController unit)
    {
        // Compares the units alone; gain and the mark for the area don't matter.
        foreach (var chosen in result)
            if (chosen.unit == unit) return true;
        return false;
    }

    /// <summary>
    /// The ranges rest on the order of the enum, so a member put inside one joins it. Matches also
    /// turns a position in such a range into a UnitElementType or UnitTag, so those enums must keep
    /// the same order.
    /// </summary>
    static bool IsAtEnemies(AttackTarget target) => target
        is AttackTarget.Enemies or AttackTarget.DeceasedEnemies
        or (>= AttackTarget.HighPhysicalEnemie and <= AttackTarget.LowAgilityEnemie)
        or (>= AttackTarget.ElementPowerfulEnemie and <= AttackTarget.ElementTenEnemie)
        or (>= AttackTarget.WeakPointCutEnemie and <= AttackTarget.WeakPointSpellEnemie);

    static bool IsOrdered(AttackTarget target) => target
        is AttackTarget.LowRestHpFriends
        or (>= AttackTarget.HighPhysicalEnemie and <= AttackTarget.LowAgilityEnemie)
        or (>= AttackTarget.HighPhysicalFriends and <= AttackTarget.LowAgilityFriends);

    /// <summary>The test of the kinds that ask for an element, an attack type or a weak point; the others take anybody.</summary>
    static bool Matches(UnitController unit, AttackTarget target) => target switch
    {
        >= AttackTarget.ElementPowerfulFriends and <= AttackTarget.ElementTenFriends =>
            unit.mstUnit.battleType == target - AttackTarget.ElementPowerfulFriends + UnitElementType.Powerful,
        >= AttackTarget.ElementPowerfulEnemie and <= AttackTarget.ElementTenEnemie =>
            unit.mstUnit.battleType == target - AttackTarget.ElementPowerfulEnemie + UnitElementType.Powerful,
        >= AttackTarget.AttackTypeCutFriends and <= AttackTarget.AttackTypeSpellFriends =>
            unit.mstJob.weakPoint == target - AttackTarget.AttackTypeCutFriends + UnitTag.Cut,
        >= AttackTarget.WeakPointCutEnemie and <= AttackTarget.WeakPointSpellEnemie =>
            unit.HasTag(target - AttackTarget.WeakPointCutEnemie + UnitTag.Cut),
        _ => true,
    };

    static void Sort(List<UnitController> list, AttackTarget target)
    {
        var highFirst = target is <= AttackTarget.HighAgilityEnemie
            or (>= AttackTarget.HighPhysicalFriends and <= AttackTarget.HighAgilityFriends);
        // Negating the comparison puts high values first. Units with equal values come in no
        // guaranteed order, as List.Sort is not stable.
        list.Sort((a, b) => SortValue(a, target).CompareTo(SortValue(b, target)) * (highFirst ? -1 : 1));
    }

    /// <summary>
    /// Defence means the larger of the two kinds: 80 and 120 count as 120. Agility is the base
    /// value, without the turn's draw or buffs. The last arm serves the choice by remaining hp.
    /// </summary>
    static int SortValue(UnitController unit, AttackTarget target) => target switch
    {
        AttackTarget.HighPhysicalEnemie or AttackTarget.LowPhysicalEnemie
            or AttackTarget.HighPhysicalFriends or AttackTarget.LowPhysicalFriends => unit.attackPhysical,
        AttackTarget.HighMagicEnemie or AttackTarget.LowMagicEnemie
            or AttackTarget.HighMagicFriends or AttackTarget.LowMagicFriends => unit.attackMagic,
        AttackTarget.HighMaxHpEnemie or AttackTarget.LowMaxHpEnemie
            or AttackTarget.HighMaxHpFriends or AttackTarget.LowMaxHpFriends => unit.maxHP,
        AttackTarget.HighDefenseEnemie or AttackTarget.LowDefenseEnemie
            or AttackTarget.HighDefenseFriends or AttackTarget.LowDefenseFriends => Math.Max(unit.defensePhysical, unit.defenseMagic),
        AttackTarget.HighAgilityEnemie or AttackTarget.LowAgilityEnemie
            or AttackTarget.HighAgilityFriends or AttackTarget.LowAgilityFriends => unit.baseAgility,
        _ => unit.hp,
    };

    /// <summary>
    /// Rearranges the list in place, without regard to rows.
    /// </summary>
    static void Shuffle(List<UnitController> list)
    {
        for (var i = 0; i < list.Count; i++)
        {
            var j = Runtime.Random.Next(list.Count);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }

    /// <summary>A draw without putting back, in which rows of the field weigh as this unit's weapon likes them.</summary>
    void PotentialShuffle(List<UnitController> list)
    {
        g_plist.Clear();
        while (list.Count > 0)
        {
            // Summed anew in each round, because the unit drawn last has left the list.
            var sum = 0;
            foreach (var unit in list) sum += Weight(unit);
            // When nobody left has a weight above 0, each has the same chance, so units in
            // unwanted rows still get a place at the end.
            var index = sum > 0 ? Draw(Runtime.Random.Next(sum)) : Runtime.Random.Next(list.Count);
            g_plist.Add(list[index]);
            list.RemoveAt(index);
        }

        // The list is empty by now, so this gives the caller's own list the drawn order.
        list.AddRange(g_plist);

        // Needs r below the sum of the weights, or the index would run past the end. With weights
        // 50, 30 and 20, a draw of 60 leaves 10 after the first and goes below 0 at the second, so
        // index 1 is taken. A weight of 0 is passed over even when r is 0.
        int Draw(int r)
        {
            var index = 0;
            while ((r -= Weight(list[index])) >= 0) index++;
            return index;
        }

        // The rates belong to the unit that chooses, the row to the candidate. Negative rates
        // count as 0, since they would upset the sum and the walk in Draw.
        int Weight(UnitController unit) => Math.Max(0, unit.entryUnit.posZ switch
        {
            1 => mstTargetRule.rateZ1,
            2 => mstTargetRule.rateZ2,
            _ => mstTargetRule.rateZ3,
        });
    }
}
