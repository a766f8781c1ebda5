/*
 * Shows one reward at a time as a card copied from the template for its type, with a light or
 * effect behind units and memoria. SummonsSceneResult calls Release at each change of step, then
 * StartEffect when the card is due. Both destroy the copy held in _Instance, so one card is gone
 * before the next is made.
 */
namespace Tomoshibi;

/// <summary>The second step of a reveal: a card for what has come.</summary>
public sealed class SummonsResultSceneStep2 : Component
{
    /// <summary>The light behind people, by their rarity.</summary>
    public SummonsEffectElement? _UnitEffect;

    public Node? _MemoriaEffect;

    // The cards to copy.
    public SummonsResultReward? _PrefabUnitReward;
    public SummonsResultReward? _PrefabUnitPiece;
    public SummonsResultReward? _PrefabMemoria;

    SummonsResultReward? _Instance;

    /// <summary>The card that is shown.</summary>
    public SummonsResultReward? Instance => _Instance.OrNull();

    public void StartEffect(SummonsReward reward)
    {
        Log.Info($"StartEffect type = {reward.type_id} / id = {reward.target_id}");
        Node.Active = true;
        _Instance?.Node.Destroy();
        _Instance = null;
        _UnitEffect?.Initialize();
        if (_MemoriaEffect.Alive()) _MemoriaEffect.Active = false;
        foreach (var card in (ReadOnlySpan<SummonsResultReward?>)[_PrefabUnitReward, _PrefabUnitPiece, _PrefabMemoria])
            if (card.Alive()) card.Node.Active = false;

        // A reward of another type gets no card, and Instance stays null.
        switch (reward.type_id)
        {
            case RewardType.Item:
                Show(_PrefabUnitPiece, reward);
                break;
            case RewardType.Unit:
                Show(_PrefabUnitReward, reward);
                // The rarity has to be fixed before the light starts on the next line.
                _UnitEffect?.SetFixEffect(reward.rarity);
                _UnitEffect?.StartEffect();
                break;
            case RewardType.Memoria:
                Show(_PrefabMemoria, reward);
                if (_MemoriaEffect.Alive()) _MemoriaEffect.Active = true;
                break;
        }
    }

    public void Release()
    {
        _Instance?.Node.Destroy();
        _Instance = null;
        Node.Active = false;
    }

    void Show(SummonsResultReward? card, SummonsReward reward)
    {
        // Without a template the step goes on with no card; StartEffect has already cleared
        // _Instance.
        if (!card.Alive()) return;

        _Instance = card.Node.Copy(Node).Get<SummonsResultReward>()!;
        _Instance.Init(reward);
    }
}
