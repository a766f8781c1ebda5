namespace Tomoshibi;

/// <summary>A quartz to tap: one of those that the player holds, or one already chosen.</summary>
public sealed class UnitEnhanceItemCell : Component
{
    public CommonIcon _Icon = null!;
    public Button _Button = null!;
    public Signal<UnitEnhanceItemCell> _Tapped = new();

    public MstItem.Param? Quartz { get; private set; }

    public void OnTap() => _Tapped.Invoke(this);

    public void Set(MstItem.Param? quartz)
    {
        if (quartz is null) _Icon.Release();
        else if (Quartz != quartz) _Icon.LoadItemIcon(quartz.id);
        Quartz = quartz;
        _Button.Interactable = quartz is not null;
    }

    /// <summary>How many are left, and whether one of them can be taken.</summary>
    public void SetAmount(int amount, bool isEnabled)
    {
        _Icon._Amount!.Value = $"×{amount}";
        _Button.Interactable = isEnabled;
        _Icon.Icon.monochrome = isEnabled ? 0 : 1;
    }
}
