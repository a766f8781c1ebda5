/*
 * Turns on the toggle that belongs to a shop category within its group; categories other than Vel
 * and Coin fall to the point tab.
 */
namespace Tomoshibi.Game.Scene.Shop;

/// <summary>The tabs of the shop at the market.</summary>
public sealed class ShopTabController : SwitchToggleController
{
    public SwitchToggle pointTab = null!;
    public SwitchToggle coinTab = null!;
    public SwitchToggle stoneTab = null!;

    public void SetTab(ShopCategory category)
    {
        var tab = category switch
        {
            ShopCategory.Vel => stoneTab,
            ShopCategory.Coin => coinTab,
            _ => pointTab,
        };
        OnSwitchToggleGroup(tab, enabled: true);
    }
}
