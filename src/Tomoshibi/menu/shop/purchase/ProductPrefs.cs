namespace Tomoshibi;

/// <summary>The player's age bracket, which they choose anew each month, and how much money it still lets them spend.</summary>
public sealed class ProductPrefs
{
    const string PrefsKey = "ProductPrefs";
    const int Under16Limit = 5000;
    const int Over16Limit = 20000;

    public int ageType;

    /// <summary>The month of the choice, 1 to 12.</summary>
    public int ageTypeSetMonth;

    public enum AgeType { NoSelect, Under16, Over16, NoLimit }

    public static AgeType SelectAgeType => Util.GetPlayerPrefsObject<ProductPrefs>(PrefsKey) is { } choice
        && ((AgeType)choice.ageType == AgeType.NoLimit || choice.ageTypeSetMonth == Time.LocalNow.Month) ? (AgeType)choice.ageType : AgeType.NoSelect;

    /// <summary>In yen; -1 without a limit.</summary>
    public static int PriceLimit => SelectAgeType switch
    {
        AgeType.NoLimit => -1,
        AgeType.Under16 => Rest(Under16Limit),
        AgeType.Over16 => Rest(Over16Limit),
        _ => 0,
    };

    public static bool Allows(int price) => PriceLimit is var limit && (limit < 0 || limit >= price);

    public static void Select(AgeType bracket) =>
        Util.SetPlayerPrefsObject(PrefsKey, new ProductPrefs { ageType = (int)bracket, ageTypeSetMonth = Time.LocalNow.Month });

    static int Rest(int limit) => Math.Max(0, limit - (Player.Info?.month_paid_amount ?? 0));
}
