/*
 * Builds the memoria picker in code and wires its parts to the components that drive it. Build
 * makes the page and its two buttons, while Detail sets the page's _DetailWindow, whose icons and
 * texts SetMemoriaData rewrites at each tap. BeginPageIn uses both _DetailWindow and _Remove at
 * once, so they must be set before the page opens.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout of the memoria picker: the cards at the left, and at the right what the chosen one gives.</summary>
static class MemoriaPickerTemplate
{
    [Template(MenuPage.Folder + nameof(MenuPage.FormationMemoriaSelect))]
    static Node Build()
    {
        var page = new MemoriaSelectListMenu();
        // The offset clears the decision button: 24 margin + 232 width + 16 gap = 272.
        var remove = Theme.GoButton("はずす", page.OnButtonMemoriaSelectCancel, look: ButtonLook.Night).Sized(160, 72).At(Point.BottomRight, -272, 24);
        // BeginPageIn hides this node when the place holds no card.
        page._Remove = remove.Node;
        return MemoriaListTemplate.Page(page, 6, "身につけられる翠環録がありません", hasMaterials: false, Detail(page), remove,
            Theme.GoButton("決定", page.OnButtonDecision).Sized(232, 72).At(Point.BottomRight, -24, 24));
    }

    static Component Detail(MemoriaSelectListMenu page)
    {
        var (unit, card) = (IconTemplate.Icon(84).At(Point.TopRight, -20, -20), IconTemplate.Icon(150).At(Point.TopLeft, 20, -20));
        var detail = page._DetailWindow = new MemoriaSelectDetail
        {
            _UnitIcon = unit.Node.Add(new UnitIcon { _Icon = unit }),
            _MemoriaIcon = card.Node.Add(new MemoriaSelectIcon { _Icon = card }),
            _SkillName = Theme.Caption("", alignment: Alignment.Left).Sized(360, 32).At(Point.TopLeft, 20, -184),
            _SkillText = Theme.Label("", Theme.SmallText, Theme.Cream, Alignment.TopLeft).Sized(360, 90).At(Point.TopLeft, 20, -220),
            _ParamHP = Value(),
            _ParamATK = Value(),
            _ParamDEF = Value(),
        };
        detail._SkillName.Bold = true;
        // Shares its spot with _SkillText, which SetMemoriaData leaves empty whenever it shows the
        // hint.
        var hint = Theme.Caption("札を押すと、その力がここに出ます", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(360, 28).At(Point.TopLeft, 20, -220);
        detail._Hint = hint.Node;
        return MemoriaListTemplate.Side(400,
            unit, card, detail._SkillName, detail._SkillText, hint,
            Line("HP", detail._ParamHP, 76), Line("ATK", detail._ParamATK, 46), Line("DEF", detail._ParamDEF, 16)).Node.Add(detail);
    }

    static Text Value() => Theme.Caption("", alignment: Alignment.Right).Filling();

    /// <summary>
    /// Name and value fill the same row from opposite sides. Callers space y by 30, which leaves 2
    /// between rows 28 high.
    /// </summary>
    static Component Line(string name, Text value, float y) => new UINode(name).Add(new CanvasGroup()).Sized(360, 28).At(Point.Bottom, 0, y)
        .With(Theme.Caption(name, Theme.SmallText, Theme.Gold, Alignment.Left).Filling(), value);
}
