/*
 * Holds one float for each Word in an array indexed by the enum; it can be changed in place, so
 * whoever shares a pose changes a Copy.
 */
namespace Tomoshibi.Content.Motions;

/// <summary>A value for each word of a motion.</summary>
sealed class Moment
{
    /// <summary>
    /// Counts on Size being the last Word: one placed after it would fall outside the array.
    /// </summary>
    public const int Words = (int)Word.Size + 1;

    readonly float[] _values = new float[Words];

    public float this[Word word]
    {
        get => _values[(int)word];
        set => _values[(int)word] = value;
    }

    /// <summary>Three words that belong together.</summary>
    public Vector3 Vector(Word first) => new(this[first], this[first + 1], this[first + 2]);

    public void Set(Word first, Vector3 value) => (this[first], this[first + 1], this[first + 2]) = (value.X, value.Y, value.Z);

    public Moment Copy()
    {
        var copy = new Moment();
        _values.CopyTo(copy._values, 0);
        return copy;
    }
}
