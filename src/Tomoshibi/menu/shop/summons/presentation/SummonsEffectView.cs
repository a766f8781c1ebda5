namespace Tomoshibi;

/// <summary>
/// Presents a summons in three scenes, each of which tells a little more: a lantern and its ring, the lights over the town, and
/// then one thing after the other. Taps hurry it.
/// </summary>
public sealed class SummonsEffectView : Component
{
    /// <summary>The template, in the content bundle of the same name.</summary>
    public const string AssetName = "PrefabSummonsEffect";

    public Node _Anchor = null!;

    /// <summary>Loads the figures ahead.</summary>
    public UnitModelManager _ModelManager = null!;

    public SummonsSceneEffect _EffectScene = null!;
    public SummonsSceneLineup _LineupScene = null!;
    public SummonsSceneResult _ResultScene = null!;
    public SummonsEffectElement _EF_Ball = null!;
    public SummonsEffectElement _EF_Magic = null!;

    /// <summary>Between two scenes the screen is white for a moment.</summary>
    public TweenAlpha _Flash = null!;

    List<SummonsReward> _GachaResult = [];
    Node? _MessageReceiver;
    string _OnAnimationEndCB = "";

    public SummonsScene? ThisScene { get; private set; }

    /// <summary>The best of what is coming, as its first lights hint at it.</summary>
    public static int GetPresentationRarity(List<SummonsReward> rewards) => rewards.Select(static reward => reward.type_id switch
    {
        RewardType.Memoria or RewardType.Item or RewardType.Unit => SummonsSceneLineup.GetLineupRarity(reward),
        _ => 1,
    }).Append(1).Max();

    public void Initialize()
    {
        _Anchor.Active = false;
        _EffectScene.Initialize();
        _LineupScene.Initialize();
        _ResultScene.Initialize();
    }

    /// <summary>All figures are loaded side by side.</summary>
    public void PreloadSummonsNewAsset(List<SummonsReward> rewards, Action onComplete)
    {
        var people = rewards.Where(static reward => reward.type_id == RewardType.Unit).Select(static reward => reward.target_id).Distinct()
            .Select(UnitManager.MakeDummyUnit).OfType<Unit>();
        var loads = new CoroutineSequence(this).OnCompleted(onComplete);
        foreach (var unit in people) loads.Insert(0, _ModelManager.PreloadLocalUnit(AvatarChangeMenuView.GetUnitModelData(unit)));
        loads.Play();
    }

    /// <param name="endMethod">Handler of the receiver that is called when it is over.</param>
    public void EffectStart(List<SummonsReward> rewards, Node receiver, string endMethod)
    {
        if (rewards.Count == 0) return;

        (_GachaResult, _MessageReceiver, _OnAnimationEndCB) = (rewards, receiver, endMethod);
        var rarity = GetPresentationRarity(rewards);
        _EF_Ball.SetRandomEffect(EffectProbType.Low, rarity);
        _EF_Magic.SetRandomEffect(EffectProbType.Middle, rarity, _EF_Ball.ResultEffectRarity);
        ChangeScene(_EffectScene);
        _EF_Ball.StartEffect();
        _EF_Magic.StartEffect();
        _Anchor.Active = true;
    }

    public void OnTapScreen()
    {
        Log.Info("OnTapScreen");
        if (ThisScene is null) return;

        if (ThisScene == _EffectScene) ChangeScene(_LineupScene);
        else if (ThisScene == _LineupScene) ChangeScene(_ResultScene);
        else if (_ResultScene.IsSceneEnd) TellEnd();
        else _ResultScene.OnTapScreen();
    }

    public void ChangeScene(SummonsScene scene)
    {
        // The first one comes out of the dark.
        if (ThisScene is not null)
        {
            _Flash.JumpToStart();
            _Flash.PlayForward();
        }

        ThisScene = scene;
        foreach (var other in (ReadOnlySpan<SummonsScene>)[_EffectScene, _LineupScene, _ResultScene]) other.Node.Active = other == scene;
        scene.EffectStart(_GachaResult);
    }

    protected override void OnFrame()
    {
        if (ThisScene is not { IsSceneEnd: true }) return;

        if (ThisScene == _EffectScene) ChangeScene(_LineupScene);
        else if (ThisScene == _LineupScene) ChangeScene(_ResultScene);
        else TellEnd();
    }

    // Said again in each frame until the presentation is taken away.
    void TellEnd()
    {
        if (_MessageReceiver.Alive()) _MessageReceiver.Call(_OnAnimationEndCB);
    }
}
