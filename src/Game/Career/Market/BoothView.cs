namespace LanternStreet.Game.Career.Market;

/// <summary>The upper half of a market stall: an awning above the boss, or above a closed shutter.</summary>
sealed class BoothView : ZStack
{
    const int AwningStripes = 7;
    const float NoticeWidth = 180;

    readonly SKColor color;

    /// <summary>The figure of the boss; null if the stall is closed.</summary>
    public PersonView? Boss { get; }

    float AwningHeight => Width * .14f;
    float PostWidth => Width * .045f;

    /// <param name="employer">The owner of the stall.</param>
    /// <param name="bossScale">The scale of the boss's figure.</param>
    /// <param name="closedNotice">The text on the shutter. Without it the stall is open.</param>
    public BoothView(Employer employer, float bossScale, string? closedNotice = null)
    {
        color = employer.Color;
        AlignChildren = Alignment.Center;
        if (closedNotice == null)
        {
            // Paused until hovered, because seven moving figures would distract from the texts.
            Boss = AddChild(new PersonView(employer.BossAppearance, bossScale) { TimeScale = 0 });
            return;
        }
        var notice = new Label(closedNotice, TextStyle.Note.Strong).Centered().Grow();
        Add(new Row { notice }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Tight)).FixedWidth(NoticeWidth));
    }

    /// <summary>Creates the boss's booth for the header of a panel.</summary>
    public static BoothView ForHeader(Employer employer) => new BoothView(employer, .52f).FixedWidth(230).FixedHeight(170);

    /// <summary>The background of the counter below a booth.</summary>
    public static Surface CounterSurface(SKColor color) => (canvas, element) =>
    {
        canvas.GradientBox(6, 0, element.Width - 12, element.Height, color.Lighten(.12f), color.Darken(.16f), 14);
        canvas.Box(14, 22, element.Width - 28, element.Height - 34, Theme.Paper, 10);
        canvas.Box(0, 0, element.Width, 16, Colors.Rgb(0xf0c79c), 8);
        canvas.Box(0, 0, element.Width, 6, SKColors.White.Fade(.4f), 3);
        canvas.Box(14, 16, element.Width - 28, 5, Theme.Shadow.Fade(.14f));
    };

    /// <summary>Lets the boss wave while the stall is hovered, and pauses the figure otherwise.</summary>
    public void SetHovered(bool isHovered)
    {
        if (Boss == null) return;
        Boss.TimeScale = isHovered ? 1 : 0;
        if (isHovered) Boss.Play("wave", 1);
    }

    protected override void ArrangeChildren(Element[] elements, SKRect room)
    {
        base.ArrangeChildren(elements, room);
        Boss?.StandBehind(new SKRect(PostWidth, AwningHeight, Width - PostWidth, Height));
    }

    protected override void Draw(SKCanvas canvas)
    {
        DrawBackWall(canvas);
        if (Boss == null) DrawShutter(canvas);
        DrawPost(canvas, PostWidth / 2);
        DrawPost(canvas, Width - PostWidth * 1.5f);
        DrawAwning(canvas);
    }

    void DrawBackWall(SKCanvas canvas)
    {
        var top = AwningHeight / 2;
        var topColor = color.Darken(.35f).Lighten(.25f);
        canvas.GradientBox(PostWidth, top, Width - 2 * PostWidth, Height - top, topColor, color.Lighten(.55f));
    }

    void DrawShutter(SKCanvas canvas)
    {
        var top = AwningHeight / 2;
        var width = Width - 2 * PostWidth;
        canvas.Box(PostWidth, top, width, Height - top, color.Darken(.3f));
        for (var y = AwningHeight; y < Height; y += 14) canvas.Box(PostWidth, y, width, 3, Theme.Shadow.Fade(.22f));
    }

    void DrawPost(SKCanvas canvas, float x) => canvas.Box(x, 8, PostWidth, Height - 8, Colors.Rgb(0xa8684f));

    void DrawAwning(SKCanvas canvas)
    {
        var stripeWidth = Width / AwningStripes;
        var radius = stripeWidth / 2;
        canvas.Box(PostWidth, AwningHeight, Width - 2 * PostWidth, PostWidth, Theme.Shadow.Fade(.16f));
        for (var i = 0; i < AwningStripes; i++)
        {
            var stripeColor = i % 2 == 0 ? color : Colors.Rgb(0xfffaf0);
            canvas.Box(i * stripeWidth, 6, stripeWidth, AwningHeight - radius, stripeColor);
            canvas.Dot(i * stripeWidth + radius, 6 + AwningHeight - radius, radius, stripeColor);
        }
        canvas.Box(-4, 0, Width + 8, PostWidth, color.Darken(.12f), PostWidth / 2);
    }
}
