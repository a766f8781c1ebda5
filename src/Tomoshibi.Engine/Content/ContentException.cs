namespace Tomoshibi.Engine;

/// <summary>Content that can't be stored as it is. Its message leads from the asset to the field at fault.</summary>
public sealed class ContentException(string message) : Exception(message)
{
    /// <summary>Runs a step of storing; a fault inside gets this place put before it.</summary>
    internal static void At(string place, Action step)
    {
        try
        {
            step();
        }
        catch (ContentException exception)
        {
            throw new ContentException($"{place} → {exception.Message}");
        }
    }
}
