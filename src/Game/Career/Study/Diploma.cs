namespace LanternStreet.Game.Career.Study;

/// <summary>
/// A certificate on the college's wall: framed when the role has it, on paper when it can be had, else a sketch.
/// </summary>
sealed class Diploma : Pressable
{
    const int BossWaits = 69404;
    const float Tallness = 128;
    const float IconSize = 36;
    const float Frame = 7;
    const float Lamp = 6;
    const float Corner = 20;

    static readonly SKColor Wood = Colors.Rgb(0xc98a45);
    static readonly SKColor Page = Colors.Rgb(0xfdf6e6);
    static readonly SKColor Print = Colors.Rgb(0x43382e);

    readonly SKColor color;
    readonly bool held, possible, isAskedFor;
    readonly int lessons;

    public bool IsChosen { get; init; }

    public Diploma(GameStage game, Certificate course, SKColor color)
    {
        var life = game.DataManager;
        this.color = color;
        held = life.Courses.HasFinished(course);
        lessons = life.Courses.IsStudying(course) ? game.PlayerData.cer!.levels : -1;
        possible = held || lessons >= 0 || life.Courses.MeetsPrerequisite(course.cerId);
        CanShrink = true;
        CornerRadius = 8;
        FixedHeight = Tallness;
        var ink = possible ? Print : SKColors.White.Fade(.62f);
        // English names are longer.
        var style = (game.Language == Language.English ? TextStyle.Tiny : TextStyle.Note).Strong;
        var paper = new Column(Gap.Tiny)
        {
            new Icon(course.icon, IconSize, possible ? color : ink).AlignSelf(Alignment.Center),
            new Label(ShortName(life.GetCertificateName(course)), style, ink).Centered().Grow(),
        }.Padding(new Padding(Frame + 5, Frame + 5, Frame + 5, lessons < 0 ? Frame + 4 : Frame + 3 * Lamp)).Grow().AlignSelf(Alignment.Stretch);
        Add(paper);
        isAskedFor = life.Courses.IsNeededForPromotion(course);
        if (isAskedFor) TooltipText = game.Text(BossWaits);
    }

    // "Adult University: Business" hangs below the sign of the adult university.
    static string ShortName(string name) => name[(name.LastIndexOfAny([':', '：']) + 1)..].Trim();

    /// <summary>Comes down on its nail, and swings until it hangs.</summary>
    public void HangUp()
    {
        Pivot = new SKPoint(.5f, 0);
        Scale = 1.7f;
        Stage.Sound.Play("knock");
        ScaleTo(1, .25f, Ease.InCubic).Then(() => Swing(6, .7f).Named(nameof(HangUp)));
        After(2.2f, () => StopMotions(nameof(HangUp)));
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (held) DrawFrame(canvas);
        else if (possible) DrawPaper(canvas);
        else DrawSketch(canvas);
        if (lessons >= 0) DrawLamps(canvas);
        if (isAskedFor) DrawStar(canvas);
        if (IsChosen || Hovered)
            canvas.Frame(0, 0, Width, Height, IsChosen ? Theme.Main.Lighten(.15f) : SKColors.White.Fade(.7f), CornerRadius, 4);
    }

    void DrawFrame(SKCanvas canvas)
    {
        canvas.Shadow(0, 0, Width, Height, 6, 7, .5f, 6);
        canvas.GradientBox(0, 0, Width, Height, Wood.Lighten(.35f), Wood.Darken(.12f), 6);
        canvas.Box(Frame, Frame, Width - 2 * Frame, Height - 2 * Frame, Page, 3);
        canvas.Frame(Frame, Frame, Width - 2 * Frame, Height - 2 * Frame, Wood.Darken(.35f).Fade(.5f), 3, 1.5f);
        var x = Width - Corner;
        var y = Corner;
        canvas.Polygon(color.Darken(.2f), x - 8, y, x - 11, y + 21, x - 3, y + 15, x, y, x + 3, y + 15, x + 11, y + 21, x + 8, y);
        canvas.Dot(x, y, 11, color);
        canvas.Icon("check", x, y, 13, SKColors.White);
    }

    void DrawPaper(SKCanvas canvas)
    {
        canvas.Shadow(3, 3, Width - 6, Height - 6, 4, 5, .35f, 4);
        canvas.Box(3, 3, Width - 6, Height - 6, Page, 4);
        canvas.Dot(Width / 2, 8, 5, color);
        canvas.Dot(Width / 2 - 1.5f, 6.5f, 1.8f, SKColors.White.Fade(.7f));
    }

    void DrawSketch(SKCanvas canvas)
    {
        canvas.Box(3, 3, Width - 6, Height - 6, Theme.Shadow.Fade(.2f), 6);
        canvas.Frame(4, 4, Width - 8, Height - 8, SKColors.White.Fade(.22f), 6, 2);
    }

    /// <summary>Somebody waits for this one.</summary>
    void DrawStar(SKCanvas canvas)
    {
        canvas.Dot(Width - Corner, Corner, 15, Theme.Gold);
        canvas.Icon("star", Width - Corner, Corner, 19, SKColors.White);
    }

    /// <summary>A lamp for each lesson, lit when it is over.</summary>
    void DrawLamps(SKCanvas canvas)
    {
        for (var i = 0; i < CourseRules.LessonsPerCourse; i++)
        {
            var x = Width / 2 + (i - (CourseRules.LessonsPerCourse - 1) / 2f) * 22;
            canvas.Dot(x, Height - 16, Lamp, i < lessons ? Theme.Gold : Colors.Rgb(0xddd0bb));
        }
    }
}
