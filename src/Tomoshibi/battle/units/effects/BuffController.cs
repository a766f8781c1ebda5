namespace Tomoshibi;

/// <summary>A place in the battle scene for what belongs to buffs.</summary>
public sealed class BuffController : Component
{
    static BuffController? s_instance;

    public static BuffController? instance => s_instance.OrNull();

    protected override void OnCreated() => s_instance = this;
}
