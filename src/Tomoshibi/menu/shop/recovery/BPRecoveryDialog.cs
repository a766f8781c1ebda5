/*
 * Supplies the battle point values for RecoveryDialog, which lists the items, asks the player and
 * sends the request. It also overrides IsFull, so the rows can't be used once the points are at
 * their maximum.
 */
namespace Tomoshibi;

/// <summary>Refills battle points, which the arena costs.</summary>
public sealed class BPRecoveryDialog : RecoveryDialog
{
    const string PrefabName = "PrefabBPRecoveryDialog";

    /// <summary>
    /// Points above the maximum count as full too: with a maximum of 5, both 5 and 6 do. Without a
    /// user it is false.
    /// </summary>
    public override bool IsFull => Player.GetUser() is { } user && UserManager.BattlePoint >= user.max_battle_point;
    public override int StonePrice => Player.GetUser()?.battle_point_recovery_vel ?? 0;
    public override int StoneMessage => 813;
    protected override int QuestionMessage => 10301;
    protected override int ResultMessage => 10302;
    protected override UserRecoveryType Type => UserRecoveryType.BP;
    protected override ItemSubType RecoveryItem => ItemSubType.Battle;
    protected override string SpendCategory => "charge_toki";

    public static void Open()
    {
        if (Node.FindComponent<BPRecoveryDialog>() is null) Open<BPRecoveryDialog>(PrefabName, PrefabController.DirType.Dialog);
    }

    /// <summary>
    /// Names the used item for TelemetryCall.Spend; an id not listed gives an empty name.
    /// </summary>
    protected override string SpendNameOf(int mstItemId) => mstItemId switch
    {
        1 or 15 => "stone",
        12 => "ticket",
        _ => "",
    };

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build() => Build(PrefabName, new BPRecoveryDialog(), "闘気の回復", rows: 2);
}
