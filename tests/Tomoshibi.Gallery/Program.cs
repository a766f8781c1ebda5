using Tomoshibi.Gallery;

if (args.Contains("--help"))
{
    Console.WriteLine(
        $"""
        SCENE                                 opens a scene of the gallery; none opens the list
        --films FOLDER [NAME] [double]        films all skills, or those of whoever has that NAME, and lays each film's pictures side by side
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
    if (args is not ["--films", var folder, .. var whose])
    {
        Scenes.Load(args.FirstOrDefault(Scenes.Exists) ?? ListScene.Name);
        return;
    }

    Scenes.Load(SkillFilmScene.Name);
    new Node("Reel") { Persistent = true }.Add(new SkillReel(folder, whose.FirstOrDefault(static word => word != "double") ?? "", whose.Contains("double")));
});
window.Run(script);
Runtime.Stop();
return 0;
