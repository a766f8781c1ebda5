/*
 * Makes in code the templates that a UnitFactory copies for each figure. CreateFactory builds one
 * per controller type and role, and each gets a UnitParam of its own. The model root starts empty,
 * as bodies come later from the loaded parts. RoundShadow can also be used alone.
 */
namespace Tomoshibi;

/// <summary>The empty figures that models are put into, for the <see cref="UnitFactory"/> of a scene.</summary>
public static class UnitTemplates
{
    /// <summary>A factory with all templates. It keeps what it has loaded for as long as its scene is there.</summary>
    public static UnitFactory CreateFactory() => new()
    {
        cacheEnable = true,
        unitPlayerTemplate = Unit<UnitControllerPlayer>(),
        unitNonePlayerTemplate = Unit<UnitControllerNonePlayer>(),
        unitMoviePlayerTemplate = Unit<UnitControllerMovie>(),
        unitPoseTemplate = Unit<UnitControllerPose>(),
        unitReversePoseTemplate = Unit<UnitControllerPose>(),
        unitBridgeTemplate = Unit<UnitControllerBridge>(),
        unitReverseBridgeTemplate = Unit<UnitControllerBridge>(),
        unitShadow = RoundShadow(),
    };

    /// <summary>
    /// T must be the controller that the factory asks for, since Build takes it from the copy with
    /// Get and relies on finding it.
    /// </summary>
    static Node Unit<T>() where T : UnitControllerBase, new() => Templates.Build(() =>
    {
        // One node in two roles: child of the sampler and its target.
        var face = new Node("face_type");
        var unit = new T
        {
            unitParam = Param(),
            modelRoot = new Node("modelRoot"),
            faceSampler = new Node("faceSampler") { Children = { face } },
            faceSamplerTarget = face,
        };
        return new Node(typeof(T).Name)
        {
            Layer = LayerSettings.Unit, Components = { unit }, Children = { unit.modelRoot, unit.faceSampler },
        };
    });

    /// <summary>
    /// The first three curves run from 0 to 1 in time and way. The knockdown curve counts seconds
    /// instead, and reaches its full metre at 0.5.
    /// </summary>
    static UnitParam Param() => new()
    {
        waterCollider = new Node("waterCollider")
        {
            Layer = LayerSettings.UnitTrigger,
            Components = { new CapsuleCollider { Radius = 0.15f, Height = 0.4f } },
        },
        attackPos = new Curve(new CurveKey(0, 0), new CurveKey(1, 1)),
        entryPos = new Curve(new CurveKey(0, 0, 0, 1.6f), new CurveKey(1, 1)),
        escapePos = new Curve(new CurveKey(0, 0), new CurveKey(1, 1, 1.6f, 0)),
        // Thrown back by a metre, fast at first.
        skillKnockdownPos = new Curve(new CurveKey(0, 0, 0, 4.5f), new CurveKey(0.5f, 1)),
    };

    /// <summary>The soft spot under a figure.</summary>
    public static Node RoundShadow()
    {
        const float half = 0.5f;
        // Slightly raised, so that the shadow doesn't flicker against ground at height 0.
        const float aboveGround = 0.004f;

        var square = new Mesh
        {
            Positions =
            [
                new(-half, aboveGround, -half), new(-half, aboveGround, half), new(half, aboveGround, half), new(half, aboveGround, -half),
            ],
        };
        // Two triangles share the diagonal from corner 0 to corner 2. Both run the same way round,
        // so they face the same side; turning one round would make it face the other way.
        square.SubMeshes.Add([0, 1, 2, 0, 2, 3]);
        square.RecalculateBounds();
        return Templates.Build(() => new Node("Shadow")
        {
            Components = { new MeshRenderer { Mesh = square, Materials = [new Material("GX/RoundShadow")] } },
        });
    }
}
