/*
 * Shows the progress of a scene's downloads on the loading cover's bar and in a text, by asking
 * the engine each frame until it reports the end.
 */
using System.Globalization;

namespace Tomoshibi;

/// <summary>Shows how many of a scene's files have come.</summary>
public sealed class ScenarioResourceDownloader : Component
{
    public UISA.ImageSA _LoadingBar = null!;
    public Text _TextCount = null!;
    public ScenarioEngine _Engine = null!;

    bool m_IsDownloading;

    public bool IsDownloading => m_IsDownloading;

    public float GetProgress() => _LoadingBar.FillAmount;

    public void DownloadResources()
    {
        if (m_IsDownloading || _Engine.IsDownloadEnd) return;

        m_IsDownloading = Node.Active = true;
        StartRoutine(ShowProgress());
    }

    protected override void OnCreated() => Node.Active = m_IsDownloading;

    IEnumerator ShowProgress()
    {
        _LoadingBar.FillAmount = 0;
        _TextCount.Value = "";
        var highest = 0;
        yield return Wait.Until(() => !_Engine.IsLoading);
        while (!_Engine.IsDownloadEnd)
        {
            var still = _Engine.DownloadingCount;
            // The total isn't known beforehand, so the most files seen on their way at once stands
            // for it. With 5 at the peak and 2 still coming, 3 and 5 go into the text and the bar
            // stands at 0.6.
            highest = Math.Max(highest, still);
            _TextCount.Value = string.Format(CultureInfo.InvariantCulture, ScenarioEngine.DownloadCountFormat, highest - still, highest);
            _LoadingBar.FillAmount = (highest - still) / (float)highest;
            yield return null;
        }

        m_IsDownloading = Node.Active = false;
    }
}
