/*
 * Lets the player pick a level by tapping one of three switches, through a getter and setter
 * handed to Build. A tap stores its index, then Show reads the setting back, so the switches
 * follow the stored value rather than the tap.
 */
namespace Tomoshibi;

/// <summary>Sets one of three levels.</summary>
public sealed class OptionLevels : Component
{
    Func<int> _get = null!;
    Action<int> _set = null!;
    SwitchUI[] _levels = [];

    public void OnLow() => Choose(0);

    public void OnMiddle() => Choose(1);

    public void OnHigh() => Choose(2);

    protected override void OnStarted() => Show();

    void Choose(int level)
    {
        _set(level);
        Show();
    }

    void Show()
    {
        // A getter result outside 0 to 2 leaves the three switches off.
        for (var i = 0; i < _levels.Length; i++) _levels[i].SetSwitchOn(i == _get());
    }

    public static Component Build(Func<int> get, Action<int> set)
    {
        var option = new OptionLevels { _get = get, _set = set };
        option._levels = [TabTemplate.OnPlace("低", 96, option.OnLow), TabTemplate.OnPlace("中", 96, option.OnMiddle), TabTemplate.OnPlace("高", 96, option.OnHigh)];
        return TabTemplate.Row(option._levels, 104).At(Point.Right, -18).Node.Add(option);
    }
}
