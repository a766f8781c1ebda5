using System.Text;

namespace Tomoshibi.Engine;

/// <summary>Where Japanese and Latin lines may break.</summary>
static class LineBreaks
{
    const string NeverFirst =
        "、。，．・：；？！ー…‥）」』】〉》〕｝］〟’”%％℃゛゜ゝゞヽヾ々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ～〜,.:;?!)]}»";

    const string NeverLast = "（「『【〈《〔｛［〝‘“([{«￥¥$＄＃#№";

    const string PhraseEnds = "、。，．・：；？！…）」』】〉》〕｝］を";

    // Particles and common endings of verbs. The others also stand inside words, as in 受け取る and 思い出.
    const string EndsBeforeKanji = "はがにへとでものてただるうくぐなばよねから";

    public static bool CanBreak(Rune before, Rune after)
    {
        if (IsSpace(after)) return false;
        if (IsSpace(before)) return true;
        if (Contains(NeverFirst, after) || Contains(NeverLast, before)) return false;

        return IsWide(before) || IsWide(after);
    }

    /// <summary>A better place to break than others: a reader pauses here.</summary>
    public static bool IsBetweenPhrases(Rune before, Rune after)
    {
        if (!CanBreak(before, after)) return false;
        if (IsSpace(before) || Contains(PhraseEnds, before) || Contains(NeverLast, after)) return true;

        return Contains(EndsBeforeKanji, before) && !IsHiragana(after);
    }

    public static bool IsSpace(Rune character) => character.Value is ' ' or '\t' or 0x3000;

    // Symbols, kana, kanji and full-width forms stand alone; letters and digits hold together as words.
    static bool IsWide(Rune character) => character.Value >= 0x2190;

    static bool IsHiragana(Rune character) => character.Value is >= 0x3041 and <= 0x309F;

    static bool Contains(string set, Rune character) => character.IsBmp && set.Contains((char)character.Value);
}
