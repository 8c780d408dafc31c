namespace LanternStreet.Game.Career.Study;

/// <summary>
/// One course on the college's wall. It is drawn framed if the player has finished it, as plain paper if it is unlocked, and as
/// an outline otherwise.
/// </summary>
sealed class CertificateTile : Pressable
{
    const float TileHeight = 62;
    const float IconSize = 28;
    const float FrameWidth = 5;
    const float LessonDotRadius = 4.5f;
    const float BadgeInset = 8;
    const float SwingSeconds = 2.2f;

    static readonly SKColor FrameColor = Colors.Rgb(0xc98a45);
    static readonly SKColor PaperColor = Colors.Rgb(0xfdf6e6);
    static readonly SKColor InkColor = Colors.Rgb(0x43382e);

    readonly bool isFinished;
    readonly bool isUnlocked;
    readonly bool isNeededForPromotion;

    /// <summary>Null unless the player is taking this course.</summary>
    readonly int? lessonsPassed;

    public bool IsSelected { get; init; }

    protected override bool IsChoice => IsSelected;

    public CertificateTile(GameStage game, Certificate course, SKColor color)
    {
        var life = game.DataManager;
        isFinished = life.Courses.HasFinished(course);
        lessonsPassed = life.Courses.IsStudying(course) ? game.PlayerData.cer!.levels : null;
        isUnlocked = isFinished || lessonsPassed != null || life.Courses.MeetsPrerequisite(course.cerId);
        isNeededForPromotion = life.Courses.IsNeededForPromotion(course);
        CanShrink = true;
        CornerRadius = 8;
        FixedHeight = TileHeight;
        if (isNeededForPromotion) TooltipText = game.Text(Txt.NeededForPromotion);

        var textColor = isUnlocked ? InkColor : SKColors.White.Fade(.85f);
        Spacing = Gap.Tight;
        Padding = new Padding(Gap.Block, 0, Gap.Tight, 0);
        if (isFinished) Add(new IconTile("check", IconSize, Theme.Good, round: true));
        else Add(new Icon(isUnlocked ? course.icon : "lock", IconSize, isUnlocked ? color : textColor));
        var name = WithoutPrefix(life.GetCertificateName(course));
        Add(new Label(name, CertificateWallView.NameStyle(game), textColor).Grow());
    }

    /// <summary>Drops the certificate onto the wall and lets it swing for a moment.</summary>
    public void AnimateHanging()
    {
        Pivot = new SKPoint(.5f, 0);
        Scale = 1.7f;
        Stage.Sound.Play(Sfx.Knock);
        ScaleTo(1, .25f, Ease.InCubic).Then(() => Swing(6, .7f).Named(nameof(AnimateHanging)));
        After(SwingSeconds, () => StopMotions(nameof(AnimateHanging)));
    }

    protected override void Draw(SKCanvas canvas)
    {
        base.Draw(canvas);
        if (isFinished) DrawFramed(canvas);
        else if (isUnlocked) DrawPaper(canvas);
        else DrawOutline(canvas);
        if (lessonsPassed != null) DrawLessonDots(canvas);
        if (IsSelected || Hovered)
        {
            var highlight = IsSelected ? Theme.BrightMain : SKColors.White.Fade(.7f);
            canvas.Frame(1, 1, Width - 2, Height - 2, highlight, CornerRadius, IsSelected ? 7 : 4);
        }
        if (isNeededForPromotion) DrawStarBadge(canvas);
    }

    /// <summary>Turns "Adult University: Business" into "Business". The wall's heading already shows the first part.</summary>
    static string WithoutPrefix(string name) => name[(name.LastIndexOfAny([':', '：']) + 1)..].Trim();

    void DrawFramed(SKCanvas canvas)
    {
        var paperWidth = Width - 2 * FrameWidth;
        var paperHeight = Height - 2 * FrameWidth;
        canvas.Shadow(0, 0, Width, Height, 6, 7, .5f, 6);
        canvas.GradientBox(0, 0, Width, Height, FrameColor.Lighten(.35f), FrameColor.Darken(.12f), 6);
        canvas.Box(FrameWidth, FrameWidth, paperWidth, paperHeight, PaperColor, 3);
        canvas.Frame(FrameWidth, FrameWidth, paperWidth, paperHeight, FrameColor.Darken(.35f).Fade(.5f), 3, 1.5f);
    }

    void DrawPaper(SKCanvas canvas)
    {
        canvas.Shadow(3, 3, Width - 6, Height - 6, 4, 5, .35f, 4);
        canvas.Box(3, 3, Width - 6, Height - 6, PaperColor, 4);
    }

    void DrawOutline(SKCanvas canvas)
    {
        canvas.Box(3, 3, Width - 6, Height - 6, Theme.Shadow.Fade(.3f), 6);
        canvas.Frame(4, 4, Width - 8, Height - 8, SKColors.White.Fade(.22f), 6, 2);
    }

    void DrawStarBadge(SKCanvas canvas)
    {
        canvas.Dot(Width - BadgeInset, BadgeInset, 14, Theme.Gold);
        canvas.Icon("star", Width - BadgeInset, BadgeInset, 19, SKColors.White);
    }

    /// <summary>Draws a dot for each lesson of the course. Those of passed lessons are gold.</summary>
    void DrawLessonDots(SKCanvas canvas)
    {
        for (var i = 0; i < CourseRules.LessonsPerCourse; i++)
        {
            var x = Gap.Block + IconSize / 2 + (i - (CourseRules.LessonsPerCourse - 1) / 2f) * 12;
            canvas.Dot(x, Height - 12, LessonDotRadius, i < lessonsPassed ? Theme.Gold : Colors.Rgb(0xddd0bb));
        }
    }

    static class Txt
    {
        public const int NeededForPromotion = 69404;
    }
}
