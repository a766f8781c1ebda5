using System.Collections;

namespace Tomoshibi;

/// <summary>Makes the shaders ready that a scene comes to need all of a sudden, one in a frame, while it is still being loaded.</summary>
public sealed class PreloadShaderVariants : Component
{
    public string[] m_ShaderVariants =
    [
        "Effects/Particles", MatCapShaders.SheerOf(MatCapShaders.Composite), MatCapShaders.SheerOf(MatCapShaders.CompositeFace),
        MatCapShaders.SheerOf(MatCapShaders.TwoMeshes),
    ];

    protected override void OnStarted() => StartRoutine(Prepare());

    IEnumerator Prepare()
    {
        foreach (var name in m_ShaderVariants)
        {
            yield return null;
            Graphics.Prepare(new Material(name));
        }
    }
}
