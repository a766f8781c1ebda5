/*
 * Puts a model together from drop-downs of bodies, clothes and weapons, and keeps its look as the
 * sliders set it. Open waits for the unit models, fills the lists and chooses the first look. From
 * there control runs from ChangeBody, which sets the usual pieces, to ChangeUnit, which orders the
 * model, and to Show, which receives it, removes the last one and fills the lists of motions and
 * skills. While _isReady is false, ChangeBody and ChangeUnit do nothing.
 */
using System.Globalization;
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Puts any model together with any clothes and weapon that there are, and plays its motions and skills.</summary>
public sealed partial class UnitPreviewSetup : Component
{
    public const string SceneName = "test_skilltest";

    /// <summary>
    /// Bundle names end in this many digits. Open, IdOf and the six zeros of the format in Choose
    /// rely on the same length.
    /// </summary>
    const int DigitsOfId = 6;

    static UnitPreviewSetup? s_instance;

    // Parts by the names of their bundles; the first option is none.
    static readonly (string Prefix, Func<UnitPreviewSetup, DropdownSA[]> Lists)[] s_parts =
    [
        ("avatar", static tool => [tool.m_Avatar1Dropdown, tool.m_Avatar2Dropdown]),
        ("head", static tool => [tool.m_HeadDropdown]),
        ("accessory", static tool => [tool.m_Acc1Dropdown, tool.m_Acc2Dropdown]),
        ("buckler", static tool => [tool.m_ShieldDropdown]),
        ("weapon", static tool => [tool.m_WeaponDropdown]),
    ];

    public DropdownSA m_UnitDropdown = null!;
    public DropdownSA m_Avatar1Dropdown = null!;
    public DropdownSA m_Avatar2Dropdown = null!;
    public DropdownSA m_HeadDropdown = null!;
    public DropdownSA m_Acc1Dropdown = null!;
    public DropdownSA m_Acc2Dropdown = null!;
    public DropdownSA m_ShieldDropdown = null!;
    public DropdownSA m_WeaponDropdown = null!;
    public DropdownSA m_MotionDropdown = null!;
    public DropdownSA m_SkillDropdown = null!;
    public ToggleSA m_ReverseToggle = null!;

    /// <summary>Circles the model, except while a skill has its own camera.</summary>
    public CharTest m_CharTest = null!;

    /// <summary>All choices. A skill has the whole picture.</summary>
    public Node[] m_Panels = [];

    /// <summary>
    /// In the order of the options of both the unit and the enemy list, so that a list's value is
    /// an index here.
    /// </summary>
    UnitDBT.Unit[] _units = [];
    UnitControllerPose? m_Mode;
    /// <summary>
    /// False until the lists are filled, and again while ChangeBody sets several of them, so that a
    /// change halfway through builds no model.
    /// </summary>
    bool _isReady;
    float fIdx;
    /// <summary>
    /// 1 is what OnSheerChange gives for a slider at 0.
    /// </summary>
    float fSheer = 1;
    float fHeightClip;

    /// <summary>
    /// OrNull turns a destroyed tool into a plain null, so callers can use ordinary null checks.
    /// </summary>
    public static UnitPreviewSetup? instance => s_instance.OrNull();

    public UnitControllerPose? GetModel() => m_Mode.OrNull();

    /// <summary>Another body comes in the clothes that are its own.</summary>
    public void ChangeBody(int _)
    {
        if (!_isReady || _units.ElementAtOrDefault(m_UnitDropdown.Value) is not { } unit) return;

        // Each list that is set below may report a change. With the gate shut, one model is built
        // at the end and not one for each list.
        _isReady = false;
        var usual = SkillTimelineSetter.AsUsual(unit.modelId);
        Choose(usual.clothIds, m_Avatar1Dropdown, m_Avatar2Dropdown);
        Choose(usual.headIds, m_HeadDropdown);
        Choose(usual.accessoryIds, m_Acc1Dropdown, m_Acc2Dropdown);
        Choose([usual.shieldId], m_ShieldDropdown);
        Choose([usual.weaponId], m_WeaponDropdown);
        // Must come before ChangeUnit, which would otherwise return at once.
        _isReady = true;
        ChangeUnit();
    }

