namespace Tomoshibi;

/// <summary>A banner of a menu page and where a tap on it leads.</summary>
public sealed class Banner : WireRecord
{
    public long id;
    public string? name;
    public int sort_id; // higher first
    public string? img_url;
    public ViewType display_view;
    public ViewType open_view;
    public string? open_url;
    public bool is_active;
    public string? start_at;
    public string? end_at;
}
