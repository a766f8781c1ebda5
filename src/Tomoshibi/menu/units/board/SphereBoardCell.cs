namespace Tomoshibi;

/// <summary>A cell to tap, lit once it is open.</summary>
public sealed class SphereBoardCell : SphereBoardBase
{
    // A line has room for no more, and words are not torn.
    const int LongestLine = 7;
    static readonly string[] s_wordsInLongNames = ["クリティカル", "翠環録スロット"];

    /// <summary>The looks of an open cell and of a closed one, in the order of the colours in <see cref="SeedColorType"/>.</summary>
    public Node[] _Icons = [];

    public Node[] _IconsClosed = [];
    public Text _TextParamUp = null!;
    public Node _OpenActiveObject = null!;
    public Node _OpenableEffect = null!;

    /// <summary>Shown when it has just been opened.</summary>
    public Node _OpenEffectRoot = null!;

    public Node _Cursor = null!;
    public Signal<SphereBoardCell> _Tapped = new();

    public void OnTap() => _Tapped.Invoke(this);

    public void SetSelected(bool isSelected) => _Cursor.Active = isSelected;

    public void OnOpen()
    {
        _OpenEffectRoot.Active = false;
        _OpenEffectRoot.Active = true;
    }

    public override void Refresh(Unit unit, SphereBoardList list)
    {
        var color = Board!.boardColor is > SeedColorType.None and <= SeedColorType.AwakeLock ? Board.boardColor : SeedColorType.White;
        for (var i = 0; i < _Icons.Length; i++)
        {
            var isMine = i == (int)color - 1;
            (_Icons[i].Active, _IconsClosed[i].Active) = (isMine && IsOpened, isMine && !IsOpened);
        }

        _OpenActiveObject.Active = IsOpened;
        _OpenableEffect.Active = IsOpenable;
        _TextParamUp.Value = InLines(GetShortText(UnitBoardManager.GetParamUpTexts(Board, UnitManager.GetSeriesID(unit.mst_id))));
        _TextParamUp.Color = IsOpened ? Theme.Cream : Theme.Moonlight;
    }

    /// <summary>What stands below a cell.</summary>
    public static string GetShortText(List<string> bonuses) => bonuses switch
    {
        [] => "",
        [var bonus] => bonus,
        _ => "複数能力解放",
    };

    /// <summary>Breaks a long text after its first word, or else before its number.</summary>
    public static string InLines(string bonus)
    {
        if (bonus.Length <= LongestLine) return bonus;

        var end = bonus.IndexOf('」') + 1;
        if (end == 0) end = Array.Find(s_wordsInLongNames, bonus.StartsWith)?.Length ?? bonus.IndexOf(' ');
        return end > 0 ? $"{bonus[..end]}\n{bonus[end..].TrimStart()}" : bonus;
    }
}
