namespace Tomoshibi.Content.MasterData;

/// <summary>What no two characters share, though a copied folder brings it along.</summary>
static partial class TableRules
{
    /// <summary>How the names of columns begin that give somebody a look, a voice or words of their own.</summary>
    static readonly string[] s_ownColumns =
        ["modelId", "avatarId", "charImageId", "groupId", "voiceSkill", "voiceLevelUp", "flavor", "charFlavor", "homeVoice", "text"];

    static IEnumerable<string> Belongings(IEnumerable<Character> cast)
    {
        var inTables =
            from table in MasterTables.All
            from column in table.Columns
            where s_ownColumns.Any(column.Name.StartsWith)
            let rows = s_rows[table.TableType].SelectMany(static rows => rows)
            let taken = rows.Select(column.GetValue).ToHashSet()
            from row in rows
            let place = TableFile.PlaceOf(row)
            let value = column.GetValue(row)
            where place.IsOfCharacter && value is not ("" or 0)
            let instead = value is not int number ? ""
                : number >= FirstSeries && row is not MstWeapon.Param ? " " + OfSeries
                : " " + Free(number, other => taken.Contains(other))
            select (place.File, Place: $"{place}", What: $"{table.TableType.Name}: the {column.Name} {value} can only be one character's{instead}");
        // Models are named after both.
        var inCode =
            from who in cast
            from number in new[] { who.Series, (who as Creature)?.Shadow ?? 0 }
            where number > 0
            select (File: FileOf(who), Place: FileOf(who), What: $"the series or Shadow {number} can only be one character's");
        return
            from uses in inTables.Concat(inCode).GroupBy(use => use.What, use => (use.File, use.Place))
            let owners = uses.DistinctBy(use => use.File).ToArray()
            where owners.Length > 1
            select $"{string.Join(" and ", owners.Select(owner => owner.Place))}: {uses.Key}";
    }

    static string FileOf(Character who) => $"{who.GetType().Name}.cs";
}
