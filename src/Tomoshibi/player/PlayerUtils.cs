namespace Tomoshibi;

/// <summary>Formulas that units and cards share.</summary>
public static class PlayerUtils
{
    /// <summary>A stat between its values at level 1 and at <paramref name="maxLevel"/>, rounded toward the first.</summary>
    /// <param name="levelClip">Stays at <paramref name="max"/> above the last level; otherwise the line goes on.</param>
    public static int LerpByLevel(int min, int max, int level, int maxLevel, bool levelClip)
    {
        if (maxLevel < 2) return min;
        if (levelClip) level = Math.Min(level, maxLevel);

        return min + (Math.Max(1, level) - 1) * (max - min) / (maxLevel - 1);
    }

    /// <summary>The icon frame of a rarity. Low rarities of a higher grade share one; 0 is no frame.</summary>
    public static int RarityGradeIndex(int grade, int rarity) => (grade, rarity) switch
    {
        (5, _) => 15,
        (_, < 1 or > 5) => 0,
        (1, _) => rarity,
        (2, _) => Math.Max(rarity, 2) + 4,
        (3, _) => Math.Max(rarity, 3) + 7,
        (4, _) => Math.Max(rarity, 4) + 9,
        _ => 0,
    };
}
