namespace Tomoshibi;

/// <summary>The stage on which menus show figures. A page can have one of its own beside the first.</summary>
public sealed class UnitModelManager : Component
{
    // Who stays longer than this would be taken for the one whose name is already on the page.
    const float LongestStay = 1;

    static readonly UnitMotionType[] s_gestures =
        [UnitMotionType.EmoCelebration, UnitMotionType.Walk, UnitMotionType.Mourning, UnitMotionType.EmoMainStun];

    static UnitModelManager? s_instance;

    readonly List<UnitControllerPose> _CreateUnitList = [];

    /// <summary>Figures stand on the enemy's side.</summary>
    public bool _ReverseModel;

    [Saved] Node? _ModelRoot;
    bool _IsModelLoading;
    float fIdx;

    // Grows when a load is given up, so that the figure which it still brings isn't shown.
    int _round;

    // When those who wait for somebody to take their place go out of sight.
    double _stayUntil = double.PositiveInfinity;

    /// <summary>The first stage that came up.</summary>
    public static UnitModelManager? Instance => s_instance.OrNull();

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<UnitControllerPose> UnitList => _CreateUnitList;

    /// <summary>The parent of figures for which none is given.</summary>
    public Node? ModelRoot
    {
        get => _ModelRoot;
        set => _ModelRoot = value;
    }

    /// <summary>A figure has been asked for and isn't there yet.</summary>
    public bool IsModelLoading
    {
        get => _IsModelLoading;
        set
        {
            _IsModelLoading = value;
            Log.Info($"_IsModelLoading = {value}");
        }
    }

    /// <summary>Whether figures react when they are tapped.</summary>
    public bool TapUnitAction { get; set; } = true;

    /// <summary>Puts a figure in the place of all others, which stay until it is there, or for a moment if it is long in coming.</summary>
    /// <param name="firstMotion">What it does when it comes.</param>
    /// <param name="autoIdle">Afterwards it stands idle.</param>
    /// <param name="singleMotion">The first motion's effects outlive it.</param>
    public void CreateOnlyUnit(
        UnitModelData model, UnitMotionType firstMotion, bool autoIdle, Node? modelParent = null,
        Action<UnitControllerPose>? onComplete = null, bool singleMotion = false)
    {
        _ = Util.CallUnloadUnusedAssets();
        Log.Info($"***** CreateOnlyUnit = {IsModelLoading}");
        // Whoever looks through many quickly sees the first one no longer than others do.
        var stayUntil = Math.Min(_stayUntil, Time.Now + LongestStay);
        StopLoadModel();
        _stayUntil = stayUntil;
        Create(model, isOnlyUnit: true, modelParent, onComplete, unit => PlayFirst(unit, firstMotion, autoIdle, singleMotion));
    }

    /// <summary>Puts a figure beside the others.</summary>
    public void CreateUnitModel(
        UnitModelData model, UnitMotionType firstMotion, bool autoIdle, Node? modelParent = null,
        Action<UnitControllerPose>? onComplete = null) =>
        Create(model, isOnlyUnit: false, modelParent, onComplete, unit => PlayFirst(unit, firstMotion, autoIdle, singleMotion: false));

    /// <summary>Builds a figure for the caller alone, who also takes it away again.</summary>
    /// <param name="nCallBackObject">Its handler <paramref name="nMethodName"/> gets the figure, too.</param>
    public void CreateUnitObject(
        Node? nCallBackObject, string nMethodName, UnitModelData modeldata, Node? modelParent = null,
        Action<UnitControllerPose>? onComplete = null)
    {
        UnitFactory.instance?.CreateUnitPose(false, MakeEntry(modeldata), new(), _ReverseModel, useSubUnit: false, (unit, trans) =>
        {
            if (modelParent.Alive()) Put(unit, modelParent, trans.Scale);
            unit.FaceOverride(fIdx);
            unit.PlayRelax(0);
            unit.FaceFromAnim(true);
            onComplete?.Invoke(unit);
            nCallBackObject?.Call(nMethodName, unit);
        });
    }

    /// <summary>For a routine: loads what a figure needs, and shows nothing.</summary>
    public IEnumerator PreloadLocalUnit(UnitModelData model)
    {
        yield return UnitFactory.instance?.PreloadUnitPose(MakeEntry(model), _ReverseModel, useSubUnit: false);
    }

    /// <summary>Gives up what is loading, and clears the stage.</summary>
    public void Release()
    {
        StopLoadModel();
        ReleaseModels();
    }

    public void StopLoadModel()
    {
        _round++;
        _stayUntil = double.PositiveInfinity;
        if (IsModelLoading) IsModelLoading = false;
    }

    public void ReleaseModels()
    {
        foreach (var unit in _CreateUnitList)
            if (unit.Alive()) unit.Node.Destroy();
        _CreateUnitList.Clear();
    }

