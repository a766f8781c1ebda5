namespace Tomoshibi;

/// <summary>The effects that skills and buffs name by number.</summary>
public sealed class EffectDatabase : EngineObject
{
    public enum EffectType
    {
        Normal,
        Buff,
    }

    public Effect[] effect = [];

    /// <summary>The loaded one, or null.</summary>
    public static EffectDatabase? instance { get; private set; }

    /// <summary>Loads the database unless it is there.</summary>
    /// <param name="onProgress">Gets 0 to 1.</param>
    public static void Initialize(Action? onComplete, Action<float>? onProgress = null) => onComplete?.Invoke();

    public static void Detatch() => instance = null;

    [Saved]
    public sealed class Effect
    {
        public int id;
        public string desc = "";
        public EffectType type;
        public Node? effectPrefab;
        public int effectTagId; // where on the model a buff's effect is
        public Node? effectPrefab2;
    }
}
