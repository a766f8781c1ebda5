/*
 * Checks whom an attack reaches: Choose gives the targets in order, and PickUpTarget adds the area
 * around them and, for passive skills, the substitute. Each test places units that differ in one
 * respect and compares the whole result, so the order counts too. Player and Enemy take the column
 * and then the row. The random source of the field is fixed at 0 unless a test sets it, which
 * keeps weighted choices repeatable.
 */
using Tomoshibi.Engine;
using static Tomoshibi.AttackTarget;

namespace Tomoshibi.Tests;

public sealed class TargetTests : IDisposable
{
    readonly TestField _field = new(draw: 0);

    public void Dispose() => _field.Dispose();

    [Fact]
    public void WhoProvokesIsHitFirstAndWhoHidesLast()
    {
        var attacker = _field.Player();
        var (hiding, plain, provoking) = (_field.Enemy(1), _field.Enemy(2), _field.Enemy(3));
        hiding.Give(BuffFuntion.NotTargeted);
        provoking.Give(BuffFuntion.BeTargeted);

        Assert.Equal([provoking], attacker.Choose(Enemies));
        // Asking for more than there are returns each enemy once, in order of rank.
        Assert.Equal([provoking, plain, hiding], attacker.Choose(Enemies, 5));

        provoking.Give(BuffFuntion.NotTargeted);
        // With both buffs the provoking enemy still ranks above the one that only hides, so hiding
        // stays out of the first two.
        Assert.DoesNotContain(hiding, attacker.Choose(Enemies, 2));
    }

    [Fact]
    public void RowsWeighAsTheWeaponLikesThem()
    {
        var attacker = _field.Player();
        UnitController[] rows = [_field.Enemy(1, 1), _field.Enemy(1, 2), _field.Enemy(1, 3)];
        attacker.mstTargetRule = new() { rateZ1 = 5, rateZ2 = 2, rateZ3 = 1 };

        // The weights add up to 8, so the draws 0 to 7 cover them exactly: 0 to 4 fall on the
        // first row, 5 and 6 on the second, 7 on the third.
        var firsts = Enumerable.Range(0, 8).Select(draw =>
        {
            _field.Random.Value = draw;
            return Array.IndexOf(rows, attacker.Choose(Enemies)[0]);
        });

        Assert.Equal([0, 0, 0, 0, 0, 1, 1, 2], firsts);
    }

    [Fact]
    public void RowsWithoutAWeightAreChosenAllTheSame()
    {
        var attacker = _field.Player();
        _field.Enemy(1, 1);
        _field.Enemy(1, 2);
        attacker.mstTargetRule = new();

        // Weights that add up to zero must not leave the choice empty.
        Assert.Equal(2, attacker.Choose(Enemies, 5).Length);
    }

    [Fact]
    public void TheTappedEnemyIsTakenFirstButNotTwice()
    {
        var attacker = _field.Player();
        var (provoking, tapped) = (_field.Enemy(1), _field.Enemy(2));
        provoking.Give(BuffFuntion.BeTargeted);
        tapped.Node.Position = new(0, 0, 10);
        // Moved far to the side so that the press in the middle of the screen can only meet the
        // tapped enemy.
        provoking.Node.Position = new(50, 0, 10);
        Tap();

        // The tap outranks even provocation, and the tapped enemy does not come up again when the
        // remaining places are filled.
        Assert.Equal([tapped, provoking], attacker.Choose(Enemies, 3));
        // Both have the same maximum HP, so the tap settles an ordered kind as well.
        Assert.Equal([tapped], attacker.Choose(HighMaxHpEnemie));
        // A tap steers the player's side only; the enemy's own choice is unaffected.
        Assert.Equal([attacker], tapped.Choose(Enemies));
        // At 0 HP the tapped enemy drops out although the mark was never taken off.
        tapped.hp = 0;
        Assert.Equal([provoking], attacker.Choose(Enemies, 3));

        // In the middle of the screen.
        void Tap()
        {
            // The view comes first because the next line uses CameraController.instance.
            BattleView.Build();
            CameraController.instance!.ResetCameraPos(new(Vector3.UnitY, new(0, 1, 10), Vector3.UnitY, 60));
            var wave = new UINode { Components = { new Text() } };
            var overlay = new Node().Add(new StageInterfaceController
            {
                m_WaveIndex = wave.Get<Text>()!, m_WaveIcon1 = wave, m_WaveIcon2 = wave, m_WaveIcon3 = wave,
                m_UnitSelecterPrefab = TargetTemplates.Selector(), m_UnitTargetMarkPrefab = TargetTemplates.Mark(),
            });
            overlay.WaveInitEnd(0);
            Input.PointerDown(new(Screen.Width / 2f, Screen.Height / 2f));
            // The press is queued before this frame is run, so the frame can turn it into a
            // selection.
            Runtime.Step(Frames.Length);
        }
    }

    [Fact]
    public void OrderedKindsTakeTheHighestOrLowest()
    {
        var attacker = _field.Player();
        var (weak, strong) = (_field.Enemy(1), _field.Enemy(2));
        (strong.baseAttackPhysical, strong.baseAttackMagic, strong.baseDefenseMagic) = (200, 1, 1);
        (strong.maxHP, strong.baseAgility) = (2000, 1);
        // Separates remaining from maximum HP. The single points given to the strong enemy are
        // enough to lead, since the weak one keeps lower defaults.
        weak.hp = 10;

        AttackTarget[] high =
            [HighPhysicalEnemie, HighMagicEnemie, HighMaxHpEnemie, HighRestHpEnemie, HighDefenseEnemie, HighAgilityEnemie];
        AttackTarget[] low = [LowPhysicalEnemie, LowMagicEnemie, LowMaxHpEnemie, LowRestHpEnemie, LowDefenseEnemie, LowAgilityEnemie];
        // Asking for two checks the full order, and the low kinds must give exactly the reverse.
        Assert.All(high, kind => Assert.Equal([strong, weak], attacker.Choose(kind, 2)));
        Assert.All(low, kind => Assert.Equal([weak, strong], attacker.Choose(kind, 2)));
        // Friends are seen from the chooser's side, so for an enemy they are the enemies.
        Assert.Equal([weak], weak.Choose(LowRestHpFriends));
        Assert.Equal([strong], weak.Choose(HighAgilityFriends));
    }

