/*
 * Shows a stage's difficulty as a word and the elements of its monsters as up to three seals.
 * Build makes the panel, and Set rewrites both for another stage.
 */
namespace Tomoshibi;

/// <summary>How hard a stage is, and the classes of those who wait there.</summary>
public sealed class StageInfoWindow : Component
{
    const float SealSize = 44;

    static readonly string[] s_difficulties = ["NORMAL", "HARD", "EXPART"];

    public Text _Difficulty = null!;

    /// <summary>Classes beyond the last of them aren't shown.</summary>
    public UnitElementIcon[] _Marks = [];

    public void Set(int mst_stage_id, int difficulty)
    {
        // Difficulties 0 to 2 have a word; another index leaves the text blank.
        _Difficulty.Value = s_difficulties.ElementAtOrDefault(difficulty) ?? "";
        var elements = StageManager.GetStageMonsterElements(mst_stage_id);
        // Goes through the marks and not the elements, so that marks left over from a stage with
        // more elements are reset to the default value.
        for (var i = 0; i < _Marks.Length; i++) _Marks[i].SetIcon(elements.ElementAtOrDefault(i));
    }

    /// <summary>
    /// The seals start at 190, 242 and 294, so the last ends at 338 inside the panel's 370.
    /// </summary>
    public static StageInfoWindow Build()
    {
        var window = new StageInfoWindow
        {
            _Difficulty = Theme.Caption("", Theme.LargeText, Theme.Gold, Alignment.Left).Sized(160, 40).At(Point.Left, 24),
            _Marks = [.. Enumerable.Range(0, 3).Select(static place => IconTemplate.Element(SealSize).At(Point.Left, 190 + place * (SealSize + 8)))],
        };
        return Theme.Frame("PanelNight").Sized(370, 76).With(window._Difficulty).With(window._Marks).Node.Add(window);
    }
}
