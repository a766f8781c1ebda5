using Tomoshibi.Content;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Sounds;

switch (args)
{
    case ["ship", var folder]:
        ShippedContent.Make(folder);
        return 0;
    case ["sounds", var folder]:
        SoundBundles.Make(folder);
        return 0;
    case ["sheet", var picture]:
        PictureSheet.Write(picture);
        return 0;
    case ["tables", .. var command]:
        return TableCommands.Run(command);
    default:
        Console.Error.WriteLine($"""
            ship FOLDER     makes the files that are shipped with the game
            sounds FOLDER   makes the bundles of music and sounds
            sheet FILE.png  shows all pictures of the interface side by side
            {TableCommands.Usage}
            """);
        return 1;
}
