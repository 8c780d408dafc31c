using LanternStreet.Engine.Effects;

namespace LanternStreet.Tests.Effects;

public class EffectTests
{
    static readonly string[] Moons = ["new", "half", "full", "old"];

    readonly Stage stage = new();

    [Theory]
    [InlineData(1, .05, "new")]
    [InlineData(1, .35, "old")]
    [InlineData(1, 9, "old")]       // stays on the last
    [InlineData(3, .65, "full")]
    public void A_flipbook_shows_the_picture_of_the_moment(int times, double at, string expected)
    {
        var book = stage.Screen.Put(new Flipbook());
        book.Play(Moons, rate: 10, times);
        stage.Advance(at);
        Assert.Equal(expected, book.Shown);
    }

    [Fact]
    public void A_flipbook_keeps_its_pace_and_tells_its_turns_and_its_end()
    {
        var book = stage.Screen.Put(new Flipbook());
        var turns = 0;
        var end = 0.0;
        // The second half of the row takes twice as long: 0.1 + 0.1 + 0.2 + 0.2 seconds.
        book.Play(Moons, rate: 10, times: 2, pace: at => at < .5f ? 1 : .5f, turned: () => turns++).Then(() => end = stage.Time);
        stage.Advance(1.1);
        Assert.Equal((1, 0), (turns, end));
        stage.Advance(1);
        Assert.Equal((2, 1.2), (turns, Math.Round(end, 1)));
    }

    [Fact]
    public void A_burst_is_over_when_the_last_piece_has_faded()
    {
        var node = stage.Screen.Put(new Node { Width = 10, Height = 10 });
        node.Burst(Spray.Confetti, 50);
        stage.Advance(.5);
        Assert.Equal(50, Assert.Single(stage.Air.Children.OfType<Particles>()).Count);
        stage.Advance(5);
        Assert.Empty(stage.Air.Children);
    }

    [Fact]
    public void A_shower_falls_from_above_and_passes()
    {
        stage.Shower(Spray.Confetti, seconds: 2, rate: 50);
        stage.Advance(2);
        Assert.InRange(Assert.Single(stage.Air.Children.OfType<Particles>()).Count, 90, 110);
        stage.Advance(7);
        Assert.Empty(stage.Air.Children);
    }

    [Fact]
    public void Rain_falls_as_thick_with_few_frames_as_with_many()
    {
        var counts = new List<int>();
        foreach (var frame in new[] { 1 / 20.0, 1 / 144.0 })
        {
            var rain = stage.Screen.Put(new Particles(Spray.Rain) { Width = 100, Rate = 200 });
            for (var time = 0.0; time < 3; time += frame) stage.Advance(frame);
            counts.Add(rain.Count);
            rain.Remove();
        }
        Assert.All(counts, count => Assert.InRange(count, 190, 210));
    }

    [Theory]
    [InlineData(false, 10)]
    [InlineData(true, 0)]
    public void Every_coin_ends_its_flight_and_rings_only_in_an_open_purse(bool closes, int rings)
    {
        var chest = stage.Screen.Put(new Node());
        var purse = stage.Screen.Put(new Node { X = 900 });
        var landed = 0;
        var done = 0;
        for (var sending = 0; sending < 2; sending++)
            chest.Send(purse, Pieces.Coin, SKColors.Gold, 5, landed: () => landed++).Then(() => done++);
        stage.Advance(.8);
        if (closes) purse.Remove();
        stage.Advance(2);
        Assert.Equal((rings, 2), (landed, done));
        Assert.Empty(stage.Air.Children);
    }

    [Fact]
    public void What_is_thrown_comes_down_again()
    {
        var ball = stage.Screen.Put(new Node { X = 50, Y = 80 });
        ball.Throw(new SKPoint(100, -500), seconds: 2, gravity: 1000).Then(ball.Remove);
        stage.Advance(.5);
        Assert.Equal((100, -45), (MathF.Round(ball.X), MathF.Round(ball.Y)));
        stage.Advance(.5);
        Assert.Equal((150, 80), (MathF.Round(ball.X), MathF.Round(ball.Y)));
        stage.Advance(1.1);
        Assert.False(ball.OnStage);
    }

    [Fact]
    public void News_run_until_the_last_letter_has_gone()
    {
        var marquee = new Marquee(TextStyle.Body, SKColors.White) { FixedWidth = 300, Pace = 100 };
        stage.Screen.Add(marquee);
        var ended = 0.0;
        marquee.Show("A duck has been seen.").Then(() => ended = stage.Time);
        stage.Advance(30);
        var way = 300 + Paragraph.Lay("A duck has been seen.", TextStyle.Body, Language.Simplified).Width;
        Assert.Equal(way / 100, ended, .15);
    }

    [Fact]
    public void Remarks_do_not_cover_each_other()
    {
        var remarks = new Remarks { FixedWidth = 900, FixedHeight = 150 };
        stage.Screen.Add(remarks);
        remarks.Say(Enumerable.Range(0, 12).Select(i => new string('鸭', 1 + i % 5)), secondsBetween: .1f);
        for (var i = 0; i < 200; i++)
        {
            stage.Advance(.1);
            var boxes = remarks.Children.Select(remark => remark.StageBounds).ToList();
            Assert.DoesNotContain(boxes, box => boxes.Any(other => other != box && Covers(other, box)));
        }
        Assert.Empty(remarks.Children);
    }

    [Fact]
    public void A_game_field_fits_into_the_room_its_panel_has()
    {
        var field = new Node { Width = 1000, Height = 500 };
        stage.Screen.Add(new Inset(field).Tall(400));
        stage.Advance(0);
        Assert.Equal(new SKSize(800, 400), field.StageBounds.Size);
    }

    [Fact]
    public void A_label_can_stand_around_a_point()
    {
        var head = new Node { X = 400, Y = 300 };
        var label = new Label("+5 IQ");
        head.Add(label);
        stage.Screen.Add(head);
        stage.Advance(0);
        Assert.True(label.Width > 40);
        Assert.Equal(400, label.StageBounds.MidX, 1f);
        Assert.Equal(300, label.StageBounds.MidY, 1f);
    }

    static bool Covers(SKRect one, SKRect other) => SKRect.Inflate(one, -1, -4).IntersectsWith(other);
}
