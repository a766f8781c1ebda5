namespace Tomoshibi.Game.Scene;

/// <summary>
/// A dialog of which there is at most one. It grows and shrinks as it opens and closes, and answers through the callback
/// that fits the way it was closed.
/// </summary>
/// <typeparam name="T">The dialog itself.</typeparam>
public abstract class GeneralDialogBase<T> : Component where T : GeneralDialogBase<T>
{
    static T? instance;
    static bool autoOpen;

    public float viewSec = 0.3f;
    public TweenScale? tweenScale;

    Action? closeCallBack;
    Action<bool>? resCallBack;
    Action<int>? intCallBack;
    Action<string>? stringCallBack;
    bool isOpend;

    public static T? Instance
    {
        get
        {
            if (Registered is null) Log.Error($"[GeneralDialogBase] {typeof(T).Name} はアタッチされていません。");
            return Registered;
        }
    }

    /// <summary>The dialog, or null; without a word in the log.</summary>
    public static T? Registered => instance.OrNull();

    /// <summary>Makes sure that the dialog is there, new or old; the caller then fills it.</summary>
    public static bool Open(string prefab_name, PrefabController.DirType type, bool auto_open)
    {
        if (Registered is not null) return true;

        if (PrefabController.OpenResoucesPrefab(prefab_name, type, true) is not { } copy)
        {
            Log.Error($"[GeneralDialogBase] 指定されたプレハブ ({prefab_name}) は存在しません。");
            return false;
        }

        instance = copy.Get<T>();
        if (instance is null)
        {
            Log.Error($"[GeneralDialogBase] 指定されたプレハブにコンポーネント ({typeof(T).Name}) は存在しません。");
            copy.Destroy();
            return false;
        }

        autoOpen = auto_open;
        return true;
    }

    /// <summary>False before the first frame and from the moment it is closed.</summary>
    public bool IsOpend => isOpend;

    public void SetCallBack(Action? callback) => closeCallBack = callback;

    public void SetCallBack(Action<bool>? callback) => resCallBack = callback;

    public void SetCallBack(Action<int>? callback) => intCallBack = callback;

    public void SetCallBack(Action<string>? callback) => stringCallBack = callback;

    public void OpenDialog()
    {
        if (isOpend) return;

        isOpend = true;
        OpenDialogView();
    }

    public void CloseDialog()
    {
        if (!Close()) return;

        var callback = closeCallBack;
        closeCallBack = null;
        callback?.Invoke();
    }

    public void CloseDialog(bool res) => Answer(ref resCallBack, res);

    public void CloseDialog(int res) => Answer(ref intCallBack, res);

    public void CloseDialog(string res) => Answer(ref stringCallBack, res);

    protected virtual void Initialize()
    {
    }

    protected virtual void OnStart()
    {
    }

    protected virtual void OpenDialogView()
    {
        if (!tweenScale.Alive()) return;

        Listen(tweenScale, OpenFinished);
        tweenScale.StartHere();
        // CloseDialogView lets the tween end elsewhere, and the dialog may be opened again while it closes.
        tweenScale.To = Vector3.One;
        tweenScale.PlayForward();
    }

    protected virtual void OpenFinished() => Log.Info($"[GeneralDialogBase] OpenFinished : {Name}");

    protected virtual void CloseDialogView()
    {
        if (!tweenScale.Alive())
        {
            CloseFinished();
            return;
        }

        Listen(tweenScale, CloseFinished);
        tweenScale.EndHere();
        // A dialog that was opened again while it closed began large, and would vanish in full size.
        tweenScale.From = new(PaperFade.SmallestPaper);
        tweenScale.PlayBackward();
    }

    protected virtual void CloseFinished()
    {
        // Opened again while it was closing.
        if (isOpend) return;

        Log.Info($"[GeneralDialogBase] CloseFinished : {Name}");
        instance = null;
        Node.Destroy();
    }

    protected sealed override void OnCreated() => Initialize();

    protected sealed override void OnStarted()
    {
        if (autoOpen) OpenDialog();
        OnStart();
    }

    void Listen(TweenScale tween, Action finished)
    {
        tween.Stop();
        tween.Finished.RemoveAll();
        tween.Finished.Add(finished);
        tween.Duration = viewSec;
    }

    bool Close()
    {
        if (!isOpend) return false;

        isOpend = false;
        CloseDialogView();
        return true;
    }

    void Answer<TResult>(ref Action<TResult>? field, TResult result)
    {
        if (!Close()) return;

        var callback = field;
        field = null;
        callback?.Invoke(result);
    }
}
