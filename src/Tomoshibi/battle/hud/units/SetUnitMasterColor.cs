/*
 * Runs once, on creation: reads the class of the unit that is attacking now and colours the node's
 * Graphic or, if it has none, the materials of its Renderer. Without a battlefield or an attacker
 * the colours stay as they are.
 */
namespace Tomoshibi;

/// <summary>Gives a part of a skill's picture the colour of the attacker's class.</summary>
public sealed class SetUnitMasterColor : Component
{
    public enum SelectSource
    {
        BattleType,
    }

    public SelectSource m_SelectSource;
    public Color BattleTypeAttacker = new Color32(162, 12, 12, 255);
    public Color BattleTypeShooter = new Color32(191, 88, 13, 255);
    public Color BattleTypeDefender = new Color32(29, 71, 179, 255);
    public Color BattleTypeJammer = new Color32(135, 91, 175, 255);
    public Color BattleTypeSupporter = new Color32(40, 159, 27, 255);

    protected override void OnCreated()
    {
        if (Battlefield.instance?.GetInAttackUnit() is not { } attacker) return;

        // The fields' names differ from the enum's: Tricky, for example, takes BattleTypeDefender.
        // Types not listed, Positive and Ten among them, get BattleTypeAttacker.
        var color = attacker.mstUnit.battleType switch
        {
            UnitElementType.Powerful => BattleTypeShooter,
            UnitElementType.Tricky => BattleTypeDefender,
            UnitElementType.Schemer => BattleTypeSupporter,
            UnitElementType.Negative => BattleTypeJammer,
            _ => BattleTypeAttacker,
        };
        if (Node.Get<Graphic>() is { } graphic) graphic.Color = color;
        else if (Node.Get<Renderer>() is { } renderer)
            foreach (var material in renderer.OwnMaterials()) material?.Color = color;
    }
}