    /// <summary>Builds the model that is chosen now. The last one stays until it is there.</summary>
    public void ChangeUnit(int _ = 0)
    {
        if (!_isReady || _units.ElementAtOrDefault(m_UnitDropdown.Value) is not { } unit) return;

        // This is 0 when no weapon is chosen, which WeaponTypeOf would take for a Sword. That is
        // why the type below depends on the list's value first.
        var weapon = IdOf(m_WeaponDropdown);
        // The names belong to the model that is about to be replaced. PlaySkill refuses an empty
        // list, so no skill starts from here until Show has filled it.
        m_MotionDropdown.Options = m_SkillDropdown.Options = [];
        UnitFactory.instance?.CreateUnitPose(isOnlyModel: true, new EntryUnit
        {
            modelId = unit.modelId,
            clothIds = IdsOf(m_Avatar1Dropdown, m_Avatar2Dropdown),
            headIds = IdsOf(m_HeadDropdown),
            accessoryIds = IdsOf(m_Acc1Dropdown, m_Acc2Dropdown),
            shieldId = IdOf(m_ShieldDropdown),
            weaponId = weapon,
            weaponType = m_WeaponDropdown.Value > 0 ? WeaponTypeOf(weapon) : WeaponType.None,
            jobMotionType = SkillTimelineSetter.AsUsual(unit.modelId).jobMotionType,
        }, new(), m_ReverseToggle.IsOn, useSubUnit: true, Show);
    }

    public void OnChangeReverseToggle(bool _) => ChangeUnit();

    public void OnFaceChange(float value)
    {
        fIdx = value;
        ApplyLook();
    }

    public void OnSheerChange(float value)
    {
        // The slider runs the other way: 0.25 gives 0.75, and values outside 0 to 1 are cut off.
        fSheer = Math.Clamp(1 - value, 0, 1);
        ApplyLook();
    }

    public void OnClipChange(float value)
    {
        fHeightClip = value;
        ApplyLook();
    }

    /// <summary>The kind of a weapon, by the number of its model.</summary>
    public static WeaponType WeaponTypeOf(int weaponId) => (weaponId / 10000) switch
    {
        >= 0 and <= 10 and var kind => WeaponType.Sword + kind,
        20 => WeaponType.Monster,
        _ => WeaponType.None,
    };

