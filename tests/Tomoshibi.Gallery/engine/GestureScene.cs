/*
 * Puts a lantern on a white pad where it can be dragged, pinched and reset, while a line of text
 * names taps and swipes. The gesture components and the Plaything share the pad's node, and the
 * gestures reach the Plaything through its handler methods. Lantern and text are children of the
 * pad, handed to the Plaything when it is made.
 */
namespace Tomoshibi.Gallery;

static class GestureScene
{
    [Scene("Gestures")]
    static IEnumerable<Node> Build()
    {
        var lantern = Kit.Box("Lantern", 0, 0, 0, 0, Kit.Rounded(Page.Lamp, 70));
        (lantern.Anchor, lantern.Pivot, lantern.Size) = (new(0.5f), new(0.5f), new(160, 200));
        var sign = Kit.Label("灯", 0, 0, 160, 200, 88, Alignment.Center);
        sign.Get<Text>()!.Color = Page.Paper;
        lantern.Children.Add(sign);
        var news = Kit.Label("なぞる、つまむ（ホイール）、軽く打つ、はらう", 0, 470, 1184, 40, 22, Alignment.Center);
        var pad = Kit.Box("Pad", 48, 104, 1184, 544, Kit.Rounded(Color.White),
            new Plaything { Lantern = lantern, News = news.Get<Text>()! });
        pad.Components.Add(new DragGesture());
        pad.Components.Add(new PinchGesture());
        pad.Components.Add(new TapGesture());
        // Its own message leads a double tap to OnDoubleTap, apart from the handler for single
        // taps.
        pad.Components.Add(new TapGesture { Taps = 2, Message = "OnDoubleTap" });
        pad.Components.Add(new SwipeGesture());
        pad.Children.Add(lantern);
        pad.Children.Add(news);
        Artwork.Open("Interface");
        return [.. Kit.Scene("指の動き", pad), new Node("Touches") { Components = { new TouchScreenEffectFactory() } }];
    }

    /// <summary>Follows the drag, grows with the pinch and says what it saw.</summary>
    sealed class Plaything : Component
    {
        public required UINode Lantern;
        public required Text News;

        [Handler]
        void OnDrag(DragGesture drag) => Lantern.AnchoredPosition += drag.Delta / News.Canvas!.ScaleFactor;

        [Handler]
        void OnPinch(PinchGesture pinch)
        {
            // The pinch multiplies the present scale: half a centimetre outwards turns 1 into 1.5.
            // From 2 it would give 3, which the clamp holds at 2.5; the lower bound also keeps a
            // strong inward pinch from reaching zero or a negative scale.
            var scale = Math.Clamp(Lantern.LocalScale.X * (1 + pinch.DeltaCentimetres), 0.4f, 2.5f);
            Lantern.LocalScale = new(scale, scale, 1);
        }

        [Handler]
        void OnTap() => News.Value = "軽く打ちました";

        [Handler]
        void OnDoubleTap()
        {
            // Anchor and pivot are both the centre, so a zero position is the middle of the pad.
            News.Value = "二度打ったので、もとにもどします";
            (Lantern.AnchoredPosition, Lantern.LocalScale) = (Vector2.Zero, Vector3.One);
        }

        [Handler]
        void OnSwipe(SwipeGesture swipe) => News.Value = swipe.Direction switch
        {
            SwipeDirection.Left => "左へはらいました",
            SwipeDirection.Right => "右へはらいました",
            SwipeDirection.Up => "上へはらいました",
            SwipeDirection.Down => "下へはらいました",
            _ => "ななめにはらいました",
        };
    }
}
