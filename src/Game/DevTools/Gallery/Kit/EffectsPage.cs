/*
 * Builds the gallery page for effects: three columns of cards with a small demonstration in each.
 * Make only arranges them; the helpers below return finished elements and keep what state they
 * need in local variables captured by their handlers, so a new page starts afresh. Many
 * demonstrations start by themselves through After, called on the node they concern, and some can
 * be played again with a button. The curtain, the cart and the cloud wait for a press.
 */
namespace LanternStreet.Game.DevTools;

/// <summary>Tweens, particles, lines, polygons and scrolling text.</summary>
static class EffectsPage
{
    static readonly string[] Faces = ["icon/sad", "icon/smile", "icon/wink", "icon/like", "icon/heart", "icon/hearts"];

    public static Node Make(GameStage game)
    {
        string Say(string simplified, string traditional, string english) => game.Say(simplified, traditional, english);
        return KitSamples.Board(Say("特效", "特效", "Effects"),
            new Column(Gap.Edge)
            {
                KitSamples.Card(Say("看我，看我！", "看我，看我！", "Look at me!"), AttentionTweens()),
                KitSamples.Card(Say("翻一翻", "翻一翻", "Picture by picture"), FaceFlipbook()),
                KitSamples.Card(Say("下雨了", "下雨了", "It rains"), Rain()),
                KitSamples.Card(Say("换个地方", "換個地方", "Somewhere else"),
                    new Button(Say("拉上幕布", "拉上幕布", "Drop the curtain")) { Pressed = () => ShowCurtain(game) }
                        .AlignSelf(Alignment.Center)),
            },
            new Column(Gap.Edge)
            {
                KitSamples.Card(Say("画一画", "畫一畫", "Draw something"), DrawingPad()),
                KitSamples.Card(Say("发工资", "發薪水", "Payday"), FlyingCoins()),
                KitSamples.Card(Say("撒出去", "撒出去", "Throw it in the air"), ParticleBursts()),
            },
            new Column(Gap.Edge)
            {
                KitSamples.Card(Say("弹幕", "彈幕", "What the audience thinks"), AudienceComments(game)),
                KitSamples.Card(Say("形状和箭头", "形狀和箭頭", "Shapes and arrows"), PolygonsAndArrow()),
                KitSamples.Card(Say("新闻", "新聞", "News"), NewsTicker(Say("灯火街的鸭子学会了排队。专家表示羡慕。", "燈火街的鴨子學會了排隊。專家表示羨慕。",
                    "The ducks of Lantern Street have learnt to queue. Experts are envious."))),
            });
    }

    /// <summary>
    /// The action passed is empty, so the page is the same after the transition.
    /// </summary>
    static void ShowCurtain(GameStage game) => game.Curtain.Transition(() => { });

    static Row AttentionTweens()
    {
        var row = new Row(Gap.Block) { Justify = Alignment.Center };
        (string Icon, Action<Node> Move)[] moves =
        [
            ("bell", node => node.Swing(14, 1.2f)), ("heart", node => node.Pulse(.14f, .9f)), ("balloon", node => node.Float()),
            ("star", node => node.Pop()), ("warn", node => node.Shake()), ("hammer", node => node.Tremble()),
            ("next", node => node.PointTowards(14)), ("sun", node => node.Spin()),
        ];
        // Each pass has its own button and move, so the handlers capture the right pair. The move
        // is scheduled once by itself and runs again on every press.
        foreach (var (icon, move) in moves)
        {
            var button = row.AddChild(new IconButton(icon, size: 50));
            button.Pressed = () => move(button);
            button.After(0, () => move(button));
        }
        return row;
    }

    static Element FaceFlipbook()
    {
        var book = new Flipbook { Width = 110, Height = 110 };
        // Scheduled rather than started directly: at this point the book has not been added to any
        // parent.
        book.After(0, () => book.Play(Faces, rate: 3, times: Tween.Forever));
        return new FittedBox(book).AlignSelf(Alignment.Center);
    }

    static Element DrawingPad()
    {
        var pad = new SketchPad { Width = 530, Height = 290, Color = Colors.Rgb(0xffe08a) };
        // Takes colour and thickness from the pad, so the spiral looks like a stroke drawn there.
        var spiral = pad.AddChild(new Polyline { Color = pad.Color, Thickness = pad.Thickness, Smooth = true });
        // Three turns in steps of .3 give 63 points. The radii grow from 40 to 133 across and from
        // 30 to about 104 down, so around (265, 150) the spiral stays inside the 530 by 290 pad.
        for (var angle = 0f; angle < MathF.Tau * 3; angle += .3f)
            spiral.AddPoint(new SKPoint(265 + MathF.Cos(angle) * (40 + angle * 5), 150 + MathF.Sin(angle) * (30 + angle * 4)));
        return new Column(Gap.Inner)
        {
            new ZStack { new FittedBox(pad) }.WithSurface(Surfaces.CardOf(Theme.Dark)),
            new Row(Gap.Inner) { new IconButton("again", pad.Undo), new IconButton("trash", pad.Clear) },
        };
    }

