namespace Tomoshibi;

/// <summary>
/// Brings many bundles into the cache and shows how far that is. When it gets stuck it asks the player, and it closes itself
/// in the end.
/// </summary>
public abstract class BundleTransferView : Component
{
    const int Lanes = 5;

    /// <summary>So many failures end a round: the line may be dead, and nobody should wait for hundreds more of them.</summary>
    const int FailuresInRound = 5;

    /// <summary>A short trouble passes by itself. The player is asked about a longer one.</summary>
    const float PatienceSeconds = 10;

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
        var left = bundles;
        var lastGain = Time.RealNow;
        while (left.Length > 0)
        {
            var round = TryAll(left);
            while (!round.IsCompleted)
            {
                ShowProgress(bundles);
                yield return null;
            }

            // A bundle that failed begins anew, so its share leaves the bar.
            ShowProgress(bundles);
            var countBefore = left.Length;
            left = [.. left.Where(bundle => !bundle.IsDone).OrderBy(bundle => bundle.HasFailed)];
            if (left.Length < countBefore) lastGain = Time.RealNow;
            if (left.Length == 0) break;

            if (Time.RealNow - lastGain < PatienceSeconds)
            {
                yield return Wait.RealSeconds(1);
                continue;
            }

            var triesAgain = false;
            yield return Ask(left.Any(bundle => bundle.LacksRoom), answer => triesAgain = answer);
            if (!triesAgain)
            {
                yield return Leave();
                yield break;
            }

            lastGain = Time.RealNow;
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

    // Runs beside the frames: most bundles are so small that they would mostly wait for the next frame.
    static Task TryAll(BundleFetch[] bundles)
    {
        var failures = 0;
        return Parallel.ForEachAsync(bundles, new ParallelOptions { MaxDegreeOfParallelism = Lanes }, async (bundle, _) =>
        {
            if (Volatile.Read(ref failures) >= FailuresInRound) return;

            await bundle.Try().ConfigureAwait(false);
            if (!bundle.IsDone) Interlocked.Increment(ref failures);
        });
    }

    void ShowProgress(BundleFetch[] bundles) => Approach(bundles.Average(bundle => bundle.Progress));

    void Approach(float progress)
    {
        m_ShownProgress = MathF.Min(progress, m_ShownProgress + Time.UnscaledDelta / FillSeconds);
        ShowProgressBar(m_ShownProgress);
    }

    static IEnumerator Ask(bool lacksRoom, Action<bool> onAnswer) => ErrorDialog.Ask(
        lacksRoom ? "エラー" : "通信エラー",
        lacksRoom
            ? "データを保存できませんでした。\n端末の空き容量をご確認ください。\n\nもう一度試しますか？"
            : "データをダウンロードできませんでした。\n通信環境をご確認ください。\n\nもう一度試しますか？",
        onAnswer);
}
