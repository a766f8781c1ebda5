namespace Tomoshibi.Content.MasterData;

/// <summary>What no two characters share, though a copied folder brings it along.</summary>
static partial class TableRules
{
    /// <summary>How the names of columns begin that give somebody a look, a voice or words of their own.</summary>
    static readonly string[] s_ownColumns =
        ["modelId", "avatarId", "charImageId", "groupId", "voiceSkill", "voiceLevelUp", "flavor", "charFlavor", "homeVoice", "text"];

    static IEnumerable<string> Belongings(IEnumerable<Character> cast) =>
    [
        .. from table in MasterTables.All
           from column in table.Columns
           where s_ownColumns.Any(column.Name.StartsWith)
           let values = s_rows[table.TableType].SelectMany(static rows => rows).ToLookup(column.GetValue, TableFile.PlaceOf)
           let taken = values.Select(static places => places.Key).OfType<int>().ToHashSet()
           from places in values
           let owners = places.Where(static place => place.IsOfCharacter).DistinctBy(static place => place.File).ToArray()
           where owners.Length > 1 && places.Key is not ("" or 0)
           let instead = places.Key is not int number ? "" : number >= FirstSeries && table.TableType != typeof(MstWeapon) ? OfSeries : Free(number, taken)
           select $"{string.Join(" and ", owners)}: {table.TableType.Name}: the {column.Name} {places.Key} can only be one character's {instead}".TrimEnd(),
        // Models are named after both.
        .. from who in cast
           from number in new[] { who.Series, (who as Creature)?.Shadow ?? 0 }
           where number > 0
           group FileOf(who) by number into files
           where files.Distinct().Count() > 1
           select $"{string.Join(" and ", files.Distinct())}: the series or Shadow {files.Key} can only be one character's",
    ];

    static string FileOf(Character who) => $"{who.GetType().Name}.cs";
}
