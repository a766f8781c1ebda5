/*
 * Walks a draw list in order, with one indexed draw call for each item, and more for depth passes
 * and outlines where the shader asks for them. The private Draw compares each item with the
 * remembered material, outline flag, geometry and mirroring, and sends only what changed. That
 * memory holds only while nothing else changes GL's state, so the public Draw forgets all but the
 * mirroring before each list.
 */
using Silk.NET.OpenGL;

namespace Tomoshibi.Engine;

/// <summary>Draws lists, and tells the driver only what differs from one item to the next.</summary>
sealed class GlPainter(GlDevice device)
{
    readonly GL _gl = device.Gl;
    Geometry? _geometry;
    Material? _material;
    GlProgram? _program;
    bool _isOutline;
    bool _isMirrored;

    public void Draw(DrawList list, Shader? replacement)
    {
        (_geometry, _material, _program, _isOutline) = (null, null, null, false);
        for (var i = 0; i < list.Count; i++)
        {
            ref readonly var item = ref list[i];
            var shader = replacement ?? item.Material.Shader;
            // Runs at the first part of a figure only: a later part shares its predecessor's
            // middle, and that pass has covered it.
            if (shader.HidesItself && (i == 0 || !BelongTogether(list[i - 1], item))) DrawDepths(list, i, replacement);
            Draw(item, shader, isOutline: false);
            if (shader.HasOutline && Graphics.HasOutlines) Draw(item, shader, isOutline: true);
        }

        // Mirroring is not forgotten at the start of a list, so clockwise fronts must be restored
        // at its end.
        if (_isMirrored) TurnFronts();
    }

    // The parts of a figure have the same middle.
    static bool BelongTogether(in DrawItem left, in DrawItem right) =>
        left.Material.Shader.HidesItself && left.Center is not null && left.Center == right.Center;

    // First only the depths of all its parts: then its see-through colours cover what is behind it just once.
    void DrawDepths(DrawList list, int first, Shader? replacement)
    {
        _gl.ColorMask(false, false, false, false);
        for (var i = first; i < list.Count && (i == first || BelongTogether(list[i - 1], list[i])); i++)
            Draw(list[i], replacement ?? list[i].Material.Shader, isOutline: false);
        _gl.ColorMask(true, true, true, true);
    }

    void Draw(in DrawItem item, Shader shader, bool isOutline)
    {
        if (item.Material != _material || isOutline != _isOutline)
        {
            (_material, _isOutline) = (item.Material, isOutline);
            _program = device.FindProgram(item.Material, shader, isOutline);
            _program.Use(item.Material);
            device.SetState(shader);
            if (isOutline)
            {
                // Comes after SetState, so that an outline shows only back faces whatever the
                // shader's own state is.
                _gl.Enable(EnableCap.CullFace);
                _gl.CullFace(TriangleFace.Front);
            }
        }

        if (item.IsMirrored != _isMirrored) TurnFronts();
        if (item.Geometry != _geometry)
        {
            _geometry = item.Geometry;
            device.Find(_geometry).Bind(_geometry);
        }

        _program!.Place(item);
        DrawTriangles(item.Start, item.Count);
    }

    void TurnFronts()
    {
        _isMirrored = !_isMirrored;
        // Meshes wind clockwise; a mirroring matrix turns that round, so counter-clockwise becomes
        // the front.
        _gl.FrontFace(_isMirrored ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);
    }

    /// <summary>
    /// GL takes the offset in bytes: a part that starts at index 6 begins at byte 24.
    /// </summary>
    unsafe void DrawTriangles(int start, int count) =>
        _gl.DrawElements(PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)(start * sizeof(int)));
}
