namespace Tomoshibi;

/// <summary>Loads that run side by side. Each tells how far it is under a number of its own.</summary>
/// <param name="firstNumber">The first of these numbers.</param>
/// <param name="onProgress">Gets 0 to 1, and the number.</param>
sealed class LoadList(int firstNumber = 0, Action<float, int>? onProgress = null)
{
    readonly List<Routine> _loads = [];
    int _number = firstNumber;

    /// <param name="load">Starts the load; gets whom to tell how far it is.</param>
    public void Add(Func<Action<float>?, Routine> load)
    {
        var number = _number++;
        _loads.Add(load(onProgress is null ? null : progress => onProgress(progress, number)));
    }

    /// <summary>Until all have ended.</summary>
    public IEnumerator Wait()
    {
        foreach (var load in _loads) yield return load;
    }
}
