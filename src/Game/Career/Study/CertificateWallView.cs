using LanternStreet.Game.Career.Market;

namespace LanternStreet.Game.Career.Study;

/// <summary>
/// The college's list of courses, drawn as certificates on a wall. Each career line has a column, with its first course at the
/// top. The last row holds the adult university's courses and the licences.
/// </summary>
sealed class CertificateWallView : Column
{
    /// <summary>The <see cref="Certificate.jobType"/> of the last row. All other groups are career lines.</summary>
    const int AdultGroup = 9;

    static readonly SKColor WallColor = Colors.Rgb(0x4a5796);
    static readonly SKColor RailColor = Colors.Rgb(0xd99a6c);
    static readonly SKColor AdultGroupColor = Colors.Rgb(0x7a5aa8);

    readonly Dictionary<int, CertificateTile> tilesByCourseId = [];

    public CertificateWallView(GameStage game, Certificate selected, Action<Certificate> onSelected) : base(Gap.Tight)
    {
        Surface = DrawWall;
        Padding = (Gap.Inner, Gap.Block);
        Grow = 1;
        Justify = Alignment.Center;
        var columns = Employer.All.Select(employer => CoursesOf(game.GameData, employer.Line).ToArray()).ToArray();

        AddRow(Employer.All.Select(employer => Heading(employer.Name(game), employer.Color)));
        for (var row = 0; row < columns.Max(courses => courses.Length); row++)
        {
            AddRow(columns.Select(courses => row < courses.Length ? CreateTile(courses[row]) : new Space()));
        }
        Add(Heading(game.Text(Txt.AdultGroupHeading), AdultGroupColor));
        AddRow(CoursesOf(game.GameData, AdultGroup).Select(CreateTile));

        void AddRow(IEnumerable<Element> cells) => Add(new Grid(columns.Length, Gap.Tight).WithChildren(cells));

        Element CreateTile(Certificate course)
        {
            var tile = new CertificateTile(game, course, ColorOf(course))
            {
                IsSelected = course == selected,
                Pressed = () => onSelected(course),
            };
            tilesByCourseId[course.id] = tile;
            return tile;
        }
    }

    /// <summary>All courses on the wall, group by group.</summary>
    public static IEnumerable<Certificate> AllCourses(GameData data) =>
        Employer.All.Select(employer => employer.Line).Append(AdultGroup).SelectMany(group => CoursesOf(data, group));

    /// <summary>The name of the employer that a course belongs to, or of the adult university.</summary>
    public static string GroupNameOf(GameStage game, Certificate course) =>
        GroupOf(course) == AdultGroup ? game.Text(Txt.AdultUniversity) : game.DataManager.getCompanyByJobType(course.jobType);

    public static SKColor ColorOf(Certificate course) =>
        GroupOf(course) == AdultGroup ? AdultGroupColor : Employer.Of(course.jobType).Color;

    /// <summary>Plays the animation of a newly earned certificate.</summary>
    public void AnimateHanging(Certificate course) => tilesByCourseId[course.id].AnimateHanging();

    static IEnumerable<Certificate> CoursesOf(GameData data, int group) =>
        data.AllCertificates.Where(course => GroupOf(course) == group);

    // The game company licence is shown beside the online shop licence, not in the column of its career line.
    static int GroupOf(Certificate course) => course.id == CertificateId.GameCompanyLicence ? AdultGroup : course.jobType;

    static Row Heading(string name, SKColor color)
    {
        var label = new Label(name, TextStyle.Note.Strong, SKColors.White).Centered().ShrinkToFit().Grow();
        return new Row { label }.WithSurface(Surfaces.Pill(color), (Gap.Tight, 3));
    }

    void DrawWall(SKCanvas canvas, Element element)
    {
        canvas.GradientBox(0, 0, Width, Height, WallColor.Darken(.2f), WallColor.Lighten(.28f), Corner.Card);
        canvas.Box(Corner.Card, 0, Width - 2 * Corner.Card, 6, RailColor, 3);
        for (var lamp = 1; lamp < 4; lamp++) canvas.Glow(Width * lamp / 4, 60, 190, 120, 60, Colors.Rgb(0xffe9b0, .16f));
    }

    static class Txt
    {
        public const int AdultUniversity = 11403;
        public const int AdultGroupHeading = 69403;
    }
}
