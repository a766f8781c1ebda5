/*
 * Switches the title's background between three moving pictures and the still one. BuildPlayer
 * returns the background and hands out its player, which Choice and the stop button both steer.
 */
namespace Tomoshibi.Gallery;

/// <summary>The living pictures of the title, one by one, and the still one that stands in for them.</summary>
static class TitlePictureScene
{
    [Scene("TitlePictures")]
    static IEnumerable<Node> Build()
    {
        Artwork.Open("Interface");
        Artwork.Open("Title");
        var background = TitlePictures.BuildPlayer(out var player);
        // Leaves the start to the buttons.
        player._IsAutoPlay = false;
        var choice = new Choice(player);
        (string Name, Action Press)[] buttons =
            [("谷", choice.ShowValley), ("港", choice.ShowHarbour), ("祭り", choice.ShowFestival), ("止める", player.SetDefaultTitleBG)];
        // Buttons 120 wide stand 132 apart, at 24, 156, 288 and 420.
        return SceneFrame.Around(choice, [background, .. buttons.Select((button, place) =>
            Theme.Button(button.Name, button.Press, ButtonLook.Night).Sized(120, 52).At(Point.BottomLeft, 24 + place * 132, 24))]);
    }

    sealed class Choice(SimpleVideoPlayer player) : Component
    {
        public void ShowValley() => Show(TitlePictures.Valley);

        public void ShowHarbour() => Show(TitlePictures.Harbour);

        public void ShowFestival() => Show(TitlePictures.Festival);

        /// <summary>
        /// The clip is set first, because PlayVideo isn't told which picture to play.
        /// </summary>
        void Show(string picture)
        {
            player.SetVideoClip(picture);
            player.PlayVideo();
        }
    }
}
