namespace Tomoshibi;

/// <summary>
/// Builds all figures of a scene, from the tables and the content. What is missing is logged, and something neutral stands in:
/// nobody waits for ever, and no party has a hole.
/// </summary>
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

    UnitDBT? unitDBT;
    bool m_TableIsLoaded;

    /// <summary>The newest factory that is there.</summary>
    public static UnitFactory? instance => s_instance.OrNull();

    /// <summary>All models that there are, once the table is loaded.</summary>
    public UnitDBT? Models => unitDBT;

    protected override void OnCreated() => s_instance = this;

    protected override void OnStarted() => LoadAsset<UnitDBT>(nameof(UnitDBT), table => (unitDBT, m_TableIsLoaded) = (table, true));

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
    }

    /// <summary>A live copy of a unit's template, built by the last argument. A body that can't be put together is a neutral one.</summary>
    static T Build<T>(Node template, UnitParts parts, Action<T, UnitParts> initialize) where T : UnitControllerBase
    {
        if (parts.Body is null || parts.IsUndressed) parts.Body = NeutralFigure.Template;
        var unit = Util.Instantiate(template, null, reverse: false).Get<T>()!;
        try
        {
            initialize(unit, parts);
            return unit;
        }
        catch (Exception exception) when (parts.Body != NeutralFigure.Template)
        {
            Log.Exception(exception);
            unit.Node.Destroy();
            return Build(template, new UnitParts { Unit = parts.Unit, Body = NeutralFigure.Template }, initialize);
        }
    }
}
