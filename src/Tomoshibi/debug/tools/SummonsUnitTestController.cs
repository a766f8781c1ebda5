/*
 * Plays the summons presentation with rewards made up from the master lists. OnStarted loads the
 * view's template and puts a hidden copy on the stage; until that has happened, the start button
 * does nothing. OnPerformanceStart prepares the view, starts it and shows it, and the view reports
 * its end to OnSummonsAnimationEnd by name. Reset is the resting state that both ends of a run go
 * through: view hidden, text shown.
 */
namespace Tomoshibi;

/// <summary>Plays the ceremony of a summons, without one.</summary>
public sealed class SummonsUnitTestController : Component
{
    public const string SceneName = "test_summons";

    const int Single = 1;

    /// <summary>Shown while nothing plays.</summary>
    public Text _PressText = null!;

    /// <summary>Where the presentation plays.</summary>
    public Node _Stage = null!;

    SummonsEffectView? _SummonsView;
    /// <summary>
    /// One more than the drop-down's choice: choice 0 gives 1, a single card, while 1 and 2 give 2
    /// and 3, which both mean ten. The start value 2 must match the choice 1 set in Build.
    /// </summary>
    int _DropdownSelected = 2;

    public void OnDropdownChanged(int choice) => _DropdownSelected = choice + 1;

    public void OnPerformanceStart()
    {
        if (!_SummonsView.Alive()) return;

        // A press in the middle of a run hides the view first, so it is prepared and started anew
        // while hidden and shown after that.
        Reset();
        _SummonsView.Initialize();
        _SummonsView.EffectStart(MakeRewards(), Node, nameof(OnSummonsAnimationEnd));
        _SummonsView.Node.Active = true;
        _PressText.Node.Active = false;
    }

    [Handler]
    public void OnSummonsAnimationEnd()
    {
        Log.Info("***** OnSummonsAnimationEnd *****");
        Reset();
    }

    public void OnButton_TapScreen()
    {
        Log.Info("********** OnButton_TapScreen");
        if (_SummonsView.Alive()) _SummonsView.OnTapScreen();
    }

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        Player.Debug_OfflineSetup();
        AssetBundleController.LoadAsset<Node>(SummonsEffectView.AssetName.ToLowerInvariant(), SummonsEffectView.AssetName, template =>
        {
            // The callback may come after this component is gone, or without a template; in both
            // cases nothing is set up.
            if (!this.Alive() || template is null) return;

            _SummonsView = template.Copy(_Stage).Get<SummonsEffectView>();
            Reset();
            Log.Info("+++++ setup complete");
        });
    }

    void Reset()
    {
        if (_SummonsView.Alive()) _SummonsView.Node.Active = false;
        _PressText.Node.Active = true;
    }

    /// <summary>One card, or ten things of all kinds.</summary>
    List<SummonsReward> MakeRewards()
    {
        // One unit is kept for each series, so the three drawn below differ in series.
        var (cards, items, units) = (MstEquipment.instance.list, MstItem.instance.list, MstUnit.instance.list.DistinctBy(static unit => unit.unitSeriesId).ToList());
        RewardData[] rewards = _DropdownSelected == Single
            ? [Make(RewardType.Memoria, cards[0].id)]
            :
            [
                .. cards.Take(5).Select(static card => Make(RewardType.Memoria, card.id)),
                .. items.Take(2).Select(static item => Make(RewardType.Item, item.id, 10)),
                .. units.Take(3).Select(static unit => Make(RewardType.Unit, unit.id)),
            ];
        // Ten is 5 cards + 2 items + 3 units; a master list that is too short gives fewer, as Take
        // doesn't fill up.
        return SummonsReward.ToRewardList(rewards);
    }

    static RewardData Make(RewardType type, int id, int amount = 1) => new() { reward_type = type, mst_id = id, amount = amount };

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        var test = new SummonsUnitTestController { _PressText = Theme.Caption("「演出」で始まります", Theme.LargeText).Sized(700, 60).At(Point.Center) };
        var stage = new UINode("Stage").Add(new CanvasGroup()).Filling();
        // A clear image fills the screen to catch taps. It comes after the stage but before the
        // button and the drop-down, so these lie above it and can still be pressed.
        var tap = Theme.TapArea(test.OnButton_TapScreen, new UINode("Screen").Add(new Image { Color = Color.Clear }).Filling().UINode).Filling();
        var count = DropdownTemplate.Build(190, "1回", "10回", "10回").At(Point.TopLeft, 16, -90);
        // Set before the handler is bound, so the handler doesn't run for it; _DropdownSelected
        // already holds the matching 2.
        count.Value = 1;
        count.Changed.Bind(test.OnDropdownChanged);
        test._Stage = stage.Node;
        return
        [
            new Node("Units") { Components = { UnitTemplates.CreateFactory() } },
            .. ToolTemplate.Around(test, stage, tap, test._PressText, Theme.Button("演出", test.OnPerformanceStart).Sized(190, 60).At(Point.TopLeft, 16, -160), count),
        ];
    }
}
