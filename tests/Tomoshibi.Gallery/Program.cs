/*
 * Starts the gallery: prints the help, or opens the window and ends with code 1 if the shipped
 * content folder is absent. Otherwise it starts the runtime, registers the scenes and game parts,
 * and adds two persistent nodes that outlast scene changes. The first scene loads in the callback
 * of `ShippedServer.Open`, so after the content is initialised.
 */
using Tomoshibi.Gallery;

if (args.Contains("--help"))
{
    Console.WriteLine(
        $"""
        SCENE                                 opens a scene of the gallery; none opens the list
        --films FOLDER [NAME] [double]        films all skills, or those of whoever has that NAME, and lays each film's pictures side by side
        --pages FOLDER [PART]                 lays the pages of each scene of the story side by side, or of those with that PART in their names
        {WindowScript.Help}
        """);
    return 0;
}

var script = WindowScript.FromArguments(args);
using var window = GameWindow.Open("Gallery");
if (!Directory.Exists(Files.Shipped))
{
    Console.Error.WriteLine("The game's content is missing. `dotnet run --project tests/Tomoshibi.Gallery` makes it first.");
    return 1;
}

Runtime.Start(new RuntimeOptions { Graphics = window.Graphics, Sound = SdlAudioOutput.Open() });
Time.TargetFrameRate = 60;
Scenes.RegisterFrom(typeof(ListScene).Assembly);
Tomoshibi.GameParts.Register();
new Node("Way back") { Persistent = true }.Add<WayBack>();
new Node("Cues") { Persistent = true }.Add<BattleCues>();
ShippedServer.Open(() =>
{
    // The order of a name and `double` after the folder doesn't matter. `--films` without a folder
    // matches neither list pattern and falls to the last arm.
    var (scene, reel) = args switch
    {
        ["--films", var folder, .. var whose] =>
            (SkillFilmScene.Name, new SkillReel(folder, whose.FirstOrDefault(static word => word != "double") ?? "", whose.Contains("double"))),
        ["--pages", var folder, .. var part] => (StoryScene.Name, new StoryReel(folder, string.Concat(part))),
        _ => (args.FirstOrDefault(Scenes.Exists) ?? ListScene.Name, (Component?)null),
    };
    Scenes.Load(scene);
    if (reel is not null) new Node("Reel") { Persistent = true }.Add(reel);
});
window.Run(script);
Runtime.Stop();
return 0;
