/*
 * Shows two figures facing each other and flies a camera along paths from their skill timelines.
 * Choosing a unit runs Bring, which asks the factory for a figure; its callback stores the figure,
 * has List gather the shots and then starts Fly. Fly calls Take for both sides, which places a
 * fresh copy of the chosen path and hands figure and path to the DebugCamera. Arrays with two
 * entries share an index: 0 is our side, 1 the enemy's.
 */
using Tomoshibi.UISA;
using static Tomoshibi.SkillMovingCameraAsset;

namespace Tomoshibi;

/// <summary>Flies along the shots of all skills: first along one of somebody on our side, then along one of an enemy.</summary>
public sealed class CameraPaths : Component
{
    public const string SceneName = "test_camerapaths";

    // As in a battle.
    const float Apart = 2.5f, Depth = 1;

    public DebugCamera _Camera = null!;

    // Ours, and the enemy's.
    public DropdownSA[] _Units = [];
    /// <summary>
    /// An option's index here is also the index into _paths of the same side, so both must be
    /// filled in the same order.
    /// </summary>
    public DropdownSA[] _Shots = [];

    /// <summary>
    /// An entry is null until the factory has answered for that side.
    /// </summary>
    readonly UnitControllerPose?[] _figures = new UnitControllerPose?[2];
    /// <summary>
    /// Motion is null where a skill's timeline has shots but no animation.
    /// </summary>
    readonly List<(Clip? Motion, SkillPathCameraAsset Shot)>[] _paths = [[], []];
    /// <summary>
    /// The copies made by Take, kept so that the next flight can remove them.
    /// </summary>
    readonly Node?[] _flown = new Node?[2];

    UnitDBT.Unit[] _models = [];

