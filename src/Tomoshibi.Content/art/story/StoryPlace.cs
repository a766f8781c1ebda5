using SkiaSharp;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Art;

/// <summary>A place as scenes know it.</summary>
/// <param name="Light">What shines on people there. Black leaves them as they were drawn.</param>
sealed record StoryPlace(string File, Action<SKCanvas> Paint, Color Light);
