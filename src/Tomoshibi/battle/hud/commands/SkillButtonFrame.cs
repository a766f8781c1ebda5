/*
 * Ties a place of the formation to the unit that stands there and to the wave's request for the
 * substitute. Reflesh looks up place, unit and wave once and keeps them, so it has to run again
 * when the party changes. OnFrame then shows whether the unit has fallen, whether the substitute
 * is available and how long the swap still has to wait. The button merely leaves this frame in
 * RequestSummonSupporterUnit; the wave reads unit and position from it when it carries out the
 * swap.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The frame of a place in the formation, with the unit that stands there, and the way to send in the substitute.</summary>
public sealed class SkillButtonFrame : Component
{
    /// <summary>
    /// Greys the icon of a fallen unit, and also the change button while the request is for this
    /// frame.
    /// </summary>
    static readonly Color s_pending = new(0.5f, 0.5f, 0.5f);

    /// <summary>The formation's place, from 0.</summary>
    public int PlaceId;

    public Icon m_Icon = null!;

    /// <summary>In the colour of the unit's class.</summary>
    public Image m_Image = null!;

    public Node m_ButtonBody = null!;

    /// <summary>Sends the substitute in here.</summary>
    public Node? m_ButtonChange;

    public Image m_ChangeMask = null!;
    public Text m_UnitName = null!;
    public Image? m_ButtonChangeImage;

    /// <summary>Marks a unit that a friend has lent.</summary>
    public Node _SupportIcon = null!;

    /// <summary>
    /// Until Reflesh has run, GetPosID gives 0 and both coordinates are -1.
    /// </summary>
    FormationPlace _place = FormationPlace.None;
    UnitController? m_Unit;
    NormalGameWave? m_GameWave;

    public void Reflesh(int id)
    {
        _place = FormationPlace.Find(id);
        // Null in any other kind of wave: OnFrame and OnButtonUnitChange then do nothing, and the
        // change button stays hidden.
        m_GameWave = Battlefield.instance?.GetGameWave() as NormalGameWave;
        if (m_ButtonChange.Alive()) m_ButtonChange.Active = false;
        m_Unit = _place.FindUnit();
        m_ButtonBody.Active = m_Unit is not null;
        if (m_Unit is null)
        {
            // The frame may have shown a unit before, so its icon has to go and a load still under
            // way must not bring it back.
            Release();
            return;
        }

        IconManager.LoadIcon(m_Icon, ResourceNames.UnitIcon(m_Unit.mstUnit.unitSeriesId), OnLoadIcon);
        m_Image.Color = ColorOf(m_Unit.mstUnit.battleType);
        m_UnitName.Value = UnitManager.GetFullName(m_Unit.mstUnit.id);
    }

    /// <summary>Null while nobody stands there.</summary>
    public UnitController? GetUnit() => m_Unit;

    /// <summary>The place's number, from 1.</summary>
    public int GetPosID() => _place.Id + 1;

    public int GetPosX() => _place.X;

    public int GetPosZ() => _place.Z;

    /// <summary>Asks for the substitute, or takes that back.</summary>
    public void OnButtonUnitChange()
    {
        Log.Info("OnButtonUnitChange");
        if (m_GameWave is null) return;

        // The wave holds one request for the whole party: a press on another frame moves it there,
        // a second press on the same frame withdraws it. It stays while the swap cooldown runs,
        // and GetSummonUnit clears it when it takes the request up.
        m_GameWave.RequestSummonSupporterUnit = m_GameWave.RequestSummonSupporterUnit == this ? null : this;
    }

    /// <summary>Explains the first skill.</summary>
    public void ShowSkillDescription()
    {
        if (m_Unit is null || MstUnitText.instance.Search(m_Unit.mstUnit.unitSeriesId) is not { } texts) return;

        // add_skill_level_a counts the levels above the first.
        var text = UnitTextManager.GetUnitActiveSkillText(m_Unit.mstUnit.unitSeriesId, m_Unit.entryUnit.add_skill_level_a + 1);
        SimpleGuideDialog.OpenTapPosition(texts.weapon1SkillNameA, text, UINode);
    }

    public void ShowSkill2Description()
    {
        if (m_Unit is null || MstUnitText.instance.Search(m_Unit.mstUnit.unitSeriesId) is not { } texts) return;

        // add_skill_level_b counts in the same way: with 2 added levels this asks for the text of
        // level 3.
        var text = UnitTextManager.GetUnitAutoSkillText(m_Unit.mstUnit.unitSeriesId, m_Unit.entryUnit.add_skill_level_b + 1);
        SimpleGuideDialog.OpenTapPosition(texts.weapon1SkillNameB, text, UINode);
    }

    protected override void OnFrame()
    {
        if (m_GameWave is null) return;

        // Checked in each frame, as the substitute can fall or be revived during the wave.
        if (m_ButtonChange.Alive()) m_ButtonChange.Active = Battlefield.instance!.GetSupporter() is { isDead: false };
        // An empty place counts as fallen, too.
        var isFallen = m_Unit is null or { isDead: true };
        (m_Icon.monochrome, m_Icon.Color) = (isFallen ? 1 : 0, isFallen ? s_pending : Color.White);
        if (m_ButtonChangeImage.Alive()) m_ButtonChangeImage.Color = m_GameWave.RequestSummonSupporterUnit == this ? s_pending : Color.White;
        if (m_Unit is not null) _SupportIcon.Active = m_Unit.entryUnit.isFriendUnit;

        var (left, whole) = (Battlefield.instance!.GetSupporterSwapCooldown(), Battlefield.instance.GetSupporterSwapCooldownLimit());
        // Covers the share of the cooldown that is left. The check of the limit prevents a
        // division by zero.
        m_ChangeMask.FillAmount = left > 0 && whole > 0 ? left / whole : 0;
    }

    protected override void OnDestroyed() => Release();

    /// <summary>
    /// Elements without a line of their own get the red at the end, so a new one doesn't throw but
    /// looks like the others that end up there.
    /// </summary>
    static Color ColorOf(UnitElementType element) => element switch
    {
        UnitElementType.Powerful => new Color32(191, 88, 13, 255),
        UnitElementType.Tricky => new Color32(29, 71, 179, 255),
        UnitElementType.Negative => new Color32(135, 91, 175, 255),
        UnitElementType.Positive or UnitElementType.Ten => new Color32(40, 159, 27, 255),
        _ => new Color32(162, 12, 12, 255),
    };

    /// <summary>
    /// Serves both an emptied place and the frame's end. The callback is unlinked as well as the
    /// icon dropped, because OnLoadIcon would otherwise write to a frame that no longer wants the
    /// picture.
    /// </summary>
    void Release()
    {
        m_Icon.IconDataRef = null;
        IconManager.DelegateUnlink(OnLoadIcon);
    }

    void OnLoadIcon(IconDataRef? data)
    {
        m_Icon.IconDataRef = data;
        m_Icon.overrideFrameIndex = m_Icon.overrideRarityIndex = m_Icon.overrideClassIndex = -1;
    }
}
