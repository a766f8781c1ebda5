/*
 * Checks how a summons is presented: the colours of its lights, the rarity that decides the first
 * of them, and which rewards get a card. The first tests call static functions with plain values,
 * while the others build scenes from nodes, start them with EffectStart or StartEffect, and move
 * them on with Frames and taps. xUnit makes a new instance for each case, so the constructor
 * starts the runtime and sets the master rows anew, and Dispose stops it again. Time passes only
 * through Frames here, so the waits between taps are part of what is checked.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>What the presentation of a summons gives away, and when.</summary>
public sealed class SummonsPresentationTests : IDisposable
{
    public SummonsPresentationTests()
    {
        Runtime.Start();
        GameParts.Register();
        // Unit 11 and equipment 20 are the rows behind the two rewards of the test that plays a
        // whole summons, which expects their names on the cards.
        TestRules.Set(new()
        {
            mst_units = [new() { id = 11, unitSeriesId = 10, rarity = 3, name = "鈴" }],
            mst_equipments = [new() { id = 20, equipmentSeriesId = 20, rarity = 5, name = "約束" }],
        });
    }

    public void Dispose() => Runtime.Stop();

    /// <summary>
    /// With the Low table and rarity 4, a roll of 29 still gives UC and 30 gives R, so the bound
    /// belongs to the higher colour. A high roll can't lift a thing above its rarity: High with 99
    /// stays at C for rarity 1.
    /// </summary>
    [Theory]
    [InlineData(EffectProbType.Low, 4, 29, EffectRarity.UC)]
    [InlineData(EffectProbType.Low, 4, 30, EffectRarity.R)]
    [InlineData(EffectProbType.Low, 4, 99, EffectRarity.SR)]
    [InlineData(EffectProbType.High, 1, 99, EffectRarity.C)]
    [InlineData(EffectProbType.Fix, 7, 0, EffectRarity.SR)] // cards can be rarer than the table
    [InlineData(EffectProbType.None, 4, 99, EffectRarity.C)]
    public void ColoursHintAtTheRarity(EffectProbType table, int rarity, int roll, EffectRarity colour) =>
        Assert.Equal(colour, SummonsEffectElement.GetProbTable(table, rarity, roll));

    [Fact]
    public void TheBestThingColoursTheFirstLights()
    {
        // The type counts as well as the rarity: a unit of rarity 3 yields 4, a memoria of rarity
        // 3 yields 3, and gold yields 1 even with rarity 5.
        Assert.Equal(4, SummonsEffectView.GetPresentationRarity([Of(RewardType.Unit, 3), Of(RewardType.Memoria, 2)]));
        Assert.Equal(3, SummonsEffectView.GetPresentationRarity([Of(RewardType.Memoria, 3), Of(RewardType.Item, 2)]));
        Assert.Equal(1, SummonsEffectView.GetPresentationRarity([Of(RewardType.Gold, 5)]));
    }

    [Fact]
    public void WhatIsNeitherNewNorRareCanBePassedOver()
    {
        // Nothing but the last is new. The memoria of rarity 4 and the unit of rarity 2 are left
        // out, but the item at index 2 is still shown, so the walk is index 2, then 3.
        List<SummonsReward> rewards = [Of(RewardType.Memoria, 4), Of(RewardType.Unit, 2), Of(RewardType.Item, 3), Of(RewardType.Memoria, 1, isNew: true)];
        var scene = new Node("Results").Add(new SummonsSceneResult
        {
            _IsNewOnly = true,
            _Step1 = new Node("Burst").Add(new SummonsResultSceneStep1
            {
                _MainCamera = new(), _Roll = Light(), _Effect = Light(), _Shape = new() { _Icon = new UINode("Shape").Add(new UISA.Icon()) },
            }),
            _Step2 = new Node("Card").Add(new SummonsResultSceneStep2()),
        });
        scene.EffectStart(rewards);
        Assert.Same(rewards[2], scene.ActiveReward);
        scene.OnTapScreen();
        scene.OnTapScreen(); // a double tap on the light doesn't skip the card, too
        Assert.Same(rewards[2], scene.ActiveReward);
        // The first tap went from the light to the card, and the second was ignored. After 0.4
        // seconds the card takes a tap again and gives way to the next reward.
        Frames.Run(0.4);
        scene.OnTapScreen();
        Assert.Same(rewards[3], scene.ActiveReward);
        scene.OnTapScreen();
        Frames.Run(0.4);
        scene.OnTapScreen();
        Assert.True(scene.IsSceneEnd);
        // The same scene can be started again after its end, and has to begin at the first shown
        // reward rather than stay finished.
        scene.EffectStart(rewards);
        Assert.Same(rewards[2], scene.ActiveReward);

        static SummonsEffectElement Light() => new Node("Light").Add(new SummonsEffectElement());
    }

    [Fact]
    public void ItPlaysByItselfUpToTheFirstCardAndTapsLeadThroughTheRest()
    {
        // The stage is made into bundle data and read back before it is copied, so the view runs
        // on what survives that trip and not on the nodes as first built.
        var template = Bundle.ReadOne<Node>(SummonsStage.Name, SummonsStage.Make())!;
        var page = new Node("Page").Add(new Receiver());
        var view = template.Copy(new UINode("Canvas").Add(new Canvas()).Node).Get<SummonsEffectView>()!;
        view.Initialize();
        var rewards = SummonsReward.ToRewardList(
        [
            new() { id = 1, mst_id = 11, reward_type = RewardType.Unit, amount = 1, is_new = 1 },
            new() { id = 2, mst_id = 20, reward_type = RewardType.Memoria, amount = 1 },
        ]);
        // The page is told of the end through its node and the name of a method, so Receiver.OnEnd
        // has to remain a handler under that name.
        view.EffectStart(rewards, page.Node, nameof(Receiver.OnEnd));
        Assert.Equal((view._EffectScene, false), (view.ThisScene, view._Flash.IsPlaying));
        // No tap is made in these three waits: the lights, the lineup and the burst of the first
        // result have to follow each other by themselves.
        Frames.Until(() => view.ThisScene == view._LineupScene);
        Frames.Until(() => view._LineupScene.RollItems.All(static light => light.Node.Active));
        Frames.Until(() => view._ResultScene._Step2.Instance is not null);
        view.OnTapScreen(); // too late for the light, too early for the card
        Assert.Equal("鈴", view._ResultScene._Step2.Instance!._Name!.Value);

        Frames.Run(0.6);
        // The first tap leaves the card of the unit, the second cuts short the light of the
        // equipment, so its card is there without waiting.
        view.OnTapScreen();
        view.OnTapScreen();
        Assert.Equal("約束", view._ResultScene._Step2.Instance!._Name!.Value);
        Frames.Run(0.4);
        // Inactive pictures are left out of the count, so the five stars are the ones shown for
        // rarity 5.
        Assert.Equal(5, view._ResultScene.Node.GetAllInChildren<Image>(includeInactive: false).Count(static picture => picture.Name == "NameStar"));
        Assert.False(page.IsTold);
        view.OnTapScreen();
        Frames.Run(0.1);
        Assert.True(page.IsTold);
    }

    /// <summary>The lights sound when they are shown, so no thing may show the light of the one before.</summary>
    [Fact]
    public void EachThingBurstsInItsOwnLightAlone()
    {
        var common = new Flash();
        var step = new Node("Burst").Add(new SummonsResultSceneStep1
        {
            _MainCamera = new(), _Roll = new Node("Roll").Add(new SummonsEffectElement()),
            _Effect = new Node("Effect").Add(new SummonsEffectElement()), _Shape = new() { _Icon = new UINode("Shape").Add(new UISA.Icon()) },
        });
        // The light for rarity 1 starts inactive, so putting it into the tree doesn't count as
        // being shown. The count rises only when the step switches it on.
        step._Effect._EffectRarity1 = new Node("Common") { Active = false, Components = { common } };
        step._Effect.Node.SetParent(step.Node);
        step._Effect._EffectRarity1.SetParent(step._Effect.Node);
        foreach (var rarity in (ReadOnlySpan<int>)[1, 4])
        {
            // Only effect_rarity differs between the rounds. If the light of rarity 1 stayed
            // switched on after Stop, starting the step for rarity 4 would show it a second time
            // and the count would be 2.
            step.StartEffect(new() { roll_rarity = 1, effect_rarity = rarity });
            Frames.Run(0.1);
            step.Stop();
        }

        Assert.Equal(1, common.Count);
    }

    static SummonsReward Of(RewardType type, int rarity, bool isNew = false) => new() { type_id = type, rarity = rarity, new_flag = isNew };

    sealed class Flash : Component
    {
        public int Count { get; private set; }

        protected override void OnShown() => Count++;
    }

    sealed class Receiver : Component
    {
        public bool IsTold { get; private set; }

        [Handler]
        public void OnEnd() => IsTold = true;
    }
}
