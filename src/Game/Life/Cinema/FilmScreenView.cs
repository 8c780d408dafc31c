namespace LanternStreet.Game.Life.Cinema;

/// <summary>The cinema's screen. It shows a countdown, a film with subtitles, or the end card.</summary>
sealed class FilmScreenView : Node
{
    const float DialRadius = 190;
    const int FramesPerSecond = 24;

    /// <summary>A painted frame is shown for so many frames at most, before the film is drawn directly.</summary>
    const int MaxDelay = 2;

    static readonly SKColor LeaderColor = Colors.Rgb(0xe8dfd0);
    static readonly SKColor DialColor = Colors.Rgb(0xc4b8b0);

    readonly GameStage game;
    readonly FilmScript film;
    readonly FilmPainter painter;

    /// <summary>The number of the film's current frame, or null before it starts.</summary>
    int? frame;

    // Frames are painted on a background thread, because a film would slow down the whole cinema.
    (int Frame, SKImage Image)? painted;
    (int Frame, Task<SKImage> Image)? pending;

    /// <summary>How far the countdown's dial has turned, from 0 to 1.</summary>
    float dialProgress;

    public FilmScreenView(GameStage game, FilmScript film, SKRect bounds)
    {
        this.game = game;
        this.film = film;
        painter = new FilmPainter(film);
        X = bounds.Left;
        Y = bounds.Top;
        Width = bounds.Width;
        Height = bounds.Height;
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

    protected override void OnExitStage()
    {
        painted?.Image.Dispose();
        pending?.Image.ContinueWith(task => task.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (frame is not { } current) DrawDial(canvas);
        else if (painted is var (number, image) && current - number <= MaxDelay) DrawCachedImage(canvas, image, image.Width / Width);
        else painter.Draw(canvas, SecondsAt(current));
    }

    static float SecondsAt(int frame) => (float)frame / FramesPerSecond;

    void ShowFrame(int number)
    {
        if (frame == number) return;
        frame = number;
        if (pending is { Image.IsCompletedSuccessfully: true } ready)
        {
            painted?.Image.Dispose();
            painted = (ready.Frame, ready.Image.Result);
            pending = null;
        }
        if (pending == null) pending = (number, PaintFrame(number));
        Redraw();
    }

    Task<SKImage> PaintFrame(int number)
    {
        var scale = Stage.PixelScale;
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(Width * scale, Height * scale), useRTree: true);
        canvas.Scale(scale);
        painter.Draw(canvas, SecondsAt(number));
        return Stage.Rasterize(recorder.EndRecording(), new SKSizeI((int)(Width * scale), (int)(Height * scale)));
    }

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
