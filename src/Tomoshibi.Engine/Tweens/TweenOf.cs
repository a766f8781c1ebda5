/*
 * Turns a part of the way into a value: Show writes Present, while TakeStart and TakeEnd read it
 * into From and To.
 */
namespace Tomoshibi.Engine;

/// <summary>A tween of one kind of value.</summary>
public abstract class Tween<T> : Tween
    where T : struct
{
    public T From;

    public T To;

    /// <summary>What the tween moves.</summary>
    protected abstract T Present { get; set; }

    protected abstract T Mix(T from, T to, float way);

    /// <summary>
    /// The exact ends skip Mix, so rounding can't shift them.
    /// </summary>
    protected sealed override void Show(float way) => Present = way switch
    {
        0 => From,
        1 => To,
        _ => Mix(From, To, way),
    };

    protected sealed override void TakeStart() => From = Present;

    protected sealed override void TakeEnd() => To = Present;
}
