using Tomoshibi.Content;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Gallery;

/// <summary>Shows one figure after the other, in the clothes and with the weapon of anybody.</summary>
sealed class FigureStage : Component
{
    static readonly int[] s_everybody = [.. MstUnit.instance.list.Select(unit => unit.modelId).Distinct()];
    static readonly int[] s_people = [.. Cast.All.Where(who => who.Figure is not null).Select(who => who.Series)];
    static readonly MstWeapon.Param[] s_weapons = [.. MstWeapon.instance.list.Where(weapon => weapon.weaponType < WeaponType.Monster)];

    public RawImage Portrait = null!;

    public Text Caption = null!;

    public Text Draws = null!;

    public Camera[] Eyes = [];

    int _person, _face, _outfit, _weapon;
    Surfaces _surfaces;
    bool _isNear, _isMirrored;
    float _size = 1;
    UnitControllerPose? _figure;

    int Model => s_everybody[_person];

    bool IsCreature => Cast.Find(Model) is Creature;

    public void NextPerson() => Meet(_person + 1);

    public void NextFace() => _figure?.FaceOverride(_face = (_face + 1) % 6);

    public void NextOutfit()
    {
        _outfit = (_outfit + 1) % s_people.Length;
        Show();
    }

    public void NextWeapon()
    {
        _weapon = (_weapon + 1) % s_weapons.Length;
        Show();
    }

    public void NextSurfaces()
    {
        _surfaces = (Surfaces)(((int)_surfaces + 1) % 4);
        Show();
    }

    public void Mirror()
    {
        _isMirrored = !_isMirrored;
        Show();
    }

    public void ComeCloser()
    {
        _isNear = !_isNear;
        PlaceEyes();
    }

    void PlaceEyes()
    {
        for (var side = 0; side < Eyes.Length; side++)
        {
            // Turned a little: seen straight from the front, a face has no depth.
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / Eyes.Length + 0.3f);
            var (height, distance) = _isNear ? (0.98f, 3f) : (0.68f, 5.2f);
            if (IsCreature) (height, distance) = (_size * 0.5f, _size * (_isNear ? 3.6f : 5));
            Eyes[side].Node.Position = new(sin * distance, height + 0.1f, cos * distance);
            Eyes[side].Node.LookAt(new(0, height, 0));
        }
    }

    protected override void OnStarted()
    {
        _isNear = true;
        ComeCloser();
        Meet(0);
    }

    void Meet(int person)
    {
        _person = person % s_everybody.Length;
        _outfit = Math.Max(0, Array.IndexOf(s_people, ModelBundles.SeriesOf(Model)));
        _face = 0;
        var unit = MstUnit.instance.list.Find(unit => unit.modelId == Model)!;
        _weapon = Array.FindIndex(s_weapons, weapon => weapon.id == unit.weaponId1);
        Caption.Value = unit.name;
        IconManager.LoadIcon(ResourceNames.UnitLargeIcon(unit.unitSeriesId), icon => Portrait.Texture = icon?.Data?.TextureRGB);
        Show();
    }

    void Show()
    {
        // Tests open the scene without any content: then nobody comes.
        if (!AssetBundleController.ExistAsset("unitdbt")) return;

        var weapon = _weapon < 0 ? null : s_weapons[_weapon];
        var outfit = MstDefaultAvatar.instance.Search(MstUnit.instance.list.Find(unit => unit.modelId == Model)!.id);
        var piece = MstAvatar.instance.Search(outfit?.head ?? 0);
        var entry = new EntryUnit
        {
            modelId = Model,
            headIds = piece is null ? [] : [piece.avatarId],
            clothIds = IsCreature ? [] : [s_people[_outfit]],
            weaponType = weapon?.weaponType ?? WeaponType.None,
            weaponId = weapon?.modelId ?? 0,
        };
        UnitFactory.instance!.CreateUnitPose(isOnlyModel: true, entry, new(), reverse: false, useSubUnit: false, (figure, _) =>
        {
            _figure?.Node.Destroy();
            _figure = figure;
            figure.Node.LocalScale = new(MstUnit.instance.list.Find(unit => unit.modelId == entry.modelId)!.size / 100f);
            if (IsCreature)
            {
                _size = figure.modelSize * figure.Node.LocalScale.Y;
                PlaceEyes();
            }

            if (_isMirrored)
                foreach (var mesh in figure.Node.GetAllInChildren<SkinnedMeshRenderer>()) mesh.Node.Add(new ReverseMesh { m_SkinnedMeshRenderer = mesh });
            var way = new[] { "ゲームのまま", "面ごと", "ひとまとめ", "体と服" }[(int)_surfaces];
            Draws.Value = $"{way}：描画{Packing.Apply(figure, _surfaces)}回";
            figure.PlayIdle(0);
            figure.FaceOverride(_face);
        });
    }
}
