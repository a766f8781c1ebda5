namespace Tomoshibi.Content.Places;

/// <summary>Somewhere in a place where a wave is fought.</summary>
/// <param name="Approach">From where the enemies come.</param>
/// <param name="Build">Puts up what stands around this field alone.</param>
sealed record Field(Approach Approach, Action<Scenery> Build)
{
    /// <summary>Ground of its own, with the place's tile.</summary>
    public Land? Land { get; init; }

    /// <summary>Not over a field with a light that it would shine through.</summary>
    public bool HasMoon { get; init; } = true;
}
