namespace Tomoshibi;

/// <summary>Carries a result out of a routine or callback, which cannot return one.</summary>
public sealed class Value<T>(T val)
{
    public T val = val;
}

public sealed class Value<T1, T2>(T1 val1, T2 val2)
{
    public T1 val1 = val1;
    public T2 val2 = val2;
}

public sealed class Value<T1, T2, T3>(T1 val1, T2 val2, T3 val3)
{
    public T1 val1 = val1;
    public T2 val2 = val2;
    public T3 val3 = val3;
}
