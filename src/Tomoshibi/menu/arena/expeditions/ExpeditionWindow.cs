namespace Tomoshibi;

/// <summary>
/// A window on those who are away: one after the other they pass through the landscape, or practise in it. It follows the
/// expedition by itself, wherever it stands.
/// </summary>
public sealed class ExpeditionWindow : Component
{
    const float PixelsPerUnit = 1.2f;
    const int LastMap = 4;
    const float FadeInTime = 0.5f;
    const float FadeOutTime = 0.25f;

    public Text PlaceLabel = null!;
    public Text TimeLabel = null!;

    /// <summary>Says that the time is the one since they left.</summary>
    public Node TimeSign = null!;

    public RawImage Picture = null!;
    public FadeFilter Fade = null!;

    /// <summary>Holds the picture, and the dark over it.</summary>
    public Node View = null!;

    /// <summary>Plays what those who come into view say; without it they are silent.</summary>
    public SimpleSoundPlayer? Voice;

    ExpeditionUnitController? _stage;
    ExpeditionStatusType? _shown;
    int _shownSecond;
    MstExpedition.Param? _destination;
    Unit? _unit;
    bool _isDone;

    /// <summary>The next person who comes into view says nothing: the leader has just said goodbye.</summary>
    public bool IsFirstVoice { get; set; }

    bool IsTraining => _destination is { type: ExpeditionType.Exp };

    ExpeditionUnitController Stage
    {
        get
        {
            if (_stage.Alive()) return _stage;

            var size = Picture.UINode.Size * PixelsPerUnit;
            var picture = new RenderTexture((int)size.X, (int)size.Y) { Name = "Expedition" };
            Picture.Texture = picture;
            _stage = ExpeditionUnitController.Build(picture);
            _stage.OnDestinationArrival = () => Fade.FadeOut(NextView, FadeOutTime);
            return _stage;
        }
    }

    /// <summary>The rare sight of a destination has a map of its own.</summary>
    public static string NameOf(MstExpedition.Param row)
    {
        var map = row.mapId > 3 ? LastMap : row.mapId;
        return row.IsRare ? ResourceNames.ExpeditionRareMaps(map) : ResourceNames.ExpeditionMaps(map);
    }

    protected override void OnShown()
    {
        if (_stage.Alive()) _stage.Node.Active = true;
    }

    protected override void OnFrame()
    {
        if (ExpeditionManager.Instance is not { } manager) return;

        var hasChanged = _shown != manager.ExpdStatus;
        if (hasChanged) Follow(manager);
        if (hasChanged || _shownSecond != manager.ElapsedSec) (_shownSecond, TimeLabel.Value) = (manager.ElapsedSec, manager.ElapsedTime);
    }

    protected override void OnHidden()
    {
        if (_stage.Alive()) _stage.Node.Active = false;
    }

    protected override void OnDestroyed() => CloseStage();

    void Follow(ExpeditionManager manager)
    {
        _shown = manager.ExpdStatus;
        TimeSign.Active = _shown == ExpeditionStatusType.Doing;
        if (manager.IsInExpedition) Initialize(manager.SelectExpeditionMstId, _shown == ExpeditionStatusType.Done);
        else Empty();
    }

    /// <param name="done">They are back: the leader stands there and is glad.</param>
    void Initialize(int mstExpeditionId, bool done)
    {
        (_destination, _isDone, _unit) = (MstExpedition.instance.Search(mstExpeditionId), done, null);
        if (_destination is not { } destination) return;

        PlaceLabel.Value = destination.name;
        var map = NameOf(destination);
        AssetBundleController.LoadAsset<Node>(map.ToLowerInvariant(), map, landscape =>
        {
            // Meanwhile the party may have come back, or the player may have left.
            if (!this.Alive() || _destination != destination || landscape is null) return;

            Stage.SetMap(landscape);
            NextView();
        });
    }

    void Empty()
    {
        PlaceLabel.Value = "探索中のキャラはいません";
        (_destination, _unit) = (null, null);
        View.Active = false;
        CloseStage();
    }

    void CloseStage()
    {
        _stage?.Node.Destroy();
        _stage = null;
        Picture.Texture.Destroy();
    }

    void NextView()
    {
        var party = UnitManager.GetUnitTeamList(PartyType.Expedition);
        if (_destination is null || party.Count == 0) return;

        var others = party.FindAll(unit => unit.mst_id != _unit?.mst_id);
        if (others.Count == 0) others = party;
        _unit = _isDone ? party[0] : others[Random.Shared.Next(others.Count)];
        Stage.Manager.CreateOnlyUnit(AvatarChangeMenuView.GetUnitModelData(_unit), UnitMotionType.Idle, autoIdle: false, onComplete: OnCompleteModelLoadCB);
        if (Voice.Alive() && !_isDone && !IsFirstVoice)
            UnitVoiceManager.PlayVoiceRandom(Voice, _unit.mst_id,
                IsTraining ? UnitVoiceCategoryType.ExpeditionTraining : UnitVoiceCategoryType.ExpeditionSearch, null);
        IsFirstVoice = false;
    }

    void OnCompleteModelLoadCB(UnitControllerPose model)
    {
        if (!this.Alive() || !_stage.Alive()) return;

        if (_isDone) _stage.Return(model);
        else if (IsTraining) _stage.Train(model);
        else _stage.MoveStart(model);
        View.Active = true;
        Fade.FadeIn(FadeInTime);
    }

    /// <summary>It fills whatever frame it is put into.</summary>
    /// <param name="edge">How far its texts keep from the frame.</param>
    public static ExpeditionWindow Build(float edge = 8)
    {
        var picture = new UINode("Journey").Add(new RawImage { RaycastTarget = false }).Filling();
        var dark = new UINode("Dark").Add(new Image { Color = Color.Black, RaycastTarget = false }).Filling();
        var fade = dark.Node.Add(new FadeFilter { _Filter = dark });
        var view = new UINode("View").Add(new CanvasGroup()).Filling().With(picture, dark);
        view.Node.Active = false;
        var sign = Theme.Caption("経過", Theme.SmallText).Sized(0, 26);
        var window = new ExpeditionWindow
        {
            Picture = picture, Fade = fade, View = view.Node, TimeSign = sign.Node,
            PlaceLabel = Theme.Caption("", Theme.SmallText, alignment: Alignment.Left).Sized(400, 26).At(Point.BottomLeft, edge, edge + 18),
            TimeLabel = Theme.Caption("", Theme.ButtonText, Theme.Gold).Sized(0, 26),
        };
        window.TimeLabel.Bold = true;
        var time = new UINode("Time").Add(new HorizontalLayout { Spacing = 8, ControlsWidth = true, ChildAlignment = Alignment.Left })
            .Sized(400, 26).At(Point.BottomLeft, edge, edge - 6).With(sign, window.TimeLabel);
        // A dark ground behind place and time. The picture's sides fade out, so they lie outside the frame.
        var dusk = Theme.Picture("Dusk").Filling(-600, 0, -600, 0);
        dusk.UINode.AnchorMax = new(1, 0.4f);
        var foot = new UINode("Foot").Add(new RectMask()).Filling().With(dusk);
        return new UINode("ExpeditionWindow").Add(window).With(view, foot, window.PlaceLabel, time);
    }
}
