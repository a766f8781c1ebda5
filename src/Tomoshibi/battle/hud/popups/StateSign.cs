/*
 * Turns a BuffFuntion into what is drawn for it: a word, a symbol, a tile colour and whether it is
 * good for the unit. Of looks in a fixed table first and otherwise reads the meaning out of the
 * enum member's name, so renaming a member can change or lose its sign. Build then makes the
 * picture from the record: the tile below, the symbol in its middle and, where HasTip is set, a
 * tip for rise or fall.
 */
namespace Tomoshibi;

/// <summary>How a condition of a unit is shown: a word, and a round tile; the tip of a changed value says whether it rose or fell.</summary>
public sealed record StateSign(string Word, string Symbol, string Tile, bool IsGood, bool HasTip = false)
{
    /// <summary>
    /// Takes the place of the kind's own colour when a value falls, whichever value it is.
    /// </summary>
    const string Weak = "#4a5098";

    /// <summary>
    /// An entry here wins over the name patterns in Of. These names match none of the patterns, so
    /// without their entry they would get no sign.
    /// </summary>
    static readonly Dictionary<BuffFuntion, StateSign> s_conditions = new()
    {
        [BuffFuntion.AddBurn] = new("火傷", "Lantern", "#c83c24", false),
        [BuffFuntion.AddFreeze] = new("凍結", "Material", "#4890d8", false),
        [BuffFuntion.AddElectric] = new("感電", "Summon", "#8a78e8", false),
        [BuffFuntion.AddCapture] = new("束縛", "Lock", "#7a6a4c", false),
        [BuffFuntion.AddPoison] = new("猛毒", "Material", "#8440b4", false),
        [BuffFuntion.AddSilence] = new("沈黙", "Close", "#5c6480", false),
        [BuffFuntion.AddBlind] = new("暗闇", "Minus", "#34345c", false),
        [BuffFuntion.AddDizzy] = new("目眩", "Gear", "#b87ab0", false),
        [BuffFuntion.AddSleep] = new("睡眠", "Down", "#5060a8", false),
        [BuffFuntion.AddPetrifaction] = new("石化", "Lock", "#78787c", false),
        [BuffFuntion.AddStun] = new("気絶", "Gear", "#c8a02c", false),
        [BuffFuntion.AddParalysis] = new("麻痺", "Minus", "#b8a038", false),
        [BuffFuntion.AddDecay] = new("弱体", "Down", "#5c7440", false),
        [BuffFuntion.AddBleed] = new("出血", "Heart", "#b02c3c", false),
        [BuffFuntion.AddCharm] = new("魅了", "Heart", "#e070a0", false),
        [BuffFuntion.WithstandHp] = new("踏ん張り", "Heart", "#d08a28", true),
        [BuffFuntion.BeTargeted] = new("挑発", "Arena", "#d08a28", true),
        [BuffFuntion.NotTargeted] = new("隠れ身", "Minus", "#5060a8", true),
        [BuffFuntion.ReflectionDamage] = new("反射", "Back", "#c85a48", true),
        [BuffFuntion.AbsorptionDamage] = new("吸収", "Heart", "#38a060", true),
    };

    /// <summary>Null for what works at once and leaves nothing to show.</summary>
    public static StateSign? Of(BuffFuntion function)
    {
        if (s_conditions.TryGetValue(function, out var condition)) return condition;

        var name = function.ToString();
        // Tested before the direction is worked out, because from there on a name without Debuff
        // in front counts as a rise.
        if (name.StartsWith("Disable", StringComparison.Ordinal)) return new("耐性", "Cloth", "#d08a28", true);

        var isGood = !name.StartsWith("Debuff", StringComparison.Ordinal);
        // Looks anywhere in the name, before the prefix is cut off. The words speak of speed, so
        // they don't take the endings for rise and fall used below.
        if (name.Contains("CoolTime", StringComparison.Ordinal)) return new(isGood ? "スキル加速" : "スキル減速", "Gear", isGood ? "#38a060" : Weak, isGood, HasTip: true);

        // With Debuff cut off, a rise and a fall share one list of kinds: Agility and
        // DebuffAgility both arrive as Agility. The StartsWith cases take whole families of names,
        // the quoted ones need the exact name, and a name that fits nothing yields an empty word.
        var (word, symbol, tile) = (isGood ? name : name["Debuff".Length..]) switch
        {
            var offence when offence.StartsWith("Offense", StringComparison.Ordinal) || offence.StartsWith("Grant", StringComparison.Ordinal) => ("攻撃", "Weapon", "#e06a2c"),
            var defence when defence.StartsWith("Defense", StringComparison.Ordinal) || defence.StartsWith("Accept", StringComparison.Ordinal) || defence == "RateGuard" =>
                ("防御", "Cloth", "#d08a28"),
            "Agility" => ("速さ", "Next", "#38a060"),
            "RateCritical" or "ImpactCritical" or "RateSmash" => ("クリティカル", "Summon", "#e06a2c"),
            "RateAddAttack" or "ImpactAddAttack" or "ImpactDouble" => ("二回攻撃", "Plus", "#e06a2c"),
            "RateCounter" or "ImpactCounterAttack" => ("反撃", "Back", "#c85a48"),
            "RegenHPRate" or "RecoveryRate" or "RateMaxHp" => ("回復", "Heart", "#38a060"),
            var boost when boost.StartsWith("Boost", StringComparison.Ordinal) => ("属性", "Summon", "#e06a2c"),
            _ => ("", "", ""),
        };
        // Adds the direction to the kind: Agility gives 速さ上昇 on its own tile, DebuffAgility would
        // give 速さ低下 on the Weak tile.
        return word.Length == 0 ? null : new(word + (isGood ? "上昇" : "低下"), symbol, isGood ? tile : Weak, isGood, HasTip: true);
    }

    /// <summary>
    /// The parts grow with the size: at 100 the symbol is 62 wide and the tip 55, pushed 2 beyond
    /// the lower right corner.
    /// </summary>
    public UISA.ImageSA Build(float size)
    {
        var tile = Theme.Picture("StateTile", Color.FromHex(Tile)).Sized(size, size)
            .With(Theme.Picture("Icon" + Symbol).Sized(size * 0.62f, size * 0.62f).At(Point.Center));
        return HasTip ? tile.With(Theme.Picture(IsGood ? "TipUp" : "TipDown").Sized(size * 0.55f, size * 0.55f).At(Point.BottomRight, 2, -2)) : tile;
    }
}
