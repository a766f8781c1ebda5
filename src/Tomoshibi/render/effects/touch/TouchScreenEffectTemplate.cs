/*
 * Builds the node tree of TouchScreenEffect: a camera, a burst and a trail on a layer of their
 * own, and gestures whose messages name its handlers.
 */
namespace Tomoshibi;

static class TouchScreenEffectTemplate
{
    // Nothing else lies on it.
    const int Layer = 31;

    [Template("Prefabs/Effect/" + nameof(TouchScreenEffect))]
    static Node Build()
    {
        // Clears depth alone, so the picture beneath stays. It starts switched off;
        // TouchScreenEffect.Spawn enables it, and the effect's callback disables it.
        var camera = new Camera
        {
            Depth = Camera.AboveInterface + 1,
            Clear = ClearMode.Depth,
            LayerMask = 1 << Layer,
            Orthographic = true,
            Enabled = false,
        };
        var touch = Effect(new() { Burst = 10, Life = (0.25f, 0.5f), Fan = 360, Speed = (2, 5), Drag = 5, Size = (0.12f, 0.3f) });
        var trace = Effect(new() { Loop = true, Rate = 40, Life = (0.2f, 0.5f), Area = new(0.2f), Size = (0.1f, 0.3f), Weight = 1 });
        return new Node(nameof(TouchScreenEffect))
        {
            Components =
            {
                new TouchScreenEffect { _TouchEffect = touch, _TraceEffect = trace, _UICamera = camera },
                new FingerGesture(),
                new FingerGesture { Message = "OnFingerUp", OnRelease = true },
                new DragGesture { Message = "OnFingerDrag" },
            },
            Children = { new Node("Camera") { LocalPosition = new(0, 0, -5), Components = { camera } }, touch.Node, trace.Node },
        };
    }

    static StaticParticleController Effect(ParticleLook look)
    {
        // Outlasts the longest Life given above, 0.5, so a burst has faded before its node is
        // hidden.
        var effect = new StaticParticleController { _LifeTimeSec = 0.6f };
        // The node needs no variable, as Build reaches it through the component's Node.
        _ = new Node("Effect")
        {
            Layer = Layer,
            Components = { effect, GlowParticles.Build(look) },
        };
        return effect;
    }
}
