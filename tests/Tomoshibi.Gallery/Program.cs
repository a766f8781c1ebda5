using Tomoshibi.Gallery;

if (args.Contains("--help"))
{
    Console.WriteLine(
        $"""
        SCENE                                 opens a scene of the gallery; none opens the list
        {WindowScript.Help}
        """);
    return;
}

var script = WindowScript.FromArguments(args);
using var window = new GameWindow("Gallery");
Runtime.Start(new RuntimeOptions { Graphics = window.Graphics, Sound = SdlAudioOutput.Open() });
Time.TargetFrameRate = 60;
Scenes.RegisterFrom(typeof(ListScene).Assembly);
Tomoshibi.GameParts.Register();
new Node("Way back") { Persistent = true }.Add<WayBack>();
new Node("Cues") { Persistent = true }.Add<BattleCues>();
ShippedServer.Open(() => Scenes.Load(args.FirstOrDefault(Scenes.Exists) ?? ListScene.Name));
window.Run(script);
Runtime.Stop();
