using System.Text.Json;

namespace Tomoshibi;

/// <summary>
/// The only one that talks to the store that takes real money. A purchase stays open there until it is confirmed, and is handed
/// over again at each start until then.
/// </summary>
/// <param name="developerPayload">The game's own mark on this player's purchases.</param>
public sealed class IAPManager(string developerPayload)
{
    /// <summary>What became of the store's start.</summary>
    public enum InitializeStatus { NoInitialize, InitializeOK, NoConnecting, NoMasterProductsData }

    /// <summary>What the store says was bought.</summary>
    public sealed class ResultProductData
    {
        public string product = "";
        public string json = "";
        public string signature = "";
    }

    static Uri Address => new(new Uri(ServerAddress.AssetServerAddress), "../store/");

    /// <summary>Reaches the store, and takes what is still open there.</summary>
    public IEnumerator InitIAP(Action<InitializeStatus, ResultProductData[]> answer)
    {
        using var www = Web.PostForm($"{Address}pending", ("payload", developerPayload));
        yield return www.Send();
        if (Read<ResultProductData[]>(www) is { } purchases) answer(InitializeStatus.InitializeOK, purchases);
        else answer(InitializeStatus.NoConnecting, []);
    }

    /// <param name="answer">Gets null when the store's answer doesn't come; the purchase may have been made all the same.</param>
    public IEnumerator Purchase(string productCode, Action<ResultProductData?> answer)
    {
        using var www = Web.PostForm($"{Address}buy/{productCode}", ("payload", developerPayload));
        yield return www.Send();
        answer(Read<ResultProductData>(www));
    }

    /// <summary>The goods have been handed out. If the store doesn't hear of it, the purchase only comes back once more.</summary>
    public static IEnumerator ConfirmPendingPurchase(ResultProductData purchase)
    {
        using var www = Web.PostForm($"{Address}confirm", ("signature", purchase.signature));
        yield return www.Send();
    }

    static T? Read<T>(WebRequest www) where T : class
    {
        if (!www.Succeeded) return null;

        try
        {
            return JsonMapper.FromJson<T>(www.Text);
        }
        catch (JsonException exception)
        {
            Log.Warning($"The store's answer can't be read: {exception.Message}");
            return null;
        }
    }
}
