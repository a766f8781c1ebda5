/*
 * Lays the blocks of a page out as a column that scrolls inside a framed sheet. Create builds the
 * frame, viewport, column and bar and wires them to the component it returns; Show and ShowNotice
 * then each replace whatever the column held. Texts and rules are complete at once, while a
 * picture begins as an empty row that a routine on this component fills after download and
 * decoding. Pressed links only reach the callback given to Create, which decides what is opened.
 */
namespace Tomoshibi;

/// <summary>The sheet that a web page's blocks are laid out on, to scroll through.</summary>
public sealed class WebPageView : Component
{
    const float Margin = 28;

    /// <summary>What the sheet's edge takes.</summary>
    const float Rim = 3;

    /// <summary>From the edge to the scroll bar.</summary>
    const float BarInset = 9;

    static readonly Color s_heading = Color.FromHex("#94501c");

    /// <summary>
    /// These three are set in Create, and the other methods use them without a null check, so a
    /// view has to come from there.
    /// </summary>
    UINode _content = null!;
    ScrollView _scroll = null!;
    Action<Uri> _open = null!;

    /// <param name="open">Called with the address of a link that is pressed.</param>
    public static WebPageView Create(Action<Uri> open)
    {
        // Pinned to the viewport's top edge with the fitter setting its height, so the column
        // grows downwards when a picture gets its size.
        var content = new UINode("Content")
        {
            AnchorMin = new(0, 1),
            AnchorMax = new(1, 1),
            Pivot = new(0, 1),
            SizeDelta = Vector2.Zero,
            Components =
            {
                new VerticalLayout
                {
                    Padding = new(Margin),
                    Spacing = 14,
                    ControlsWidth = true,
                    ControlsHeight = true,
                    ExpandsWidth = true,
                },
                new ContentFitter { Height = Fit.Preferred },
            },
        };
        var viewport = new UINode("Viewport")
        {
            Components = { new Image { Color = Color.Clear }, new RectMask() },
            Children = { content },
        };
        // The order is left, bottom, right, top; the right side also gives up the bar's width and
        // inset, so the text ends beside the bar.
        viewport.Stretch(Rim, Rim, BarInset + Theme.ScrollBarWidth + Rim, Rim);
        var bar = Theme.ScrollBar();
        (bar.UINode.AnchoredPosition, bar.UINode.SizeDelta) = (new(-BarInset, 0), new(Theme.ScrollBarWidth, -2 * BarInset));
        var scroll = new ScrollView { Content = content, Viewport = viewport, Horizontal = false, VerticalBar = bar };
        var view = new WebPageView { _content = content, _scroll = scroll, _open = open };
        var sheet = Theme.Frame("PanelRow").Node;
        sheet.Components.Add(scroll);
        sheet.Components.Add(view);
        sheet.Children.Add(viewport);
        sheet.Children.Add(bar.Node);
        return view;
    }

    public void Show(IReadOnlyList<WebBlock> blocks)
    {
        Clear();
        foreach (var block in blocks)
        {
            // A heading belongs to what follows, so it stands further from what is above.
            if (block.Kind == WebBlockKind.Heading && _content.Children.Count > 0) _content.Children.Add(new UINode("Gap") { Components = { new LayoutElement { PreferredHeight = 4 } } });
            _content.Children.Add(Build(block));
        }
    }

    public void ShowNotice(string text)
    {
        Clear();
        _content.Children.Add(Theme.Label(text, color: Theme.FaintInk).Node);
    }

    /// <summary>
    /// Routines stop first, as a picture still loading would otherwise write to a destroyed row.
    /// The loop relies on Destroy taking the node out of Children at once.
    /// </summary>
    void Clear()
    {
        StopAllRoutines();
        while (_content.Children.Count > 0) _content.Children[^1].Destroy();
        _scroll.Stop();
        _content.AnchoredPosition = Vector2.Zero;
    }

    Node Build(WebBlock block) => block.Kind switch
    {
        WebBlockKind.Picture => BuildPicture(block),
        WebBlockKind.Line =>
            new UINode("Line") { Components = { new LayoutElement { PreferredHeight = 2 }, new Image { Color = Theme.FaintInk } } },
        _ => BuildText(block),
    };

    Node BuildText(WebBlock block)
    {
        var isHeading = block.Kind == WebBlockKind.Heading;
        var value = block.Kind == WebBlockKind.Item ? "・" + block.Text : block.Text;
        var text = Theme.Label(value, isHeading ? Theme.LargeText : Theme.NormalText, isHeading ? s_heading : null, Alignment.TopLeft);
        text.Bold = isHeading;
        if (block.Address is { } link)
        {
            // A block carries one address at most, so the whole label is the button.
            text.RaycastTarget = true;
            text.Node.Add(new Button { TargetGraphic = text }).Clicked.Add(() => _open(link));
        }
        return text.Node;
    }

    Node BuildPicture(WebBlock block)
    {
        var room = new LayoutElement { PreferredHeight = 0 };
        var node = new UINode(block.Text) { Components = { room } };
        // The address is not null here: WebPage makes a picture block only when its source
        // resolves to a web address.
        StartRoutine(LoadPicture(block.Address!, node, room));
        return node;
    }

    // A picture that cannot be had leaves no gap.
    IEnumerator LoadPicture(Uri address, UINode place, LayoutElement room)
    {
        using var request = Web.Get(address.AbsoluteUri);
        yield return request.Send();
        // Only 200 counts, so an answer that redirects hides the row as well.
        place.Active = !request.Failed && request.Status == 200;
        if (!place.Active) yield break;

        // Decoding runs on another thread to keep frames going; its failure is read from the
        // task's state, before Result could throw.
        var decoding = Task.Run(() => Texture.Decode(request.Data));
        yield return decoding;
        place.Active = decoding.IsCompletedSuccessfully;
        if (!place.Active)
        {
            Log.Warning($"{address}: {decoding.Exception?.InnerException?.Message}");
            yield break;
        }

        var texture = decoding.Result;
        // Shrinks to the row's width but does not enlarge: 800 by 600 in a row 400 wide gives 0.5,
        // so 400 by 300, while a texture 200 wide keeps its size.
        var scale = Math.Min(1, place.Size.X / texture.Width);
        var size = new Vector2(texture.Width, texture.Height) * scale;
        room.PreferredHeight = size.Y;
        place.Children.Add(new UINode("Picture")
        {
            SizeDelta = size,
            Components = { new RawImage { Texture = texture, RaycastTarget = false } },
        });
    }
}
