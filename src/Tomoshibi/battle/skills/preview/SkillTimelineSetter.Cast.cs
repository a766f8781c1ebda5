/*
 * Casts and places the figures that show a skill. BringEnemies makes the enemies, and LineUp then
 * stands everybody on the stage and describes them to the skill's effects. Each enemy's part is
 * kept in four flag arrays by place, which the indexer joins into one Part and Choose turns into
 * lists of units. Figures and places are counted differently, and posOrders leads from the one to
 * the other.
 */
namespace Tomoshibi;

// Who stands on the stage, and what they are to the skill.
public sealed partial class SkillTimelineSetter
{
    /// <summary>What a skill does with whoever stands at a place.</summary>
    public enum Part
    {
        Onlooker,
        Target,

        /// <summary>Only stands too near to a target.</summary>
        InvolvedTarget,
        SubTarget,
        InvolvedSubTarget,
    }

    const int PlacesInRow = 3;

    /// <summary>The figure that shows the skill.</summary>
    public UnitControllerPose? PlayerUnit;

    /// <summary>The attacker belongs to the enemy's side.</summary>
    public bool _EnemySide;

    // The attacker's cell.
    public int _ModelPosX = 2;
    public int _ModelPosZ = 1;

    /// <summary>The model of all enemies.</summary>
    public int _EnemyModelId;

    /// <summary>
    /// Counted in the order of coming, not by place: figure i stands at posOrders[i], so posOrders
    /// needs at least as many entries as this.
    /// </summary>
    public UnitControllerPose?[] EnemyUnits = new UnitControllerPose?[4];

    /// <summary>The places that the enemies take one after the other. The front row comes first, from the near side on.</summary>
    public int[] posOrders = [1, 0, 2, 3, 4, 5];

    // By place.
    public bool[] TargetFlags4 = [true, true, false, false, false, false];
    public bool[] InvolvedTargetFlags4 = new bool[6];
    public bool[] SubTargetFlags4 = [false, false, true, false, false, false];
    public bool[] InvolvedSubTargetFlags4 = new bool[6];

    public string TestSkillName = "";
    public string TestSupportSkillName = "";

    (int Model, bool IsEnemySide) _cast;

    /// <summary>
    /// When reading, the target flag wins over the sub-target flag, and an involved flag counts
    /// only beside its own main flag: alone it still gives Onlooker.
    /// </summary>
    public Part this[int place]
    {
        get => TargetFlags4[place] ? InvolvedTargetFlags4[place] ? Part.InvolvedTarget : Part.Target
            : !SubTargetFlags4[place] ? Part.Onlooker
            : InvolvedSubTargetFlags4[place] ? Part.InvolvedSubTarget : Part.SubTarget;
        // Writes all four flags, so that nothing of the former part stays behind.
        set
        {
            TargetFlags4[place] = value is Part.Target or Part.InvolvedTarget;
            InvolvedTargetFlags4[place] = value == Part.InvolvedTarget;
            SubTargetFlags4[place] = value is Part.SubTarget or Part.InvolvedSubTarget;
            InvolvedSubTargetFlags4[place] = value == Part.InvolvedSubTarget;
        }
    }

    /// <summary>Whether somebody stands there.</summary>
    public bool IsTaken(int place) => Array.IndexOf(posOrders, place) < EnemyUnits.Length;

    IEnumerator BringEnemies()
    {
        // The side counts, too, because it decides whether the figures are made reversed.
        if (_cast == (_EnemyModelId, _EnemySide) && Array.TrueForAll(EnemyUnits, static enemy => enemy.Alive())) yield break;

        _cast = (_EnemyModelId, _EnemySide);
        for (var i = 0; i < EnemyUnits.Length; i++)
        {
            // The loop's own variable is shared by the callbacks and may have moved on when a
            // figure arrives, so each one needs its copy. It is an index into EnemyUnits, not a
            // place on the stage.
            var place = i;
            EnemyUnits[i]?.Node.Destroy();
            EnemyUnits[i] = null;
            UnitFactory.instance?.CreateUnitPose(
                isOnlyModel: false, AsUsual(_EnemyModelId), new(), reverse: !_EnemySide, useSubUnit: false, (figure, _) => EnemyUnits[place] = figure);
        }

        yield return Wait.Until(() => Array.TrueForAll(EnemyUnits, static enemy => enemy.Alive()));
    }

    /// <summary>A model with the clothes and the weapon that its unit has in the tables.</summary>
    public static EntryUnit AsUsual(int modelId) =>
        MstUnit.instance.list.Find(row => row.modelId == modelId) is { } row && GameInfo.MakeEnemyEntryUnit(0, row.id, 1, 0, 0, 0, boss: false) is { } entry
            ? entry
            : new EntryUnit { modelId = modelId };

