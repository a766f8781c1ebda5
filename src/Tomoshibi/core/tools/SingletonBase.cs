namespace Tomoshibi.util;

/// <summary>A service without a scene object, made when it is first asked for.</summary>
public abstract class SingletonBase<T> where T : SingletonBase<T>, new()
{
    static T? instance;

    protected SingletonBase()
    {
        Log.Info($"Create SingletonBase Instance : {typeof(T).Name}");
        Initialize();
    }

    public static T Instance => instance ??= new T();

    protected virtual void Initialize()
    {
    }
}
