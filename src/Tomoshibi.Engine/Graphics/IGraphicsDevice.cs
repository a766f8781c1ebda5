namespace Tomoshibi.Engine;

public enum ClearMode
{
    /// <summary>Starts from the background colour.</summary>
    Color,

    /// <summary>Draws over the picture of the cameras before, as if in front of it all.</summary>
    Depth,

    /// <summary>Draws into the picture of the cameras before.</summary>
    Nothing,

    /// <summary>Starts from the <see cref="Surroundings.Sky"/>, or from the background colour where there is none.</summary>
    Sky,
}

/// <summary>From where, onto what and over what a list is drawn.</summary>
public struct View
{
    /// <summary>Takes the world into the eye's space: x right, y up, z away from the eye.</summary>
    public Matrix4x4 ToEye;

    /// <summary>Takes the eye's space onto the picture, with depths from 0 to 1.</summary>
    public Matrix4x4 Projection;

    /// <summary>None is the screen.</summary>
    public RenderTexture? Target;

    /// <summary>The part of the target to draw on, in pixels.</summary>
    public Rect Area;

    public ClearMode Clear;

    public Color Background;

    /// <summary>Draws everything instead of the materials' own shaders, with their values.</summary>
    public Shader? Replacement;
}

/// <summary>What draws. Everything above it works without one, so tests need none.</summary>
public interface IGraphicsDevice : IDisposable
{
    /// <summary>What the driver calls itself.</summary>
    string Name { get; }

    void Draw(in View view, DrawList list);

    /// <summary>Draws a picture over an area of the target (none is the screen), through a material if one is given.</summary>
    void Copy(Texture source, RenderTexture? target, Rect area, Material? material);

    /// <summary>Takes an area of a picture (none is the screen) into a texture of the same size.</summary>
    void Grab(RenderTexture? source, Rect area, RenderTexture target);

    /// <summary>The pixels of a texture (none is the screen) in four bytes each, bottom row first.</summary>
    byte[] Read(RenderTexture? source);

    /// <summary>Called when all cameras have drawn: shows the picture and frees what nobody owns any more.</summary>
    void EndFrame();
}
