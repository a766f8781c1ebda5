namespace Tomoshibi;

/// <summary>The card of a drawn thing: a person who joins, a piece of one who is here already, or a memoria.</summary>
public sealed class SummonsResultReward : Component
{
    const int PieceMessage = 10005;

    /// <summary>What the server gives for a person who comes again.</summary>
    const int PiecesShown = 10;

    const float StarDelay = 0.2f;

    /// <summary>The person's job.</summary>
    public Text? _Tag;

    public Text? _Name;

    /// <summary>How the name is read.</summary>
    public Text? _Ruby;

    public Text? _Message;
    public Node? _New;
    public UnitUpperBodyIcon? _UpperBodyIcon;

    /// <summary>Brings the upper body in.</summary>
    public TweenAlpha? _UpperBodyFade;

    /// <summary>The person as a figure.</summary>
    public FigurePicture? _Figure;

    /// <summary>The rarity.</summary>
    public SummonsEffectElement? _Star;

    /// <summary>The star that only the rarest cards have.</summary>
    public Node? _LastStar;

    public CommonIcon? _PieceIcon;

    public MemoriaLargeIcon? _MemoriaIcon;

    public SimpleSoundPlayer? _Voice;

    /// <summary>The master id of the first form of the person whom a reward is about; 0 for nobody.</summary>
    public static int GetPerson(SummonsReward reward) => SeriesOf(reward) is > 0 and var series ? series + 1 : 0;

    public void Init(SummonsReward reward)
    {
        Node.Active = true;
        _Star?.SetFixEffect(reward.rarity);
        if (_LastStar.Alive()) _LastStar.Active = reward.rarity > (int)EffectRarity.Max;
        StartRoutine(ShowStars());
        if (_Name.Alive()) _Name.Value = reward.GetName();
        if (_New.Alive()) _New.Active = reward.type_id == RewardType.Unit || reward is { type_id: RewardType.Memoria, new_flag: true };

        if (reward.type_id == RewardType.Item) ShowPiece(reward);
        else if (reward.type_id == RewardType.Unit) ShowFigure(reward.target_id);
        else if (reward.type_id == RewardType.Memoria) _MemoriaIcon?.LoadMemoriaIcon(MemoriaManager.MakeDummyMemoria(reward.target_id));
        ShowPerson(SeriesOf(reward));
    }

    static int SeriesOf(SummonsReward reward) => reward.type_id switch
    {
        RewardType.Item => MstItem.instance.Search(reward.target_id) is { subType: ItemSubType.SoulPiece } piece ? piece.param : 0,
        RewardType.Unit => UnitManager.GetSeriesID(reward.target_id),
        _ => 0,
    };

    IEnumerator ShowStars()
    {
        yield return Wait.Seconds(StarDelay);
        _Star?.StartEffect();
    }

    void ShowPiece(SummonsReward reward)
    {
        if (_Message.Alive()) _Message.Value = MstMessageManager.GetMessage(PieceMessage);
        if (_PieceIcon.Alive())
            _PieceIcon.SetItemData(new RewardData { reward_type = RewardType.Item, mst_id = reward.target_id, amount = PiecesShown }, 0);
    }

    void ShowFigure(int unit)
    {
        Speak(unit, UnitVoiceCategoryType.FirstSummon);
        if (!_Figure.Alive() || UnitManager.MakeDummyUnit(unit) is not { } person) return;

        _Figure.Manager.CreateOnlyUnit(
            AvatarChangeMenuView.GetUnitModelData(person), UnitMotionType.EmoCelebration, autoIdle: true,
            onComplete: _ => Speak(unit, UnitVoiceCategoryType.CountFirstSummon));
    }

    void Speak(int unit, UnitVoiceCategoryType type)
    {
        if (_Voice.Alive()) UnitVoiceManager.PlayVoiceRandom(_Voice, unit, type, null);
    }

    void ShowPerson(int series)
    {
        if (series < 1) return;

        if (_Tag.Alive()) _Tag.Value = MstJob.instance.Search(MstUnit.instance.Search(series + 1)?.jobId1 ?? 0)?.name ?? "";
        if (_Ruby.Alive()) _Ruby.Value = MstUnitText.instance.Search(series)?.ruby ?? "";
        _UpperBodyIcon?.LoadIcon(series + 1);
        _UpperBodyFade?.JumpToStart();
        _UpperBodyFade?.PlayForward();
    }
}
