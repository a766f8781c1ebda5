using System.Globalization;

namespace Tomoshibi;

/// <summary>Skill descriptions, whose numbers grow with the skill's level.</summary>
public static class UnitTextManager
{
    const int LastLevel = 10;

    public static string ReplaceTemplate(string message, Dictionary<string, string>? templateValues) =>
        MessageManager.ReplaceTemplate(message, templateValues);

    /// <param name="mstAtkSet_skillAtk">The skill's attack, from which the numbers come.</param>
    public static string GetSkillText(string text, int mstAtkSet_skillAtk, int level) =>
        _GetUnitSkillText(text, mstAtkSet_skillAtk, level);

    /// <summary>The skill that the player fires.</summary>
    public static string GetUnitActiveSkillText(int mstUnitSeriesID, int level) =>
        GetSkillText(TextsOf(mstUnitSeriesID)?.weapon1SkillTextA ?? "", AttacksOf(mstUnitSeriesID)?.skill1Atk ?? 0, level);

    /// <summary>The skill that the unit uses by itself.</summary>
    public static string GetUnitAutoSkillText(int mstUnitSeriesID, int level) =>
        GetSkillText(TextsOf(mstUnitSeriesID)?.weapon1SkillTextB ?? "", AttacksOf(mstUnitSeriesID)?.skill2Atk ?? 0, level);

    static string _GetUnitSkillText(string disp, int id, int level)
    {
        var attack = MstAttack.instance.Search(id);
        var buff = BuffOf(id);
        (string Name, int First, int Last)[] values =
        [
            ("powerCoeff", attack?.powerCoeffLv1 ?? 0, attack?.powerCoeffLv10 ?? 0),
            ("param1", buff?.param1Lv1 ?? 0, buff?.param1Lv10 ?? 0),
            ("param2", buff?.param2Lv1 ?? 0, buff?.param2Lv10 ?? 0),
            ("cycle", buff?.cycleLv1 ?? 0, buff?.cycleLv10 ?? 0),
        ];

        // A value of 0 has no meaning for the skill; its place stays as it is written.
        return ReplaceTemplate(disp, values
            .Select(value => (value.Name, Value: AtLevel(value.First, value.Last, level)))
            .Where(value => value.Value > 0)
            .ToDictionary(value => value.Name, value => value.Value.ToString(CultureInfo.InvariantCulture)));
    }

    static MstBuff.Param? BuffOf(int attackId) => MstUnitAttack.instance.Search(attackId) is { } attack
        ? MstBuff.instance.Search(attack.buffId1 > 0 ? attack.buffId1 : attack.subBuffId1)
        : null;

    static int AtLevel(int first, int last, int level) =>
        first + (int)((level - 1) * ((float)(last - first) / (LastLevel - 1)));

    static MstUnitText.Param? TextsOf(int seriesId) => MstUnitText.instance.Search(seriesId);

    static MstUnitAttackSet.Param? AttacksOf(int seriesId) => MstUnitAttackSet.instance.Search(seriesId);
}
