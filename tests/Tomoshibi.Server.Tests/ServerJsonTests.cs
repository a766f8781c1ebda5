namespace Tomoshibi.Server.Tests;

public class ServerJsonTests
{
    [Fact]
    public void APartThatHasAnotherFormNowStartsAnewAndTheRestStays()
    {
        var player = ServerJson.ReadStored<Part>("""{"gold":12,"posts":[{"text":"a"}],"gone":1,"names":["灯"]}""");
        Assert.Equal((12, 0, "灯"), (player.gold, player.posts.Count, player.names[0]));
    }

    sealed class Part
    {
        public int gold = 0;
        public Dictionary<int, string> posts = [];
        public string[] names = [];
    }
}
