namespace Tomoshibi;

/// <summary>The box in which a scene is read: it writes a page at reading speed and turns it with a tap, or by itself.</summary>
public sealed class ScenarioWindow : Component
{
    public Node _Root = null!;
    public Node _NamePlate = null!;
    public Text _Name = null!;
    public Text _Page = null!;

    /// <summary>Shown once the page is full.</summary>
    public Node _TurnMark = null!;

    /// <summary>Takes the mark's place where the tap does more than turn the page.</summary>
    public Node _Deed = null!;
    public Text _DeedText = null!;

    float _written;
    bool _isTapped;

    public ScenarioSettings Settings { get; set; } = new();

    public bool IsAuto { get; set; }

    bool IsFull => _Page.VisibleCharacters >= _Page.Value.Length;

    /// <summary>Anywhere on the screen: shows the whole page, then turns it.</summary>
    public void OnTap() => _isTapped = true;

    /// <summary>Runs until the page is turned.</summary>
    /// <param name="isPaused">While something lies over the box, nothing goes on.</param>
    public IEnumerator Say(ScenarioStep step, Func<bool> isPaused)
    {
        Show(step);
        while (!IsFull)
        {
            yield return null;
            if (isPaused()) continue;

            _written += Time.UnscaledDelta * Settings.CharactersPerSecond;
            _Page.VisibleCharacters = TakeTap() ? int.MaxValue : (int)_written;
        }

        (_TurnMark.Active, _Deed.Active) = (step.Deed.Length == 0, step.Deed.Length > 0);
        var patience = Settings.SecondsPerPage + Settings.SecondsPerCharacter * step.Text.Length;
        while (!TakeTap() && (patience > 0 || !IsAuto))
        {
            yield return null;
            if (isPaused()) _isTapped = false;
            else patience -= Time.UnscaledDelta;
        }

        _TurnMark.Active = _Deed.Active = false;
    }

    void Show(ScenarioStep step)
    {
        _Root.Active = true;
        _NamePlate.Active = step.Speaker.Length > 0;
        _Name.Value = step.Speaker;
        _Page.Value = step.Text;
        _Page.FontSize = step.IsWhispered ? Theme.NormalText : Theme.LargeText;
        _Page.Color = step.Speaker.Length > 0 ? Theme.Cream : Theme.Gold;
        _Page.VisibleCharacters = 0;
        _DeedText.Value = step.Deed;
        (_written, _isTapped) = (0, false);
        _TurnMark.Active = _Deed.Active = false;
    }

    bool TakeTap()
    {
        var isTapped = _isTapped;
        _isTapped = false;
        return isTapped;
    }
}
