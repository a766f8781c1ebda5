/*
 * Shows a stage's wave count, recommended level and one to three stars on a single line. Build
 * lays out the row and attaches the component to it; Init then fills it and can be called again
 * for another stage. Both the level text and the stars get their level from LevelOf, which picks
 * the column of the stage's data for the difficulty.
 */
namespace Tomoshibi;

/// <summary>A stage in numbers: its waves, the level it asks for, and stars for how hard that is.</summary>
public sealed class ChapterDetail : Component
{
    public Text? _WaveNum;
    public Text _AppropriateLevelText = null!;
    public Node[] _DefficultyIcons = [];

    /// <param name="waveProgress">The wave under way; 0 before the battle.</param>
    public void Init(MstStage.Param? stage, int waveProgress, int difficulty)
    {
        // Without a stage, whatever was shown before stays.
        if (stage is null) return;

        if (StageManager.GetMap(stage.id) is { } map)
        {
            // With a map of 3 waves, progress 0 gives "WAVE3" and progress 2 gives "WAVE2/3". The
            // wave text is optional, the level text is not.
            if (_WaveNum.Alive()) _WaveNum.Value = waveProgress < 1 ? $"WAVE{map.waveNum}" : $"WAVE{waveProgress}/{map.waveNum}";
            _AppropriateLevelText.Value = GetAppropriateLevelText(stage, difficulty);
        }

        // Level 29 earns one star, 30 to 49 two, and 50 or more three. A difficulty outside 0 to 3
        // has no level of its own, so the normal one is counted.
        var stars = (LevelOf(stage, difficulty) ?? stage.normalLevel) switch { <= 29 => 1, < 50 => 2, _ => 3 };
        for (var i = 0; i < _DefficultyIcons.Length; i++) _DefficultyIcons[i].Active = i < stars;
    }

    public static string GetAppropriateLevelText(MstStage.Param stage, int difficulty) => $"Lv.{LevelOf(stage, difficulty) ?? 1}";

    static int? LevelOf(MstStage.Param stage, int difficulty) => difficulty switch
    {
        0 => stage.normalLevel,
        1 => stage.hardLevel,
        2 => stage.veryHardLevel,
        3 => stage.ultraHardLevel,
        _ => null,
    };

    /// <summary>All of it in one line.</summary>
    /// <param name="onPaper">Dark letters.</param>
    public static ChapterDetail Build(bool onPaper = false)
    {
        var detail = new ChapterDetail { _AppropriateLevelText = Number(onPaper), _WaveNum = Number(onPaper) };
        var row = new UINode("ChapterDetail").Add(new HorizontalLayout { Spacing = 8, ControlsWidth = true, ChildAlignment = Alignment.Left }).Sized(260, 28);
        var word = onPaper ? Theme.Label("推奨", Theme.SmallText, Theme.FaintInk) : Theme.Caption("推奨", Theme.SmallText, Theme.Moonlight);
        // The layout controls the widths, so the word is given 0 here and takes the room its text
        // needs.
        row.With(word.Sized(0, 28), detail._AppropriateLevelText, detail._WaveNum);
        var stars = new[] { Star(0), Star(1), Star(2) };
        detail._DefficultyIcons = [.. stars.Select(static star => star.Node)];
        return row.With(new UINode("Stars").Add(new LayoutElement { PreferredWidth = 60 }).Sized(60, 24).With(stars)).Node.Add(detail);
    }

    static Text Number(bool onPaper)
    {
        var number = onPaper ? Theme.Label("", alignment: Alignment.Left) : Theme.Caption("", alignment: Alignment.Left);
        number.Bold = true;
        return number.Sized(80, 28);
    }

    /// <summary>
    /// Stars are 20 wide and 19 apart, so the third starts at 38 and ends at 58, within the 60 that
    /// the row reserves.
    /// </summary>
    static Component Star(int place) => Theme.Picture("Star").Sized(20, 20).At(Point.Left, place * 19);
}
