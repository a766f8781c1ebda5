/*
 * Supplies the action point values for RecoveryDialog, which lists the items, asks the player and
 * sends the request. IsFull isn't overridden, so it stays false and a row here is blocked only by
 * having nothing to use.
 */
namespace Tomoshibi;

/// <summary>Refills action points, which quests cost.</summary>
public sealed class APRecoveryDialog : RecoveryDialog
{
    const string PrefabName = "PrefabAPRecoveryDialog";

    /// <summary>
    /// Zero while there is no user.
    /// </summary>
    public override int StonePrice => Player.GetUser()?.action_point_recovery_vel ?? 0;
    public override int StoneMessage => 812;
    protected override int QuestionMessage => 10101;
    protected override int ResultMessage => 10102;
    protected override UserRecoveryType Type => UserRecoveryType.AP;
    protected override ItemSubType RecoveryItem => ItemSubType.Action;
    protected override string SpendCategory => "charge_reiki";

    public static void Open()
    {
        // A second call does nothing while a dialog of this type exists.
        if (Node.FindComponent<APRecoveryDialog>() is null) Open<APRecoveryDialog>(PrefabName, PrefabController.DirType.Dialog);
    }

    /// <summary>
    /// Names the used item for TelemetryCall.Spend; an id not listed gives an empty name.
    /// </summary>
    protected override string SpendNameOf(int mstItemId) => mstItemId switch
    {
        1 or 15 => "stone",
        11 => "sento",
        13 => "sento_extract",
        14 => "homan",
        _ => "",
    };

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build() => Build(PrefabName, new APRecoveryDialog(), "霊気の回復", rows: 4);
}
