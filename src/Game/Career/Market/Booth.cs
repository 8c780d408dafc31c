namespace LanternStreet.Game.Career.Market;

/// <summary>The upper half of a stall: an awning, and below it the boss, or a blind that is still down.</summary>
sealed class Booth : ZStack
{
    const int Stripes = 7;

    readonly SKColor color;
    readonly bool isOpen;

    float Awning => Width * .14f;
    float Post => Width * .045f;

    /// <summary>Whoever stands there, if it is open.</summary>
    public PersonView? Boss { get; }

    /// <param name="employer">Whose stall it is.</param>
    /// <param name="size">How large the boss is.</param>
    /// <param name="closed">What is written on the blind; without it the stall is open.</param>
    public Booth(Employer employer, float size, string? closed = null)
    {
        color = employer.Color;
        isOpen = closed == null;
        AlignChildren = Alignment.Center;
        // Seven people who move would be a market that nobody can read: they wait to be looked at.
        if (isOpen) Boss = AddChild(new PersonView(employer.Face, size) { TimeScale = 0 });
        else Add(new Row { new Label(closed!, TextStyle.Note.Strong).Centered() }
            .WithSurface(Surfaces.Pill(Theme.Paper), (Gap.Block, Gap.Tight)));
    }

    /// <summary>The boss looks up, or goes back to work.</summary>
    public void Greet(bool somebody)
    {
        if (Boss == null) return;
        Boss.TimeScale = somebody ? 1 : 0;
        if (somebody) Boss.Play("wave", 1);
    }

    protected override void ArrangeChildren(Element[] elements, SKRect room)
    {
        base.ArrangeChildren(elements, room);
        Boss?.StandBehind(new SKRect(Post, Awning, Width - Post, Height));
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.GradientBox(Post, Awning / 2, Width - 2 * Post, Height - Awning / 2, color.Darken(.35f).Lighten(.25f), color.Lighten(.55f));
        if (!isOpen) DrawBlind(canvas);
        foreach (var x in (float[])[Post / 2, Width - Post * 1.5f]) canvas.Box(x, 8, Post, Height - 8, Colors.Rgb(0xa8684f));
        DrawAwning(canvas);
    }

    /// <summary>The counter below it, with a board to write on.</summary>
    public static Surface Counter(SKColor color) => (canvas, on) =>
    {
        canvas.GradientBox(6, 0, on.Width - 12, on.Height, color.Lighten(.12f), color.Darken(.16f), 14);
        canvas.Box(14, 22, on.Width - 28, on.Height - 34, Theme.Paper, 10);
        canvas.Box(0, 0, on.Width, 16, Colors.Rgb(0xf0c79c), 8);
        canvas.Box(0, 0, on.Width, 6, SKColors.White.Fade(.4f), 3);
        canvas.Box(14, 16, on.Width - 28, 5, Theme.Shadow.Fade(.14f));
    };

    void DrawBlind(SKCanvas canvas)
    {
        canvas.Box(Post, Awning / 2, Width - 2 * Post, Height - Awning / 2, color.Darken(.3f));
        for (var y = Awning; y < Height; y += 14) canvas.Box(Post, y, Width - 2 * Post, 3, Theme.Shadow.Fade(.22f));
    }

    void DrawAwning(SKCanvas canvas)
    {
        var width = Width / Stripes;
        canvas.Box(Post, Awning, Width - 2 * Post, Post, Theme.Shadow.Fade(.16f));
        for (var i = 0; i < Stripes; i++)
        {
            var stripe = i % 2 == 0 ? color : Colors.Rgb(0xfffaf0);
            canvas.Box(i * width, 6, width, Awning - width / 2, stripe);
            canvas.Dot(i * width + width / 2, 6 + Awning - width / 2, width / 2, stripe);
        }
        canvas.Box(-4, 0, Width + 8, Post, color.Darken(.12f), Post / 2);
    }
}
