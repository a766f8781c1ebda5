namespace Tomoshibi;

/// <summary>For testers who watch which content a page brings: while it is there, the title doesn't offer to bring all of it ahead.</summary>
public sealed class AssetBundleLogger : Component
{
    static AssetBundleLogger? s_instance;

    public static AssetBundleLogger? instance => s_instance.OrNull();

    protected override void OnCreated() => Util.RegisterSingleton(this, ref s_instance);
}
