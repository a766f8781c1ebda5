namespace Tomoshibi;

/// <summary>A light in one of four colours, drawn so that it hints at a rarity without promising too much.</summary>
public sealed class SummonsEffectElement : Component
{
    // Percentages: a row for each rarity, a column for each colour.
    static readonly int[][] s_low = [[100, 0, 0, 0], [60, 40, 0, 0], [10, 50, 40, 0], [0, 30, 50, 20]];
    static readonly int[][] s_middle = [[100, 0, 0, 0], [20, 80, 0, 0], [0, 40, 60, 0], [0, 0, 50, 50]];
    static readonly int[][] s_high = [[100, 0, 0, 0], [20, 80, 0, 0], [0, 20, 80, 0], [0, 0, 20, 80]];
    static readonly int[][] s_fix = [[100, 0, 0, 0], [0, 100, 0, 0], [0, 0, 100, 0], [0, 0, 0, 100]];

    // What is seen in each colour.
    public Node? _EffectRarity1;
    public Node? _EffectRarity2;
    public Node? _EffectRarity3;
    public Node? _EffectRarity4;

    public EffectRarity ResultEffectRarity { get; private set; }

    public void Initialize()
    {
        foreach (var colour in (ReadOnlySpan<Node?>)[_EffectRarity1, _EffectRarity2, _EffectRarity3, _EffectRarity4])
            if (colour.Alive()) colour.Active = false;
    }

    /// <summary>The colour that a throw of 0 to 99 gives to a rarity from 1 on.</summary>
    public static EffectRarity GetProbTable(EffectProbType type, int rarity, int roll)
    {
        var table = type switch
        {
            EffectProbType.Low => s_low,
            EffectProbType.Middle => s_middle,
            EffectProbType.High => s_high,
            EffectProbType.Fix => s_fix,
            _ => null,
        };
        if (table is null) return EffectRarity.C;

        // Memoria cards can be rarer than the last row.
        var row = table[Math.Clamp(rarity, 1, table.Length) - 1];
        var sum = 0;
        return (EffectRarity)Math.Max(0, Array.FindIndex(row, percent => (sum += percent) > roll));
    }

    /// <summary>Shows the rarity as it is.</summary>
    public void SetFixEffect(int rarity)
    {
        Initialize();
        ResultEffectRarity = (EffectRarity)(Math.Clamp(rarity, 1, (int)EffectRarity.Max) - 1);
    }

    /// <param name="minimum">What has been hinted at before isn't taken back.</param>
    public void SetRandomEffect(EffectProbType type, int rarity, EffectRarity minimum = EffectRarity.C)
    {
        Initialize();
        var drawn = GetProbTable(type, rarity, Runtime.Random.Next(100));
        Log.Info($"rarity = {rarity} / table = {type} / result = {drawn}");
        ResultEffectRarity = drawn < minimum ? minimum : drawn;
    }

    public void StartEffect()
    {
        Node.Active = true;
        if (GetResultObject().OrNull() is { } colour) colour.Active = true;
    }

    public Node? GetResultObject() => ResultEffectRarity switch
    {
        EffectRarity.UC => _EffectRarity2,
        EffectRarity.R => _EffectRarity3,
        EffectRarity.SR => _EffectRarity4,
        _ => _EffectRarity1,
    };
}
