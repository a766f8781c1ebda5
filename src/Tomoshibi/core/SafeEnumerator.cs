namespace Tomoshibi;

/// <summary>A routine whose failure is logged and ends it, instead of reaching the one who runs it.</summary>
public sealed class SafeEnumerator(IEnumerator? m_E) : IEnumerator
{
    public object? Current => m_E?.Current;

    public bool MoveNext()
    {
        try
        {
            return m_E?.MoveNext() ?? false;
        }
        catch (Exception e)
        {
            Log.Exception(e);
            return false;
        }
    }

    public void Reset() => m_E?.Reset();
}
