/*
 * Finds a message row by id and fills the named places in its title or text. The overloads with
 * keys and values pack them into a dictionary, and all filling ends in ReplaceTemplate. An id
 * without a row gives a fixed text instead of an exception.
 */
using System.Text.RegularExpressions;

namespace Tomoshibi;

/// <summary>Texts of <see cref="MstMessage"/> whose templates have names: "#{Count}" takes the value of "Count".</summary>
public static partial class MessageManager
{
    /// <summary>
    /// Null both for an unknown id and while no table is installed.
    /// </summary>
    public static MstMessage.Param? GetParam(int mst_id) => MstMessage.instance?.Search(mst_id);

    public static string GetTitle(int mst_id, Dictionary<string, string>? templates) =>
        GetParam(mst_id) is { } row ? ReplaceTemplate(row.title, templates) : "title";

    public static string GetTitle(int mst_id, string key, string value) =>
        GetTitle(mst_id, new Dictionary<string, string> { [key] = value });

    /// <summary>The text as it is stored: only a text with values gets its templates and line breaks filled in.</summary>
    public static string GetMessage(int mst_id) => GetMessage(mst_id, null);

    public static string GetMessage(int mst_id, Dictionary<string, string>? templates) =>
        GetParam(mst_id) is { } row ? ReplaceTemplate(row.message, templates) : "no message";

    public static string GetMessage(int mst_id, string key, string value) =>
        GetMessage(mst_id, new Dictionary<string, string> { [key] = value });

    /// <summary>
    /// With equal keys the second value wins, as the indexer overwrites.
    /// </summary>
    public static string GetMessage(int mst_id, string key1, string value1, string key2, string value2) =>
        GetMessage(mst_id, new Dictionary<string, string> { [key1] = value1, [key2] = value2 });

    public static string ReplaceTemplate(string message, Dictionary<string, string>? templates)
    {
        if (templates is null or { Count: 0 }) return message;

        // One pass: with Count = "3", "#{Count} of #{Max}" becomes "3 of #{Max}", and placeholders
        // inside a value stay unfilled. Backslash-n pairs turn into line breaks last, those in
        // values included.
        return Template()
            .Replace(message, match => templates.GetValueOrDefault(match.Groups["template"].Value, match.Value))
            .Replace("\\n", "\n");
    }

    /// <summary>
    /// The lazy match stops at the first brace, so neighbouring placeholders stay separate.
    /// </summary>
    [GeneratedRegex(@"#\{(?<template>.*?)\}")]
    private static partial Regex Template();
}