    /// <summary>
    /// Stands everybody up first, because Posture reads the positions from the nodes. The skill
    /// aims at the sub-targets when there is no target.
    /// </summary>
    TimelineBaseUnitLineUp LineUp(UnitControllerPose attacker)
    {
        var (own, other) = _EnemySide ? (_WaveSetup?.m_EnemyPosition, _WaveSetup?.m_PlayerPosition) : (_WaveSetup?.m_PlayerPosition, _WaveSetup?.m_EnemyPosition);
        Stand(attacker, own?.GetPos(_ModelPosX, _ModelPosZ));
        // The further bodies copy the attacker's node, so they come after it.
        foreach (var body in attacker.subUnits) Stand(body, attacker.Node);
        // Places count from 0 and cells from 1: place 4 is 4 % 3 + 1 = 2 along the row, in row 4 /
        // 3 + 1 = 2.
        for (var i = 0; i < EnemyUnits.Length; i++)
            Stand(EnemyUnits[i], other?.GetPos(posOrders[i] % PlacesInRow + 1, posOrders[i] / PlacesInRow + 1));

        UnitControllerBase[] enemies = [.. EnemyUnits.OfType<UnitControllerPose>()];
        var (targets, areInvolved) = Choose(TargetFlags4, InvolvedTargetFlags4);
        var (subTargets, areSubInvolved) = Choose(SubTargetFlags4, InvolvedSubTargetFlags4);
        return new()
        {
            skillName = TestSkillName,
            supportSkillName = TestSupportSkillName,
            playerSide = !_EnemySide,
            ownerUnit = attacker,
            unit = attacker,
            playerUnits = _EnemySide ? enemies : [attacker],
            enemyUnits = _EnemySide ? [attacker] : enemies,
            targetUnits = targets,
            involvedTargetUnits = areInvolved,
            subTargetUnits = subTargets,
            involvedSubTargetUnits = areSubInvolved,
            waveSetup = _WaveSetup,
            mapClosestPoint = MapClosestPoint,
            mapVisible = MapVisible,
            attackPosture = Posture(attacker, targets.Length > 0 ? targets : subTargets),
        };
    }

    static void Stand(UnitControllerBase? figure, Node? place)
    {
        if (figure.Alive() && place is not null) (figure.Node.Position, figure.Node.Rotation) = (place.Position, place.Rotation);
    }

    (UnitControllerBase[] Units, bool[] AreInvolved) Choose(bool[] isChosen, bool[] isInvolved)
    {
        // Flags are by place, so each figure looks its own up through posOrders. By default
        // figures 0 and 1 stand at places 1 and 0 and are the targets, and figure 2 is the
        // sub-target. Both results keep the figures' order, so their entries belong together.
        var chosen = EnemyUnits.Index().Where(enemy => enemy.Item is not null && isChosen[posOrders[enemy.Index]]).ToArray();
        return ([.. chosen.Select(static enemy => enemy.Item!)], [.. chosen.Select(enemy => isInvolved[posOrders[enemy.Index]])]);
    }

    UnitControllerBase.AttackPosture Posture(UnitControllerBase attacker, UnitControllerBase[] aimedAt)
    {
        // The first one aimed at is the main target; with nobody there, the attacker stands in for
        // it.
        var main = aimedAt.FirstOrDefault() ?? attacker;
        var (min, max) = (main.Node.Position, main.Node.Position);
        // Spans a box around them, whose middle is the center, not their average: targets at x 0,
        // 1 and 5 give 2.5, not 2.
        foreach (var target in aimedAt) (min, max) = (Vector3.Min(min, target.Node.Position), Vector3.Max(max, target.Node.Position));
        return new()
        {
            targetCenter = (min + max) / 2,
            mainTargetPosition = main.Node.Position,
            mainTargetForward = main.Node.Forward,
            mainTargetRotation = main.Node.Rotation,
            mainTargetModelSize = main.modelSize,
            playerCenterStagePosition = _WaveSetup?.m_PlayerCenterStage.Node.Position ?? Vector3.Zero,
            enemyCenterStagePosition = _WaveSetup?.m_EnemyCenterStage.Node.Position ?? Vector3.Zero,
            basePosition = attacker.Node.Position,
            baseForward = attacker.Node.Forward,
            baseRotation = attacker.Node.Rotation,
            baseModelSize = attacker.modelSize,
        };
    }
}
