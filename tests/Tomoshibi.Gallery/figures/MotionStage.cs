namespace Tomoshibi.Gallery;

/// <summary>Twelve likenesses of one person, each a little later in the same motion.</summary>
sealed class MotionStage : Component
{
    const int Columns = 6, Rows = 2;

    static readonly MstUnit.Param[] s_units = [.. MstUnit.instance.list.DistinctBy(unit => unit.unitSeriesId)];

    public RawImage Portrait = null!;

    public Text Caption = null!, MotionName = null!;

    readonly List<UnitControllerPose> _figures = [];
    int _person, _motion;

    public void NextPerson() => Meet(_person + 1);

    public void NextMotion() => Show(_motion + 1);

    public void PreviousMotion() => Show(_motion - 1);

    protected override void OnStarted() => Meet(0);

    void Meet(int person)
    {
        _person = person % s_units.Length;
        var unit = s_units[_person];
        Caption.Value = unit.name;
        IconManager.LoadIcon(ResourceNames.UnitLargeIcon(unit.unitSeriesId), icon => Portrait.Texture = icon?.Data?.TextureRGB);
        foreach (var figure in _figures) figure.Node.Destroy();
        _figures.Clear();
        // Tests open the scene without any content: then nobody comes.
        if (!AssetBundleController.ExistAsset("unitdbt")) return;

        Call(unit);
    }

    /// <summary>The factory makes one figure at a time.</summary>
    void Call(MstUnit.Param unit)
    {
        var number = _figures.Count;
        var outfit = MstDefaultAvatar.instance.Search(unit.id) ?? new();
        var entry = new EntryUnit
        {
            modelId = unit.modelId,
            headIds = [.. Models(outfit.head)],
            clothIds = [.. Models(outfit.upper, outfit.downer)],
            weaponType = unit.weaponType1,
            weaponId = MstWeapon.instance.Search(unit.weaponId1)?.modelId ?? 0,
        };
        UnitFactory.instance!.CreateUnitPose(isOnlyModel: true, entry, new(), reverse: false, useSubUnit: false, (figure, _) =>
        {
            _figures.Add(figure);
            // Giants would cover each other.
            var scale = MathF.Min(1, 1.2f / figure.modelSize);
            figure.Node.LocalScale = new(scale);
            // The row behind stands higher, as on steps. All look towards the right, and a little to the viewer.
            figure.Node.Position = new((number % Columns - (Columns - 1) / 2f) * 1.45f, number < Columns ? 1.65f : 0, 0);
            figure.Node.Rotation = Maths.FromEuler(new(0, 115, 0));
            if (_figures.Count < Columns * Rows) Call(unit);
            else Show(_motion);
        });
    }

    static IEnumerable<int> Models(params int[] ids) => ids.Select(MstAvatar.instance.Search).OfType<MstAvatar.Param>().Select(piece => piece.avatarId);

    void Show(int motion)
    {
        for (var i = 0; i < _figures.Count; i++)
        {
            var player = _figures[i].Node.GetInChildren<ClipPlayer>(includeInactive: true);
            if (player is not { States.Count: > 0 }) return;

            _motion = (motion + player.States.Count) % player.States.Count;
            player.Stop();
            var clip = player.States[_motion];
            (clip.Enabled, clip.Weight, clip.Speed, clip.Time) = (true, 1, 0, clip.Length * i / (Columns * Rows - 1) * 0.999f);
            MotionName.Value = $"{_motion + 1}/{player.States.Count}  {clip.Key}  {clip.Length * Clip.Rate:0} コマ";
        }
    }
}
