using Tomoshibi.UISA;
using Part = Tomoshibi.SkillTimelineSetter.Part;

namespace Tomoshibi;

// The model's skills, and at whom it shows them.
public sealed partial class UnitPreviewSetup
{
    const int StrawFigure = 9000000;

    static readonly Dictionary<Part, string> s_partNames = new()
    {
        [Part.Onlooker] = "見る", [Part.Target] = "標的", [Part.InvolvedTarget] = "巻き添え", [Part.SubTarget] = "標的2", [Part.InvolvedSubTarget] = "巻き添え2",
    };

    /// <summary>Where skills are played that have a timeline.</summary>
    public SkillTimelineSetter m_SkillStage = null!;

    public DropdownSA m_EnemyDropdown = null!;

    /// <summary>A button for each place: it says what a skill does with the unit there, and a tap changes that.</summary>
    public ButtonSA[] m_Parts = [];

    // The pages of the choices.
    public Node m_LookPage = null!;
    public Node m_EnemyPage = null!;
    public SwitchUI m_LookTab = null!;
    public SwitchUI m_EnemyTab = null!;

    Routine? _skill;

    public void ShowLook() => ShowPage(isLook: true);

    public void ShowEnemies() => ShowPage(isLook: false);

    /// <summary>Gives whoever stands at a place the next part in the skill.</summary>
    public void ChangePart(int place)
    {
        m_SkillStage[place] = (Part)(((int)m_SkillStage[place] + 1) % s_partNames.Count);
        ShowParts();
    }

    /// <summary>Shows the chosen skill as its camera sees it.</summary>
    public void PlaySkill()
    {
        // A skill that begins during another one would bring the model back to where it stands at that moment.
        if (GetModel() is not { } model || m_SkillDropdown.Options.Count == 0 || _skill is { IsDone: false }) return;

        model.FaceFromAnim(true);
        _skill = StartRoutine(ShowSkill(model, m_SkillDropdown.Value));
    }

    IEnumerator ShowSkill(UnitControllerPose model, int index)
    {
        if (model.motionSet?.skills.ElementAtOrDefault(index) is { timeline: { } timeline } skill)
        {
            SetCast(model, skill.skillModelId);
            yield return m_SkillStage.Prepare();
            SetChoosing(false);
            yield return m_SkillStage.Play(timeline);
        }
        else
        {
            SetChoosing(false);
            yield return ShowBlow(model, index);
        }

        SetChoosing(true);
    }

    void SetCast(UnitControllerPose model, int skill)
    {
        (m_SkillStage.PlayerUnit, m_SkillStage._EnemySide) = (model, m_ReverseToggle.IsOn);
        m_SkillStage._EnemyModelId = _units[m_EnemyDropdown.Value].modelId;
        (m_SkillStage.TestSkillName, m_SkillStage.TestSupportSkillName) = NamesOf(skill);
    }

    /// <summary>What a skill is called, by the number of its motions: a person's, or a companion's.</summary>
    (string Person, string Companion) NamesOf(int skill)
    {
        var row = RowOf(_units[m_UnitDropdown.Value].modelId);
        if (MstSupportchar.instance.list.Find(own => own.charUnitId == row?.id) is { } companion)
            return ("", MstSupportcharSkill.instance.Search(
                skill switch { 11 => companion.charSkillId2, 12 => companion.charSkillId3, _ => companion.charSkillId1 })?.skillName ?? "");

        var texts = MstUnitText.instance.Search(row?.unitSeriesId ?? 0);
        return ((skill switch { 1 => "攻撃", 2 => "会心", 3 => "反撃", 11 => texts?.weapon1SkillNameA, _ => texts?.weapon1SkillNameB }) ?? "", "");
    }

    void SetChoosing(bool isChoosing)
    {
        m_CharTest.m_Camera.Node.Active = isChoosing;
        foreach (var panel in m_Panels) panel.Active = isChoosing;
    }

    IEnumerator ShowBlow(UnitControllerPose model, int index)
    {
        CameraController.instance?.SetResetFlag();
        CameraController.instance?.ResetCameraPos(new(m_CharTest.m_Camera.Node.Position, Vector3.UnitY, Vector3.UnitY, 60));
        ShowFollowCamera(true);
        yield return model.Attack(index);
        ShowFollowCamera(false);
        CameraController.instance?.ShowMapField();
    }

    static void ShowFollowCamera(bool isShown)
    {
        if (CameraController.instance is { } view) view.m_FollowCamera.Node.Active = isShown;
    }

    void ShowPage(bool isLook)
    {
        (m_LookPage.Active, m_EnemyPage.Active) = (isLook, !isLook);
        m_LookTab.SetSwitchOn(isLook);
        m_EnemyTab.SetSwitchOn(!isLook);
        ShowParts();
    }

    void ShowParts()
    {
        foreach (var (place, cell) in m_Parts.Index())
        {
            cell.Interactable = m_SkillStage.IsTaken(place);
            cell.Node.GetInChildren<Text>(includeInactive: true)!.Value = cell.Interactable ? s_partNames[m_SkillStage[place]] : "空き";
        }
    }

    /// <summary>The band that opens a skill shows who it is.</summary>
    void LoadPicture(UnitControllerPose model)
    {
        var name = ResourceNames.UnitIllust(RowOf(_units[m_UnitDropdown.Value].modelId)?.unitSeriesId ?? 0);
        if (AssetBundleController.ExistAsset(name.ToLowerInvariant()))
            AssetBundleController.LoadAsset<Node>(name.ToLowerInvariant(), name, picture => model.cutinIcon = picture?.Get<UIIconData>());
    }
}
