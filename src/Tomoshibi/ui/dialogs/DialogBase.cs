namespace Tomoshibi;

/// <summary>A simple dialog. It tells its owner by calling methods whose names it was given.</summary>
public class DialogBase : Component
{
    public TweenScale? _TweenScale;
    public TweenPosition? _TweenPosition;

    Node? _CBGameObject;
    string _CBMethodEnter = "";
    string _CBMethodClose = "";
    bool _IsClose;

    protected bool IsClosing => _IsClose;

    /// <summary>Names the methods to call when something is chosen and when the dialog closes; empty for none.</summary>
    public void SetCallBack(Node? go, string methodEnterCB, string methodCloseCB) =>
        (_CBGameObject, _CBMethodEnter, _CBMethodClose) = (go, methodEnterCB, methodCloseCB);

    public void SendMessageEnterCallback(int selectItemIndex)
    {
        if (_CBGameObject.Alive() && _CBMethodEnter.Length > 0) _CBGameObject.Call(_CBMethodEnter, selectItemIndex, required: true);
    }

    public void SendMessageCloseCallback()
    {
        if (_CBGameObject.Alive() && _CBMethodClose.Length > 0) _CBGameObject.Call(_CBMethodClose);
    }

    public virtual void OnButton_Close()
    {
        if (_IsClose) return;

        Log.Info("OnButton_Close");
        _IsClose = true;
        SendMessageCloseCallback();
        Tween? tween = _TweenScale.OrNull();
        tween ??= _TweenPosition.OrNull();
        if (tween is null)
        {
            CloseFinished();
            return;
        }

        tween.Duration /= 2;
        tween.JumpToEnd();
        tween.PlayBackward();
    }

    /// <summary>Bound to the end of the tween, which also comes after opening.</summary>
    public virtual void CloseFinished()
    {
        if (!_IsClose) return;

        Log.Info("CloseFinished");
        Node.Destroy();
    }

    /// <summary>A new dialog from its template, or null when that is not what it should be.</summary>
    protected static T? Open<T>(string prefabName, PrefabController.DirType type) where T : DialogBase
    {
        var copy = PrefabController.OpenResoucesPrefab(prefabName, type, true);
        if (copy?.Get<T>() is { } dialog) return dialog;

        Log.Warning($"プレハブ指定が間違っている:{prefabName}");
        copy.Destroy();
        return null;
    }
}
