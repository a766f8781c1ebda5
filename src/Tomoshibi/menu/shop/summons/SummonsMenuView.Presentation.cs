using static Tomoshibi.ScreenFilter;

namespace Tomoshibi;

// From the server's answer to the results, and back to the list.
public sealed partial class SummonsMenuView
{
    const int DownloadError = 10020;

    public Node _EffectRoot = null!;

    /// <summary>Where the presentation plays, below the tap area and the skip button.</summary>
    public Node _EffectStage = null!;

    public Node _EffectSkipButton = null!;

    SummonsEffectView? _EffectInstance;
    LoadToken? _LoadCoroutine;
    LoadAssetState _LoadAssetState;

    enum LoadAssetState { None, Loading, OpenRetryDialog, Complete }

    public void OnButton_TapScreen()
    {
        Log.Info("********** OnButton_TapScreen");
        if (_EffectInstance.Alive()) _EffectInstance.OnTapScreen();
    }

    public void OnButton_EffectAllSkip()
    {
        Log.Info("********** OnButton_EffectAllSkip");
        _ScrollRoot.Active = false;
        OnSummonsEffectEndCB();
    }

    /// <summary>Called in every frame from the end of the presentation until it is destroyed.</summary>
    [Handler]
    public void OnSummonsEffectEndCB() => _ScreenFilter.FadeOut(FadeColor.White, () => ShowResults(FadeColor.White));

    /// <summary>The draws and their results are one page: back from the results leads to the draws.</summary>
    public override void OnBackMenu()
    {
        // The presentation is left by its skip button.
        if (_EffectRoot.Active || _ScreenFilter.State != Fade.None || _LoadAssetState == LoadAssetState.Loading) return;

        if (_ResultView.Node.Active) OnButton_CloseResult();
        else base.OnBackMenu();
    }

    public void OnButton_CloseResult() => _ScreenFilter.FadeOut(FadeColor.Black, () =>
    {
        _ResultView.Close();
        StartRoutine(ReturnToList());
    });

    public void OnButton_UnitList() => MainMenuController.Instance?.ChangeMenu_UnitList();

    public void OnButton_MemoriaList() => MainMenuController.Instance?.ChangeMenu_MemoriaList();

    protected override void OnFrame()
    {
        if (_LoadAssetState != LoadAssetState.Loading || !AssetBundleController.IsDownloadError()) return;

        Log.Info("アセットバンドル取得通信エラー");
        _LoadAssetState = LoadAssetState.OpenRetryDialog;
        var message = MessageManager.GetParam(DownloadError)!;
        ErrorDialog.OpenReply(message.title, message.message, isYes =>
        {
            if (!isYes)
            {
                ErrorBackToTitleManager.Instance.ErrorBackToTitle();
                return;
            }

            AssetBundleController.ResetRetryCount();
            _LoadAssetState = LoadAssetState.Loading;
        });
    }

    void Present(RewardData[] rewards)
    {
        _SummonsRewards = [.. rewards];
        if (rewards.Length == 0)
        {
            OnButton_CloseResult();
            return;
        }

        // Draws for points have no presentation.
        if (_SelectGachaType == GachaType.Respect)
        {
            _ScrollRoot.Active = false;
            OnSummonsEffectEndCB();
            return;
        }

        _ScreenFilter.FadeOut(FadeColor.Black, () =>
        {
            _BG.Active = _ResultView.Node.Active = false;
            ReleaseScrollList();
            Util.CallUnloadUnusedAssets();
            _LoadAssetState = LoadAssetState.Loading;
            var load = _LoadCoroutine = new();
            AssetBundleController.LoadAsset<Node>(SummonsEffectView.AssetName.ToLowerInvariant(), SummonsEffectView.AssetName, effect => StartEffect(effect, load));
        });
    }

    void StartEffect(Node? template, LoadToken load)
    {
        if (!this.Alive() || !load.IsWanted) return;

        _LoadCoroutine = null;
        if (template?.Get<SummonsEffectView>() is null)
        {
            // The draw is paid: what it brought is shown all the same.
            _LoadAssetState = LoadAssetState.Complete;
            ShowResults(FadeColor.Black);
            return;
        }

        _EffectInstance = template.Copy(_EffectStage).Get<SummonsEffectView>()!;
        _EffectRoot.Active = true;
        _EffectSkipButton.Active = false;
        _EffectInstance.Node.Active = true;
        _EffectInstance.Initialize();
        var rewards = SummonsReward.ToRewardList([.. _SummonsRewards]);
        // The tutorial's summons can be drawn again and again: there the figures aren't waited for.
        if (_SelectGachaType == GachaType.Tutorial) Begin();
        else _EffectInstance.PreloadSummonsNewAsset(rewards, Begin);

        void Begin()
        {
            _EffectInstance!.EffectStart(rewards, Node, nameof(OnSummonsEffectEndCB));
            _EffectSkipButton.Active = true;
            _LoadAssetState = LoadAssetState.Complete;
            _ScreenFilter.FadeIn(FadeColor.Black, () => _ScrollRoot.Active = false);
        }
    }

    /// <param name="cover">What covers the screen now.</param>
    void ShowResults(FadeColor cover)
    {
        Log.Info("OnSummonsEffectEndCB");
        _EffectInstance?.Node.Destroy();
        _EffectInstance = null;
        _EffectRoot.Active = false;
        MainMenuController.Instance?.ChangeMenu_SummonsTitle(false);
        _BG.Active = true;
        _ResultView.Open(_SummonsRewards, _SelectGachaType);
        // Who taps their way through the presentation would give up the first summons, or keep it, before they have seen all of it.
        TapShield.Raise(_ResultView.Node, _SelectGachaType == GachaType.Tutorial ? () => _ResultView.IsFilling : null);
        _ScreenFilter.FadeIn(cover, null);
    }

    /// <summary>A presentation that is still loading won't be shown.</summary>
    void CancelLoad()
    {
        if (_LoadCoroutine is null) return;

        Log.Info("<color=green>StopCoroutine!</color>");
        _LoadCoroutine.IsWanted = false;
        _LoadCoroutine = null;
    }

    IEnumerator ReturnToList()
    {
        yield return Util.CallUnloadUnusedAssets();
        MainMenuController.Instance?.ChangeMenu_SummonsMainFromSummonsMenu();
    }

    sealed class LoadToken
    {
        public bool IsWanted = true;
    }
}
