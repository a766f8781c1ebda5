namespace Tomoshibi;

/// <summary>The key of a menu page. Its address, such as "Main/Top/Home", is the only one of its kind within a host.</summary>
public sealed class WinMoniker(string address, MonikerIndex index, string caption = "", int group = 0)
{
    public string Address { get; } = address;
    public int Group { get; } = group;
    public MonikerIndex Index { get; } = index;

    /// <summary>The page's name, as players read it.</summary>
    public string Caption { get; } = caption;
}
