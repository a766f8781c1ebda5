namespace Tomoshibi;

/// <summary>
/// Brings many bundles into the cache and shows how far that is. When it gets stuck it asks the player, and it closes itself
/// in the end.
/// </summary>
public abstract class BundleTransferView : Component
{
    const int Lanes = 5;

    /// <summary>The bar fills no faster than this: most transfers are over before the eye could follow.</summary>
    const float FillSeconds = 1.5f;

    public Image m_ProgressBar = null!;
    public Text m_ProgressText = null!;

    /// <summary>Shows the view and takes it away again.</summary>
    public TweenAlpha _Fade = null!;

    int m_ProgressBarTextPer = -1;
    float m_ShownProgress;

    /// <summary>Once the view is gone: whether the game can go on. The player may also have given up.</summary>
    public bool IsFinished { get; private set; }

    public void ShowProgressBar(float fraction)
    {
        m_ProgressBar.FillAmount = fraction;
        var percent = (int)(fraction * 100);
        if (percent == m_ProgressBarTextPer) return;

        m_ProgressBarTextPer = percent;
        m_ProgressText.Value = $"{percent}%";
    }

    protected void Transfer(IEnumerable<Func<BundleRequest>> requests) =>
        StartRoutine(Run([.. requests.Select(request => new BundleFetch(request, toCache: true))]));

    IEnumerator Run(BundleFetch[] bundles)
    {
        using var sleepLock = new SleepLock();
        var trying = TryAll(bundles);
        while (!trying.IsCompleted)
        {
            ShowProgress(bundles);
            yield return null;
        }

        // What is left needs patience, and maybe the player's help.
        var left = bundles.Where(bundle => !bundle.IsDone).ToList();
        foreach (var bundle in left) StartRoutine(bundle.Run());
        while (left.Count > 0)
        {
            ShowProgress(bundles);
            yield return null;

            left.RemoveAll(bundle => bundle.IsDone);
            if (left.Count == 0 || !left.All(bundle => bundle.IsStuck)) continue;

            bool? triesAgain = null;
            Ask(left.Any(bundle => bundle.LacksRoom), answer => triesAgain = answer);
            yield return Wait.Until(() => triesAgain is not null);
            if (triesAgain == false)
            {
                yield return Leave();
                yield break;
            }

            left.ForEach(bundle => bundle.ResetRetryCount());
        }

        IsFinished = true;
        while (m_ShownProgress < 1 && IsSeen)
        {
            Approach(1);
            yield return null;
        }

        yield return Leave();
    }

    bool IsSeen => _Fade.Progress > 0;

    IEnumerator Leave()
    {
        if (IsSeen)
        {
            _Fade.PlayBackward();
            yield return Wait.Until(() => !_Fade.IsPlaying);
        }

        Node.Destroy();
    }

    // Most bundles are small: they would spend more time waiting for frames than on their way.
    static Task TryAll(BundleFetch[] bundles) => Parallel.ForEachAsync(
        bundles, new ParallelOptions { MaxDegreeOfParallelism = Lanes }, async (bundle, _) => await bundle.Try().ConfigureAwait(false));

    void ShowProgress(BundleFetch[] bundles) => Approach(bundles.Average(bundle => bundle.Progress));

    void Approach(float progress)
    {
        m_ShownProgress = MathF.Min(progress, m_ShownProgress + Time.UnscaledDelta / FillSeconds);
        ShowProgressBar(m_ShownProgress);
    }

    static void Ask(bool lacksRoom, Action<bool> onAnswer) => ErrorDialog.OpenReply(
        lacksRoom ? "エラー" : "通信エラー",
        lacksRoom
            ? "データを保存できませんでした。\n端末の空き容量をご確認ください。\n\nもう一度試しますか？"
            : "データをダウンロードできませんでした。\n通信環境をご確認ください。\n\nもう一度試しますか？",
        onAnswer);
}
