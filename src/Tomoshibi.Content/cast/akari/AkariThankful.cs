namespace Tomoshibi.Content.Art;

/// <summary>灯 has put out her lantern, and wishes the flame a good night with her palms together.</summary>
sealed class AkariThankful() : AkariPortrait(new(new(342, 584), new(250, 750), new(392, 666)), new(new(610, 590), new(706, 754), new(490, 670)))
{
    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Left);
        AddSleeve(picture, Right);
        Shoulders(picture);
        AddJoinedHands(picture, 440, 670);
    }
}
