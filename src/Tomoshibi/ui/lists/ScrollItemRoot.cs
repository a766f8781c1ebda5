namespace Tomoshibi;

/// <summary>A row of several cells, which are numbered through from row to row.</summary>
public sealed class ScrollItemRoot : ScrollItem
{
    public ItemParamTest?[] _Items = [];

    public override void CallUpdate(int index)
    {
        var number = index * _Items.Length;
        foreach (var item in _Items)
            if (item.Alive()) item.ParamUpdate(number++);
    }
}
