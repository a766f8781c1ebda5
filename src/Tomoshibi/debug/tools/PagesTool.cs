namespace Tomoshibi;

/// <summary>A tool made of menu pages, one behind each tab. The tool's bar takes the uppermost 68 units.</summary>
public abstract class PagesTool : Component
{
    /// <summary>Holds the page that is shown.</summary>
    public Node _Place = null!;

    public SwitchUI[] _Tabs = [];

    protected abstract (WinMoniker Moniker, string Template)[] Pages { get; }

    /// <summary>Index of the page that is shown.</summary>
    protected int Shown { get; private set; }

    /// <summary>Each visit begins anew, as in the game's menu.</summary>
    public void Show(int index)
    {
        foreach (var old in _Place.Children.ToArray()) old.Destroy();
        for (var i = 0; i < _Tabs.Length; i++) _Tabs[i].SetSwitchOn(i == index);
        var page = Templates.Instantiate(Pages[index].Template, _Place)!.Get<SubPageContent>()!;
        Prepare(page);
        page.BeginPageIn(Pages[index].Moniker, Pages[Shown].Moniker);
        Shown = index;
    }

    /// <summary>A page is there, and about to begin.</summary>
    protected virtual void Prepare(SubPageContent page)
    {
    }

    /// <param name="shows">What each tab does, in the order of the pages.</param>
    /// <param name="parts">What else the tool's bar has.</param>
    protected static IEnumerable<Node> Around(PagesTool tool, Action[] shows, params Component[] parts)
    {
        tool._Tabs = [.. tool.Pages.Zip(shows, static (page, show) => TabTemplate.OnPlace(page.Moniker.Caption, 120, show))];
        var place = new UINode("Place").Add(new CanvasGroup()).Filling();
        tool._Place = place.Node;
        return
        [
            new Node(nameof(MenuGameData)) { Components = { new MenuGameData() } },
            .. ToolTemplate.Around(tool, [place, TabTemplate.Row(tool._Tabs, 128).At(Point.TopLeft, 232, -20), .. parts]),
        ];
    }
}
