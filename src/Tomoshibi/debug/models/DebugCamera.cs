namespace Tomoshibi;

/// <summary>Flies along a camera path, then along the enemy's, and stays where that ends.</summary>
public sealed class DebugCamera : Component
{
    // Show their motions meanwhile.
    public Node? m_DebugUnit;
    public Node? m_DebugEnemy;

    public PathCamera? m_DebugPathCamera;
    public PathCamera? m_DebugEnemyPathCamera;
    public Camera m_DebugCamera = null!;

    /// <summary>Leaves the pace of the frames as it is.</summary>
    public bool m_NotChangeFramerate;

    float m_DT;

    /// <summary>Begins anew, with the paths that are there now.</summary>
    public void Fly()
    {
        m_DT = 0;
        foreach (var figure in new[] { m_DebugUnit, m_DebugEnemy })
            foreach (var player in figure.OrNull()?.GetAllInChildren<ClipPlayer>() ?? [])
                if (player.Clip is { } clip) player.PlayNow(player.Add(clip, clip.Name).Key);
        m_DebugPathCamera?.SetCurve();
        m_DebugEnemyPathCamera?.SetCurve();
    }

    protected override void OnStarted()
    {
        (Time.VerticalSync, Time.Scale) = (false, 1);
        if (!m_NotChangeFramerate) Time.TargetFrameRate = Config.GAMEFRAMERATE;
        Fly();
    }

    protected override void OnFrame()
    {
        m_DT += GameTime.deltaTime;
        if (!Show(m_DebugPathCamera, m_DT)) Show(m_DebugEnemyPathCamera, m_DT - (m_DebugPathCamera?.GetTotalDuration() ?? 0));
    }

    /// <returns>False when there is no path, or when it is over.</returns>
    bool Show(PathCamera? path, float t)
    {
        if (!path.Alive() || t > path.GetTotalDuration() || !path.SumCameraPath(t, out var view)) return false;

        (m_DebugCamera.Node.Position, m_DebugCamera.Node.Rotation, m_DebugCamera.FieldOfView) = (view.Anchor, view.Rotation, view.Fov);
        return true;
    }
}