    /// <summary>Takes both chosen shots, and flies.</summary>
    public void Fly()
    {
        (_Camera.m_DebugPathCamera, _Camera.m_DebugEnemyPathCamera) = (Take(0), Take(1));
        _Camera.Fly();
    }

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        // The loop variable is new in each round, so every handler keeps its own side.
        foreach (var (side, list) in _Units.Index()) list.Changed.Add(_ => Bring(side));
        StartRoutine(Open());
    }

    IEnumerator Open()
    {
        // The factory loads its models by itself, and the unit lists can't be filled before they
        // are there.
        yield return Wait.Until(static () => UnitFactory.instance is { Models: not null });

        // Who has no skill has no shots either.
        _models = [.. UnitFactory.instance!.Models!.unit.Where(static unit => MstUnit.instance.list.Exists(row => row.modelId == unit.modelId))];
        for (var side = 0; side < _Units.Length; side++)
        {
            _Units[side].Options = [.. _models.Select(static unit => new DropdownOption { Text = UnitPreviewSetup.NameOf(unit) })];
            // Our side starts with the first unit and the enemy with the second, so two different
            // figures meet.
            _Units[side].Value = side;
            Bring(side);
        }
    }

    /// <summary>Puts whoever is chosen on their side.</summary>
    public void Bring(int side)
    {
        // While the list of models is still empty there is nobody to bring, and the side stays as
        // it is.
        if (_models.ElementAtOrDefault(_Units[side].Value) is not { } unit) return;

        // Ours stands at x -2.5 turned by 90 degrees, the enemy at 2.5 turned by -90, so they look
        // at each other.
        var place = new ModelTrans(new(side == 0 ? -Apart : Apart, 0, Depth), Maths.FromEuler(new(0, side == 0 ? 90 : -90, 0)), 1);
        // The old figure goes when the new one has come, so the side isn't empty during loading.
        // The new one must be stored before List, because List ends in a flight that reads it.
        UnitFactory.instance!.CreateUnitPose(isOnlyModel: true, SkillTimelineSetter.AsUsual(unit.modelId), place, reverse: side == 1, useSubUnit: false, (figure, _) =>
        {
            _figures[side]?.Node.Destroy();
            _figures[side] = figure;
            List(side, figure);
        }, stage: _Units[side]);
    }

    void List(int side, UnitControllerPose figure)
    {
        _paths[side].Clear();
        // A missing motion set, an empty skill and a skill without a timeline are all passed over.
        foreach (var timeline in (figure.motionSet?.skills ?? []).Select(static skill => skill?.timeline).OfType<Timeline>())
        {
            // All shots of one timeline share its first animation.
            var motion = AssetsOf<SkillAnimationTrack>(timeline).OfType<SkillAnimationAsset>().FirstOrDefault()?.animation;
            _paths[side].AddRange(AssetsOf<SkillPathCameraTrack>(timeline).OfType<SkillPathCameraAsset>().Select(shot => (motion, shot)));
        }

        // Numbered from 1 for the reader, while the value that Take uses counts from 0.
        _Shots[side].Options = [.. _paths[side].Select(static (path, i) => new DropdownOption { Text = $"{i + 1} {path.Shot.pathCamera?.Node.Name}" })];
        Fly();
    }

    static IEnumerable<ClipAsset> AssetsOf<T>(Timeline timeline) where T : TimelineTrack =>
        timeline.Tracks.OfType<T>().SelectMany(static track => track.Clips).Select(static clip => clip.Asset).OfType<ClipAsset>();

    /// <summary>A copy of the path where a skill would have it. The enemy's are mirrored.</summary>
    PathCamera? Take(int side)
    {
        // Done before the checks, so the old copy also goes when there is nothing new to fly.
        _flown[side].Destroy();
        // An index past the end yields an empty pair, whose missing shot fails the pattern; the
        // side then has no path.
        if (_paths[side].ElementAtOrDefault(_Shots[side].Value) is not { Shot.pathCamera: { } template } chosen || _figures[side].OrNull() is not { } figure) return null;

        figure.anim!.Clip = chosen.Motion;
        if (side == 0) _Camera.m_DebugUnit = figure.Node;
        else _Camera.m_DebugEnemy = figure.Node;
        // The figure opposite, or the figure itself as long as nobody stands there.
        var target = _figures[1 - side].OrNull()?.Node ?? figure.Node;
        // The parent type decides where the copy starts: at the target, at the middle of the field
        // between both figures, or otherwise at the one who uses the skill.
        var path = _flown[side] = Util.Instantiate(template.Node, null, reverse: false);
        (path.Position, path.Rotation) = chosen.Shot.parentType switch
        {
            PARENTTYPE.TRACE_MAIN_TARGET => (target.Position, target.Rotation),
            PARENTTYPE.FIELD => (new(0, 0, Depth), Quaternion.Identity),
            _ => (figure.Node.Position, figure.Node.Rotation),
        };
        // Set on the copy's root, so the path turns over from left to right as a whole.
        if (side == 1) path.LocalScale = new(-1, 1, 1);
        // Looked up in the copy; the template's own component would still lie at the template's
        // place.
        return path.GetInChildren<PathCamera>();
    }

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        Artwork.Open("Interface");
        var camera = new DebugCamera { m_DebugCamera = new Camera { LayerMask = ~LayerSettings.UI_Mask, Background = Theme.Night } };
        var tool = new CameraPaths
        {
            _Camera = camera,
            _Units = [DropdownTemplate.Build(210), DropdownTemplate.Build(210)],
            _Shots = [DropdownTemplate.Build(170), DropdownTemplate.Build(170)],
        };
        return
        [
            JsonRpcErrorPolicy.CreateNode(),
            new Node("Units") { Components = { UnitTemplates.CreateFactory() } },
            new Node("Camera") { LocalPosition = new(0, 2, -9), Components = { camera.m_DebugCamera } },
            new Node("Flight") { Components = { camera } },
            .. SceneFrame.Around(tool, ToolTemplate.WayBack(),
                tool._Units[0].At(Point.Top, -300, -16), tool._Shots[0].At(Point.Top, -100, -16),
                tool._Units[1].At(Point.Top, 120, -16), tool._Shots[1].At(Point.Top, 320, -16),
                Theme.Button("飛ぶ", tool.Fly).Sized(220, 60).At(Point.Bottom, 0, 20)),
        ];
    }
}
