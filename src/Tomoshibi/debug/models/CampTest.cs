/*
 * Builds a camp scene whose camera looks at a fire, with up to five units placed in an arc round
 * it. On start it asks for the map's asset bundle, and the answer runs Load3DScene, which adds the
 * map beside this scene. The units don't wait for the map: they are created at once, on the place
 * nodes that Build worked out and gave to HomeMapUnits.
 */
namespace Tomoshibi;

/// <summary>The camp as a place in 3D, with the first party round its fire.</summary>
public sealed class CampTest : Component
{
    public const string SceneName = "test_camp";

    /// <summary>The forest where the company rests.</summary>
    const int Map = 1;

    /// <summary>
    /// The radius of the arc on which the units stand.
    /// </summary>
    const float FromFire = 1.7f;
    static readonly Vector3 s_fire = new(-1.9f, 0, 7.4f);
    static readonly Vector3 s_eye = new(-1.9f, 2.1f, 1.2f);

    // Degrees round the fire. Nobody hides it, or stands behind its flames.
    static readonly float[] s_places = [-100, -52, -27, 50, 100];

    /// <summary>
    /// Needs the map as entry 0 of its scene data, since Load3DScene loads by that index.
    /// </summary>
    public SceneController _Scenes = null!;
    public UnitModelManager _Units = null!;

    /// <summary>Brings the place beside this scene, unless it is there.</summary>
    public void Load3DViewScene() =>
        AssetBundleController.LoadLevel(ResourceNames.MapScene(Map).ToLowerInvariant(), scene => scene is null ? null : Load3DScene());

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        Player.Debug_OfflineSetup();
        Load3DViewScene();

        var party = UnitManager.GetUnitTeamList(PartyType.Quest_1);
        // An empty party is replaced by the units that the player owns, so the camp still has
        // people.
        if (party.Count == 0) party = [.. Player.units!];
        // Zip ends with the shorter side: units beyond the fifth are left out, and with fewer
        // units some places stay empty.
        foreach (var (place, unit) in HomeMapUnits.Instance!.HomeUnits.Zip(party))
            _Units.CreateUnitObject(null, "", AvatarChangeMenuView.GetUnitModelData(unit), place);
    }

    protected override void OnDestroyed() => Surroundings.Reset();

    IEnumerator Load3DScene()
    {
        // The overlap check is asked for, and without a load to follow there is nothing to wait
        // for or to finish.
        if (_Scenes.SceneLoad(0, isAddScene: true, isOverlapCheck: true) is not { } loading) yield break;

        // Activation is allowed before the wait, and the load is reported as finished after it;
        // keep this order.
        loading.AllowActivation = true;
        yield return loading.Done;
        SceneController.IsAsyncSceneLoadFinish(loading);
    }

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        Artwork.Open("Interface");
        var test = new CampTest { _Scenes = new() { _SceneData = [new() { SceneName = ResourceNames.MapScene(Map) }] }, _Units = new() };
        // Angle 0 lies straight behind the fire as seen from the eye, and positive angles go to
        // the right. For 50 the offset is (1.30, 0, 1.09), which puts the place near (-0.60, 0,
        // 8.49). Adding 180 to the angle turns the unit towards the fire.
        Node[] places = Array.ConvertAll(s_places, static angle =>
        {
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            return new Node("Place") { LocalPosition = s_fire + new Vector3(sin, 0, cos) * FromFire, LocalEulerAngles = new(0, angle + 180, 0) };
        });
        var people = new Node("People") { Components = { test._Units, new HomeMapUnits { _HomeUnits = places } } };
        // HomeMapUnits merely refers to the places; they join the scene as children of this node.
        foreach (var place in places) people.Children.Add(place);
        // The eye aims one unit above the foot of the fire, so it looks slightly down from its
        // height of 2.1.
        return
        [
            JsonRpcErrorPolicy.CreateNode(),
            SoundManager.Build(),
            new Node("Units") { Components = { UnitTemplates.CreateFactory() } },
            new Node("Scenes") { Components = { test._Scenes } },
            people,
            new Node("Eye")
            {
                Tag = "MainCamera",
                LocalPosition = s_eye,
                LocalRotation = Maths.LookRotation(s_fire + Vector3.UnitY - s_eye, Vector3.UnitY, Quaternion.Identity),
                Components = { new Camera { LayerMask = ~LayerSettings.UI_Mask, Clear = ClearMode.Sky, FieldOfView = 36 } },
            },
            .. SceneFrame.Around(test, ToolTemplate.WayBack()),
        ];
    }
}
