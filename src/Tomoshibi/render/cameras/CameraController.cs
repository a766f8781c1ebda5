namespace Tomoshibi;

/// <summary>
/// The camera of a battle. Shots lie on its layers, and the highest one says where the camera should be; the camera eases
/// there. It also moves the skills' timelines on, before it films them.
/// </summary>
public sealed class CameraController : Component
{
    public const int LAYER_MAPCAMERA = 0;
    public const int LAYER_UNITCAMERA = 1;
    public const int LAYER_SKILLPOSECAMERA = 2;
    public const int LAYER_SKILLDASHCAMERA = 3;
    public const int LAYER_SKILLCAMERA = 4;
    public const int LAYER_WINCAMERA = 8;

    /// <summary>A timeline within another uses layers that lie higher by this.</summary>
    public const int SUB_LAYER_COUNT = 3;

    static CameraController? s_instance;

    readonly List<CameraFunction?> m_CFLayer = [];
    Camera? m_cachedFollowCamera;
    bool m_ResetFlag;
    bool _isNew = true;
    bool _isPlaced;
    CameraView _wanted = new(Vector3.Zero, Vector3.UnitZ, Vector3.UnitY, 60);
    Vector3 m_TrackVelocity;
    float m_SmoothTime = 0.2f;

    /// <summary>Carries the battle's camera. In battle its parent node moves only to shake it.</summary>
    public FollowCamera m_FollowCamera = null!;

    // They fill the bars above and below a picture of 16 by 9.
    public Camera? m_OuterTopCamera;
    public Camera? m_OuterBottomCamera;

    /// <summary>Raised once the camera stands where it films this frame from, for all that depends on its place.</summary>
    public event Action? Moved;

    /// <summary>The view that is filmed now has just begun, and the camera hasn't eased there. Holds until it moves again.</summary>
    public bool HasCut { get; private set; }

    public static CameraController? instance => s_instance.OrNull();

    /// <summary>The camera that films the battle.</summary>
    public Camera? CurrentCamera() => m_cachedFollowCamera.OrNull();

    /// <summary>Puts a copy of a shot on a layer, in place of the one that was there.</summary>
    public CameraFunction SetLayer(int l, CameraFunction function, bool playerSide) => SetLayer(l, function, function.Node, playerSide);

    /// <summary>The same, placed like a node: the unit whose shot it is.</summary>
    public CameraFunction SetLayer(int l, CameraFunction function, Node tf, bool playerSide)
    {
        while (m_CFLayer.Count <= l) m_CFLayer.Add(null);
        Clear(l);
        var isHighest = m_CFLayer.FindIndex(l, static shot => shot.Alive()) < 0;

        var copy = Util.Instantiate(function.Node, null, reverse: false);
        (copy.Position, copy.Rotation, copy.LocalScale) = (tf.Position, tf.Rotation, tf.WorldScale);
        var shot = copy.Get<CameraFunction>()!;
        shot.playerSide = playerSide;
        m_CFLayer[l] = shot;
        shot.LinkUpCamera();
        m_ResetFlag |= isHighest && shot.GetPositionResetFlag();
        return shot;
    }

    public CameraFunction? GetLayer(int l) => m_CFLayer.ElementAtOrDefault(l).OrNull();

    /// <summary>Where the camera should be: it eases there over the next frames.</summary>
    public void SetCameraPos(in CameraView view) => _wanted = view;

    /// <summary>Puts the camera there at once.</summary>
    public void ResetCameraPos(in CameraView view)
    {
        _wanted = view;
        _isPlaced = true;
        m_TrackVelocity = Vector3.Zero;
        m_FollowCamera.Node.LocalPosition = view.Anchor;
        m_FollowCamera.Up = view.Up;
        m_FollowCamera.Reset(view.Focus);
    }

    public CameraView GetCameraPos() => _wanted;

    /// <summary>The next shot to film begins without easing.</summary>
    public void SetResetFlag() => m_ResetFlag = true;

    public void ShowMapField()
    {
        if (CurrentCamera() is { } camera) camera.LayerMask |= LayerSettings.MapField_Mask;
    }

    public void HideMapField()
    {
        if (CurrentCamera() is { } camera) camera.LayerMask &= ~LayerSettings.MapField_Mask;
    }

    /// <summary>Pictures wider than 16 by 9 show as much from left to right as those would, and no less above and below.</summary>
    public static float Fov(float fov)
    {
        if (Screen.Height * 16 >= Screen.Width * 9) return fov;

        var area = Screen.SafeArea;
        return MathF.Atan(MathF.Tan(fov * MathF.PI / 360) * (area.Height * 16) / (area.Width * 9)) * 360 / MathF.PI;
    }

    protected override void OnCreated()
    {
        s_instance = this;
        m_cachedFollowCamera = m_FollowCamera.Node.GetInChildren<Camera>(includeInactive: true);
        PictureQuality.Choose(GameOptionManager.GameQuality);
        Util.InitPostProcess(m_cachedFollowCamera, GameOptionManager.GameQuality);
    }

    protected override void OnFrame()
    {
        TimelineBridge.CameraUpdate(GameTime.deltaTime);
        Letterbox.Fit(m_OuterTopCamera, m_OuterBottomCamera);
    }

    protected override void OnLateFrame()
    {
        // In the first frame the camera stays where the scene's set-up has put it.
        if (_isNew)
        {
            _isNew = false;
            return;
        }

        AskShots();
        MoveCamera();
        (HasCut, _isPlaced) = (_isPlaced, false);
        Moved?.Invoke();
    }

    protected override void OnDestroyed()
    {
        if (s_instance != this) return;

        s_instance = null;
        PictureQuality.Reset();
    }

    void AskShots()
    {
        for (var l = m_CFLayer.Count - 1; l >= 0; l--)
        {
            if (GetLayer(l) is not { } shot) continue;
            if (Films(shot)) return;

            m_ResetFlag |= shot.GetKillPositionResetFlag();
            Clear(l);
        }
    }

    /// <summary>Lets a shot say where the camera should be. One that fails is over.</summary>
    bool Films(CameraFunction shot)
    {
        try
        {
            if (m_ResetFlag) shot.ResetCamera();
            m_ResetFlag = false;
            if (!shot.CameraUpdate()) return false;
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            return false;
        }

        m_SmoothTime = shot.GetPositionSmooth();
        (m_FollowCamera.FollowTime, m_FollowCamera.DirectMode) = (shot.GetRotateSmooth(), shot.GetDirectMode());
        return true;
    }

    void MoveCamera()
    {
        var node = m_FollowCamera.Node;
        node.LocalPosition = Maths.SmoothDamp(node.LocalPosition, _wanted.Anchor, ref m_TrackVelocity, m_SmoothTime, GameTime.deltaTime);
        m_FollowCamera.Up = _wanted.Up;
        m_FollowCamera.Follow(node.LocalPosition + _wanted.Direction);
        if (CurrentCamera() is { } camera) camera.FieldOfView = Fov(_wanted.Fov);
    }

    void Clear(int l)
    {
        if (GetLayer(l) is { } shot) shot.Node.Destroy();
        m_CFLayer[l] = null;
    }
}
