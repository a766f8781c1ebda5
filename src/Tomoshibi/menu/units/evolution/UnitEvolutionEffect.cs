/*
 * Bridges the evolution page and its result page with a full-screen scene. Open creates the scene,
 * hands it the unit as it was, the reward and the page, and then starts Play. Play works through
 * its steps in order: old figure, lights, new figure, flash, fade to dark. It then passes the same
 * three values on to UnitEvolutionResult and destroys its own node. A tap sets a flag that the
 * timed pauses read, so it shortens the scene but does not leave it directly.
 */
namespace Tomoshibi;

/// <summary>The unit stands in the light that gives it its new form. A tap leads on to the result.</summary>
public sealed class UnitEvolutionEffect : Component
{
    const string PrefabName = "PrefabUnitEvolutionEffect03";

    public FigurePicture _Figure = null!;

    /// <summary>All that is seen, once the figure is there.</summary>
    public Node _Root = null!;

    public Node _Flash = null!;
    public SimpleSoundPlayer _SE = null!;

    Unit _TargetUnit = null!;
    GachaReward? _Reward;
    UnitEvolutionMenuView _ParentView = null!;
    bool _isSkipped;

    /// <param name="unit">As it was before.</param>
    public static void Open(Unit unit, GachaReward? reward, UnitEvolutionMenuView parent)
    {
        if (PrefabController.OpenResoucesPrefab(PrefabName, PrefabController.DirType.Common, true)?.Get<UnitEvolutionEffect>() is not { } effect) return;

        (effect._TargetUnit, effect._Reward, effect._ParentView) = (unit, reward, parent);
        // Comes after the assignment, because Play reads _TargetUnit in its first step.
        effect.StartRoutine(effect.Play());
    }

    /// <summary>
    /// The flag stays set, so one tap ends the running pause and passes over a later one. The waits
    /// for the figure's picture do not look at it.
    /// </summary>
    public void OnSkip() => _isSkipped = true;

    IEnumerator Play()
    {
        _Figure.Show(_TargetUnit);
        yield return _Figure.WaitForFigure();

        // The lights stay off until the first picture is there, so that their animations do not
        // run unseen behind it.
        _Root.Active = true;
        ScreenMask.instance?.FadeIn(null);
        _SE.Play("SE_SYS_Evolution_Start01", SimpleSoundPlayer.SoundType.SE, null);
        yield return Pause(1.8f);

        // The player has the unit in its new form by now. It appears with the flash.
        if (UnitManager.GetUnitFromSeriesID(UnitManager.GetSeriesID(_TargetUnit.mst_id)) is { } evolved) _Figure.Show(evolved);
        // Waits a second time, now for the new form's picture, so that the flash does not light up
        // the old one.
        yield return _Figure.WaitForFigure();

        _Flash.Active = true;
        _Figure.Celebrate();
        yield return Pause(1.6f);

        ScreenMask.instance?.FadeOut(() =>
        {
            UnitEvolutionResult.Open(_TargetUnit, _Reward, _ParentView);
            ScreenMask.instance?.FadeIn(null);
            Node.Destroy();
        });
    }

    IEnumerator Pause(float seconds)
    {
        // Checks once a frame. With 1.8 seconds it ends at the first frame at or after start +
        // 1.8, and after a skip it ends without waiting a frame.
        for (var end = Time.Now + seconds; Time.Now < end && !_isSkipped;) yield return null;
    }

    [Template("Prefabs/Common/" + PrefabName)]
    static Node Build()
    {
        var effect = new UnitEvolutionEffect { _SE = new() };
        var picture = new UINode("Figure").Add(new RawImage { RaycastTarget = false }).Sized(520, 650).At(Point.Center, 0, 15);
        effect._Figure = picture.Node.Add(new FigurePicture { _Picture = picture, _HasStand = true });
        var flash = GrowthLights.Flash(1900, Color.White);
        effect._Flash = flash.Node;
        // The flash lies within the root but is off by itself. Otherwise it would burst together
        // with the rays, when Play shows the root.
        flash.Node.Active = false;
        var root = new UINode("Root").Add(new CanvasGroup()).Filling().With(
            GrowthLights.Rays(1000, Theme.Flame).At(Point.Center, 0, 40), GrowthLights.Ring(860, Theme.Gold).At(Point.Center, 0, -230),
            GrowthLights.Sparks(40, 620, 560, Theme.Gold).At(Point.Center, 0, -232), flash);
        effect._Root = root.Node;
        root.Node.Active = false;
        var tap = new UINode("Tap").Add(new ButtonInvisibleCollider()).Filling();
        tap.Node.Add(new Button { Transition = SelectableTransition.None }).OnBackKey(GrowthTemplate.PresentationOrder).Clicked.Bind(effect.OnSkip);
        var whole = new UINode(PrefabName).Add(new Canvas { SortingOrder = GrowthTemplate.PresentationOrder }).With(PageTemplate.Place("PlaceKiln"), root, picture, tap);
        whole.Node.Components.Add(effect._SE);
        whole.Node.Components.Add(new Ceremony());
        return whole.Node.Add(effect).Node;
    }
}
