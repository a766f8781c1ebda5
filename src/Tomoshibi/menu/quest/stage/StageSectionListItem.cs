/*
 * Shows one section of MenuGameData's list and can be bound to another index at any time.
 * CallUpdate passes the index to SetItemData, which drops the former picture, asks for the new one
 * and sets the marks. OnFrame follows the selected stage by itself, so a change of choice needs no
 * new binding.
 */
namespace Tomoshibi;

/// <summary>A section in the list of the stage page. Its name is part of its picture.</summary>
public sealed class StageSectionListItem : ScrollItem
{
    public UISA.Icon _BackGround = null!;
    public Node _New = null!;
    public Node _Clear = null!;
    public Node _Lock = null!;

    /// <summary>Light round the section that is chosen.</summary>
    public Node _Selected = null!;

    /// <summary>Grows when it is chosen.</summary>
    public UINode _Look = null!;

    const float Unchosen = 0.92f;

    /// <summary>
    /// Null when the index lies outside the list; the item is then hidden.
    /// </summary>
    UserSection? _StageSection;

    public UserSection? StageSection => _StageSection;

    public override void CallUpdate(int index)
    {
        m_Index = index;
        if (MenuGameData.Instance is { SectionList.Count: > 0 }) SetItemData(index);
        else Node.Active = false;
    }

    /// <summary>
    /// Needs a MenuGameData instance, which CallUpdate checks beforehand.
    /// </summary>
    public void SetItemData(int index)
    {
        var sections = MenuGameData.Instance!.SectionList;
        _StageSection = sections.ElementAtOrDefault(index);
        // Unlinks a load still under way, so that a late picture of the former section cannot land
        // on this one.
        Release();
        Node.Active = _StageSection is not null;
        if (_StageSection is null || StageManager.GetMstSection(_StageSection.mst_section_id) is not { } section) return;

        IconManager.LoadIcon(WorldImageIcon.NameOf(section.worldId, index), OnLoadBackground);
        var isOpen = StageManager.GetSectionOpen(_StageSection, 0, sections);
        // New and Clear exclude each other, and a locked section shows neither.
        _New.Active = isOpen && StageManager.GetStageProgressFromSection(_StageSection, 0) == 0 && !StageManager.GetSectionClear(_StageSection);
        _Clear.Active = isOpen && StageManager.GetSectionClear(_StageSection);
        _Lock.Active = !isOpen;
    }

    public void OnLoadBackground(IconDataRef? icon)
    {
        if (icon is not null) _BackGround.IconDataRef = icon;
    }

    /// <summary>Brings the section into the middle of the list, which chooses it.</summary>
    public void OnTap() => Node.GetInParents<SnapScroll>()?.OnSelectItem(this);

    protected override void OnFrame()
    {
        var isChosen = _StageSection is not null && MenuGameData.Instance?.SelectStage.SectionID == _StageSection.mst_section_id;
        _Selected.Active = isChosen;
        // Covers a share of the remaining way each frame: at 60 frames a second about 0.23, so
        // 0.92 grows to about 0.939 first. The cap at 1 keeps a long frame from overshooting.
        var scale = Maths.Lerp(_Look.LocalScale.X, isChosen ? 1 : Unchosen, MathF.Min(1, Time.Delta * 14));
        _Look.LocalScale = new(scale);
    }

    protected override void OnDestroyed() => Release();

    void Release()
    {
        IconManager.DelegateUnlink(OnLoadBackground);
        _BackGround.IconDataRef = null;
    }
}
