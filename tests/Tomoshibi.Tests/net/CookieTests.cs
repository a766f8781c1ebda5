/*
 * Checks which hosts and paths JsonRpc sends a stored cookie to, and that an empty value removes
 * it. Each test stores through UpdateCookieStore and reads the text to send back through
 * GetCookieString.
 */
namespace Tomoshibi.Tests;

public class CookieTests
{
    readonly JsonRpc _client = new();

    [Theory]
    [InlineData("sid=1", "game.test", "/index.php/auth/", "sid=1")]
    [InlineData("sid=1", "game.test", "/index.php/", "")]
    [InlineData("sid=1; PATH=/", "game.test", "/index.php/", "sid=1")]
    [InlineData("sid=1; path=/; Domain=game.test", "eu.game.test", "/", "sid=1")]
    [InlineData("sid=1; path=/", "badgame.test", "/", "")]
    [InlineData("sid=1; path=/", "game.test.example", "/", "")]
    public void ACookieGoesOnlyWhereItBelongs(string setCookie, string host, string path, string sent)
    {
        // A cookie without a path attribute keeps to the path of the request that set it, and a
        // domain matches only whole labels, so badgame.test gets nothing.
        _client.UpdateCookieStore(setCookie, "game.test", "/index.php/auth/");

        Assert.Equal(sent, _client.GetCookieString(host, path));
    }

    [Fact]
    public void AnEmptyValueRemovesTheCookieAndOnlyIt()
    {
        _client.UpdateCookieStore("sid=1; path=/", "game.test", "/");
        // Only the first equals sign parts the name from the value.
        _client.UpdateCookieStore("lang=ja=JP; path=/", "game.test", "/");
        Assert.Equal("sid=1; lang=ja=JP", _client.GetCookieString("game.test", "/"));

        _client.UpdateCookieStore("sid=; path=/", "game.test", "/");
        Assert.Equal("lang=ja=JP", _client.GetCookieString("game.test", "/"));
    }
}
