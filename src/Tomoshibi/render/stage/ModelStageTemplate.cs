namespace Tomoshibi;

/// <summary>A stage for the figures of a menu, with its camera and pedestals. It needs a <see cref="UnitFactory"/> in the scene.</summary>
public static class ModelStageTemplate
{
    /// <summary>Degrees from the lower to the upper edge of the picture.</summary>
    public const float FieldOfView = 28;

    // The height that the camera looks at: below the figure's middle, which leaves room for the stand and for the page's lower edge.
    const float Middle = 0.54f;

    const float Distance = 4.85f;

    // Seen from below, the floor would hide the feet.
    const float LowestView = 0;

    /// <param name="viewport">The camera's part of the screen.</param>
    /// <param name="depth">When the camera draws: after the one with the page's background.</param>
    /// <param name="place">Two stages that are there at once must not see each other.</param>
    public static Node Build(Rect viewport, float depth = 0, Vector3 place = default)
    {
        // The camera sees their faces when it is not turned.
        var figures = new Node("Figures") { LocalEulerAngles = new Vector3(0, 180, 0) };
        var manager = new UnitModelManager { ModelRoot = figures };
        var camera = new Camera
        {
            Depth = depth,
            Viewport = viewport,
            Clear = ClearMode.Depth,
            LayerMask = LayerSettings.Unit_Mask,
            FieldOfView = FieldOfView,
            Near = 0.1f,
            Far = 30,
        };
        var target = new Node("Target")
        {
            Layer = LayerSettings.Unit,
            LocalPosition = new Vector3(0, Middle, 0),
            Components = { new CapsuleCollider { Radius = 0.3f, Height = 1.3f } },
        };
        var stage = new Node("ModelStage") { LocalPosition = place, Components = { manager }, Children = { figures, target } };
        stage.Children.Add(new Node("Camera")
        {
            // Where its controller takes it after the first frame.
            LocalPosition = new Vector3(0, Middle, -Distance),
            Components =
            {
                camera,
                new UnitModelAdjustViewport { _ModelCamera = camera },
                new ModelOrbitController { target = target, messageReceiver = stage, initialDistance = Distance, maxDistance = 7, minPitch = LowestView },
            },
        });

        stage.Children.Add(Pedestal.MakeStand());
        return stage;
    }
}
