namespace Tomoshibi;

/// <summary>
/// Brings many bundles into the cache and shows how far that is. When it gets stuck it asks the player, and it closes itself
/// in the end.
/// </summary>
public abstract class BundleTransferView : Component
{
    const int Lanes = 5;

    public Image m_ProgressBar = null!;
    public Text m_ProgressText = null!;

    int m_ProgressBarTextPer = -1;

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
        var waiting = new Queue<BundleFetch>(bundles);
        var lanes = new BundleFetch?[Lanes];
        for (var i = 0; i < Lanes; i++) StartRoutine(RunLane(i));

        while (lanes.Any(lane => lane is not null))
        {
            ShowProgressBar(bundles.Average(bundle => bundle.Progress));
            yield return null;

            var running = lanes.OfType<BundleFetch>().ToArray();
            if (running.Length == 0 || !running.All(bundle => bundle.IsStuck)) continue;

            bool? triesAgain = null;
            Ask(running[0].LacksRoom, answer => triesAgain = answer);
            yield return Wait.Until(() => triesAgain is not null);
            if (triesAgain == false)
            {
                Node.Destroy();
                yield break;
            }

            foreach (var bundle in running) bundle.ResetRetryCount();
        }

        ShowProgressBar(1);
        IsFinished = true;
        Node.Destroy();

        IEnumerator RunLane(int lane)
        {
            while (waiting.TryDequeue(out lanes[lane])) yield return lanes[lane]!.Run();
        }
    }

    static void Ask(bool lacksRoom, Action<bool> onAnswer) => ErrorDialog.OpenReply(
        lacksRoom ? "エラー" : "通信エラー",
        lacksRoom
            ? "データを保存できませんでした。\n端末の空き容量をご確認ください。\n\nもう一度試しますか？"
            : "データをダウンロードできませんでした。\n通信環境をご確認ください。\n\nもう一度試しますか？",
        onAnswer);
}