    /// <param name="index">Whose: its place in <see cref="UnitList"/>.</param>
    public void PlayMotion(string motionName, int index, bool autoRelax, float fade)
    {
        if (index < _CreateUnitList.Count && _CreateUnitList[index] is { IsShown: true } unit)
            unit.PlayMotion(motionName, autoRelax, autoRotate: false, fade, singleMotion: false);
    }

    /// <summary>Gives figures another face, also those that are still to come.</summary>
    public void OnFaceChange(float value)
    {
        fIdx = value;
        if (_CreateUnitList is [{ } first, ..] && first.Alive()) first.FaceOverride(value);
    }

    /// <summary>The model was tapped: it answers with one of its gestures.</summary>
    [Handler]
    public void OnTap()
    {
        if (!TapUnitAction || _CreateUnitList is not [{ IsShown: true } unit, ..]) return;

        PlayGesture(unit, s_gestures[Runtime.Random.Next(s_gestures.Length)]);
    }

    public void OnTap2(UnitControllerPose unit)
    {
        if (TapUnitAction && unit.IsIdle) PlayGesture(unit, UnitMotionType.Celebration);
    }

    protected override void OnCreated()
    {
        if (!s_instance.Alive()) s_instance = this;
    }

    protected override void OnFrame()
    {
        if (Time.Now < _stayUntil) return;

        foreach (var unit in _CreateUnitList)
            if (unit.Alive()) unit.Node.Active = false;
    }

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
        Release();
    }

    void Create(
        UnitModelData model, bool isOnlyUnit, Node? modelParent, Action<UnitControllerPose>? onComplete, Action<UnitControllerPose> playFirst)
    {
        if (UnitFactory.instance is not { } factory)
        {
            Log.Error("There is no unit factory: no model comes.");
            return;
        }

        var round = _round;
        IsModelLoading = true;
        var place = new ModelTrans { Scale = model.nUnit.size / 100f };
        factory.CreateUnitPose(isOnlyUnit, MakeEntry(model), place, _ReverseModel, useSubUnit: false, Arrive, stage: this);

        void Arrive(UnitControllerPose unit, ModelTrans trans)
        {
            if (IsDestroyed || !IsModelLoading || round != _round)
            {
                Log.Info("Destory");
                unit.Node.Destroy();
                return;
            }

            (IsModelLoading, _stayUntil) = (false, double.PositiveInfinity);
            Put(unit, modelParent.OrNull() ?? _ModelRoot, trans.Scale);
            unit.FaceOverride(fIdx);
            playFirst(unit);
            unit.FaceFromAnim(true);
            if (isOnlyUnit) ReleaseModels();
            _CreateUnitList.Add(unit);
            onComplete?.Invoke(unit);
        }
    }

    static void Put(UnitControllerPose unit, Node? parent, float scale)
    {
        if (parent.Alive()) unit.Node.SetParent(parent);
        (unit.Node.LocalPosition, unit.Node.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        unit.Node.LocalScale = new Vector3(scale);
    }

    static void PlayGesture(UnitControllerPose unit, UnitMotionType motion) =>
        unit.PlayMotion(motion, autoIdle: true, autoRotate: false, 0.2f, singleMotion: false);

    static void PlayFirst(UnitControllerPose unit, UnitMotionType motion, bool autoIdle, bool singleMotion)
    {
        if (motion == UnitMotionType.IdleRelax) unit.PlayRelax(0);
        // A figure that is hidden by now plays no motion: the player has left while it was loaded.
        else if (motion == UnitMotionType.Idle || !unit.IsShown) unit.PlayIdle(0);
        else unit.PlayMotion(motion, autoIdle, autoRotate: false, 0, singleMotion);
    }

    static EntryUnit MakeEntry(UnitModelData model) => new()
    {
        modelId = model.nUnit.modelId,
        jobMotionType = model.nJob?.jobMotionType ?? JobMotionType.None,
        weaponType = model.nWeapon?.weaponType ?? WeaponType.None,
        weaponId = model.nWeapon?.modelId ?? 0,
        clothIds = IdsOf(model, AvatarType.Whole, AvatarType.Upper, AvatarType.Downer),
        headIds = IdsOf(model, AvatarType.Head),
        accessoryIds = IdsOf(model, AvatarType.Accessory),
        shieldId = IdsOf(model, AvatarType.Buckler).LastOrDefault(),
    };

    /// <summary>The models of the pieces of some kinds. A row can name two.</summary>
    static int[] IdsOf(UnitModelData model, params AvatarType[] types) =>
    [
        .. from row in model.nAvatar
        where types.Contains(row.avatarType)
        from id in (int[])[row.avatarId, row.avatarId2]
        where id != 0
        select id,
    ];
}
