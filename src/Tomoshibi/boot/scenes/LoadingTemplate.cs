namespace Tomoshibi;

/// <summary>What the views of long transfers share: the night over the whole screen, and a bar with its percentage.</summary>
static class LoadingTemplate
{
    /// <summary>Above the title, below the dialogs that may ask something.</summary>
    const int SortingOrder = DialogTemplate.SortingOrder - 10;

    public static UINode Frame(string name, BundleTransferView view)
    {
        var gauge = Theme.Gauge(GaugeLook.Flame, 760, 24, out var bar).At(Point.Bottom, 0, 44);
        bar.FillAmount = 0;
        view.m_ProgressBar = bar;
        view.m_ProgressText = Theme.Caption("0%", Theme.NormalText).Sized(120, 30).At(Point.Bottom, 0, 74);
        view._Fade = new TweenAlpha { From = 0, To = 1, Duration = 0.25f, PlaysWhenShown = true };
        return new UINode(name)
        {
            Components = { new Canvas { SortingOrder = SortingOrder }, new CanvasGroup(), view._Fade, view },
            Children =
            {
                new UINode("Night").Add(new Image { Color = Theme.Night }).Filling(),
                gauge,
                view.m_ProgressText,
            },
        };
    }
}
