/*
 * Shows up to three results in fixed icons, filled from the left by Open, while Build makes the
 * panel that holds them.
 */
namespace Tomoshibi;

/// <summary>The few things that soul pieces have summoned, side by side.</summary>
public sealed class SoulpieceSummonsResultView : Component
{
    public SummonsResultListItem[] _ResultIcon = [];

    public void Open(RewardData[] results)
    {
        // With two results the third icon is hidden and released, so nothing from an earlier call
        // stays in it.
        for (var i = 0; i < _ResultIcon.Length; i++)
        {
            _ResultIcon[i].Node.Active = i < results.Length;
            if (i < results.Length) _ResultIcon[i].SetItemData(SummonsReward.ToRewardData(results[i]));
            else _ResultIcon[i].Release();
        }

        Node.Active = true;
    }

    public static SoulpieceSummonsResultView Build()
    {
        // Places 0, 1 and 2 stand at -200, 0 and 200 from the centre.
        var view = new SoulpieceSummonsResultView
        {
            _ResultIcon = [.. Enumerable.Range(0, 3).Select(static place => SummonsResultTemplate.Item().At(Point.Center, (place - 1) * 200))],
        };
        return Theme.Frame("PanelNight").Sized(680, 240).With(view._ResultIcon).Node.Add(view);
    }
}