    static Element PolygonsAndArrow()
    {
        var field = new Node { Width = 530, Height = 190 };
        // The house ends at 140 and the bolt starts at 390, which leaves the arrow its room from
        // 160 to 370.
        SKPoint[] house = [new(0, 70), new(70, 0), new(140, 70), new(140, 170), new(0, 170)];
        SKPoint[] bolt = [new(60, 0), new(0, 95), new(50, 95), new(30, 170), new(110, 65), new(60, 65), new(90, 0)];
        var blue = KitSamples.Hue(2);
        var hearts = new FillPattern("icon/heart", 36, blue.Lighten(.3f));
        field.Add(new Polygon(house) { Color = blue, Pattern = hearts, OutlineColor = blue.Darken(.3f) });
        field.Add(new Polygon(bolt) { X = 390, Color = Colors.Rgb(0xffc94d), OutlineColor = Colors.Rgb(0xd9822b) });
        field.Add(new Polyline(new SKPoint(160, 110), new(230, 40), new(290, 130), new(370, 80))
        {
            Color = Theme.Main,
            Thickness = 9,
            HasArrowhead = true,
            Smooth = true,
        });
        return new FittedBox(field).AlignSelf(Alignment.Center);
    }

    static Element Rain()
    {
        var sky = new Node { Width = 530, Height = 200, ClipsChildren = true };
        // Two layers of cloud. The lower one is taller and faster, which makes it seem nearer.
        foreach (var (top, height, speed) in new[] { (10, 70, 14), (30, 110, 34) })
        {
            var clouds = new ScrollingPicture("city/cloud", Light.Night) { Gap = height, ScrollSpeed = speed, Opacity = .6f };
            sky.AddChild(clouds);
            clouds.Y = top;
            clouds.Width = sky.Width;
            clouds.Height = height;
        }
        // Starts 60 above the sky and reaches to 730, 200 past its right edge; ClipsChildren hides
        // what lies outside.
        sky.Add(new ParticleEmitter(ParticleStyle.Rain) { X = 30, Y = -60, Width = 700, Rate = 130 });
        return new ZStack { new Picture("city/sky", 300, 200) { Light = Light.Night }, new FittedBox(sky) };
    }

    static Flow ParticleBursts()
    {
        var flow = new Flow(Gap.Block);
        (string Icon, ParticleStyle Spray, int Count)[] sprays =
        [
            ("gift", ParticleStyle.Confetti, 70),
            ("coin", ParticleStyle.Coins, 14),
            ("star", ParticleStyle.Stars, 26),
            ("heart", ParticleStyle.Hearts, 14),
            ("bolt", ParticleStyle.Sparks, 40),
            ("leaf", ParticleStyle.Leaves, 20),
        ];
        foreach (var (icon, spray, count) in sprays)
        {
            var button = flow.AddChild(new IconButton(icon, size: 64));
            button.Pressed = () => button.Burst(spray, count);
            // The delegate is read here, not after the delay, so Pressed must be set first.
            button.After(.4f, button.Pressed);
        }
        var shop = flow.AddChild(new IconButton("cart", size: 64));
        // Unlike the sprays above, this button and the next do nothing until they are pressed.
        shop.Pressed = () => shop.CelebratePurchase("goods/pork-bun");
        var sky = flow.AddChild(new IconButton("cloud", size: 64));
        sky.Pressed = () => sky.Stage.Shower(ParticleStyle.Confetti);
        sky.Add(new RippleRings(Theme.Main, reach: 24));
        return flow;
    }

    static Row FlyingCoins()
    {
        var purse = new Purse("1,250");
        var employer = new IconButton("case", size: 64);
        // Must match the text given to the purse, since the amounts are counted from here.
        var money = 1250;
        employer.Pressed = () =>
        {
            money += 500;
            // Counts up with the coins from the amount before this payment: 1,350 after the first
            // landing, 1,750 after the fifth. Each press has its own count, so coins still in the
            // air from an earlier one keep theirs.
            var shown = money - 500;
            employer.SendSprites(purse, ParticleShapes.Coin, Colors.Rgb(0xf5b02e), landed: () =>
            {
                purse.Amount = (shown += 100).ToString("#,0");
                purse.Pop(.12f);
            });
        };
        employer.After(.15f, employer.Pressed);
        return new Row(Gap.Block) { employer, new Space(), purse }.WithSurface(Surfaces.CardOf(Theme.Dark), Gap.Block);
    }

    static ZStack AudienceComments(GameStage game)
    {
        var remarks = new Remarks { FixedHeight = 260 };
        string[] lines =
        [
            game.Say("他在她后面！", "他在她後面！", "He is behind her!"), game.Say("爆米花没了", "爆米花沒了", "I am out of popcorn"),
            game.Say("这只鸭子演得真好", "這隻鴨子演得真好", "The duck deserves a prize"), game.Say("我哭了", "我哭了", "I am not crying"),
        ];
        // Calling the iterator runs none of its code yet; Run receives the sequence of waits to
        // step through.
        remarks.Run(ShowComments());
        return new ZStack { new Picture("place/cinema", 300, 260), remarks };

        IEnumerable<Wait> ShowComments()
        {
            // The loop has no end of its own, but it gives up control at each yield until the next
            // step is asked for.
            yield return .1f;
            while (true) yield return remarks.Say(lines);
        }
    }

    static Element NewsTicker(string text)
    {
        var marquee = new Marquee(TextStyle.Body.Strong, SKColors.White);
        // The text is fixed when the page is built; Tween.Forever keeps it coming round.
        marquee.After(0, () => marquee.Show(text, Tween.Forever));
        return new Row { marquee }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Tight));
    }
}
