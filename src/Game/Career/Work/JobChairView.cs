using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Career.Work;

/// <summary>
/// The player on an office chair whose height shows the job level, beside a scale of all levels. After a resignation the chair is empty.
/// </summary>
sealed class JobChairView : Element
{
    const float ViewWidth = 270;
    const float MinViewHeight = 380;

    /// <summary>The height for which the distances below hold. A lower view is drawn smaller.</summary>
    const float FullHeight = 620;

    const float RiseSeconds = 1.1f;
    const float PlayerScale = .72f;
    const float FloorMargin = 30;
    const float BaseSeatHeight = 78;
    const float HeightPerLevel = 34;

    // The distances from the top of the piston to the surface of the cushion and to the top of the sitting figure's head.
    const float CushionHeight = 34;
    const float HeadAboveSeat = 290;

    static readonly SKColor PistonColor = Colors.Rgb(0x8a83b4);
    static readonly SKColor BaseColor = Colors.Rgb(0x4b4570);
    static readonly SKColor WheelColor = Colors.Rgb(0x35304f);

    readonly SKColor color;
    readonly PersonView playerView;
    readonly bool animateRise;
    readonly int jobLevel;
    readonly int levelCount;
    float seatHeight;

    float Zoom => Math.Min(1, Height / FullHeight);

    float FloorY => Height / Zoom - FloorMargin;

    /// <param name="game">The stage.</param>
    /// <param name="job">The job whose level is shown.</param>
    /// <param name="animateRise">Whether the chair rises from the previous level, as it does after a promotion.</param>
    public JobChairView(GameStage game, Job job, bool animateRise)
    {
        var employer = Employer.Of(job.jobType);
        color = employer.Color;
        jobLevel = job.jobLevel;
        levelCount = employer.Jobs(game.GameData).Count();
        this.animateRise = animateRise;
        FixedWidth = ViewWidth;
        MinHeight = MinViewHeight;
        seatHeight = BaseSeatHeight + jobLevel * HeightPerLevel;
        playerView = AddChild(new PersonView(PlayerAppearance.Of(game.PlayerData), PlayerScale));
        playerView.Play("sit");
        playerView.Visible = game.PlayerData.isEmployee;
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (!animateRise) return;
        var finalHeight = seatHeight;
        var rise = Animate(RiseSeconds, progress =>
        {
            seatHeight = finalHeight - HeightPerLevel * (1 - progress);
            Arrange();
            Redraw();
        }, Ease.OutBack);
        rise.Then(() => playerView.Play("sit-cheer", 2, () => playerView.Play("sit")));
    }

    protected override void Arrange()
    {
        playerView.Scale = Zoom;
        playerView.SitOn(Width / 2, (FloorY - seatHeight - CushionHeight) * Zoom);
        // The figure is scaled around its feet, which would lower it into the seat.
        playerView.Y -= playerView.Figure.SeatHeight * PlayerScale * (1 - Zoom);
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.GradientBox(0, 0, Width, Height, color.Lighten(.78f), color.Lighten(.5f), Corner.Card);
        canvas.Save();
        canvas.Scale(Zoom);
        if (playerView.Visible) DrawLevelMarks(canvas, Width / Zoom);
        DrawChair(canvas, Width / Zoom / 2);
        canvas.Restore();
    }

    void DrawLevelMarks(SKCanvas canvas, float right)
    {
        for (var level = 1; level <= levelCount; level++)
        {
            var y = FloorY - BaseSeatHeight - level * HeightPerLevel - HeadAboveSeat;
            var markColor = level <= jobLevel ? color : color.Fade(.35f);
            canvas.Line(right - 46, y, right - 18, y, markColor, level == jobLevel ? 9 : 5);
        }
    }

    void DrawChair(SKCanvas canvas, float x)
    {
        canvas.Glow(x, FloorY + 4, 120, 14, 8, Theme.Shadow.Fade(.22f));
        canvas.Line(x, FloorY - 20, x, FloorY - seatHeight, PistonColor, 16);
        canvas.Line(x, FloorY - 20, x, FloorY - seatHeight / 2, BaseColor, 24);
        foreach (var wheelOffset in (float[])[-74, 0, 74])
        {
            canvas.Line(x, FloorY - 28, x + wheelOffset, FloorY - 8, BaseColor, 13);
            canvas.Dot(x + wheelOffset, FloorY - 5, 11, WheelColor);
        }
        canvas.Save();
        canvas.Translate(x, FloorY - seatHeight);
        canvas.DrawArt("work/chair", SKRect.Create(-90, -250, 180, 260), colors: $"--seat:#{(uint)color & 0xffffff:x6}");
        canvas.Restore();
    }
}
