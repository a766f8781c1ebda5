namespace Tomoshibi;

/// <summary>Several rows chosen in a list, up to a limit. The base of components that own such a list.</summary>
public class ScrollListSuccession : Component
{
    /// <summary>-1 for no limit.</summary>
    public int _SelectMax = -1;

    readonly List<int> _SelectIndex = [];

    /// <returns>Whether there was room.</returns>
    public bool Add(int index)
    {
        if (_SelectMax != -1 && _SelectIndex.Count >= _SelectMax)
        {
            Log.Info($"リストの登録上限に到達:max={_SelectMax},now={_SelectIndex.Count}");
            return false;
        }

        _SelectIndex.Add(index);
        return true;
    }

    public void Remove(int index) => _SelectIndex.Remove(index);

    public void Clear() => _SelectIndex.Clear();

    /// <summary>In the order in which they were chosen.</summary>
    public List<int> GetSelectList() => _SelectIndex;

    public void SetSelectMax(int max) => _SelectMax = max;

    public bool IsOverlap(int index)
    {
        if (!_SelectIndex.Contains(index)) return false;

        Log.Info($"重複:{index}");
        return true;
    }
}
