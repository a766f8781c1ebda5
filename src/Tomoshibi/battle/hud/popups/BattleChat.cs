namespace Tomoshibi;

/// <summary>A line of talk that slides by: fast in, slowly while it is read, fast out.</summary>
public sealed class BattleChat : Component
{
    // The party speaks from the left, its enemies from the right.
    public Node m_Left = null!;
    public UISA.Icon m_LIcon = null!;
    public Text m_LText = null!;
    public Text m_LName = null!;
    public Node m_Right = null!;
    public UISA.Icon m_RIcon = null!;
    public Text m_RText = null!;
    public Text m_RName = null!;

    UINode _row = null!;
    List<Graphic>? m_Graphics;
    MstBattleStageChat.Param mstBattleStageChat = null!;
    MstBattleChatAction.Param mstBattleChatAction = null!;
    float m_TotalT;
    float m_T;

    /// <summary>The room that the line takes; null while there is hardly anything to be seen of it.</summary>
    public UINode? Shown => m_Graphics is [{ Color.A: > 0.3f }, ..] ? _row : null;

    public void Init(MstBattleStageChat.Param line, MstBattleChatAction.Param action)
    {
        (mstBattleStageChat, mstBattleChatAction) = (line, action);
        m_TotalT = action.fadeIn + action.duration + action.fadeOut;
        var (root, name, text) = action.playerSide ? (m_Left, m_LName, m_LText) : (m_Right, m_RName, m_RText);
        root.Active = true;
        _row = (UINode)root;
        m_Graphics = root.GetAllInChildren<Graphic>(includeInactive: true);
        (name.Value, text.Value) = (line.name, line.text);
        IconManager.LoadIcon(ResourceNames.TalkUnitIcon(line.iconId), OnLoadIcon);
        SetAlpha(0);
    }

    public void SetAlpha(float a)
    {
        foreach (var graphic in m_Graphics ?? []) graphic.Color = graphic.Color.WithAlpha(a);
    }

    /// <summary>How far the line has slid, from 0 to 1.</summary>
    public float XPos()
    {
        var u = m_TotalT > 0 ? Math.Clamp((m_T - mstBattleStageChat.beginTime) / m_TotalT, 0, 1) : 0;
        var v = 2 * u - 1;
        return 0.5f * (0.875f * MathF.Abs(v) * v + 0.125f * v) + 0.5f;
    }

    protected override void OnFrame()
    {
        // Behind the window of a lesson, nobody would see it: it waits until that has been read.
        if (m_Graphics is null || BattleTutorialController.Instance is { IsSpeaking: true }) return;

        m_T += GameTime.unscaledDeltaTime;
        Node.LocalPosition = new(mstBattleChatAction.posX + mstBattleChatAction.speed * m_TotalT * XPos(), mstBattleChatAction.posY, 0);
        // Hidden behind a skill's band, whose portrait reaches up here and has a spoken line of its own.
        var isCovered = StageInterfaceController.instance?.m_CutinRoot?.GetInChildren<SkillBand>() is not null;
        SetAlpha(isCovered ? 0 : AlphaAt(m_T - mstBattleStageChat.beginTime));
        if (m_T - mstBattleStageChat.beginTime <= m_TotalT) return;

        m_Graphics = null;
        Node.Destroy();
    }

    protected override void OnDestroyed()
    {
        m_LIcon.IconDataRef = m_RIcon.IconDataRef = null;
        IconManager.DelegateUnlink(OnLoadIcon);
    }

    float AlphaAt(float time)
    {
        var (fadeIn, end) = (mstBattleChatAction.fadeIn, mstBattleChatAction.fadeIn + mstBattleChatAction.duration);
        if (time > end) return mstBattleChatAction.fadeOut > 0 ? Math.Max(0, 1 - (time - end) / mstBattleChatAction.fadeOut) : 0;
        if (time > fadeIn) return 1;
        return time > 0 ? time / fadeIn : 0;
    }

    void OnLoadIcon(IconDataRef? data) => (mstBattleChatAction.playerSide ? m_LIcon : m_RIcon).IconDataRef = data;
}
