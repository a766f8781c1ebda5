namespace Tomoshibi;

/// <summary>What the two dialogs round an enhancement share.</summary>
public abstract class EquipmentEnhancePanel : DialogBase
{
    public Text _DialogTitle = null!;
    public Text _DialogText = null!;

    /// <summary>Says that equipment can't be enhanced yet.</summary>
    /// <param name="extra">What the dialog does instead.</param>
    public void SetUnimplementedMessage(string extra) => (_DialogTitle.Value, _DialogText.Value) = ("確認", "未実装" + extra);
}
