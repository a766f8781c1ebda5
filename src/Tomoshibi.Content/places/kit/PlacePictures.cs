/*
 * Keeps the materials that fields share, each painted when first asked for and then reused.
 * Scenery collects surfaces on the two boards while it builds, and takes the materials when it
 * finishes. That order matters: Solid and Card paint their board just once, so surfaces need their
 * cells before then.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>The painted surfaces of a place, which all of its fields share.</summary>
sealed class PlacePictures(Surface tile, Texture sky)
{
    /// <summary>What water shows.</summary>
    public Texture Sky { get; } = sky;

    public Board Solids { get; } = new();

    public Board Cards { get; } = new();

    public Material Solid => field ??= Of(MapShaders.Solid, Solids.Paint());

    public Material Card => field ??= Of(MapShaders.Card, Cards.Paint());

    /// <summary>
    /// Has a picture of its own, because wrapping repeats a whole texture and not one cell of a
    /// board.
    /// </summary>
    public Material Ground => field ??= Of(MapShaders.Floor, Tile(tile));

    public Material Glow => field ??= Of(MapShaders.Glow, LightPainting.Glow());

    public Material Flame => field ??= Of(MapShaders.Flame, LightPainting.Flame());

    public static Material Of(string shader, Texture picture, float air = 1)
    {
        var material = new Material(shader) { MainTexture = picture };
        material.SetFloat("_Air", air);
        return material;
    }

    static Texture Tile(Surface surface)
    {
        var texture = Painting.Of(surface.Width, surface.Height, canvas => surface.Paint(canvas, SKRect.Create(surface.Width, surface.Height)));
        texture.Wrap = TextureWrap.Repeat;
        return texture;
    }

    /// <summary>One picture for many surfaces.</summary>
    public sealed class Board
    {
        const int Size = 512;

        readonly Atlas _atlas = new(Size);
        readonly Dictionary<Surface, Cell> _cells = [];

        /// <summary>
        /// Equal surfaces share one cell, so asking again takes no more room on the board.
        /// </summary>
        public Cell CellOf(Surface surface) =>
            _cells.TryGetValue(surface, out var cell) ? cell : _cells[surface] = _atlas.Add(surface.Width, surface.Height, surface.Paint);

        public Texture Paint() => _atlas.Paint();
    }
}
