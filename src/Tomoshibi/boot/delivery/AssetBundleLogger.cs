namespace Tomoshibi;

/// <summary>While it is there, the title downloads nothing ahead, so that testers see what each page loads.</summary>
public sealed class AssetBundleLogger : Component
{
    static AssetBundleLogger? s_instance;

    public static AssetBundleLogger? instance => s_instance.OrNull();

    protected override void OnCreated() => Util.RegisterSingleton(this, ref s_instance);
}
