using Tomoshibi;
using Tomoshibi.Engine;
using Tomoshibi.Server;

if (args is not [var players, var content, .. var rest] || rest.Length > 1)
{
    Console.Error.WriteLine("Usage: Tomoshibi.Server PLAYERS_FOLDER CONTENT_FOLDER [OTHER_PLAYERS_FOLDER]\nPlayers in the other folder move to the first.");
    return 2;
}

// The standard output is for whoever started the server.
Log.Minimum = Tomoshibi.Engine.LogLevel.Error;
GameServer.MakePrivateFolder(players);
var build = FolderClaim.BuildOf(content);
using var claim = await FolderClaim.Take(players);
if (claim is null)
{
    if (FolderClaim.ReadNote(players) is not [var address, var certificate, var otherBuild]) return 1;
    if (otherBuild == build) MoveIn();
    Console.WriteLine(otherBuild == build ? $"{address} {certificate}" : "taken");
    return 0;
}

await using var server = await GameServer.Start(new ServerOptions { DataFolder = players, ContentFolder = content, Port = Ports.For(players) });
// BuildConfig reads its text from there. In builds for testers, the test menu may hand out goods.
Files.Shipped = Path.Combine(content, "..");
server.Switches.DebugGoods = BuildConfig.ServerSelectable;
MoveIn();

// Whoever started the server reads from this line where it is and which certificate to trust.
Console.WriteLine($"{server.ApiAddress} {server.Fingerprint}");
claim.Announce(server.ApiAddress, server.Fingerprint, build);
server.Stopping.Register(claim.Withdraw);
_ = Task.Run(() => ConsoleCommands.Run(server));
await server.WaitForEnd();
return 0;

void MoveIn()
{
    if (rest is [var old]) PlayersFile.MoveIn(players, old);
}
