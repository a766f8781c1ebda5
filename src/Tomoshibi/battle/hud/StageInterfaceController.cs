using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>All that a battle shows besides its units: the one way from the battle to the screen.</summary>
public sealed partial class StageInterfaceController : Component
{
    static StageInterfaceController? s_instance;

    public ButtonSA[] m_PauseButtons = [];
    public SkillButtonFrame[] m_SkillButtonFrames = [];
    public Node? m_CutinRoot;
    public CutinList? m_CutinList;

    /// <summary>The battle scene's, or null elsewhere.</summary>
    public static StageInterfaceController? instance => s_instance.OrNull();

    /// <summary>Hides the units' plates.</summary>
    public bool HUDDisable { get; set; }

    /// <param name="fDoubleSpeed">The player fights at double speed.</param>
    public void Initialize(GameInfo gi, bool fDoubleSpeed)
    {
    }

    // 0 to 1 each.

    public void SetBackMaskAlpha(float t)
    {
    }

    public void SetLoadingAlpha(float t)
    {
    }

    public void LoadingProgress(float t)
    {
    }

    public void SetTitleAlpha(float t)
    {
    }

    /// <summary>The units walk to their places.</summary>
    public void WaveInitStart(int wave)
    {
    }

    /// <summary>All stand in their places.</summary>
    public void WaveInitEnd(int wave)
    {
    }

    /// <summary>The fighting begins.</summary>
    public void WaveStart(int wave)
    {
    }

    /// <summary>The party has changed.</summary>
    public void RefleshPlayers()
    {
    }

    /// <summary>Whether skills may fire by themselves.</summary>
    public bool UseAutoSkill() => true;

    /// <summary>The enemy that the player has chosen to attack, or null.</summary>
    public UnitController? GetDirectAttackTarget() => null;

    /// <summary>Adds a line to the developers' log on the screen.</summary>
    public void DebugOut(string text)
    {
    }

    public void SkillPanelHide()
    {
    }

    public void DeleteChats()
    {
    }

    /// <summary>The battle is over: keeps the player's settings.</summary>
    public void Finish()
    {
    }

    protected override void OnCreated() => s_instance = this;

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
    }
}
