namespace Tomoshibi;

/// <summary>A film of the story: cues in the order in which they come. The marks that they name lie below its node.</summary>
public sealed class StageMovie : Component
{
    public MovieEvent[] elements = [];

    /// <summary>The cues with those of the films within it.</summary>
    public IEnumerable<MovieEvent> GetAllElements() => elements.SelectMany(static cue =>
        cue.function == MovieEvent.Function.SubMovie ? cue.subMovie?.GetAllElements() ?? [] : [cue]);
}
