using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>Somebody who passes by in films. There are no portraits of them, but their clothes have icons.</summary>
abstract class Passerby(int series, string name) : Character(series, name)
{
    public abstract override Costume Costume { get; }

    public abstract override Person Figure { get; }
}
