namespace Tomoshibi.Content.Models;

/// <summary>How a creature's lids lie while nothing happens.</summary>
enum Lids
{
    Open,
    Sleepy,
    Sad,
    Angry,
}
