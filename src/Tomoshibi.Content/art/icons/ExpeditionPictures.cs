/*
 * Draws one wide icon for each expedition in the master list, choosing the landscape by the
 * expedition's id from the table; an id without an entry gets FirstEvening, so a new expedition
 * has a picture at once.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The landscapes that expeditions lead through.</summary>
static class ExpeditionPictures
{
    const float Width = 816;
    const float Height = 414;

    static readonly Dictionary<int, Action<SKCanvas>> s_scenes = new()
    {
        [1] = StoryPlaces.All["里の門"].Paint,
        [2] = RoofTown.Paint,
        [3] = StoneStair.Empty,
        [4] = StarCrater.Empty,
        [5] = FirstMorning.Empty,
        [6] = SendingFires.Paint,
    };

    public static IEnumerable<IconPicture> All => MstExpedition.instance.list.Select(static way => new IconPicture(
        new(ResourceNames.ExpeditionIcon(way.id), Width, Height, 0, (canvas, area) =>
        {
            // The glass around it has round corners.
            using var shape = Brush.Box(SKRect.Inflate(area, -6, -6), 14);
            // Has to precede the scene, or the landscape would fill the corners too.
            canvas.ClipPath(shape, antialias: true);
            Scenery.Paint(canvas, area, s_scenes.GetValueOrDefault(way.id, FirstEvening.Paint));
        }) { Scale = 1.5f },
        UIIconData.TYPE.RAWIMAGE));
}
