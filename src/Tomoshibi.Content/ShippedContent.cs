using Tomoshibi.Content.Art;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Engine;

namespace Tomoshibi.Content;

/// <summary>Makes the files that are shipped with the game.</summary>
static class ShippedContent
{
    public static void Make(string folder)
    {
        ContentTypes.RegisterFrom(typeof(SpriteSheet).Assembly);
        Directory.CreateDirectory(folder);
        Write(folder, "Interface", SheetMaker.Pack(InterfacePictures.All));
        Write(folder, "Title", SheetMaker.Separate(TitleScenery.All));
        Write(folder, "Home", SheetMaker.Separate(CampScenery.All));
        Write(Path.Combine(folder, "texts"), "ClientVersion.txt", "1.0.0");
        // The stand-in server hands it to the clients.
        TableArchive.Save(Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "server")).FullName, "master.zip"), SampleTables.Read());
    }

    static void Write(string folder, string name, string text) =>
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(folder).FullName, name), text);

    static void Write(string folder, string name, SpriteSheet sheet)
    {
        var bundle = new BundleWriter();
        bundle.Add(name, sheet);
        File.WriteAllBytes(Path.Combine(folder, name + ".bundle"), bundle.ToArray());
        Console.WriteLine($"{name}: {sheet.Names.Length} pictures");
    }
}
