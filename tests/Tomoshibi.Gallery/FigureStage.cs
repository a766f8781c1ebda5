/*
 * Puts together a figure from a body, head, clothes, weapon and motions, and lets buttons change
 * person, face, outfit, weapon and camera distance. The choices are kept as indices, and Meet sets
 * them all to those of one person. Changes of person, outfit or weapon start the routine Show,
 * which loads the parts, removes the old figure and builds a new one. A change of face goes
 * straight to the present figure, and ComeCloser only moves the cameras.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Gallery;

/// <summary>Shows one figure after the other, in the clothes and with the weapon of anybody.</summary>
sealed class FigureStage : Component
{
    /// <summary>
    /// Serves both _person and _outfit, as clothes are found by the series of the person they
    /// belong to.
    /// </summary>
    static readonly int[] s_people = [.. Cast.Attires.Keys];
    static readonly MstWeapon.Param[] s_weapons = [.. MstWeapon.instance.list.Where(weapon => weapon.weaponType < WeaponType.Monster)];

    public RawImage Portrait = null!;

    public Text Caption = null!;

    public Camera[] Eyes = [];

    /// <summary>
    /// Indices into the tables above, but for the face, which is a number from 0 to 5. The weapon
    /// is -1 when the person's own is not in s_weapons.
    /// </summary>
    int _person, _face, _outfit, _weapon;
    bool _isNear;
    UnitControllerPose? _figure;

    public void NextPerson() => Meet(_person + 1);

    /// <summary>
    /// Without a figure the argument is not evaluated either, so the face does not move on.
    /// </summary>
    public void NextFace() => _figure?.FaceOverride(_face = (_face + 1) % 6);

    public void NextOutfit()
    {
        _outfit = (_outfit + 1) % s_people.Length;
        StartRoutine(Show());
    }

    public void NextWeapon()
    {
        // From -1 this leads to 0, the first weapon.
        _weapon = (_weapon + 1) % s_weapons.Length;
        StartRoutine(Show());
    }

    public void ComeCloser()
    {
        _isNear = !_isNear;
        for (var side = 0; side < Eyes.Length; side++)
        {
            // Not straight from the front: nobody stands like that.
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / Eyes.Length + 0.3f);
            // The height is where the cameras look; they stand 0.1 above it, spread evenly on a
            // circle of the given distance.
            var (height, distance) = _isNear ? (0.98f, 3f) : (0.68f, 5.2f);
            Eyes[side].Node.Position = new(sin * distance, height + 0.1f, cos * distance);
            Eyes[side].Node.LookAt(new(0, height, 0));
        }
    }

    protected override void OnStarted()
    {
        // ComeCloser flips this at once, so the stage opens with the far view.
        _isNear = true;
        ComeCloser();
        Meet(0);
    }

    void Meet(int person)
    {
        // A new person starts in their own clothes. The remainder leads from the last person back
        // to the first.
        _person = _outfit = person % s_people.Length;
        _face = 0;
        var unit = MstUnit.instance.list.Find(unit => unit.unitSeriesId == s_people[_person])!;
        _weapon = Array.FindIndex(s_weapons, weapon => weapon.id == unit.weaponId1);
        Caption.Value = unit.name;
        IconManager.LoadIcon(ResourceNames.UnitLargeIcon(unit.unitSeriesId), icon => Portrait.Texture = icon?.Data?.TextureRGB);
        StartRoutine(Show());
    }

    IEnumerator Show()
    {
        var series = s_people[_person];
        var parts = new Dictionary<string, Node?>();
        var weapon = _weapon < 0 ? null : s_weapons[_weapon];
        string[] names =
        [
            ModelBundles.BodyName(series), ResourceNames.AvatarModel(s_people[_outfit]), ResourceNames.HeadModel(series),
            ResourceNames.WeaponModel(weapon?.modelId ?? 0), ResourceNames.UMDB(ModelTable.SetOf(weapon?.weaponType ?? WeaponType.Monster)),
        ];
        foreach (var name in names)
            yield return AssetBundleController.LoadAsset<Node>(name.ToLowerInvariant(), name, part => parts[name] = part);

        // The old figure goes only after the loading above, so the stage is not empty meanwhile.
        // Without a body no new one is built.
        _figure?.Node.Destroy();
        if (parts[names[0]] is not { } body) yield break;

        _figure = new Node("Figure").Add<UnitControllerPose>();
        var type = weapon?.weaponType;
        // Bow and magic go in the left hand only, knife and hand unit in both, everything else in
        // the right only.
        var isLeft = type is WeaponType.Bow or WeaponType.Magic;
        var isPair = type is WeaponType.Knife or WeaponType.HandUnit;
        _figure.Initialize(
            body, isLeft ? null : parts[names[3]], isLeft || isPair ? parts[names[3]] : null,
            parts[names[2]]?.Get<EquipMeshRoot>() is { } piece ? [piece] : [], ["head_item"], parts[names[1]] is { } clothes ? [clothes] : [],
            reverse: false, sizeScale: 1, new() { motionSet = [new() { normal = parts[names[4]]?.Get<UnitDBLink>()?.normal }] }, null);
        _figure.PlayIdle(0);
        // The face is set again because the figure is new, while the choice in _face outlives it.
        _figure.FaceOverride(_face);
    }
}
