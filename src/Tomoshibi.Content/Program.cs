using Tomoshibi;
using Tomoshibi.Content;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.MasterData;

switch (args)
{
    case ["ship", var folder]:
        ShippedContent.Make(folder);
        return 0;
    case ["sheet", var picture, .. var part]:
        MasterDecoder.SetupMaster(SampleTables.Read());
        PictureSheet.Write(picture, string.Concat(part));
        return 0;
    case ["tables", .. var command]:
        return TableCommands.Run(command);
    default:
        Console.Error.WriteLine($"""
            ship FOLDER             makes all that the game plays with; what is unchanged is not made again
            sheet FILE.png [PART]   shows the pictures of the interface side by side, or all with that part in their names
            {TableCommands.Usage}
            """);
        return 1;
}
