namespace Tomoshibi;

// What the model can do.
public sealed partial class UnitPreviewSetup
{
    /// <summary>Plays the chosen motion, from its beginning.</summary>
    public void PlayMotion()
    {
        if (GetModel() is not { } model || Motions().ElementAtOrDefault(m_MotionDropdown.Value).Clip is not { } clip) return;

        model.FaceFromAnim(true);
        model.ResetMotionCoroutine();
        model.CrossFadeAnew(clip, 0.2f);
    }

    /// <summary>Shows the chosen skill as its camera sees it.</summary>
    public void PlaySkill()
    {
        // Another one in the middle of a skill would take the model's place for its home.
        if (GetModel() is not { } model || m_SkillDropdown.Options.Count == 0 || _skill is { IsDone: false }) return;

        model.FaceFromAnim(true);
        _skill = StartRoutine(ShowSkill(model, m_SkillDropdown.Value));
    }

    IEnumerator ShowSkill(UnitControllerPose model, int index)
    {
        SetChoosing(false);
        if (model.motionSet?.skills.ElementAtOrDefault(index)?.timeline is { } timeline) yield return m_SkillPreview.Play(model, timeline);
        else yield return ShowBlow(model, index);
        SetChoosing(true);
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

    /// <summary>Every motion that the model has.</summary>
    IEnumerable<(string Name, Clip? Clip)> Motions()
    {
        if (GetModel()?.motionSet is not { } set) return [];

        var (normal, etc) = (set.normal, set.etc);
        IEnumerable<(string Name, Clip? Clip)> all =
        [
            ("idleRelax", normal?.idleRelax), ("idle", normal?.idle), ("walk", normal?.walk), ("run", normal?.run), ("dead", normal?.dead),
            ("flinch", normal?.flinch), ("knockback", normal?.knockback), ("knockbackLoop", normal?.knockbackLoop),
            ("knockback2", normal?.knockback2), ("knockbackLoop2", normal?.knockbackLoop2), ("knockdown", normal?.knockdown),
            ("knockdownLoop", normal?.knockdownLoop), ("enter", normal?.enter), ("cutin", normal?.cutin), ("jump", normal?.jump),
            ("withdraw", normal?.withdraw), ("celebration", etc?.celebration), ("celebrationLoop", etc?.celebrationLoop),
            ("specialCelebration", etc?.specialCelebration), ("specialCelebrationLoop", etc?.specialCelebrationLoop),
            .. set.skills.SelectMany(static (skill, i) => new (string, Clip?)[]
            {
                ($"skillPose index: {i}", skill?.skillPose), ($"dash index: {i}", skill?.dash), ($"skill index: {i}", skill?.skill), ($"goHome index: {i}", skill?.goHome),
            }),
            .. (set.buff?.buffMotions ?? []).Select(static motion => ($"buff: {motion.function}", motion.clip)),
        ];
        return all.Where(static motion => motion.Clip is not null);
    }
}
