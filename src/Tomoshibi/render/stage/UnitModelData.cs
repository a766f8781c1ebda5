namespace Tomoshibi;

/// <summary>What a menu shows as a model: rows of the master data.</summary>
public sealed class UnitModelData
{
    public MstUnit.Param nUnit = new();
    public MstJob.Param? nJob;
    public MstWeapon.Param? nWeapon;
    public List<MstAvatar.Param> nAvatar = [];
}
