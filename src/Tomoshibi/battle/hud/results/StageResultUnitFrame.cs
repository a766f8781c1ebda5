namespace Tomoshibi;

/// <summary>The page of the people: how the player, the party and their companion have grown.</summary>
public sealed class StageResultUnitFrame : Component
{
    const int Delay = 10; // fixed steps before the bars move
    const float RestTime = 1.2f; // to look at the end
    const float CardGap = 10;
    const string GetExpSound = "SE_SYS_GetExp01";

    static readonly Color s_absent = new(0.5f, 0.5f, 0.5f);

    public SimpleSoundPlayer _Voice = null!;
    public SimpleSoundPlayer _SE_Exp = null!;
    public Node _Title = null!;
    public Node _ItemRoot = null!;
    public HorizontalLayout _Party = null!;
    public StageResultUnitItem _DummyItem = null!;
    public PlayerExpGauge _PlayerGauge = null!;
    public StageResultSupportCharItem _SupportCharItem = null!;

    readonly List<StageResultUnitItem> _ResultItems = [];
    Node? _CBObj;
    string _CBMethod = "";
    bool _IsPlayerGaugeFinished;
    bool _IsSupportCharGaugeFinished;
    float _Rest;

    /// <param name="methodName">Called on the owner once, a moment after all bars have come to their ends.</param>
    public void Init(GameInfo info, StageResultData result, User? oldUser, Node owner, string methodName)
    {
        (_CBObj, _CBMethod, _Rest) = (owner, methodName, RestTime);
        _PlayerGauge.SetValue(oldUser?.exp ?? 0, result.get_user_exp);
        _PlayerGauge.Invoke(Delay);
        _IsPlayerGaugeFinished = result.get_user_exp < 1;
        ShowUnits(info, result);
        var hasCompanionGrown = ShowCompanion(info);
        if (result.get_user_exp > 0 || hasCompanionGrown) _SE_Exp.Play(GetExpSound, SimpleSoundPlayer.SoundType.SE, null);
    }

    /// <summary>Shows the end at once, without calling the owner back.</summary>
    public void SetForceFinishGaugeAnim()
    {
        _CBObj = null;
        _PlayerGauge.SetForceFinishGaugeAnim();
        foreach (var item in _ResultItems) item.SetForceFinishGaugeAnim();
        _SupportCharItem.SetForceFinishGaugeAnim();
    }

    public void OnPlayerGaugeFinished_CB() => _IsPlayerGaugeFinished = true;

    [Handler]
    public void OnSupportCharGaugeFinished_CB() => _IsSupportCharGaugeFinished = true;

    protected override void OnStarted() => Spread();

    protected override void OnRectChanged() => Spread();

    protected override void OnFrame()
    {
        if (!_CBObj.Alive() || !_IsPlayerGaugeFinished || !_IsSupportCharGaugeFinished) return;
        if (!_ResultItems.TrueForAll(static item => item.IsFinished) || (_Rest -= Time.UnscaledDelta) > 0) return;

        Log.Info($"Callback: {_CBMethod}");
        var owner = _CBObj;
        _CBObj = null;
        owner.Call(_CBMethod, required: true);
    }

    /// <summary>On wide screens the winners stand farther apart, and so do their cards.</summary>
    void Spread()
    {
        var width = _DummyItem.UINode.Size.X;
        _Party.Spacing = (width + CardGap) * MathF.Max(UINode.Size.X / Canvas.DesignWidth, 1) - width;
    }

    void ShowUnits(GameInfo info, StageResultData result)
    {
        _DummyItem.Node.Active = false;
        var firstRisen = 0;
        foreach (var before in info.frontUnits ?? [])
        {
            // A lent unit gains nothing here: it has no row.
            if (before is null || result.Units.Find(unit => unit.id == before.id) is not { } after) continue;

            var item = _DummyItem.Node.Copy(_ItemRoot).Get<StageResultUnitItem>()!;
            item.Node.Active = true;
            item.Init(after, before);
            // The substitute has taken their place in the picture, or nobody.
            if (Battlefield.instance?.GetPlayers().Exists(unit => unit.entryUnit == before && !unit.isDead) == false) item._UnitIcon._Icon.Color = s_absent;
            _ResultItems.Add(item);
            if (firstRisen == 0 && after.level != before.unit_level) firstRisen = before.unit_mst_id;
        }

        if (firstRisen > 0) UnitVoiceManager.PlayVoiceRandom(_Voice, firstRisen, UnitVoiceCategoryType.LevelUp, null);
    }

    /// <returns>Whether it has gained experience.</returns>
    bool ShowCompanion(GameInfo info)
    {
        var (before, after) = CompanionGrowth.Of(info);
        _IsSupportCharGaugeFinished = before is null || after is null || before.exp == after.exp;
        _SupportCharItem.Node.Active = before is not null && after is not null;
        if (before is not null && after is not null)
            _SupportCharItem.Init(after, before, StageManager.GetIsEnabledSupportChara(info.stageId), Node, nameof(OnSupportCharGaugeFinished_CB));
        return !_IsSupportCharGaugeFinished;
    }
}
