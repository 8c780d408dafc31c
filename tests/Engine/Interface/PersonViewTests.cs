using LanternStreet.Engine.Figures;

namespace LanternStreet.Tests.Interface;

/// <summary>A person whose movement repeats is shown as a bitmap, which is older than the figure.</summary>
public class PersonViewTests
{
    static readonly SKSizeI Size = new(480, 270);
    static readonly SKPointI Chest = new(240, 125);

    readonly Stage stage = new(seed: 1);
    readonly List<SKImage> bitmaps = [];
    readonly PersonView person = new PersonView(Wardrobe.Shared.GetPerson("player-f")).StandAt(960, 800);

    public PersonViewTests()
    {
        stage.Rasterize = (picture, size) =>
        {
            using (picture) bitmaps.Add(ParallelRenderer.Paint(picture, SKMatrix.Identity, size));
            return Task.FromResult(bitmaps[^1]);
        };
        stage.Screen.Add(person);
        ShowFrames(7);
        Assert.True(bitmaps.Count > 0);
    }

    [Fact]
    public void A_paused_person_shows_new_colours_at_once()
    {
        person.TimeScale = 0;
        person.Figure.Light = _ => SKColors.Red;

        Assert.True(stage.NeedsRedraw);
        using var frame = SKBitmap.FromImage(stage.Screenshot(Size));
        Assert.Equal(SKColors.Red, frame.GetPixel(Chest.X, Chest.Y));
    }

    [Fact]
    public void A_hidden_person_is_not_painted_until_it_is_shown_again()
    {
        person.Visible = false;
        ShowFrames(3);
        var count = bitmaps.Count;
        ShowFrames(6);
        Assert.Equal(count, bitmaps.Count);

        person.Visible = true;
        ShowFrames(6);
        Assert.True(bitmaps.Count > count);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)] // One of the two leaves a bitmap that was never shown.
    public void Its_bitmaps_are_freed_at_once_when_it_leaves_the_stage(int frames)
    {
        ShowFrames(frames);
        person.Remove();
        Assert.All(bitmaps.Select(bitmap => bitmap.Handle), handle => Assert.Equal(0, handle));
    }

    /// <summary>Six seconds are enough for a short line, but not for a long one in either script.</summary>
    [Theory]
    [InlineData("Good morning!", false)]
    [InlineData("早上好！", false)]
    [InlineData("The kettle has boiled, the tea is older than the shop, and the good cups are on the shelf you can't reach.", true)]
    [InlineData("水开了，茶叶比这家店还老，好杯子都放在你够不着的那一层，坏杯子随便用，用完记得自己洗干净。", true)]
    public void A_speech_bubble_stays_as_long_as_its_text_takes_to_read(string line, bool isStillShown)
    {
        person.Say(line);
        stage.Advance(2);
        Assert.NotEmpty(person.Children.OfType<SpeechBubble>());
        for (var second = 2; second < 6; second++) stage.Advance(1);
        Assert.Equal(isStillShown, person.Children.OfType<SpeechBubble>().Any());
    }

    [Fact]
    public void Nobody_in_a_room_hides_what_another_person_says()
    {
        var room = stage.Screen.AddChild(new Room());
        room.Add(person);
        var bubble = new SpeechBubble(new Space { FixedWidth = 300, FixedHeight = 100 }).ShowAbove(person);
        stage.Advance(1);
        var other = room.AddChild(new PersonView(Wardrobe.Shared.GetPerson("player-f")) { TimeScale = 0 });
        other.StandAt(960, bubble.StageCenter.Y + 300);
        other.Figure.Light = _ => SKColors.Red;

        Assert.Equal(SKColors.White, ColorAt(bubble.StageCenter));
        bubble.Visible = false;
        Assert.Equal(SKColors.Red, ColorAt(bubble.StageCenter));
    }

    [Fact]
    public void A_speech_bubble_leaves_nothing_behind_when_its_speaker_walks()
    {
        stage.Screen.AddChild(new Room()).Add(person);
        var bubble = new SpeechBubble(new Space { FixedWidth = 300, FixedHeight = 100 }).ShowAbove(person);
        var painter = new IncrementalPainter(stage);
        using var screen = new SKBitmap(new SKImageInfo(Size.Width, Size.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        stage.Advance(1);
        // A paused figure is drawn directly, and not as a bitmap that covers the bubble too.
        person.TimeScale = 0;
        person.Figure.Light = _ => SKColors.Red;
        ShowFrame();
        var start = bubble.StageCenter;
        Assert.Equal(SKColors.White, ShownAt(start));

        for (var step = 0; step < 10; step++)
        {
            person.X += 60;
            ShowFrame();
        }

        Assert.Equal((SKColors.Black, SKColors.White), (ShownAt(start), ShownAt(bubble.StageCenter)));

        void ShowFrame() => painter.Paint(screen.Info, screen.GetPixels(), screen.RowBytes);

        SKColor ShownAt(SKPoint point)
        {
            var pixel = PixelOf(point);
            return screen.GetPixel(pixel.X, pixel.Y);
        }
    }

    [Fact]
    public void A_speech_bubble_is_whole_until_its_speaker_leaves_the_stage()
    {
        person.StandAt(Stage.Width - 60, 800);
        person.Say("I only came for a walk.");
        stage.Advance(.5);
        Assert.NotNull(Bubble());

        person.MoveTo(Stage.Width, person.Y, 1, Ease.Linear);
        for (var frame = 0; frame < 60; frame++)
        {
            stage.Advance(1 / 60.0);
            stage.UpdateLayout();
            Assert.InRange(Bubble()?.StageBounds.Right ?? 0, 0, Stage.Width);
        }
        Assert.Null(Bubble());

        SpeechBubble? Bubble() => person.Children.OfType<SpeechBubble>().SingleOrDefault();
    }

    static SKPointI PixelOf(SKPoint point) =>
        new((int)(point.X * Size.Width / Stage.Width), (int)(point.Y * Size.Height / Stage.Height));

    SKColor ColorAt(SKPoint point)
    {
        using var frame = SKBitmap.FromImage(stage.Screenshot(Size));
        var pixel = PixelOf(point);
        return frame.GetPixel(pixel.X, pixel.Y);
    }

    sealed class Room : PeopleLayer;

    void ShowFrames(int count)
    {
        for (var frame = 0; frame < count; frame++)
        {
            stage.Advance(1 / 60.0);
            stage.Screenshot(Size).Dispose();
        }
    }
}
