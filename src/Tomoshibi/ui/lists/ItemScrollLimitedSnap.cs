namespace Tomoshibi;

/// <summary>The same for a list that stops on whole items: it ends where the last one lies at the start of the view.</summary>
public sealed class ItemScrollLimitedSnap : ItemScrollLimited
{
    public ScrollMovement MovementType = ScrollMovement.Elastic;

    protected override ScrollMovement Movement => MovementType;

    protected override int ScrolledItems => Math.Max(0, ItemMax - 1);
}
