namespace Tomoshibi.Gallery;

/// <summary>Every ease side by side, and one tween of each kind.</summary>
static class TweenScene
{
    [Scene("Tweens")]
    static IEnumerable<Node> Build()
    {
        var race = new TweenGroup { Tweens = [.. Enum.GetValues<Ease>().Select(MakeRunner)] };
        var kinds = new TweenGroup { Tweens = [.. MakeKinds()] };
        var go = Kit.Button("進む", 816, 28, 128, 52);
        var back = Kit.Button("もどる", 960, 28, 128, 52, Kit.Shade);
        var stop = Kit.Button("止める", 1104, 28, 128, 52, Kit.Shade);
        go.Get<Button>()!.Clicked.Add(() => All(group => group.PlayForward()));
        back.Get<Button>()!.Clicked.Add(() => All(group => group.PlayBackward()));
        stop.Get<Button>()!.Clicked.Add(() => All(group => Array.ForEach(group.Tweens, tween => tween.Stop())));

        var lanes = Kit.Card("緩急", 48, 104, 800, 580);
        lanes.Components.Add(race);
        for (var i = 0; i < race.Tweens.Length; i++)
        {
            lanes.Children.Add(Kit.Label($"{race.Tweens[i].Ease}", 28, 60 + i * 33, 140, 30, 16));
            lanes.Children.Add(race.Tweens[i].Node);
        }

        var lanterns = Kit.Card("動くもの", 872, 104, 360, 580);
        lanterns.Components.Add(kinds);
        for (var i = 0; i < kinds.Tweens.Length; i++)
        {
            lanterns.Children.Add(kinds.Tweens[i].Node);
            lanterns.Children.Add(Kit.Label(kinds.Tweens[i].Node.Name, 140, 104 + i * 95, 200, 32));
        }

        return Kit.Scene("なめらかな動き", go, back, stop, lanes, lanterns);

        void All(Action<TweenGroup> play)
        {
            play(race);
            play(kinds);
        }
    }

    static Tween MakeRunner(Ease ease, int lane)
    {
        var y = -64 - lane * 33;
        var tween = new TweenPosition { From = new(190, y, 0), To = new(730, y, 0), Duration = 1.6f, Ease = ease };
        Kit.Box($"{ease}", 190, -y, 22, 22, Kit.Rounded(Page.Lamp, 11), tween);
        return tween;
    }

    static IEnumerable<Tween> MakeKinds()
    {
        var lantern = Page.Lantern();
        Tween[] tweens =
        [
            new TweenScale { From = new(0.4f), Ease = Ease.OutBack },
            new TweenRotation { To = new(0, 0, 360), Ease = Ease.InOutCubic },
            new TweenAlpha { From = 0.1f },
            new TweenPosition
            {
                From = new(70, -400, 0),
                To = new(70, -420, 0),
                Duration = 0.5f,
                Ease = Ease.InOutSine,
                Repeat = TweenRepeat.PingPong,
            },
        ];
        string[] names = ["大きさ", "向き", "濃さ", "ゆれつづける"];
        for (var i = 0; i < tweens.Length; i++)
        {
            if (tweens[i].Repeat == TweenRepeat.Once) tweens[i].Duration = 1;
            var picture = Kit.Box(names[i], 70, 120 + i * 95, 64, 80, new Image { Sprite = lantern }, tweens[i]);
            picture.Pivot = new(0.5f);
            yield return tweens[i];
        }
    }
}
