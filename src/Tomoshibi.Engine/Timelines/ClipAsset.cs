namespace Tomoshibi.Engine;

/// <summary>The settings of a clip. Each play makes its own behaviour from them.</summary>
[Saved]
public abstract class ClipAsset
{
    public abstract ClipBehaviour Create(Director director);
}
