namespace Tomoshibi;

/// <summary>On places that bring their light painted along: makes it the light of the scene.</summary>
public sealed class LightmapInitializer : Component
{
    public LightmapDataData[] lightmaps = [];
    public LightmapRendererData[] renderers = [];

    public void ReInit()
    {
        if (lightmaps.Length > 0)
            Surroundings.Lightmaps = Array.ConvertAll(lightmaps, static map => new Lightmap(map.lightmapFar, map.lightmapNear));
        foreach (var placed in renderers)
        {
            if (!placed.renderer.Alive()) continue;

            placed.renderer.LightmapIndex = placed.lightmapIndex;
            placed.renderer.LightmapPlace = placed.lightmapScaleOffset;
        }
    }

    protected override void OnCreated() => ReInit();
}

[Saved]
public sealed class LightmapDataData
{
    public Texture? lightmapFar; // colours
    public Texture? lightmapNear; // where the light comes from
}

/// <summary>A renderer's area in the pictures.</summary>
[Saved]
public sealed class LightmapRendererData
{
    public Renderer? renderer;
    public int lightmapIndex;
    public Vector4 lightmapScaleOffset = new(1, 1, 0, 0);
}
