/*
 * Shows a battle's short-lived signs by copying templates. Numbers, words and states go through
 * Pop, which puts the copy under m_DamagePopupRoot and hands it the unit; cut-ins and captions go
 * through ShowNearest, and skill ribbons gather under m_SkillReport, which HideSkillNames empties.
 * Where no template is set, nothing appears, so callers needn't check. DoUnitFadeInOut stands
 * apart: it copies nothing and starts a fade on units already in the field.
 */
namespace Tomoshibi;

// What appears over the units and goes by itself.
public sealed partial class StageInterfaceController
{
    public UINode m_DamagePopupRoot = null!;
    public Node? m_DamagePopupPrefab;
    public Node? m_CriticalPopupPrefab;
    public Node? m_WeekPopupPrefab;
    public Node? m_ResistPopupPrefab;
    public Node? m_GuardPopupPrefab;
    public Node? m_MissPopupPrefab;
    public Node? m_TagAttackPopupPrefab;
    public Node? m_ReflectionPopupPrefab;
    public Node? m_RecoveryPopupPrefab;
    public Node? m_DoubleAttackPopupPrefab;
    public Node? m_CounterAttackPopupPrefab;
    public Node? m_TotalDamagePopupPrefab;

    /// <summary>By the number of the <see cref="BuffFuntion"/>.</summary>
    public Node?[] m_StatePopupPrefabs = [];

    public Node? m_SkillReport;
    public SkillPopup? m_SkillPopupPlayer;
    public SkillPopup? m_SkillPopupEnemy;
    public Node? m_CutinRoot;
    public CutinList? m_CutinList;
    public Node? m_SkillCaptionRoot;
    public Node[] m_SkillCaptionPrefabs = [];

    public void ShowDamagePopup(UnitController uc, int val) => Pop(m_DamagePopupPrefab, uc, val);

    public void ShowCriticalPopup(UnitController uc, int val) => Pop(m_CriticalPopupPrefab, uc, val);

    public void ShowWeekPopup(UnitController uc, int val) => Pop(m_WeekPopupPrefab, uc, val);

    public void ShowResistPopup(UnitController uc, int val) => Pop(m_ResistPopupPrefab, uc, val);

    public void ShowGuardPopup(UnitController uc, int val) => Pop(m_GuardPopupPrefab, uc, val);

    /// <summary>The unit has resisted an ailment that was the skill's only effect.</summary>
    public void ShowMissPopup(UnitController uc) => Pop(m_MissPopupPrefab, uc);

    public void ShowTagAttackPopup(UnitController uc, int val) => Pop(m_TagAttackPopupPrefab, uc, val);

    public void ShowReflectionPopup(UnitController uc, int val) => Pop(m_ReflectionPopupPrefab, uc, val);

    public void ShowRecoveryPopup(UnitController uc, int value) => Pop(m_RecoveryPopupPrefab, uc, value);

    public void ShowTotalDamagePopup(UnitController uc, int damage) => Pop(m_TotalDamagePopupPrefab, uc, damage);

    public void ShowDoubleAttackPopup(UnitController uc) => Pop(m_DoubleAttackPopupPrefab, uc);

    public void ShowCounterAttackPopup(UnitController uc) => Pop(m_CounterAttackPopupPrefab, uc);

    /// <summary>
    /// A number past the array's end yields null, as does a state without a template, and Pop then
    /// shows nothing.
    /// </summary>
    public void ShowStatePopup(UnitController uc, BuffFuntion func) => Pop(m_StatePopupPrefabs.ElementAtOrDefault((int)func), uc);

    public void ShowSkillPopup(string text, bool playerSide)
    {
        if ((playerSide ? m_SkillPopupPlayer : m_SkillPopupEnemy) is not { } template) return;

        // Goes under m_SkillReport, where HideSkillNames finds it.
        var popup = template.Node.Copy(m_SkillReport);
        popup.Active = true;
        popup.Get<SkillPopup>()!.m_Text.Value = text;
    }

    /// <summary>Takes the ribbons away.</summary>
    public void HideSkillNames()
    {
        // Counts down so that a child that leaves the list when destroyed doesn't shift those
        // still to come. Without a root, i starts at -1 and the loop doesn't run.
        for (var i = (m_SkillReport?.Children.Count ?? 0) - 1; i >= 0; i--) m_SkillReport!.Children[i].Destroy();
    }

    public void ShowCutin(int id) => ShowNearest(m_CutinList?.m_CutinPrefabs ?? [], id, m_CutinRoot);

    public void ShowSkillCaption(int id) => ShowNearest(m_SkillCaptionPrefabs, id, m_SkillCaptionRoot);

    /// <summary>Fades what an effect wants to be seen less.</summary>
    public void DoUnitFadeInOut(UnitFadeInOut ufio)
    {
        if (Field?.GetInAttackUnit() is not { } attacker) return;

        // Tells whether the group (the attacker, perhaps with its targets) fades, or everyone
        // else. When A strikes E1 while B and E2 look on, FocusAndTargetUnits fades A and E1, and
        // NoneFocusAndTargetUnits fades B and E2.
        var isFocus = ufio.m_SelectType is UnitFadeInOut.SelectType.FocusUnit or UnitFadeInOut.SelectType.FocusAndTargetUnits;
        var withTargets = ufio.m_SelectType is UnitFadeInOut.SelectType.FocusAndTargetUnits or UnitFadeInOut.SelectType.NoneFocusAndTargetUnits;
        var targets = withTargets ? attacker.GetCurrentAttack()?.targets ?? [] : [];
        // The attacker is appended in case neither list holds it; Distinct keeps its fade from
        // starting twice.
        foreach (var unit in Field.GetPlayers().Concat(Field.GetEnemies(Field.waveIndex)).Append(attacker).Distinct())
            if (isFocus == (unit == attacker || targets.Exists(target => target.unit == unit)))
                UnitColorFade.Begin(unit, ufio.m_StartAlpha, ufio.m_EndAlpha, ufio.m_IgnoreTimeScale, ufio.m_Duration);
    }

    // A number out of range shows the first or the last.
    static void ShowNearest(Node[] templates, int id, Node? root)
    {
        // Of three templates, -1 shows the first and 7 the last. An empty array must be ruled out
        // before: its upper bound would be -1, and Math.Clamp throws when that is below the lower
        // one.
        if (templates.Length > 0) templates[Math.Clamp(id, 0, templates.Length - 1)].Copy(root).Active = true;
    }

    /// <summary>
    /// Words leave the value at 0: their DamagePopup has no m_Text, so Init doesn't write it.
    /// </summary>
    void Pop(Node? template, UnitController uc, int value = 0)
    {
        if (template is null) return;

        var popup = template.Copy(m_DamagePopupRoot);
        popup.Active = true;
        popup.Get<DamagePopup>()?.Init(CameraController.instance?.CurrentCamera(), m_DamagePopupRoot, uc, value);
        popup.Get<StatePopup>()?.Tell(uc);
    }
}
