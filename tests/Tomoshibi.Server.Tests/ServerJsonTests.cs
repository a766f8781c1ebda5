/*
 * Checks how ServerJson reads stored data of an older shape and what it leaves out when writing.
 */
namespace Tomoshibi.Server.Tests;

public class ServerJsonTests
{
    [Fact]
    public void APartThatHasAnotherFormNowStartsAnewAndTheRestStays()
    {
        // Here posts is a list, but Part wants a dictionary, so it starts empty; "gone" has no
        // field and is passed over.
        var player = ServerJson.ReadStored<Part>("""{"gold":12,"posts":[{"text":"a"}],"gone":1,"names":["灯"]}""");
        Assert.Equal((12, 0, "灯"), (player.gold, player.posts.Count, player.names[0]));
    }

    [Fact]
    public void WhatARecordWorksOutIsNotSentOrKept() =>
        Assert.Equal("""{"seq":1,"slot1":{"unit_id":7,"memoria_id1":0,"memoria_id2":0},"support_index":0,"support_char_id":0}""",
            ServerJson.Write(new UserParty { seq = 1, slot1 = new() { unit_id = 7 } }));

    sealed class Part
    {
        public int gold = 0;
        public Dictionary<int, string> posts = [];
        public string[] names = [];
    }
}
