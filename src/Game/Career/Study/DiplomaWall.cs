using LanternStreet.Game.Career.Market;

namespace LanternStreet.Game.Career.Study;

/// <summary>
/// The college's wall: a column for each line of work, the first certificate at the top; and below, what the adult university
/// has.
/// </summary>
sealed class DiplomaWall : Column
{
    const int AdultUniversity = 9;
    const int AdultName = 11403;
    const int GameLicence = 51;
    const int Others = 69403;

    static readonly SKColor Plaster = Colors.Rgb(0x4a5796);
    static readonly SKColor Rail = Colors.Rgb(0xd99a6c);
    static readonly SKColor Plum = Colors.Rgb(0x7a5aa8);

    readonly Dictionary<int, Diploma> diplomas = [];

    public DiplomaWall(GameStage game, Certificate chosen, Action<Certificate> look) : base(Gap.Tight)
    {
        Surface = DrawWall;
        Padding = (Gap.Inner, Gap.Block);
        Grow = 1;
        Justify = Alignment.Center;
        var lines = Employer.All.Select(employer => OfLine(game.GameData, employer.Line).ToArray()).ToArray();
        Add(new Grid(lines.Length, Gap.Tight).WithChildren(Employer.All.Select(employer =>
            Sign(employer.Name(game), employer.Color))));
        for (var rung = 0; rung < lines.Max(line => line.Length); rung++)
            Add(new Grid(lines.Length, Gap.Tight).WithChildren(lines.Select(line =>
                rung < line.Length ? (Element)Hang(line[rung]) : new Space())));
        Add(Sign(game.Text(Others), Plum));
        Add(new Grid(lines.Length, Gap.Tight).WithChildren(OfLine(game.GameData, AdultUniversity).Select(Hang)));

        Diploma Hang(Certificate course) => diplomas[course.id] =
            new Diploma(game, course, ColorOf(course)) { IsChosen = course == chosen, Pressed = () => look(course) };
    }

    /// <summary>All courses, as they hang there.</summary>
    public static IEnumerable<Certificate> Courses(GameData data) =>
        Employer.All.Select(employer => employer.Line).Append(AdultUniversity).SelectMany(line => OfLine(data, line));

    /// <summary>What a course belongs to.</summary>
    public static string LineOf(GameStage game, Certificate course) =>
        IsForAdults(course) ? game.Text(AdultName) : game.DataManager.getCompanyByJobType(course.jobType);

    public static SKColor ColorOf(Certificate course) => IsForAdults(course) ? Plum : Employer.Of(course.jobType).Color;

    /// <summary>A new certificate is hung up.</summary>
    public void HangUp(Certificate course) => diplomas[course.id].HangUp();

    static IEnumerable<Certificate> OfLine(GameData data, int line) => data.AllCertificates.Where(course =>
        IsForAdults(course) ? line == AdultUniversity : course.jobType == line);

    // The licence for a game company hangs beside the one for a shop.
    static bool IsForAdults(Certificate course) => course.jobType == AdultUniversity || course.id == GameLicence;

    static Row Sign(string name, SKColor color) =>
        new Row { new Label(name, TextStyle.Note.Strong, SKColors.White).Centered().ShrinkToFit().Grow() }
            .WithSurface(Surfaces.Pill(color), (Gap.Tight, 3));

    static void DrawWall(SKCanvas canvas, Element on)
    {
        canvas.GradientBox(0, 0, on.Width, on.Height, Plaster.Darken(.2f), Plaster.Lighten(.28f), Corner.Card);
        canvas.Box(Corner.Card, 0, on.Width - 2 * Corner.Card, 6, Rail, 3);
        for (var x = 1; x < 4; x++) canvas.Glow(on.Width * x / 4, 60, 190, 120, 60, Colors.Rgb(0xffe9b0, .16f));
    }
}
