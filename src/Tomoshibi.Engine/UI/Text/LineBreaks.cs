using System.Text;

namespace Tomoshibi.Engine;

/// <summary>Where Japanese and Latin lines may break.</summary>
static class LineBreaks
{
    const string NeverFirst =
        "、。，．・：；？！ー…‥）」』】〉》〕｝］〟’”%％℃゛゜ゝゞヽヾ々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ～〜,.:;?!)]}»";

    const string NeverLast = "（「『【〈《〔｛［〝‘“([{«￥¥$＄＃#№";

    const string NeverParted = "…‥―—ー";

    public static bool CanBreak(Rune before, Rune after)
    {
        if (IsSpace(after)) return false;
        if (IsSpace(before)) return true;
        if (Contains(NeverFirst, after) || Contains(NeverLast, before)) return false;
        if (before == after && Contains(NeverParted, after)) return false;

        return IsWide(before) || IsWide(after);
    }

    public static bool IsSpace(Rune character) => character.Value is ' ' or '\t' or 0x3000;

    // Symbols, kana, kanji and full-width forms stand alone; letters and digits hold together as words.
    static bool IsWide(Rune character) => character.Value >= 0x2190;

    static bool Contains(string set, Rune character) => character.IsBmp && set.Contains((char)character.Value);
}
