namespace Tomoshibi;

/// <summary>A chapter in short: its gate, how many parts it has, and who leads through it.</summary>
public sealed class ChapterInfoWindow : Component
{
    /// <summary>Leads the company from the first chapter on.</summary>
    const int Guide = 100101;

    public QuestBannerIcon _CapterImage = null!;
    public UnitFullIcon _UnitIcon = null!;
    public Text _ChapterNum = null!;

    /// <param name="sections">Of one chapter.</param>
    public void Initialize(IReadOnlyList<UserSection>? sections)
    {
        if (sections is null) return;

        if (sections is [var first, ..] && StageManager.GetMstSection(first.mst_section_id) is { } section)
            _CapterImage.LoadBannerIcon(StageManager.GetWorld(section.worldId), isOpen: true);
        _UnitIcon.LoadIcon(Guide);
        _ChapterNum.Value = $"全{sections.Count}話";
    }

    public static ChapterInfoWindow Build()
    {
        var (gate, guide) = (IconTemplate.Picture(712, 120).At(Point.BottomLeft, 24, 24), IconTemplate.Picture(222, 296).At(Point.Right, -12));
        var window = new ChapterInfoWindow
        {
            _CapterImage = gate.Node.Add(new QuestBannerIcon { _Icon = gate }),
            _UnitIcon = guide.Node.Add(new UnitFullIcon { _Icon = guide }),
            _ChapterNum = Theme.Caption("", Theme.TitleText, Theme.Gold, Alignment.Left).Sized(300, 50).At(Point.TopLeft, 32, -24),
        };
        return Theme.Frame("PanelNight").Sized(1000, 320).With(gate, guide, window._ChapterNum).Node.Add(window);
    }
}
