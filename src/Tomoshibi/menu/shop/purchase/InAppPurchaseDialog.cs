namespace Tomoshibi;

/// <summary>Sells stones. The store is not there yet, and the player is told so.</summary>
public static class InAppPurchaseDialog
{
    public static bool IsOpen => false;

    public static void Open() => ConfirmDialog.Open("確認", "この機能は未実装です。", null);
}
