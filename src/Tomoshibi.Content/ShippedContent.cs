using System.Security.Cryptography;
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
<<<<<<< ours
        TableArchive.Save(Path.Combine(folder, "master.zip"), SampleTables.Read());
=======
        WriteTexts(Directory.CreateDirectory(Path.Combine(folder, "texts")).FullName);
        WriteMasterData(Directory.CreateDirectory(Path.Combine(folder, "server")).FullName);
    }

    static void WriteTexts(string folder) => File.WriteAllText(Path.Combine(folder, "ClientVersion.txt"), "1.0.0");

    /// <summary>The stand-in server hands this to the clients.</summary>
    static void WriteMasterData(string folder)
    {
        var key = RandomNumberGenerator.GetBytes(16);
        File.WriteAllBytes(Path.Combine(folder, "master.zip"), TableArchive.Write(SampleTables.Read(SampleTables.Folder), key));
        File.WriteAllBytes(Path.Combine(folder, "master.key"), key);
>>>>>>> theirs
    }

    static void Write(string folder, string name, SpriteSheet sheet)
    {
        var bundle = new BundleWriter();
        bundle.Add(name, sheet);
        File.WriteAllBytes(Path.Combine(folder, name + ".bundle"), bundle.ToArray());
        Console.WriteLine($"{name}: {sheet.Names.Length} pictures");
    }
}
