namespace Tomoshibi.Server;

/// <summary>What the menu announces, the same to everyone. The pictures lie beside the game's content.</summary>
static class Banners
{
    public static Banner[] All { get; } =
    [
        Make(1, "星の降る夜", "starfall", ViewType.SummonsMain),
        Make(2, "灯火祭", "festival", ViewType.EventPanel),
        Make(3, "旅の手引き", "guide", ViewType.BeginnersGuideDialog),
    ];

    static Banner Make(int id, string name, string picture, ViewType target) => new()
    {
        id = id,
        name = name,
        sort_id = -id,
        img_url = $"banners/{picture}.png",
        display_view = ViewType.HomeMain,
        open_view = target,
        is_active = true,
        start_at = "2020-01-01 00:00:00",
        end_at = "",
    };
}
