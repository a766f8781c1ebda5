namespace Tomoshibi;

/// <summary>Builds all figures of a scene, from the tables and the content.</summary>
public sealed partial class UnitFactory : Component
{
    static UnitFactory? s_instance;

    // Set in the scene.
    public bool cacheEnable;
    public Node? unitPlayerTemplate;
    public Node? unitNonePlayerTemplate;
    public Node? unitMoviePlayerTemplate;
    public Node? unitPoseTemplate;
    public Node? unitReversePoseTemplate;
    public Node? unitBridgeTemplate;
    public Node? unitReverseBridgeTemplate;
    public Node? unitShadow;

    public static UnitFactory? instance => s_instance.OrNull();

    protected override void OnCreated() => s_instance = this;
}
