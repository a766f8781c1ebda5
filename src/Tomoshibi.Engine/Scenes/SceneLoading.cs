namespace Tomoshibi.Engine;

/// <summary>A scene on its way. Routines can wait for <see cref="Done"/>.</summary>
public sealed class SceneLoading
{
    readonly TaskCompletionSource _done = new();

    internal SceneLoading(string name, bool additive, Func<IEnumerable<Node>>? build) =>
        (Name, IsAdditive, Build) = (name, additive, build);

    public string Name { get; }

    public bool IsAdditive { get; }

    /// <summary>While false the scene waits, ready to come up, at a progress of 0.9.</summary>
    public bool AllowActivation { get; set; } = true;

    public float Progress => IsDone ? 1 : 0.9f;

    public bool IsDone => _done.Task.IsCompleted;

    public Task Done => _done.Task;

    internal Func<IEnumerable<Node>>? Build { get; }

    internal void Finish() => _done.SetResult();
}
