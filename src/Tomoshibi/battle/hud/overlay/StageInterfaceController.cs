using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>All that a battle shows besides its units: the one way from the battle to the screen.</summary>
public sealed partial class StageInterfaceController : Component
{
    const string AutoSkillKey = "UseAutoSkill";

    static StageInterfaceController? s_instance;

    public LoadingBackground? _LoadingBG;
    public Text? m_Title;
    public SwitchUI m_AutoSkill = null!;
    public SwitchUI m_SpeedSwitch = null!;
    public SwitchUI m_ArenaSpeedSwitch = null!;

    /// <summary>All that the player commands with.</summary>
    public Node? m_SkillRoot;

    public BattleInfo m_BattleInfo_Normal = null!;
    public BattleInfo m_BattleInfo_Arena = null!;

    // A button and a frame for each place of the formation.
    public SkillButton[] m_XSkill1Buttons = [];
    public SkillButton[] m_XSkill2Buttons = [];
    public SkillButtonFrame[] m_SkillButtonFrames = [];

    /// <summary>For each place, the node that holds its buttons and its frame.</summary>
    public UINode[] UnitCommands = [];

    public SupportButtonFrame m_SupportButtonFrame = null!;
    public SubCharacterButtonFrame m_SubCharacterButtonFrame = null!;
    public ButtonSA[] m_PauseButtons = [];

    /// <summary>The battle scene's, or null elsewhere.</summary>
    public static StageInterfaceController? instance => s_instance.OrNull();

    /// <summary>Hides the units' plates.</summary>
    public bool HUDDisable { get; set; }

    static Battlefield? Field => Battlefield.instance;

    static bool IsArena => StageLoader.gameInfo?.gameType == GameInfo.GAMETYPE.ARENA;

    /// <param name="fDoubleSpeed">The player fights at double speed.</param>
    public void Initialize(GameInfo gi, bool fDoubleSpeed)
    {
        var isArena = gi.gameType == GameInfo.GAMETYPE.ARENA;
        m_BattleInfo_Normal.Node.Active = !isArena;
        m_BattleInfo_Arena.Node.Active = isArena;
        if (isArena)
        {
            m_AutoSkill.SetSwitchOn(true);
            m_AutoSkill.SetButtonInteractable(false);
            m_SubCharacterButtonFrame.Node.Active = false;
            m_BattleInfo_Arena.Initialize(gi);
        }
        else m_AutoSkill.SetSwitchOn(!Player.IsTutorial() && PPlayerPrefs.GetInt(AutoSkillKey, 0) != 0);

        m_SpeedSwitch.SetSwitchOn(fDoubleSpeed);
        m_ArenaSpeedSwitch.SetSwitchOn(fDoubleSpeed);
        RefleshPlayers();
        m_SubCharacterButtonFrame.Init(gi.stageId);

        var stage = MstStage.instance.Search(gi.stageId);
        if (m_Title.Alive() && stage is not null && MstSection.instance.Search(stage.mstSectionId) is { } section) m_Title.Value = section.description;
        SetUpWaveMarks(Field?.waveCount ?? 0);
        ReadChats(gi.stageId);
    }

    /// <summary>The party has changed.</summary>
    public void RefleshPlayers()
    {
        for (var i = 0; i < m_XSkill1Buttons.Length; i++) m_XSkill1Buttons[i].Reflesh(m_SkillButtonFrames[i].PlaceId, 0);
        for (var i = 0; i < m_XSkill2Buttons.Length; i++) m_XSkill2Buttons[i].Reflesh(m_SkillButtonFrames[i].PlaceId, 1);
        foreach (var frame in m_SkillButtonFrames) frame.Reflesh(frame.PlaceId);
        m_SupportButtonFrame.Init();
        LineUpCommands();
    }

    /// <summary>Puts them side by side around the middle. A place without a unit takes no room.</summary>
    void LineUpCommands()
    {
        var taken = m_SkillButtonFrames.Count(static frame => frame.GetUnit() is not null);
        var next = (1 - taken) / 2f;
        for (var i = 0; i < UnitCommands.Length; i++)
            if (m_SkillButtonFrames[i].GetUnit() is not null) UnitCommands[i].AnchoredPosition = new(next++ * BattleOverlayTemplate.FramePitch, 0);
    }

    /// <summary>Whether skills may fire by themselves.</summary>
    public bool UseAutoSkill() => m_AutoSkill.IsON;

    // Opacities and progress, from 0 to 1.

    public void SetBackMaskAlpha(float t)
    {
        if (!_LoadingBG.Alive()) return;

        _LoadingBG.SetBackMaskAlpha(t);
        _LoadingBG.Node.Active = t > 0;
    }

    public void SetLoadingAlpha(float t) => _LoadingBG.OrNull()?.SetLoadingAlpha(t);

    public void LoadingProgress(float t) => _LoadingBG.OrNull()?.LoadingProgress(t);

    public void SetTitleAlpha(float t)
    {
        if (!m_Title.Alive()) return;

        m_Title.Color = m_Title.Color.WithAlpha(t);
        m_Title.Node.Active = t > 0;
    }

    public void SkillPanelHide()
    {
        if (m_SkillRoot.Alive()) m_SkillRoot.Active = false;
    }

    /// <summary>The battle is over: keeps the player's settings. In the arena skills fire by themselves in any case.</summary>
    public void Finish()
    {
        if (IsArena) return;

        PPlayerPrefs.SetInt(AutoSkillKey, m_AutoSkill.IsON ? 1 : 0);
        PPlayerPrefs.Save();
    }

    protected override void OnCreated() => s_instance = this;

    protected override void OnFrame()
    {
        if (Field is null) return;

        ShowWave();
        if (!IsArena) WatchTaps();
    }

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
    }
}