    protected override void OnCreated()
    {
        s_instance = this;
        (Time.VerticalSync, Time.TargetFrameRate, Time.Scale) = (false, Config.GAMEFRAMERATE, 1);
    }

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        ShowFollowCamera(false);
        foreach (var (place, cell) in m_Parts.Index()) cell.Clicked.Add(() => ChangePart(place));
        ShowLook();
        StartRoutine(Open());
    }

    protected override void OnDestroyed()
    {
        // A newer tool may have registered itself already; its entry must stay.
        if (s_instance == this) s_instance = null;
    }

    IEnumerator Open()
    {
        // The lists are made from the factory's models, which may not be there yet when the tool
        // starts.
        yield return Wait.Until(static () => UnitFactory.instance is { Models: not null });
        _units = UnitFactory.instance!.Models!.unit;
        m_UnitDropdown.Options = m_EnemyDropdown.Options = [.. _units.Select(static unit => new DropdownOption { Text = NameOf(unit) })];
        m_EnemyDropdown.Value = Array.FindIndex(_units, static unit => unit.modelId == StrawFigure);
        var bundles = AssetBundleController.GetAllAssetBundleNames();
        foreach (var (prefix, lists) in s_parts)
        {
            // The length is checked too, so that for "head" only names of exactly ten characters
            // count, such as head000123.
            var names = bundles.Where(name => name.Length == prefix.Length + DigitsOfId && name.StartsWith(prefix, StringComparison.Ordinal));
            DropdownOption[] options = [new() { Text = "None" }, .. names.Select(static name => new DropdownOption { Text = name })];
            foreach (var list in lists(this)) list.Options = options;
        }

        // The lists are complete, so the first body can be built with its usual pieces.
        _isReady = true;
        ChangeBody(0);
    }

    /// <summary>With the stars, as each form has its own model.</summary>
    public static string NameOf(UnitDBT.Unit unit) => RowOf(unit.modelId) is { } row ? $"{row.name}★{row.rarity}" : unit.model;

    /// <summary>
    /// Null for a model without a row in the table; NameOf then falls back to the model's own name.
    /// </summary>
    static MstUnit.Param? RowOf(int modelId) => MstUnit.instance.list.Find(row => row.modelId == modelId);

    /// <summary>
    /// Reads the last six characters, so avatar000123 gives 123. The value is tested first because
    /// "None" is shorter than six characters and can't be cut that way.
    /// </summary>
    static int IdOf(DropdownSA list) =>
        list.Value > 0 && int.TryParse(list.Options[list.Value].Text.AsSpan()[^DigitsOfId..], NumberStyles.None, CultureInfo.InvariantCulture, out var id) ? id : 0;

    /// <summary>
    /// Lists set to None are left out, so the result may be shorter than the number of lists, or
    /// empty.
    /// </summary>
    static int[] IdsOf(params DropdownSA[] lists) => [.. lists.Where(static list => list.Value > 0).Select(IdOf)];

    /// <summary>Chooses a piece for each list; none where there is no such piece.</summary>
    static void Choose(int[]? ids, params DropdownSA[] lists)
    {
        foreach (var (i, list) in lists.Index())
        {
            // Id 123 becomes 000123 and finds avatar000123. A missing id counts as 0; where no
            // option matches, FindIndex gives -1, which Math.Max turns into option 0, "None".
            var ending = (ids?.ElementAtOrDefault(i) ?? 0).ToString("000000", CultureInfo.InvariantCulture);
            list.Value = Math.Max(0, list.Options.ToList().FindIndex(option => option.Text.EndsWith(ending, StringComparison.Ordinal)));
        }
    }

    void Remove(UnitControllerPose? model)
    {
        if (!model.Alive()) return;

        foreach (var body in model.subUnits) body?.Node.Destroy();
        model.Node.Destroy();
    }

    void Show(UnitControllerPose model, ModelTrans place)
    {
        // The model may arrive after the tool is gone. Nobody would own it then, so it is removed
        // at once.
        if (!this.Alive())
        {
            Remove(model);
            return;
        }

        Remove(m_Mode);
        // Set before the steps below, because ApplyLook and Motions reach the model through
        // GetModel.
        m_Mode = model;
        LoadPicture(model);
        EffectController.instance?.PreviewModel = model;
        // The new model knows nothing of the sliders, so their last values are applied again.
        ApplyLook();
        model.PlayRelax(0.2f);
        m_MotionDropdown.Options = [.. Motions().Select(static motion => new DropdownOption { Text = motion.Name })];
        // A missing skill keeps its option, since ShowSkill uses the option's index as the index
        // in skills. NamesOf leaves one of its two names empty, so joining them gives the one that
        // counts.
        m_SkillDropdown.Options =
        [
            .. from skill in model.motionSet?.skills ?? []
            let names = NamesOf(skill?.skillModelId ?? 0)
            select new DropdownOption { Text = names.Person + names.Companion },
        ];
    }

    void ApplyLook()
    {
        // Without a model the values just wait in their fields until Show calls this again.
        if (GetModel() is not { } model) return;

        model.FaceOverride(fIdx);
        model.SheerOverride(fSheer);
        model.HeightClipOverride(fHeightClip);
    }
}
