namespace Tomoshibi;

/// <summary>Loads the motions that only single story scenes need, each a template in a bundle of its own.</summary>
public sealed class AnimClipManager : Component
{
    static AnimClipManager? s_instance;

    readonly AssetCache<AssetBundleAnimationClip> m_AnimClipCache = new(asset => (asset as Node)?.Get<AssetBundleAnimationClip>());

    static AnimClipManager Instance => s_instance.OrNull() ?? new Node(nameof(AnimClipManager)).Add<AnimClipManager>();

    /// <summary>Asks for a motion, as <see cref="AssetCache{T}.Load"/> does.</summary>
    public static bool LoadAnimClip(int id, Action<AssetRef<AssetBundleAnimationClip>?> onLoad) =>
        Instance.m_AnimClipCache.Load(ResourceNames.AnimationClip(id), onLoad);

    /// <summary>Takes back the requests of <paramref name="onLoad"/> that are still loading.</summary>
    public static void DelegateUnlink(Action<AssetRef<AssetBundleAnimationClip>?> onLoad) => s_instance.OrNull()?.m_AnimClipCache.Unlink(onLoad);

    protected override void OnCreated() => Util.RegisterSingleton(this, ref s_instance);

    protected override void OnFrame() => m_AnimClipCache.DropUnused();
}

/// <summary>A motion, and the kind of skeleton that it is made for.</summary>
public sealed class AssetBundleAnimationClip : Component
{
    public string BoneTypeName = "";
    public EngineObject? clip;
}
