using LanternStreet.Engine.Effects;

namespace LanternStreet.Tests.Effects;

public class VisualEffectTests
{
    static readonly string[] Frames = ["new", "half", "full", "old"];

    readonly Stage stage = new(seed: 1);

    [Theory]
    [InlineData(1, .05, "new")]
    [InlineData(1, .35, "old")]
    [InlineData(1, 9, "old")]       // stays on the last
    [InlineData(3, .65, "full")]
    public void A_flipbook_shows_the_frame_for_the_elapsed_time(int times, double seconds, string expected)
    {
        var book = stage.Screen.AddChild(new Flipbook());
        book.Play(Frames, rate: 10, times);
        stage.Advance(seconds);
        Assert.Equal(expected, book.CurrentPicture);
    }

    [Fact]
    public void A_flipbook_follows_its_rate_curve_and_reports_loops_and_its_end()
    {
        var book = stage.Screen.AddChild(new Flipbook());
        var loops = 0;
        var end = 0.0;
        // The second half of the frames takes twice as long: 0.1 + 0.1 + 0.2 + 0.2 seconds.
        book.Play(Frames, rate: 10, times: 2, rateCurve: progress => progress < .5f ? 1 : .5f, looped: () => loops++)
            .Then(() => end = stage.Time);
        stage.Advance(1.1);
        Assert.Equal((1, 0), (loops, end));
        stage.Advance(1);
        Assert.Equal((2, 1.2), (loops, Math.Round(end, 1)));
    }

    [Fact]
    public void A_burst_is_removed_when_its_last_particle_has_faded()
    {
        var node = stage.Screen.AddChild(new Node { Width = 10, Height = 10 });
        node.Burst(ParticleStyle.Confetti, 50);
        stage.Advance(.5);
        Assert.Equal(50, Assert.Single(stage.Popups.Children.OfType<ParticleEmitter>()).Count);
        stage.Advance(5);
        Assert.Empty(stage.Popups.Children);
    }

    [Fact]
    public void A_shower_emits_for_its_duration_and_is_then_removed()
    {
        stage.Shower(ParticleStyle.Confetti, seconds: 2, rate: 50);
        stage.Advance(2);
        Assert.InRange(Assert.Single(stage.Overlay.Children.OfType<ParticleEmitter>()).Count, 90, 110);
        stage.Advance(7);
        Assert.Empty(stage.Overlay.Children);
    }

    [Fact]
    public void The_emission_rate_does_not_depend_on_the_frame_rate()
    {
        var counts = new List<int>();
        foreach (var frame in new[] { 1 / 20.0, 1 / 144.0 })
        {
            var rain = stage.Screen.AddChild(new ParticleEmitter(ParticleStyle.Rain) { Width = 100, Rate = 250 });
            for (var time = 0.0; time < 3; time += frame) stage.Advance(frame);
            counts.Add(rain.Count);
            rain.Remove();
        }
        Assert.All(counts, count => Assert.InRange(count, 190, 210));
    }

    [Theory]
    [InlineData(false, 10)]
    [InlineData(true, 0)]
    public void Sent_sprites_always_finish_but_land_only_on_a_target_that_is_on_stage(bool removeTarget, int expectedLandings)
    {
        var source = stage.Screen.AddChild(new Node());
        var target = stage.Screen.AddChild(new Node { X = 900 });
        var landed = 0;
        var done = 0;
        for (var batch = 0; batch < 2; batch++)
            source.SendSprites(target, ParticleShapes.Coin, SKColors.Gold, 5, landed: () => landed++).Then(() => done++);
        stage.Advance(.8);
        if (removeTarget) target.Remove();
        stage.Advance(2);
        Assert.Equal((expectedLandings, 2), (landed, done));
        Assert.Empty(stage.Popups.Children);
    }

    [Fact]
    public void A_thrown_node_follows_a_ballistic_path()
    {
        var ball = stage.Screen.AddChild(new Node { X = 50, Y = 80 });
        ball.Throw(new SKPoint(100, -500), seconds: 2, gravity: 1000).Then(ball.Remove);
        stage.Advance(.5);
        Assert.Equal((100, -45), (MathF.Round(ball.X), MathF.Round(ball.Y)));
        stage.Advance(.5);
        Assert.Equal((150, 80), (MathF.Round(ball.X), MathF.Round(ball.Y)));
        stage.Advance(1.1);
        Assert.False(ball.OnStage);
    }

    [Fact]
    public void A_marquee_ends_when_its_last_character_has_left()
    {
        var marquee = new Marquee(TextStyle.Body, SKColors.White) { FixedWidth = 300, ScrollSpeed = 100 };
        stage.Screen.Add(marquee);
        var ended = 0.0;
        marquee.Show("A duck has been seen.").Then(() => ended = stage.Time);
        stage.Advance(30);
        var distance = 300 + Paragraph.Layout("A duck has been seen.", TextStyle.Body, Language.Simplified).Width;
        Assert.Equal(distance / 100, ended, .15);
    }

    [Fact]
    public void Remarks_do_not_overlap()
    {
        var remarks = new Remarks { FixedWidth = 900, FixedHeight = 150 };
        stage.Screen.Add(remarks);
        remarks.Say(Enumerable.Range(0, 12).Select(i => new string('鸭', 1 + i % 5)), secondsBetween: .1f);
        for (var i = 0; i < 200; i++)
        {
            stage.Advance(.1);
            var boxes = remarks.Children.Select(remark => remark.StageBounds).ToList();
            Assert.DoesNotContain(boxes, box => boxes.Any(other => other != box && Overlaps(other, box)));
        }
        Assert.Empty(remarks.Children);
    }

    [Fact]
    public void An_inset_scales_its_content_to_fit()
    {
        var field = new Node { Width = 1000, Height = 500 };
        stage.Screen.Add(new FittedBox(field).FixedHeight(400));
        stage.Advance(0);
        Assert.Equal(new SKSize(800, 400), field.StageBounds.Size);
    }

    [Fact]
    public void A_label_is_centered_on_a_parent_without_a_size()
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

    static bool Overlaps(SKRect one, SKRect other) => SKRect.Inflate(one, -1, -4).IntersectsWith(other);
}
