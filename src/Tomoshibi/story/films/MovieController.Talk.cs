/*
 * Shows a speaker's name, icon and line, and writes the line letter by letter. The film waits for
 * FuncTalk until the text is complete, clicked through or skipped. The window then stays until
 * ResetTalk, which also runs before the first cue.
 */
using static Tomoshibi.MovieEvent;

namespace Tomoshibi;

// The window in which actors talk. Whoever is silent stands in the shade.
public sealed partial class MovieController
{
    const float LettersPerSecond = 24;
    const float Shade = 0.5f;

    public CanvasGroup m_UITalk = null!;
    public Text m_UITalkCaption = null!;
    public Text m_UITalkMessage = null!;

    /// <summary>Names the stage's section.</summary>
    public Text m_UITalkPlace = null!;

    public UISA.Icon m_UITalkMessageIcon = null!;

    IEnumerator FuncTalk(MovieEvent cue)
    {
        // With UnitID the speaker is not on the stage: the id is looked up among the units, and
        // the whole cast is shaded.
        var actor = cue.talkTarget == TalkTarget.UnitID ? null : Find((VisibleTarget)cue.talkTarget, cue.id);
        if ((actor?.mstUnit ?? (cue.talkTarget == TalkTarget.UnitID ? MstUnit.instance.Search(cue.id) : null)) is not { } speaker) yield break;

        ShadowUnit(actor);
        m_UITalk.Node.Active = true;
        (m_UITalkCaption.Value, m_UITalkMessage.Value) = (speaker.name, cue.message);
        IconManager.LoadIcon(m_UITalkMessageIcon, ResourceNames.UnitIcon(speaker.unitSeriesId), OnLoadIcon);
        m_UITalkMessage.VisibleCharacters = 0;
        // Half a second shows 12 letters. A click sets the count to int.MaxValue, which ends the
        // loop; Math.Max keeps a smaller count from replacing it.
        for (var written = 0f; m_UITalkMessage.VisibleCharacters < cue.message.Length && !m_Skip; written += Time.UnscaledDelta * LettersPerSecond)
        {
            m_UITalkMessage.VisibleCharacters = Math.Max(m_UITalkMessage.VisibleCharacters, (int)written);
            yield return null;
        }
    }

    void ShadowUnit(UnitControllerMovie? speaker)
    {
        foreach (var actor in Actors) actor.ShadeOverride(actor == speaker ? 0 : Shade);
    }

    void ResetTalk()
    {
        foreach (var actor in Actors) actor.ShadeOverride(0);
        m_UITalk.Node.Active = false;
        m_UITalkCaption.Value = m_UITalkMessage.Value = "";
        m_UITalkPlace.Value = MstSection.instance.Search(m_MstStage?.mstSectionId ?? 0)?.name ?? "";
        m_UITalkMessageIcon.IconDataRef = null;
    }

    void OnLoadIcon(IconDataRef? icon)
    {
        if (icon is not null) m_UITalkMessageIcon.IconDataRef = icon;
    }

    void ReleaseTalk()
    {
        m_UITalkMessageIcon.IconDataRef = null;
        // An icon that arrives late must not reach this controller any more.
        IconManager.DelegateUnlink(OnLoadIcon);
    }
}
