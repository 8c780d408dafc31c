namespace LanternStreet.Game.Career.Study;

/// <summary>
/// One course on the college's wall. It is drawn framed if the player has finished it, as plain paper if it is unlocked, and as
/// an outline otherwise.
/// </summary>
sealed class CertificateTile : Pressable
{
    const float TileHeight = 128;
    const float IconSize = 36;
    const float FrameWidth = 7;
    const float LessonDotRadius = 6;
    const float BadgeInset = 20;
    const float SwingSeconds = 2.2f;

    static readonly SKColor FrameColor = Colors.Rgb(0xc98a45);
    static readonly SKColor PaperColor = Colors.Rgb(0xfdf6e6);
    static readonly SKColor InkColor = Colors.Rgb(0x43382e);

    readonly SKColor color;
    readonly bool isFinished;
    readonly bool isUnlocked;
    readonly bool isNeededForPromotion;

    /// <summary>Null unless the player is taking this course.</summary>
    readonly int? lessonsPassed;

    public bool IsSelected { get; init; }

    public CertificateTile(GameStage game, Certificate course, SKColor color)
    {
        var life = game.DataManager;
        this.color = color;
        isFinished = life.Courses.HasFinished(course);
        lessonsPassed = life.Courses.IsStudying(course) ? game.PlayerData.cer!.levels : null;
        isUnlocked = isFinished || lessonsPassed != null || life.Courses.MeetsPrerequisite(course.cerId);
        isNeededForPromotion = life.Courses.IsNeededForPromotion(course);
        CanShrink = true;
        CornerRadius = 8;
        FixedHeight = TileHeight;
        if (isNeededForPromotion) TooltipText = game.Text(Txt.NeededForPromotion);

        var textColor = isUnlocked ? InkColor : SKColors.White.Fade(.62f);
        // English names are longer, so they get a smaller font.
        var style = game.Language == Language.English ? TextStyle.Tiny : TextStyle.Note;
        var inset = FrameWidth + 5;
        var bottomInset = lessonsPassed == null ? FrameWidth + 4 : FrameWidth + 3 * LessonDotRadius;
        Add(new Column(Gap.Tiny)
        {
            new Icon(course.icon, IconSize, isUnlocked ? color : textColor).AlignSelf(Alignment.Center),
            new Label(WithoutPrefix(life.GetCertificateName(course)), style.Strong, textColor).Centered().Grow(),
        }.Padding(new Padding(inset, inset, inset, bottomInset)).Grow().AlignSelf(Alignment.Stretch));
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
        if (isFinished) DrawFramed(canvas);
        else if (isUnlocked) DrawPaper(canvas);
        else DrawOutline(canvas);
        if (lessonsPassed != null) DrawLessonDots(canvas);
        if (isNeededForPromotion) DrawStarBadge(canvas);
        if (IsSelected || Hovered)
        {
            var highlight = IsSelected ? Theme.Main.Lighten(.15f) : SKColors.White.Fade(.7f);
            canvas.Frame(0, 0, Width, Height, highlight, CornerRadius, 4);
        }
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
        DrawSeal(canvas, Width - BadgeInset, BadgeInset);
    }

    void DrawSeal(SKCanvas canvas, float x, float y)
    {
        canvas.Polygon(color.Darken(.2f), x - 8, y, x - 11, y + 21, x - 3, y + 15, x, y, x + 3, y + 15, x + 11, y + 21, x + 8, y);
        canvas.Dot(x, y, 11, color);
        canvas.Icon("check", x, y, 13, SKColors.White);
    }

    void DrawPaper(SKCanvas canvas)
    {
        canvas.Shadow(3, 3, Width - 6, Height - 6, 4, 5, .35f, 4);
        canvas.Box(3, 3, Width - 6, Height - 6, PaperColor, 4);
        canvas.Dot(Width / 2, 8, 5, color);
        canvas.Dot(Width / 2 - 1.5f, 6.5f, 1.8f, SKColors.White.Fade(.7f));
    }

    void DrawOutline(SKCanvas canvas)
    {
        canvas.Box(3, 3, Width - 6, Height - 6, Theme.Shadow.Fade(.2f), 6);
        canvas.Frame(4, 4, Width - 8, Height - 8, SKColors.White.Fade(.22f), 6, 2);
    }

    void DrawStarBadge(SKCanvas canvas)
    {
        canvas.Dot(Width - BadgeInset, BadgeInset, 15, Theme.Gold);
        canvas.Icon("star", Width - BadgeInset, BadgeInset, 19, SKColors.White);
    }

    /// <summary>Draws a dot for each lesson of the course. Those of passed lessons are gold.</summary>
    void DrawLessonDots(SKCanvas canvas)
    {
        for (var i = 0; i < CourseRules.LessonsPerCourse; i++)
        {
            var x = Width / 2 + (i - (CourseRules.LessonsPerCourse - 1) / 2f) * 22;
            canvas.Dot(x, Height - 16, LessonDotRadius, i < lessonsPassed ? Theme.Gold : Colors.Rgb(0xddd0bb));
        }
    }

    static class Txt
    {
        public const int NeededForPromotion = 69404;
    }
}
