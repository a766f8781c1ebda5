using System.Globalization;
using EffectType = Tomoshibi.UnitMotionTemplate.EffectType;

namespace Tomoshibi;

/// <summary>
/// Copies effects to where they belong. Those that hang on something follow it. The others stand in the scene, mirrored
/// for attackers of the enemy's side.
/// </summary>
static class EffectPlacement
{
    /// <param name="id">The number of a position tag, or the name of a bone.</param>
    public static List<Node> Copy(Node template, EffectType type, string id, TimelineBaseUnitLineUp tbulu)
    {
        var unit = tbulu.unit!;
        IEnumerable<Node> copies = type switch
        {
            EffectType.Zero => [Stand(unit.Node)],
            EffectType.Weapon => from weapon in new[] { unit.rightWeapon, unit.leftWeapon } where weapon.Alive() select Hang(weapon),
            EffectType.OnPositionTag => from tag in EffectPositionTag.On(unit, TagNumber(id)) select Hang(tag.Node, tag.m_Pos),
            EffectType.AtPositionTag => from tag in EffectPositionTag.On(unit, TagNumber(id)) select Stand(tag.Node, tag.Position),
            EffectType.TargetCenter => [Stand(unit.Node, tbulu.attackPosture.targetCenter)],
            EffectType.Targets => OnUnits(tbulu.targetUnits, tbulu.involvedTargetUnits, involved: false),
            EffectType.InvolvedTargets => OnUnits(tbulu.targetUnits, tbulu.involvedTargetUnits, involved: true),
            EffectType.SubTargets => OnUnits(tbulu.subTargetUnits, tbulu.involvedSubTargetUnits, involved: false),
            EffectType.InvolvedSubTargets => OnUnits(tbulu.subTargetUnits, tbulu.involvedSubTargetUnits, involved: true),
            EffectType.BoneName => FindBone(unit.Node, id) is { } bone ? [Hang(bone)] : [],
            EffectType.TargetFieldCenter => FieldCenter(tbulu) is { } center ? [Stand(unit.Node, center)] : [],
            _ => [],
        };
        return [.. copies];

        Node Hang(Node anchor, Vector3 offset = default)
        {
            var copy = Util.Instantiate(template, anchor, reverse: false);
            copy.LocalPosition += offset;
            return copy;
        }

        Node Stand(Node anchor, Vector3? place = null) =>
            Util.RootEffectInstantiateAtPos(template, anchor, place ?? anchor.Position, reverse: !tbulu.playerSide);

        IEnumerable<Node> OnUnits(UnitControllerBase[] units, bool[] areInvolved, bool involved) =>
            from entry in units.Zip(areInvolved) where entry.First.Alive() && entry.Second == involved select Stand(entry.First.Node);
    }

    static int TagNumber(string id) => int.TryParse(id, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;

    // Mirrored models have bones of their own, with that ending.
    static Node? FindBone(Node unit, string name) =>
        name.Length == 0 ? null : Util.FindInChildren(unit, name + "_M") ?? Util.FindInChildren(unit, name);

    /// <summary>The middle of the front rows of the side that is attacked.</summary>
    static Vector3? FieldCenter(TimelineBaseUnitLineUp tbulu)
    {
        var grid = tbulu.playerSide ? tbulu.waveSetup?.m_EnemyPosition : tbulu.waveSetup?.m_PlayerPosition;
        if (grid is null) return null;

        Node[] markers = [.. grid.m_Line1, .. grid.m_Line2, .. grid.m_Line3];
        return markers.Length == 0 ? null : markers.Aggregate(Vector3.Zero, static (sum, marker) => sum + marker.Position) / markers.Length;
    }
}
