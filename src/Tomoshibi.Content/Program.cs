/*
 * Runs one command of the content tool, chosen by the first argument, and ends with an exit code:
 * 0 when the work was done, 1 when it failed or the arguments fit no command. Only "ship" turns
 * exceptions into error lines; the other commands let theirs end the program. Commands that set up
 * the master tables do so before the code that draws or fights.
 */
using SkiaSharp;
using Tomoshibi;
using Tomoshibi.Content;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Sounds;
using Tomoshibi.Content.Trials;

// Lets Skia see what the processor can do. Otherwise it paints as on the oldest one.
SKGraphics.Init();
// The patterns also check the number of arguments: "ship" without a folder, or with two, falls
// through to the usage text.
switch (args)
{
    case ["ship", var folder]:
        try
        {
            ShippedContent.Make(folder);
            return 0;
        }
        catch (Exception exception)
        {
            Console.Error.WriteLine(exception);
            // Of all that a program says, a quiet build shows only lines of this form.
            var faults = (exception as AggregateException)?.Flatten().InnerExceptions ?? [exception];
            // Products are made in parallel, so several can fail in one run; each gets a line of
            // its own, and equal lines are printed once.
            foreach (var fault in faults.Select(ShippedContent.WordsOf).Distinct()) Console.Error.WriteLine($"Tomoshibi.Content : error : {fault}");
            return 1;
        }
    case ["sheet", var picture, .. var part]:
        MasterDecoder.SetupMaster(ShippedTables.Read());
        // The words after the file name are joined without spaces, so "Arena Medal" searches for
        // "ArenaMedal", and no words at all give an empty part.
        if (PictureSheet.Write(picture, string.Concat(part))) return 0;

        Console.Error.WriteLine($"No picture has \"{string.Concat(part)}\" in its name.");
        return 1;
    case ["heads", var picture, .. var series]:
        HeadSheet.Write(picture, [.. series.Select(int.Parse)]);
        return 0;
    case ["tables", .. var command]:
        return TableCommands.Run(command);
    // With a third word the guard fails and the usage is shown. A missing part becomes an empty
    // string, a missing folder stays null.
    case ["music", .. var rest] when rest.Length <= 2:
        MusicReport.Write(Console.Out, rest.ElementAtOrDefault(0) ?? "", rest.ElementAtOrDefault(1));
        return 0;
    case ["sounds"]:
        SoundReport.Write(Console.Out);
        return 0;
    case ["trials"]:
        MasterDecoder.SetupMaster(ShippedTables.Read());
        BalanceReport.Write(Console.Out);
        return 0;
    default:
        Console.Error.WriteLine($"""
            ship FOLDER             makes all that the game plays with; what is unchanged is not made again
            sheet FILE.png [PART]   shows the pictures of the interface side by side, or all with that part in their names
            heads FILE.png [SERIES] shows the heads of all people with every expression, or those with these numbers large
            music [PART [FOLDER]]   tells about each piece of music in numbers, and stores it to listen to
            sounds                  tells about each effect and each voice in numbers
            {TableCommands.Usage}
            trials                  lets parties fight in all stages, and tells how often they win
            """);
        return 1;
}
