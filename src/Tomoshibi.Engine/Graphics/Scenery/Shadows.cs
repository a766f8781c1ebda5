/*
 * Gathers the renderers that cast shadows, fits an orthographic view along the light around their
 * bounding spheres and draws them into one square texture. The picture, its matrix and a keyword
 * then go to all shaders through ShaderGlobals. Without a device, a casting light or anything to
 * draw, only the keyword is switched off, so that shaders do not use an old picture.
 */
namespace Tomoshibi.Engine;

/// <summary>Draws what casts shadows as the light sees it: one picture around all of it, once a frame.</summary>
static class Shadows
{
    const string Keyword = "SHADOWS_ON";
    const int Size = 1024;

    // Keeps the picture's edge free of shadows: everything outside of the picture looks like its edge.
    const float Margin = 1.02f;

    static readonly DrawList s_casters = new();
    static RenderTexture? s_picture;
    static Shader? s_shader;

    public static void Draw()
    {
        s_casters.Clear();
        var light = Graphics.HasShadows ? Light.Caster : null;
        if (Graphics.Device is not { } device || light is null || !Gather())
        {
            ShaderGlobals.DisableKeyword(Keyword);
            return;
        }

        s_casters.Sort(light.Node.Position, light.Node.Forward);
        // The view only turns and never moves to the light: Frame finds the box wherever the
        // casters are.
        var view = new View
        {
            ToEye = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(light.Node.Rotation)),
            Target = s_picture ??= new(Size, Size) { Name = "Shadows", HasSmoothEdges = false },
            Area = new(0, 0, Size, Size),
            Background = Color.Clear,
            Replacement = s_shader ??= Shader.Find("Scene/Caster"),
        };
        view.Projection = Frame(view.ToEye);
        device.Draw(view, s_casters);

        ShaderGlobals.SetTexture("_ShadowPicture", s_picture);
        // Takes clip space to texture space: x and y go from -1..1 to 0..1, while this projection
        // already gives depth as 0..1.
        ShaderGlobals.SetMatrix("_ToShadow",
            view.ToEye * view.Projection * Matrix4x4.CreateScale(0.5f, 0.5f, 1) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0));
        ShaderGlobals.EnableKeyword(Keyword);
    }

    static bool Gather()
    {
        // Without a camera nothing is culled, so things out of sight still cast shadows into it.
        foreach (var drawable in Camera.Drawables)
            if (drawable is Renderer { IsShown: true, CastsShadows: true } renderer) renderer.Draw(s_casters, null);
        return s_casters.Count > 0;
    }

    /// <summary>
    /// Needs at least one caster, which Gather has made sure of; else the box would stay inside
    /// out. A radius of 10 reaches 10.2 to each side of its centre.
    /// </summary>
    static Matrix4x4 Frame(in Matrix4x4 toEye)
    {
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        for (var i = 0; i < s_casters.Count; i++)
        {
            var center = Vector3.Transform(s_casters[i].Center ?? default, toEye);
            var reach = new Vector3(s_casters[i].Radius * Margin);
            (min, max) = (Vector3.Min(min, center - reach), Vector3.Max(max, center + reach));
        }

        return Matrix4x4.CreateOrthographicOffCenterLeftHanded(min.X, max.X, min.Y, max.Y, min.Z, max.Z);
    }
}
