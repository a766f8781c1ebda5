/*
 * Lays out a board of three by two cells, each with one small helper to be tried by hand. Build
 * makes the parts, Cell frames each with its caption, and Company.Camp puts the panel on the
 * screen together with the listener. The chime and the late lantern run by themselves, so Again
 * gives them a button that switches their node off and on through Reopener to run them once more.
 */
namespace Tomoshibi.Gallery;

/// <summary>Small helpers that answer with a sound, a picture or a scene: no page of the game needs them yet.</summary>
static class SoundWidgetScene
{
    [Scene("Widgets: sounds, swipes")]
    static IEnumerable<Node> Build()
    {
        Company.OpenArtwork();
        var news = Theme.Label("はらってください", Theme.LargeText).Filling();
        var pad = Theme.Frame("PanelInset").Filling(20, 64, 20, 20).With(news);
        pad.Node.Add(new SwipeGesture());
        pad.Node.Add(new SimpleSwipe());
        // Signpost gets the very label that lies in the pad, so a swipe shows by replacing the
        // text there.
        pad.Node.Add(new Signpost { News = news });

        var listener = new Listener();
        var picture = IconTemplate.Picture(336, 189);
        picture.Node.Add(new BgIcon { _Icon = picture, _ImageName = "Journey" });
        // Door's button names no scene itself: the one on offer, Gauges, stands only in the data
        // of this extra node.
        return
        [
            .. Company.Camp(listener, Theme.Panel(1200, 580).At(Point.Center, 0, -10).With(
                Cell(0, 0, "はらった向きがわかる", pad), Cell(1, 0, "名前で呼ばれた絵", picture.At(Point.Top, 0, -18)), Cell(2, 0, "押すと話す", Speaker(listener)),
                Cell(0, 1, "開くと、続けて鳴る", Chime()), Cell(1, 1, "二秒たつと、灯る", Late()), Cell(2, 1, "場面を重ねる", Door()))),
            new Node("Scenes") { Components = { new SceneController { _SceneData = [new SceneData { SceneName = "Gauges", IsUse = true }] } } },
        ];
    }

    /// <summary>
    /// Frames of 372 by 250 stand 384 and 262 apart, which leaves 12 between neighbours. The third
    /// column runs from 30 + 2 * 384 = 798 to 1170, the second row ends at 34 + 262 + 250 = 546:
    /// the panel of 1200 by 580 has no room for more.
    /// </summary>
    static Component Cell(int column, int row, string text, Component part) =>
        Theme.Frame("PanelRow").Sized(372, 250).At(Point.TopLeft, 30 + column * 384, -34 - row * 262)
            .With(part, Theme.Label(text, Theme.SmallText).Sized(340, 30).At(Point.Bottom, 0, 14));

    static Component Speaker(Listener speaker)
    {
        var button = Theme.Button("灯", speaker.Nod).At(Point.Center, 0, 16);
        button.Node.Add(new VoiceAudioClip { m_ClipName = "100100_01_01" });
        button.Node.Add(new UIButtonVoiceAudio());
        return button;
    }

    static Component Chime()
    {
        var lantern = Theme.Picture("IconLantern", Page.Lamp).Sized(90, 90).At(Point.Top, 0, -20);
        var player = lantern.Node.Add(new SimpleSoundPlayer());
        // Asks for the same sound at 0, 0.4 and 0.8. The player and the director share the
        // lantern's node, so reopening that one node reaches both.
        lantern.Node.Add(new SimpleSoundPlayDirector
        {
            _Player = player,
            _PlayAutomatically = true,
            _Datas =
            [
                .. Enumerable.Range(0, 3).Select(static turn => new SimpleSoundPlayDirectorData
                {
                    fireTiming = turn * 0.4f,
                    soundName = "SE_SYS_Evolution_End01",
                    type = SimpleSoundPlayer.SoundType.SE,
                }),
            ],
        });
        return Again(lantern);
    }

    static Component Late()
    {
        var lantern = Theme.Picture("IconLantern", Page.Lamp).Sized(90, 90).At(Point.Top, 0, -20);
        lantern.Node.Active = false;
        var post = new UINode("Post").Add(new CanvasGroup()).Filling().With(lantern);
        // The timer sits on the post and not on the lantern, so that it's on an active node while
        // the lantern is still dark.
        post.Node.Add(new EnableTargetAtTime { enableTime = 2, target = lantern.Node });
        return Again(post, lantern.Node);
    }

    /// <summary>
    /// Pass as late whatever a timer inside shown switches on; without it only shown is reopened.
    /// </summary>
    static Component Again(Component shown, Node? late = null)
    {
        var again = new Reopener { Shown = shown.Node, Late = late };
        var button = Theme.Button("もう一度", again.Reopen, ButtonLook.Paper).Sized(180, 52).At(Point.Bottom, 0, 56);
        return new UINode("Again").Add(again).Filling().With(shown, button);
    }

    static Component Door()
    {
        var user = new SceneControllerUser();
        var button = Theme.Button("重ねる", user.AddSceneLoad, ButtonLook.Night).At(Point.Center, 0, 16);
        button.Node.Add(user);
        return button;
    }

    sealed class Listener : Component
    {
        public void Nod() => NotificationMessage.Open("……うん。");
    }

    sealed class Signpost : SwipeReciever
    {
        public required Text News;

        public override void LeftSwipe() => News.Value = "← 左へ";

        public override void RightSwipe() => News.Value = "右へ →";

        public override void UpSwipe() => News.Value = "↑ 上へ";

        public override void DownSwipe() => News.Value = "↓ 下へ";
    }

    sealed class Reopener : Component
    {
        public required Node Shown;
        public Node? Late;

        /// <summary>
        /// Late goes dark first, since it may still be lit from the last run and the timer would
        /// then have nothing to show. Only after that does Shown go off and on.
        /// </summary>
        public void Reopen()
        {
            if (Late is not null) Late.Active = false;
            Shown.Active = false;
            Shown.Active = true;
        }
    }
}
