using Tomoshibi.Content;
using Tomoshibi.Content.Art;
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
    default:
        Console.Error.WriteLine("""
            ship FOLDER     makes the files that are shipped with the game
            sounds FOLDER   makes the bundles of music and sounds
            sheet FILE.png  shows all pictures of the interface side by side
            """);
        return 1;
}
