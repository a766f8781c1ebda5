/*
 * Shows a grid of seed counts, four kinds by three sizes, with a total below. Callers reach the
 * dialog through Instance, which opens it when needed, and then push the counts in through one
 * setter for each kind. All numbers sit in one flat array, which Build creates and Set indexes in
 * the same order. Nothing is counted here, so a number stays at 0 until a caller sets it.
 */
namespace Tomoshibi;

/// <summary>How many seeds the player has: three sizes for each value that they raise, and all together.</summary>
public sealed class SeedCountDetailDialog : DialogBase
{
    const string PrefabName = "PrefabSeedCountDetailDialog";

    /// <summary>
    /// The order is tied to the kind numbers 0 to 3 that the setters pass to Set; moving an entry
    /// here without changing them would put counts beside the wrong heading.
    /// </summary>
    static readonly string[] s_kinds = ["命", "力", "守", "技"];
    static readonly string[] s_sizes = ["小", "中", "大"];

    static SeedCountDetailDialog? _Instance;

    /// <summary>Kind by kind, the small ones first.</summary>
    public Text[] _Numbers = [];

    public Text _Number_S_AllSeed = null!;

    /// <summary>The dialog, opened if it isn't yet.</summary>
    public static SeedCountDetailDialog? Instance
    {
        get
        {
            // A dialog that is already closing counts as gone, or the caller would fill one that
            // is about to disappear. Opening can fail, so callers must expect null.
            if (!_Instance.Alive() || _Instance.IsClosing) _Instance = Open<SeedCountDetailDialog>(PrefabName, PrefabController.DirType.Common);
            return _Instance;
        }
    }

    public void SetLifeSeedCount(int S_Number, int M_Number, int L_Number) => Set(0, S_Number, M_Number, L_Number);
    public void SetPowerSeedCount(int S_Number, int M_Number, int L_Number) => Set(1, S_Number, M_Number, L_Number);
    public void SetDefenseSeedCount(int S_Number, int M_Number, int L_Number) => Set(2, S_Number, M_Number, L_Number);
    public void SetTechniqueSeedCount(int S_Number, int M_Number, int L_Number) => Set(3, S_Number, M_Number, L_Number);

    /// <summary>
    /// The total is taken as given and not added up from the twelve numbers, so the caller has to
    /// keep the two in step.
    /// </summary>
    public void SetJewelCount(int count) => _Number_S_AllSeed.Value = $"{count:N0}";

    /// <summary>
    /// The place is kind times three plus size: the middle size of kind 1 goes to 1 * 3 + 1 = 4.
    /// </summary>
    void Set(int kind, params ReadOnlySpan<int> counts)
    {
        for (var size = 0; size < counts.Length; size++) _Numbers[kind * s_sizes.Length + size].Value = $"{counts[size]:N0}";
    }

    [Template("Prefabs/Common/" + PrefabName)]
    static Node Build()
    {
        var dialog = new SeedCountDetailDialog
        {
            _Numbers = [.. Enumerable.Range(0, s_kinds.Length * s_sizes.Length).Select(static place => Number(place % s_sizes.Length, place / s_sizes.Length))],
            _Number_S_AllSeed = Number(s_sizes.Length - 1, s_kinds.Length),
        };
        DialogTemplate.Title(out var plate).Value = "種の数";
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            600, 430, [
                plate, Theme.Button("閉じる", dialog.OnButton_Close).At(Point.Bottom, 0, 34).OnBackKey(),
                .. s_sizes.Select(static (size, column) => Heading(size, column, -1)), .. s_kinds.Append("合計").Select(static (kind, row) => Heading(kind, -1, row)),
                .. dialog._Numbers, dialog._Number_S_AllSeed,
            ]));
    }

    static Text Number(int column, int row) => In(column, row, Theme.Label("0", alignment: Alignment.Right));

    static Text Heading(string text, int column, int row) => In(column, row, Theme.Label(text, Theme.SmallText, Theme.FaintInk, Alignment.Right));

    /// <summary>
    /// Column -1 and row -1 hold the headings, which puts them at x = 50 and y = -50. The total is
    /// in column 2, row 4, at x = 410 and y = -260.
    /// </summary>
    static Text In(int column, int row, Text text) => text.Sized(110, 32).At(Point.TopLeft, 170 + column * 120, -92 - row * 42);
}
