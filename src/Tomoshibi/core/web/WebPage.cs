using System.Diagnostics.CodeAnalysis;
using System.Text;
using AngleSharp.Dom;
using AngleSharp.Html.Parser;

namespace Tomoshibi;

public enum WebBlockKind
{
    Text,
    Heading,
    Item,
    Picture,
    Line,
}

/// <summary>A piece of a page that stands on lines of its own.</summary>
/// <param name="Text">Links stand out in the markup of the game's own texts.</param>
/// <param name="Address">Where the text's link leads, or the file of a picture.</param>
public sealed record WebBlock(WebBlockKind Kind, string Text, Uri? Address = null);

/// <summary>What a reader gets of an HTML page: texts, headings, lists, links and pictures, one below the other.</summary>
public sealed class WebPage
{
    // More than anyone reads in a window of the game; a longer page is cut.
    const int MaxBlocks = 500;
    const int MaxSeconds = 3;
    // Even a hostile page of this length takes less than MaxSeconds. It has no time limit, as a busy machine may need longer.
    const int ShortPage = 8 * 1024;
    const string LinkStart = "<color=#2f5fb3>";
    const string LinkEnd = "</color>";

    static readonly HashSet<string> s_blocks =
        ["address", "article", "aside", "blockquote", "caption", "center", "dd", "details", "div", "dl", "dt", "fieldset", "figcaption",
         "figure", "footer", "form", "h1", "h2", "h3", "h4", "h5", "h6", "header", "li", "main", "nav", "ol", "p", "pre",
         "section", "summary",
         "table", "tbody", "tfoot", "thead", "tr", "ul"];
    static readonly HashSet<string> s_unseen =
        ["button", "head", "iframe", "input", "noscript", "script", "select", "style", "svg", "template", "textarea", "title"];

    readonly List<WebBlock> _blocks = [];
    readonly StringBuilder _text = new();
    readonly Stack<(INode Element, WebBlockKind Kind)> _outside = new();
    readonly Uri _address;
    WebBlockKind _kind;
    Uri? _link; // of the block being read
    (INode? Element, Uri? Address) _anchor; // around the text being read

    WebPage(Uri address) => _address = address;

    /// <summary>Reads any bytes, on another thread: what is no HTML becomes text. Null for a page made to keep a reader busy.</summary>
    public static Task<IReadOnlyList<WebBlock>?> Read(byte[] html, Uri address) => Task.Run(async () =>
    {
        using var end = new CancellationTokenSource(html.Length > ShortPage ? TimeSpan.FromSeconds(MaxSeconds) : Timeout.InfiniteTimeSpan);
        try
        {
            using var document = await new HtmlParser().ParseDocumentAsync(new MemoryStream(html), end.Token);
            var page = new WebPage(address);
            if (document.Body is { } body) page.Walk(body);
            return (IReadOnlyList<WebBlock>?)page._blocks;
        }
        catch (OperationCanceledException)
        {
            return null;
        }
    });

    /// <summary>Only pages of the web are shown: an address from outside could name a file of this machine.</summary>
    public static bool IsWebAddress([NotNullWhen(true)] Uri? address) =>
        address is { IsAbsoluteUri: true, Scheme: "http" or "https" };

    // Without recursion: a hostile page nests as deep as it likes.
    void Walk(INode body)
    {
        var node = body.FirstChild;
        while (node is not null && _blocks.Count < MaxBlocks)
        {
            if (Enter(node) && node.FirstChild is { } child)
            {
                node = child;
                continue;
            }

            Leave(node);
            while (node.NextSibling is null && node.Parent != body) Leave(node = node.Parent!);
            node = node.NextSibling;
        }
        EndBlock();
    }

    /// <returns>Whether to go on inside.</returns>
    bool Enter(INode node)
    {
        if (node is IText text) AddText(text.Data);
        if (node is not IElement element || s_unseen.Contains(element.LocalName)) return false;

        switch (element.LocalName)
        {
            case "br":
                _text.Append('\n');
                break;
            case "hr":
                EndBlock();
                _blocks.Add(new(WebBlockKind.Line, ""));
                break;
            case "td" or "th" when _text.Length > 0:
                _text.Append('　');
                break;
            case "img" when Find(element.GetAttribute("src")) is { } picture:
                EndBlock();
                _blocks.Add(new(WebBlockKind.Picture, element.GetAttribute("alt") ?? "", picture));
                break;
            case "a" when Find(element.GetAttribute("href")) is { } link:
                // A block has only one address: a second link begins a new one.
                if (_link is not null) EndBlock();
                _anchor = (element, link);
                break;
            case var name when s_blocks.Contains(name):
                EndBlock();
                _outside.Push((element, _kind));
                if (name == "li") _kind = WebBlockKind.Item;
                if (IsHeading(name)) _kind = WebBlockKind.Heading;
                break;
        }
        return true;
    }

    void Leave(INode node)
    {
        if (node == _anchor.Element) _anchor = default;
        if (!_outside.TryPeek(out var outside) || outside.Element != node) return;

        EndBlock();
        _kind = _outside.Pop().Kind;
    }

    void EndBlock()
    {
        var text = _text.ToString().Trim();
        _text.Clear();
        if (text.Length == 0) return;

        _blocks.Add(new(_kind, text, _link));
        _link = null;
        // A second paragraph of an item gets no mark of its own.
        if (_kind == WebBlockKind.Item) _kind = WebBlockKind.Text;
    }

    void AddText(string text)
    {
        var isLink = _anchor.Address is not null && !string.IsNullOrWhiteSpace(text);
        if (isLink) _text.Append(LinkStart);
        foreach (var character in text)
        {
            if (!char.IsWhiteSpace(character)) _text.Append(character);
            else if (_text.Length > 0 && !char.IsWhiteSpace(_text[^1])) _text.Append(' ');
        }
        if (!isLink) return;

        _text.Append(LinkEnd);
        _link = _anchor.Address;
    }

    // A place on the same page is no link to another.
    Uri? Find(string? reference) =>
        reference is { Length: > 0 } && reference[0] != '#' && Uri.TryCreate(_address, reference, out var address) && IsWebAddress(address)
            ? address
            : null;

    static bool IsHeading(string name) => name is "dt" or ['h', >= '1' and <= '6'];
}
