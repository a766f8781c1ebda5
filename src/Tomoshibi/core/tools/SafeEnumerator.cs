namespace Tomoshibi;

/// <summary>A routine whose failure is logged and ends it, instead of reaching the one who runs it.</summary>
public sealed class SafeEnumerator(IEnumerator? steps) : IEnumerator, IDisposable
{
    public object? Current => steps?.Current;

    public bool MoveNext()
    {
        try
        {
            return steps?.MoveNext() ?? false;
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            return false;
        }
    }

    public void Reset() => steps?.Reset();

    public void Dispose() => (steps as IDisposable)?.Dispose();
}
