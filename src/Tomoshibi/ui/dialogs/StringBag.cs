namespace Tomoshibi;

/// <summary>Texts by name, in the order of their names.</summary>
public sealed class StringBag
{
    readonly SortedList<string, string> _texts = new(StringComparer.Ordinal);

    public IList<string> keys => _texts.Keys;
    public IList<string> values => _texts.Values;

    public void Add(string kay, string value) => _texts[kay] = value;

    public string? Get(string kay) => _texts.GetValueOrDefault(kay);
}
