namespace Tomoshibi;

/// <summary>Marks a way behind those who speak in a film: passers-by go from one to the next.</summary>
public sealed class StageMoviePos : Component;
