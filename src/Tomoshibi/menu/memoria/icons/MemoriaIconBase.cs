using System.Globalization;

namespace Tomoshibi;

/// <summary>What the icons of memoria cards share: the picture with its marks, and the line that their list is sorted by.</summary>
public abstract class MemoriaIconBase : IconBase
{
    const string DateFormat = "yyyy-MM-dd HH:mm:ss";

    /// <summary>Holds the line; gone where none applies.</summary>
    public Node? _Info;

    public Text? _Label;

    /// <summary>Somebody wears the card.</summary>
    public Node? _Edit;

    public Node? _Lock;
    public Color _DefaultTextColor = Color.White;

    /// <summary>For levels that can't rise any more.</summary>
    public Color _LimitedTextColor = Color.FromHex("#fda50f");

    public Memorial? Memoria { get; private set; }

    /// <summary>There is a card to be seen.</summary>
    public bool IsEnabledIcon { get; private set; }

    public void LoadMemoriaIcon(Memorial? memoria)
    {
        Memoria = memoria;
        IsEnabledIcon = memoria is { mst_id: > 0 };
        if (IsEnabledIcon)
        {
            IconManager.LoadIcon(_Icon, PictureOf(MemoriaManager.GetSeriesID(memoria!.mst_id)), OnLoadIcon);
            return;
        }

        // Gives up a picture that is still being loaded for the card from before.
        IconManager.DelegateUnlink(OnLoadIcon);
        _Icon.IconDataRef = null;
    }

    /// <summary>Fills an icon of a list.</summary>
    public void SetItemData(Memorial? memoria, MemoriaSort.Type sortType, int index)
    {
        Index = index;
        LoadMemoriaIcon(memoria);
        var isOwned = memoria is { id: > 0 };
        // A card that nobody owns is only a preview.
        SetFilterMask(memoria is { id: <= 0, mst_id: > 0 });
        Show(_Edit, isOwned && MemoriaManager.IsEquippedMemoria(memoria));
        Show(_Lock, isOwned && memoria!.protect == 1);
        var label = isOwned ? LabelOf(memoria!, sortType) : null;
        Show(_Info, label is not null);
        if (label is null || !_Label.Alive()) return;

        var isLimited = sortType is MemoriaSort.Type.Rarity or MemoriaSort.Type.Level
            && memoria!.level >= MstEquipment.instance.Search(memoria.mst_id)?.levelCap;
        (_Label.Value, _Label.Color) = (label, isLimited ? _LimitedTextColor : _DefaultTextColor);
    }

    public void OnButton_Details() => MemoriaDetailDialog.Open(Memoria, Node, "");

    /// <param name="filter">The card can't be chosen.</param>
    public void SetFilterMask(bool filter)
    {
        if (Node.Get<Button>() is { } button) button.Interactable = !filter;
    }

    public override void Release()
    {
        IsEnabledIcon = false;
        Show(_Lock, false);
        Show(_Edit, false);
        base.Release();
    }

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        if (Memoria is null)
        {
            icondata?.Dispose();
            return;
        }

        _Icon.IconDataRef = icondata;
        _Icon.overrideRarityIndex = MemoriaManager.GetRarityGradeIndex(Memoria.mst_id);
        _Icon.overrideFrameIndex = MemoriaManager.GetRarity(Memoria);
        _Icon.overrideClassIndex = (int)MemoriaManager.GetClass(Memoria.mst_id);
        (_Icon.overrideOverTalentIndex, _Icon.overrideAwakeIndex) = (0, 0);
    }

    protected virtual string PictureOf(int seriesId) => ResourceNames.MemoriaIcon(seriesId);

    protected static void Show(Node? part, bool isShown)
    {
        if (part.Alive()) part.Active = isShown;
    }

    static string? LabelOf(Memorial memoria, MemoriaSort.Type sortType) => sortType switch
    {
        MemoriaSort.Type.New => DateOf(memoria),
        MemoriaSort.Type.Rarity or MemoriaSort.Type.Level => $"Lv. {memoria.level}",
        MemoriaSort.Type.HP => $"HP {MemoriaManager.GetTotalHP(memoria)}",
        MemoriaSort.Type.Attack => $"ATK {MemoriaManager.GetTotalAttack(memoria)}",
        MemoriaSort.Type.Defense => $"DEF {MemoriaManager.GetBaseDefense(memoria)}",
        _ => null,
    };

    static string DateOf(Memorial memoria) =>
        DateTime.TryParseExact(memoria.created_at, DateFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            ? $"{date.Year}/{date.Month}/{date.Day}"
            : "";
}
