namespace LanternStreet.Game.Life.Cinema;

/// <summary>The cinema's screen. It shows a countdown, a film with subtitles, or the end card.</summary>
sealed class FilmScreenView : Node
{
    const float DialRadius = 190;
    const int FramesPerSecond = 24;

    static readonly SKColor LeaderColor = Colors.Rgb(0xe8dfd0);
    static readonly SKColor DialColor = Colors.Rgb(0xc4b8b0);

    readonly GameStage game;
    readonly FilmScript film;
    readonly FilmPainter painter;
    readonly MovingBitmap bitmap;

    /// <summary>The number of the film's current frame, or null before it starts.</summary>
    int? frame;

    /// <summary>How far the countdown's dial has turned, from 0 to 1.</summary>
    float dialProgress;

    public FilmScreenView(GameStage game, FilmScript film, SKRect bounds) : base(bounds)
    {
        this.game = game;
        this.film = film;
        painter = new FilmPainter(film);
        bitmap = new MovingBitmap(this, Bounds, DrawFrame);
    }

    /// <summary>Shows one number of the countdown for a second.</summary>
    public Motion CountDown(int number)
    {
        Clear();
        Add(new Label($"{number}", TextStyle.Figure with { Size = 220 }).Dock(Alignment.Center, Alignment.Center));
        game.Sound.Play(Sfx.StepStop);
        return Animate(1, progress => SetAndRedraw(ref dialProgress, progress), Ease.Linear);
    }

    public Motion Play()
    {
        foreach (var (index, shot) in film.Shots.Index()) After(index * film.ShotSeconds, () => StartShot(shot));
        return Animate(FilmScript.Seconds, progress => ShowFrame((int)(progress * FilmScript.Seconds * FramesPerSecond)), Ease.Linear);
    }

    /// <summary>Shows a card on the last frame of the film.</summary>
    public void ShowEndCard(Element card)
    {
        Clear();
        Add(card.Dock(Alignment.Center, Alignment.End).Margin(Gap.Inner));
        card.Pop();
    }

    protected override void OnExitStage() => bitmap.Clear();

    protected override void Draw(SKCanvas canvas)
    {
        if (frame == null) DrawDial(canvas);
        else bitmap.Draw(canvas);
    }

    void ShowFrame(int number)
    {
        if (frame == number) return;
        frame = number;
        bitmap.TakeOver();
        bitmap.Start();
        Redraw();
    }

    void DrawFrame(SKCanvas canvas) => painter.Draw(canvas, (float)frame!.Value / FramesPerSecond);

    void StartShot(FilmShot shot)
    {
        Clear();
        game.Sound.Play(shot.Sound);
        var text = game.GameData.Pick(shot.Subtitle[0], shot.Subtitle[1], shot.Subtitle[2]);
        var subtitle = new Row { new Label(text, TextStyle.Lead, Colors.Rgb(0xffe3a0)) };
        subtitle.WithSurface(Surfaces.Pill(Theme.Shadow.Fade(.85f)), (Gap.Edge, Gap.Tiny));
        Add(subtitle.Dock(Alignment.Center, Alignment.End).Margin(Gap.Inner));
    }

    void DrawDial(SKCanvas canvas)
    {
        var centerX = Width / 2;
        var centerY = Height / 2;
        var dial = SKRect.Create(centerX - DialRadius, centerY - DialRadius, 2 * DialRadius, 2 * DialRadius);
        canvas.Box(0, 0, Width, Height, LeaderColor);
        canvas.Line(2, centerY, Width - 2, centerY, DialColor, 4);
        canvas.Line(centerX, 2, centerX, Height - 2, DialColor, 4);
        canvas.Dot(centerX, centerY, DialRadius, LeaderColor);
        canvas.DrawArc(dial, -90, 360 * dialProgress, useCenter: true, Ink.Fill(DialColor));
        canvas.DrawCircle(centerX, centerY, DialRadius, Ink.Stroke(Theme.Text, 8));
        canvas.DrawCircle(centerX, centerY, DialRadius + 24, Ink.Stroke(SKColors.White, 8));
    }
}
