/*
 * Lays out one light per reward, then starts them in order by the clock. EffectStart clears what
 * was left, copies a template to each place and writes the rolled colour and the reveal rarity
 * back into the rewards. OnFrame then moves _Index through _RollItems and starts each light once
 * its startTime has passed since _Time. A single reward has its own root, template and place.
 */
namespace Tomoshibi;

/// <summary>The night over the town, into which a light rises for each drawn thing.</summary>
public sealed class SummonsSceneLineup : SummonsScene
{
    public Node _DomeNight = null!;

    // For a single light, and for several.
    public Node _RollRoot1 = null!;
    public Node _RollRoot10 = null!;
    public Node _EffectRoot1 = null!;
    public Node _EffectRoot10 = null!;
    public SummonsRollElement _DummyRollItem1 = null!;
    public SummonsRollElement _DummyRollItem10 = null!;
    public AnimationInfo _RollData1 = new();
    /// <summary>
    /// Needs at least one entry before several lights are placed, as PlaceOf falls back on the last
    /// one. Start times should ascend, because a light waits for those before it.
    /// </summary>
    public List<AnimationInfo> _RollData10 = [];

    readonly List<SummonsRollElement> _RollItems = [];
    int _Index;
    double _Time;

    public IReadOnlyList<SummonsRollElement> RollItems => _RollItems;

    /// <summary>People and items of the upper half shine like the rarest.</summary>
    public static int GetLineupRarity(SummonsReward reward) =>
        reward is { type_id: RewardType.Item or RewardType.Unit, rarity: >= 3 } ? 4 : reward.rarity;

    public override void Initialize()
    {
        (_Index, _Time) = (0, 0);
        foreach (var part in (ReadOnlySpan<Node>)[_RollRoot1, _RollRoot10, _EffectRoot1, _EffectRoot10, _DummyRollItem1.Node, _DummyRollItem10.Node, _DomeNight])
            part.Active = false;
        Release();
    }

    public override void Release()
    {
        foreach (var light in _RollItems) light.Node.Destroy();
        _RollItems.Clear();
    }

    public override void EffectStart(List<SummonsReward> rewards)
    {
        // Hides both sets and destroys the old lights, so that only the matching roots are shown
        // again below.
        Initialize();
        var isSingle = rewards.Count == 1;
        var (root, effects) = isSingle ? (_RollRoot1, _EffectRoot1) : (_RollRoot10, _EffectRoot10);
        for (var i = 0; i < rewards.Count; i++)
        {
            var light = Copy(isSingle ? _DummyRollItem1 : _DummyRollItem10, root, PlaceOf(i, isSingle).pos);
            // A unit of rarity 3 counts as 4 here, while a memoria of rarity 3 stays 3. The
            // reward's own rarity is not changed.
            var rarity = GetLineupRarity(rewards[i]);
            // Comes before RollRarity is read, which takes its value from the light's result.
            light.SetRandomEffect(EffectProbType.High, rarity);
            (rewards[i].roll_rarity, rewards[i].effect_rarity) = (light.RollRarity, rarity);
            _RollItems.Add(light);
        }

        root.Active = effects.Active = _DomeNight.Active = Node.Active = true;
        _Time = Time.Now;
    }

    protected override void OnFrame()
    {
        // At most one light starts per frame. With 12 rewards and 10 places, the last two share
        // the tenth start time and rise in the frames after it.
        if (_Index >= _RollItems.Count || Time.Now - _Time < PlaceOf(_Index, _RollItems.Count == 1).startTime) return;

        _RollItems[_Index++].StartEffect();
    }

    static SummonsRollElement Copy(SummonsRollElement template, Node root, Vector2 place)
    {
        var copy = template.Node.Copy(root);
        (copy.LocalScale, copy.LocalPosition, copy.Active) = (Vector3.One, new(place, 0), false);
        return copy.Get<SummonsRollElement>()!;
    }

    // More things than places: the last ones share theirs.
    AnimationInfo PlaceOf(int index, bool isSingle) => isSingle ? _RollData1 : _RollData10[Math.Min(index, _RollData10.Count - 1)];
}
