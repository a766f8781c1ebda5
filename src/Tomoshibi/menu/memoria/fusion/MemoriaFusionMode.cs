namespace Tomoshibi;

/// <summary>The two ways in which a card grows by fusing others with it, as the server knows them.</summary>
public enum MemoriaFusionMode
{
    None = -1,
    Enhancement = 0,
    Evolution = 1,
}