    [Fact]
    public void KindsTellFriendsInDifferentStates()
    {
        var (attacker, burning, cursed, dead) = (_field.Player(1), _field.Player(2), _field.Player(3), _field.Player(4));
        burning.Give(BuffFuntion.AddBurn);
        // Marked Bad, this counts as a negative buff but not as a state; the burn above is the
        // opposite case.
        cursed.FireBuff(cursed, 1, new() { buffFuntion = BuffFuntion.DebuffAgility, buffType = BuffType.Bad }, null);
        dead.hp = 0;

        Assert.Equal([burning], attacker.Choose(StateBuffFriends, 5));
        Assert.Equal([cursed], attacker.Choose(NegativeBuffFriends, 5));
        Assert.Equal([dead], attacker.Choose(DeceasedFriends, 5));
        // AllFriends ignores the default count of one and leaves out the dead, whereas Myself
        // stays at one even when five are asked for.
        Assert.Equal([attacker, burning, cursed], attacker.Choose(AllFriends));
        Assert.Equal([attacker], attacker.Choose(Myself, 5));
        Assert.Empty(attacker.Choose(Counter));
        Assert.Empty(attacker.Choose(None));
        Assert.Empty(attacker.Choose((AttackTarget)54));
    }

    [Fact]
    public void ElementsJobsAndTagsNarrowTheChoice()
    {
        var attacker = _field.Player();
        var (tricky, cut) = (_field.Enemy(1), _field.Enemy(2));
        tricky.mstUnit = new() { battleType = UnitElementType.Tricky };
        tricky.mstJob = new() { weakPoint = UnitTag.Blow };
        cut.tags = [UnitTag.Cut, UnitTag.Fly];

        Assert.Equal([tricky], attacker.Choose(ElementTrickyEnemie, 5));
        // This kind goes by the Cut tag of the unit itself, while AttackTypeBlowFriends below goes
        // by the weakPoint of its job.
        Assert.Equal([cut], attacker.Choose(WeakPointCutEnemie, 5));
        Assert.Equal([tricky], cut.Choose(AttackTypeBlowFriends, 5));
        Assert.Equal([tricky], cut.Choose(ElementTrickyFriends, 5));
        Assert.Equal([cut], attacker.Choose(Enemies, 5, tag: UnitTag.Fly));
    }

    [Fact]
    public void OnlyPassiveSkillsReachTheSubstitute()
    {
        var attacker = _field.Player();
        var substitute = _field.Supporter();

        Assert.Equal([attacker], attacker.Choose(AllFriends));
        // The true in third place lets the substitute in; Choose leaves it out.
        Assert.Equal(2, attacker.PickUpTarget(AllFriends, 1, true, UnitTag.None, AttackTargetExtent.None, 0).Count);
        Assert.DoesNotContain(substitute, _field.Enemy().Choose(Enemies, 5));
    }

    /// <summary>The grid has three columns and three rows, and the middle (22) is the target.</summary>
    [Theory]
    [InlineData(AttackTargetExtent.None, "22")]
    [InlineData(AttackTargetExtent.SideOne, "22 12 32")]
    [InlineData(AttackTargetExtent.SideAll, "22 12 32")]
    [InlineData(AttackTargetExtent.VerticalOne, "22 21 23")]
    [InlineData(AttackTargetExtent.VerticalAll, "22 21 23")]
    [InlineData(AttackTargetExtent.BackAll, "22 23")]
    [InlineData(AttackTargetExtent.SlantFour, "22 11 31 13 33")]
    [InlineData(AttackTargetExtent.Circle, "22 11 21 31 12 32 13 23 33")]
    [InlineData(AttackTargetExtent.VerticalAllFromFront, "21 22 23")]
    [InlineData(AttackTargetExtent.CrossFour, "22 21 12 32 23")]
    public void TheAreaCatchesWhoStandsAround(AttackTargetExtent extent, string expected)
    {
        var attacker = _field.Player();
        // Only the middle carries the tag, which makes it the target whatever the weights say. The
        // others are hit without the tag, so it narrows the choice of target and not the area.
        for (var z = 1; z <= 3; z++)
            for (var x = 1; x <= 3; x++) _field.Enemy(x, z).tags = (x, z) == (2, 2) ? [UnitTag.Fly] : [];

        var hit = attacker.PickUpTarget(Enemies, 1, false, UnitTag.Fly, extent, 50);

        Assert.Equal(expected, string.Join(' ', hit.Select(static target => $"{target.unit.entryUnit.posX}{target.unit.entryUnit.posZ}")));
        // Whoever comes first in the list gets the full 100 and the rest the 50 passed in. For
        // VerticalAllFromFront that is 21 in the front row, so the middle itself gets only 50.
        Assert.Equal((false, 100), (hit[0].subTarget, hit[0].gain));
        Assert.All(hit.Skip(1), static target => Assert.Equal((true, 50), (target.subTarget, target.gain)));
    }
}
