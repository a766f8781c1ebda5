namespace Tomoshibi;

/// <summary>A named value in the panels that sum a unit up.</summary>
static class SummaryLine
{
    /// <param name="row">From the top of the panel, at its right edge.</param>
    public static Component Build(string name, int row, out Text value)
    {
        value = Theme.Caption("", alignment: Alignment.Right).Filling();
        return new UINode(name).Add(new CanvasGroup()).Sized(200, 34).At(Point.TopRight, -24, -20 - row * 35).With(
            Theme.Caption(name, Theme.SmallText, Theme.Moonlight, Alignment.Left).Filling(), value);
    }
}
