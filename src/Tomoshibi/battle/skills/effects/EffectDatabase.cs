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
    /// <param name="onComplete">Called in any case; when it can't be had, effects are missing.</param>
    /// <param name="onProgress">Gets 0 to 1.</param>
    public static void Initialize(Action? onComplete, Action<float>? onProgress = null)
    {
        if (instance is not null)
        {
            onComplete?.Invoke();
            return;
        }

        AssetBundleController.LoadAsset<EffectDatabase>("effectdatabase", nameof(EffectDatabase), database =>
        {
            instance = database;
            onComplete?.Invoke();
        }, onProgress);
    }

    /// <summary>Forgets it, so that the next battle loads it anew.</summary>
    public static void Detatch() => instance = null;

    public static Effect? Find(int id) => instance is null ? null : Array.Find(instance.effect, row => row.id == id);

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
