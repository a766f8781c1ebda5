/*
 * Paints the loading tips, each a scene with words below it, and the framed pages of the
 * tutorials. Two tables pair scenes with a text or a name, and All turns their rows into named
 * pictures. Scenes are plain painting callbacks, so helpers such as Over and AtGate take one and
 * return another, and nothing is painted until a picture is asked for. PaintTip joins scene and
 * words, while pages have no text band and go to Framed as they are.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;
using static Tomoshibi.Content.Art.Views;

namespace Tomoshibi.Content.Art;

/// <summary>What the game explains itself with: hints to read while it loads, and the pages of its tutorials.</summary>
static class GuidePictures
{
    const float TextSize = 28;

    // The game picks one of fifty, for beginners and old hands alike: each has to be true and of use to both.
    static readonly (Action<SKCanvas> Scene, string Text)[] s_tips =
    [
        (Over(RoofTown.Paint, BattleGuides.Order), "仲間は、素早さの順に\n自分で考えて戦います。"),
        (Over(FrozenStair.Quiet, Classes), "剛は巧に、巧は謀に、\n謀は剛に強い。"),
        (NightAndDay, "陰と陽は、\nたがいに強く打ちあいます。"),
        (Before(StarCrater.Empty, Cast.Seika), "天の属性をもつ仲間は、\nほかの属性から傷を受けにくい。"),
        (Before(Moved(StoryPlaces.All["大門"].Paint, 0, 0, 1.16f), Cast.Jin, 258, 44), "弱点を突くと、\n与えるダメージが増えます。"),
        (Before(VillageGate.Open, Cast.Sota), "控えの仲間は、\n前の誰かが倒れると駆けつけます。"),
        (FirstEvening.Paint, "部隊は5人まで。\n役目の違う仲間がいると、長く持ちます。"),
        (MoonBasin.Empty, "霊気は、3分ごとに\n1ずつ戻ります。"),
        (Before(Festival.River, Cast.Shifu), "急ぐときは、霊気の丸薬。\nごまの味と、よもぎの味があるッス。"),
        (Closer(ArenaRing.Paint, 0, -20), "闘技場では、勝つと50pt。\n負けても、5ptもらえます。"),
        (Crossroads.Paint, "遠征は、\nゲームを閉じているあいだも続きます。"),
        (LastBell.Rung, "闘技場の勝負は3分。\n鐘が鳴るまでに決めましょう。"),
        (DoorPictures.FoundCards, "翠環録は、誰かの思い出の札。\n1人に2枚まで持たせられます。"),
        (SewingBox.Finished, "攻撃の翠環録には、攻撃の札。\n同じ役目を重ねると、よく育ちます。"),
        (TrainingYard.Alcoves, "仲間の強化には、\n練気の水晶を使います。"),
        (SleepingKiln.Resting, "進化には、灯珠と灯籠。\n最後に暁の雫が要ります。"),
        (Before(NightLibrary.Paint, Cast.Tsuzuri), "能力解放の盤は、\n仲間がLv10になると開きます。"),
        (MoonBasin.Held, "盤の「月の環」は、\n貢献度が上がると開きます。"),
        (Before(FirstEvening.Camp, Cast.Shino), "貢献度が上がると、\n聞ける声も増えていきます。"),
        (Before(Moved(SendingFires.Unwatched, 0, 10, 1.15f), Cast.Akari, 230, 36), "召喚の灯札に火をともすと、\n遠くの誰かに声が届きます。"),
        (Before(MoonBasin.Empty, Cast.Mio), "同じ仲間ともう一度めぐり会うと、\n魂魄の欠片になります。"),
        (StarCrater.Found, "魂魄の欠片を集めると、\nその仲間を呼べます。"),
        (Closer(StoneStair.Climbed, 0, 26, 1.2f), "クエストには、よその旅団の仲間を\nひとり連れて行けます。"),
        (WritingDesk.Half, "クエストの途中で閉じても大丈夫。\n次に起動したとき、続きから始められます。"),
        (Closer(Guardroom.Barred, -90, 36, 1.05f), "贈りものには期限があります。\nこまめにのぞきましょう。"),
        (FirstMorning.Paint, "毎日の任務は、\n朝の4時に新しくなります。"),
        (PaintedSun.WithPainter, "毎週の任務は、\n月曜日の朝4時に新しくなります。"),
        (Closer(Departure.Paint, 44, 48, 1.2f), "機種を変える前に、「その他」の\n「データ引き継ぎ」をお忘れなく。"),
        (LostLetter.Paint, "名前は、プロフィールから変えられます。\nはじめの1回は無料です。"),
        (EatersWood.Paint, "名前の見えない任務も、\nどこかにあります。"),
        (DrumDance.Paint, "パネルミッションをそろえると、\n一枚の絵ができあがります。"),
        (FrozenStair.Quiet, "遠征の道では、\n珍しい景色に出会うことがあります。"),
        (Before(FirstMorning.Empty, Cast.Hinata), "クエストで全員が倒れても、\n仙桃石で立て直せます。"),
        (StarCrater.Empty, "瑠璃の結晶は、夜空のかけら。\n能力解放の仕上げに使います。"),
        (Closer(Departure.Paint, 170, 74, 1.8f), "おいらの荷物は、\n見た目の三倍入るッス。"),
        (Before(RainyCamp.United, Cast.Gen), "厳の鍋は、\nいつも少しだけ多めです。"),
        (Before(Crossroads.Paint, Cast.Sota), "颯太の靴は、\n半年で三足目になりました。"),
        (Before(EatenTown.Paint, Cast.SootMouse, 150), "煤鼠は灯りを食べません。\n食べるのは、灯喰いです。"),
        (Before(StoneStair.Empty, Cast.LostFlame, 40, 130), "迷い火を見かけても、\nついて行ってはいけません。"),
        (FrogPond.Paint, "福蛙に会えた夜は、\nいいことがあります。"),
        (Before(FirstEvening.Camp, Cast.ShadowWolf), "影狼は、\n焚き火を数えています。"),
        (StoneStair.Empty, "千の石灯籠には、\n千の願いごとが入っています。"),
        (WaterMirror.Paint, "水鏡の月は、\n空の月より少し遅れて沈みます。"),
        (StoryPlaces.All["港・灯なし"].Paint, "夜が終わらなくなって、\n千と二日目。"),
        (NightLibrary.Paint, "綴の書庫には、\n朝のことを書いた本が一冊だけあります。"),
        (Before(LastFirework.Unwatched, Cast.Suzu), "道に迷ったら、空を見て。\n鈴が一発、上げてくれます。"),
        (Before(RoofTown.Paint, Cast.Momoka), "ももかを探すなら、\nいちばん高い屋根の上です。"),
        (RoofTown.Paint, "宵の都では、\nあいさつの代わりに灯りを掲げます。"),
        (StoryPlaces.All["港"].Paint, "灯りは、\n分けても減りません。"),
        // Not shown during the tutorial.
        (Over(Hill.Evening, BattleGuides.Skill), "しるしが光ったら、スキルの撃ちどき。\n長く押すと、どんなスキルかを読めます。"),
    ];

    /// <summary>
    /// The name becomes part of the resource name after "Guide_", so changing one here changes what
    /// the picture is found under. The order of the rows doesn't matter, unlike that of the tips.
    /// </summary>
    static readonly (string Name, Action<SKCanvas> Scene)[] s_pages =
    [
        ("Shifu", Before(VillageGate.Open, Cast.Shifu)),
        ("SootMouse", Moved(Before(VillageGate.Open, Cast.SootMouse), -28, 0)),
        ("Camp", Before(FirstEvening.Camp, Cast.Shifu, 180)),
        ("Summon", Calling),
        ("Farewell", Before(FirstEvening.Camp, Cast.Akari)),
        ("Iwato", Before(RainyCamp.United, Cast.Gen)),
        ("Fight", AtGate(BattleGuides.Order)),
        ("Skill", AtGate(BattleGuides.Skill)),
        ("Target", AtGate(BattleGuides.Target)),
        ("Classes", AtGate(Classes)),
        ("Weakness", Weakness),
        ("Reserve", AtGate(BattleGuides.Reserve)),
        ("Automatic", AtGate(BattleGuides.Automatic)),
        ("Companion", AtGate(BattleGuides.Companion)),
    ];

    /// <summary>
    /// Tips are numbered by their place in the table, from LoadingTips_01 to LoadingTips_50. A row
    /// put in the middle renames all that follow it, and the last one is special to the tutorial,
    /// so new text is best swapped in where an old one stood.
    /// </summary>
    public static IEnumerable<IconPicture> All =>
    [
        .. s_tips.Select((tip, index) => new IconPicture(Tip($"LoadingTips_{index + 1:00}", tip.Scene, tip.Text), UIIconData.TYPE.RAWIMAGE)),
        .. s_pages.Select(page => new IconPicture(
            new(ResourceNames.DLImage("Guide_" + page.Name), 392, 292, 0, (canvas, _) => Framed(canvas, new(0, 0, 392, 292), page.Scene)), UIIconData.TYPE.RAWIMAGE)),
    ];

    /// <summary>A paper for a summons, just lit by whoever looks at the page.</summary>
    static void Calling(SKCanvas canvas)
    {
        canvas.At(-56, 4, 0.9f, SendingFires.Paint);
        var skin = CloseUp.OwnSkin;
        // The hand is painted in two parts with the ticket between them: palm and sleeve first,
        // the thumb last, so that the paper seems held. Both parts use the same place and scale
        // and have to be moved together.
        canvas.At(26, 72, 1, hand =>
        {
            hand.Form("M84 30 C100 22 122 28 126 44 C130 66 122 92 108 104 L74 92 Z", skin, 6, 3);
            hand.At(6, 10, 1, CloseUp.OwnSleeve);
        });
        canvas.At(56, 16, 0.8f, ItemPictures.Ticket);
        canvas.At(26, 72, 1, hand =>
        {
            using var thumb = Ribbon.Limb(new(104, 72), 12, new(76, 46), 8.6f);
            hand.Form(thumb, skin, 5, 3);
        });
    }

    static Picture Tip(string name, Action<SKCanvas> scene, string text) =>
        new(ResourceNames.DLImage(name), 800, 450, 0, (canvas, _) => PaintTip(canvas, scene, text)) { Scale = 1.5f };

    static void PaintTip(SKCanvas canvas, Action<SKCanvas> scene, string text)
    {
        SKRect area = new(6, 6, 794, 444);
        // The frame serves twice, as the clip for the scene and as the line of the brass edge, so
        // the picture ends just under the brass.
        using var frame = Brush.Ticket(area, 20);
        canvas.Save();
        canvas.ClipPath(frame, antialias: true);
        using var band = Brush.Box(new(0, 280, 800, 450), 0);
        // The scene's area ends at 366, and this solid night fills what lies below it, down to the
        // frame.
        canvas.Fill(band, Palette.Night);
        Paint(canvas, area with { Bottom = 366 }, scene);
        // Fades the scene into the night from 280 on. With the three colours spread evenly, full
        // night is reached at 365, just above the lower edge of the scene, so no seam shows.
        canvas.Fill(band, Brush.Down(band.Bounds, Palette.Night.WithAlpha(0), Palette.Night, Palette.Night));
        canvas.Restore();
        // The edge comes after Restore, since the clip would cut away the outer half of its
        // stroke.
        canvas.BrassEdge(frame, 6);

        // Two lines land at 372 and 410, within the frame that ends at 444. A third would come to
        // 448, so tips have two at most.
        WriteLines(canvas, text, 372);
    }

    /// <summary>In the middle of a picture of 800 by 450.</summary>
    public static void WriteLines(SKCanvas canvas, string text, float top)
    {
        // Only a line feed parts lines; nothing is wrapped, so a long text must bring its own
        // breaks. Each line is centred by itself at x 400, 38 below the one before.
        var lines = text.Split('\n');
        for (var i = 0; i < lines.Length; i++) Writing.Write(canvas, lines[i], 400, top + i * 38, TextSize, Palette.Cream, Palette.Night);
    }

    /// <summary>Who is strong against whom.</summary>
    static void Classes(SKCanvas canvas)
    {
        (SKPoint Power, SKPoint Skill, SKPoint Wit) = (new(-112, -90), new(-14, 90), new(-210, 90));
        (SKPoint Moon, SKPoint Sun, SKPoint Heaven) = (new(100, -90), new(100, 90), new(212, 0));
        // Each arrow runs from the stronger to the weaker. The first three close a ring, while
        // Moon and Sun point at each other, and their two arrows overlap into one with two heads.
        // Heaven has none, as no class has the better of it.
        foreach (var (from, to) in new[] { (Power, Skill), (Skill, Wit), (Wit, Power), (Moon, Sun), (Sun, Moon) }) Arrow(canvas, from, to);
        // The number picks the colour in Palette.Classes, where these six signs use 1 to 6. The
        // seals follow the arrows, so they lie on top if the two ever meet.
        foreach (var (place, sign, index) in new[] { (Power, "剛", 1), (Skill, "巧", 2), (Wit, "謀", 3), (Moon, "陰", 4), (Sun, "陽", 5), (Heaven, "天", 6) })
        {
            canvas.Glow(place.X, place.Y, 66, Palette.Classes[index], 0.7f);
            IconFrames.DrawSeal(canvas, sign, place.X, place.Y, 100, Palette.Classes[index]);
        }
    }

    /// <summary>How a fight shows that a blow has met a weak point.</summary>
    static void Weakness(SKCanvas canvas)
    {
        RoofTown.Paint(canvas);
        // The portrait keeps to the left, so that the word and the number have the right half to
        // themselves.
        Portraits.Draw(canvas, new(-294, -150, 76, 220), Cast.SootMouse, Crop.Tip);
        Writing.Write(canvas, "弱点", 150, -130, 64, new(0xff, 0x8a, 0x54), Palette.NightTop);
        Writing.Write(canvas, "248", 150, -60, 100, Palette.FlameHeart, new(0x8c, 0x34, 0x10));
    }

    static void Arrow(SKCanvas canvas, SKPoint from, SKPoint to)
    {
        var length = SKPoint.Distance(from, to);
        canvas.Save();
        canvas.Translate(from);
        // After the move and the turn, the target lies straight ahead on the x axis, so one level
        // path serves all directions. For Skill to Wit the angle is 180 degrees.
        canvas.RotateRadians(MathF.Atan2(to.Y - from.Y, to.X - from.X));
        // Starts 46 from the first centre, and the tip ends 50 before the second, which is half of
        // a seal of 100. From Skill to Wit, 196 apart, the line runs from 46 to 144 and the tip is
        // at 146. Points less than 98 apart would turn the shaft round.
        Line(canvas, $"M46 0 H{length - 52} m-16 -14 l18 14 l-18 14", 7, Palette.BrassLight);
        canvas.Restore();
    }

    /// <summary>A page on fights, before the gate where the first one is.</summary>
    static Action<SKCanvas> AtGate(Action<SKCanvas> page) => canvas =>
    {
        Dim(canvas, VillageGate.Open);
        page(canvas);
    };

    /// <summary>The words of a tip lie on its lower third.</summary>
    static Action<SKCanvas> Over(Action<SKCanvas> place, Action<SKCanvas> page) => canvas =>
    {
        Dim(canvas, place);
        // Only the page is shrunk and raised, for the place is already painted at full size. A
        // seal at y 90 comes to about 32, clear of the words.
        canvas.At(0, -42, 0.82f, page);
    };

    static void Dim(SKCanvas canvas, Action<SKCanvas> place)
    {
        place(canvas);
        // DrawColor covers everything inside the current clip, not just the place, so it has to
        // run before the page is painted, or the page would be darkened as well. 165 of 255 hides
        // about two thirds.
        canvas.DrawColor(Palette.NightTop.WithAlpha(165), SKBlendMode.SrcOver);
    }

    /// <summary>The rivals of night and day, each in their own half.</summary>
    static void NightAndDay(SKCanvas canvas)
    {
        // The left side of this shape is the slanting border, which crosses the middle of the
        // picture at x -40. The other sides lie far out, at 600.
        using var day = Brush.Polygon(new(60, -600), new(600, -600), new(600, 600), new(-140, 600));
        // Night is painted without a clip and may spill to the right, because day covers that part
        // afterwards. The order can't be swapped.
        Half(StarCrater.Empty, -1, Cast.Shino);
        canvas.Save();
        canvas.ClipPath(day, antialias: true);
        Half(FirstMorning.Empty, 1, Cast.Hinata);
        canvas.Restore();
        // Follows the slanting side of the day shape from end to end and hides the seam, so both
        // must keep the same points. It comes after Restore, or the clip would take its left half.
        Line(canvas, "M60 -600 L-140 600", 26, Palette.Flame, 12);
        Line(canvas, "M60 -600 L-140 600", 7, Palette.FlameHeart);

        void Half(Action<SKCanvas> place, int side, Character who)
        {
            canvas.Save();
            // Each half has its own middle, 190 to the left or right, and the place moves with it.
            // The place is painted before the mirroring, so only the person is turned round.
            canvas.Translate(side * 190, 0);
            place(canvas);
            // They face each other.
            canvas.Scale(side, 1);
            // The frame reaches 400 to both sides of 0, so mirroring it turns the person without
            // shifting them.
            Portraits.Draw(canvas, new(-400, -200, 400, 260), who, Crop.Tip);
            canvas.Restore();
        }
    }
}
