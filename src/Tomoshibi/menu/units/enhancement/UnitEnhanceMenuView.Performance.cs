namespace Tomoshibi;

// The quartz fly to the unit, and it grows. A tap shortens what is left.
public sealed partial class UnitEnhanceMenuView
{
    /// <summary>Lies over the page while the unit grows, and takes all taps.</summary>
    public Node _LvUpInputLock = null!;

    /// <summary>What flies from the chosen pieces to the unit; the last of them belongs to the first piece.</summary>
    public Node[] _EnhanceParticles = [];

    public UnitEnhanceEffectItem[] _EnhanceEffectItems = [];

    /// <summary>The light about the unit, with the word for how well it went.</summary>
    public Node _LevelUpEffect = null!;

    /// <summary>One for each type of success.</summary>
    public Node[] _SuccessObjects = [];

    public SimpleSoundPlayer _Voice = null!;
    public SimpleSoundPlayer _SE = null!;
    public SimpleSoundPlayer _SE_Exp = null!;

    IEnumerator EnhancePerformance(int item_num, int success, bool isLevelUp)
    {
        _LvUpInputLock.Active = true;
        _EnhanceUnitWindow.IsSkipped = false;
        for (var i = 0; i < item_num; i++)
        {
            SendToUnit(_EnhanceParticles[^(i + 1)]);
            _EnhanceEffectItems[i].DoEffect();
        }

        yield return Pause(0.5f);
        _SE.Play("SE_SYS_GrowStart01", SimpleSoundPlayer.SoundType.SE, null);
        yield return Pause(1);
        _EnhanceUnitWindow.LevelupPerformance(EndPerformance);
        _SE_Exp.Play("SE_SYS_GetExp01", SimpleSoundPlayer.SoundType.SE, null);
        _Figure.Celebrate();
        LevelUpCallBack(success);
        _SE.Play("SE_SYS_GrowStart02", SimpleSoundPlayer.SoundType.SE, null);
        if (!isLevelUp) yield break;

        Log.Info("LevelUp!");
        UnitVoiceManager.PlayVoiceRandom(_Voice, _EnhanceUnitWindow.TargetUnit.mst_id, UnitVoiceCategoryType.LevelUp, null);
    }

    void SendToUnit(Node particle)
    {
        var piece = (UINode)particle.Parent!;
        var way = piece.ToLocal(_Figure.UINode.ToWorld(new(_Figure.UINode.Rect.Center, 0))) - new Vector3(piece.Rect.Center, 0);
        particle.Get<TweenPosition>()!.To = way;
        particle.Active = true;
    }

    IEnumerator Pause(float seconds)
    {
        for (var end = Time.Now + seconds; Time.Now < end && !_EnhanceUnitWindow.IsSkipped;) yield return null;
    }

    void LevelUpCallBack(int success)
    {
        _LevelUpEffect.Active = true;
        for (var type = 1; type <= _SuccessObjects.Length; type++) _SuccessObjects[type - 1].Active = type == success;
        if (success < 1 || success > _SuccessObjects.Length) return;

        if (PrefabController.OpenResoucesPrefab($"UI_Enhancement_{success:00}", PrefabController.DirType.Effect, true) is { } effect)
            effect.SetParent(_Figure.Node);
    }

    void EndPerformance()
    {
        _LvUpInputLock.Active = _LevelUpEffect.Active = false;
        foreach (var unit in _Figure.Manager.UnitList.Take(1)) unit.PlayRelax(0.2f);
        foreach (var light in _EnhanceParticles.Concat(_SuccessObjects)) light.Active = false;
        foreach (var item in _EnhanceEffectItems) item.ResetEffect();
        Init();
    }
}
