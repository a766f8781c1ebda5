using System.Text.Json;

namespace Tomoshibi;

/// <summary>
/// Base of the records that travel to and from the game server. The public fields are named after the wire keys;
/// answers are read into them by name, and <see cref="WriteObject"/> writes them in the order of their declaration.
/// </summary>
public abstract class WireRecord
{
    // As an object, so that the mapper goes by the record's own type.
    public void WriteObject(Utf8JsonWriter writer) => JsonMapper.WriteObject<object>(writer, this);
}
