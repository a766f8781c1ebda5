namespace Tomoshibi;

/// <summary>Lets a control load one of the scenes of a <see cref="SceneController"/>.</summary>
public sealed class SceneControllerUser : Component
{
    /// <summary>The present one unless set.</summary>
    public SceneController? _SceneController;

    public int _TargetIndex;

    /// <summary>Brings the scene up as soon as it is loaded.</summary>
    public bool _IsAutoFinish = true;

    /// <summary>The scene takes the place of the present ones. Ignored while another loads.</summary>
    public void UseSceneLoad()
    {
        if (!SceneController.IsLoading) Load(isAddScene: false);
    }

    public void AddSceneLoad() => Load(isAddScene: true);

    void Load(bool isAddScene)
    {
        var controller = _SceneController.OrNull() ?? SceneController.GetInstance;
        if (controller?.SceneLoad(_TargetIndex, isAddScene, isOverlapCheck: true) is { } operation) StartRoutine(OperationCheck(operation));
    }

    IEnumerator OperationCheck(SceneLoading operation)
    {
        do yield return Wait.EndOfFrame;
        while (!SceneController.IsAsyncSceneLoadFinish(operation));

        operation.AllowActivation = _IsAutoFinish;
    }
}
