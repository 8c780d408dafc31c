using LanternStreet.Game.Career.Market;

namespace LanternStreet.Game.Career.Study;

/// <summary>
/// The college's list of courses, drawn as certificates on a wall. Each career line has a row, with its first course at the
/// left. The last rows hold the adult university's courses and the licences.
/// </summary>
sealed class CertificateWallView : Column
{
    /// <summary>The <see cref="Certificate.jobType"/> of the last rows. All other groups are career lines.</summary>
    const int AdultGroup = 9;

    const float HeadingWidth = 240;

    static readonly SKColor WallColor = Colors.Rgb(0x4a5796);
    static readonly SKColor RailColor = Colors.Rgb(0xd99a6c);
    static readonly SKColor AdultGroupColor = Colors.Rgb(0x7a5aa8);

    readonly Dictionary<int, CertificateTile> tilesByCourseId = [];

    public CertificateWallView(GameStage game, Certificate selected, Action<Certificate> onSelected) : base(Gap.Tiny)
    {
        Surface = DrawWall;
        Padding = Gap.Inner;
        Grow = 1;
        Justify = Alignment.Center;
        foreach (var employer in Employer.All)
            AddRow(employer.Name(game), employer.Color, [.. CoursesOf(game.GameData, employer.Line)]);
        var byGrantsMajor = CoursesOf(game.GameData, AdultGroup).ToLookup(course => course.professionId != 0);
        AddRow(game.Text(Txt.AdultUniversity), AdultGroupColor, [.. byGrantsMajor[true]]);
        AddRow(game.Text(Txt.Licences), AdultGroupColor, [.. byGrantsMajor[false]]);

        void AddRow(string heading, SKColor color, Certificate[] courses) => Add(new Row(Gap.Tiny)
        {
            Heading(game, heading, color).FixedWidth(HeadingWidth).AlignSelf(Alignment.Stretch),
            new Grid(courses.Length, Gap.Tiny).WithChildren(courses.Select(CreateTile)).Grow(),
        });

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

    public static SKColor ColorOf(Certificate course) =>
        GroupOf(course) == AdultGroup ? AdultGroupColor : Employer.Of(course.jobType).Color;

    /// <summary>The style of the names on the wall. English names are longer, so they get a smaller font and two lines.</summary>
    public static TextStyle NameStyle(GameStage game) =>
        game.Language == Language.English ? TextStyle.Tiny.Strong with { Leading = 1.15f } : TextStyle.Body.Strong;

    /// <summary>Plays the animation of a newly earned certificate.</summary>
    public void AnimateHanging(Certificate course) => tilesByCourseId[course.id].AnimateHanging();

    static IEnumerable<Certificate> CoursesOf(GameData data, int group) =>
        data.AllCertificates.Where(course => GroupOf(course) == group);

    // The game company licence is shown beside the online shop licence, not in the row of its career line.
    static int GroupOf(Certificate course) => course.id == CertificateId.GameCompanyLicence ? AdultGroup : course.jobType;

    static Row Heading(GameStage game, string name, SKColor color)
    {
        var label = new Label(name, NameStyle(game), SKColors.White).Centered().Grow();
        return new Row { label }.WithSurface(DrawSign, (Gap.Inner, 0));

        void DrawSign(SKCanvas canvas, Element sign)
        {
            var (width, height) = (sign.Width - Gap.Tiny, sign.Height - 6);
            canvas.Box(0, 3, width, height, color.ForText(), Corner.Chip);
            // Some signs have nearly the colour of the wall.
            canvas.Frame(0, 3, width, height, SKColors.White.Fade(.55f), Corner.Chip, 2);
        }
    }

    void DrawWall(SKCanvas canvas, Element element)
    {
        canvas.GradientBox(0, 0, Width, Height, WallColor.Darken(.25f), WallColor.Lighten(.05f), Corner.Card);
        canvas.Box(Corner.Card, 0, Width - 2 * Corner.Card, 6, RailColor, 3);
        for (var lamp = 1; lamp < 4; lamp++) canvas.Glow(Width * lamp / 4, 60, 190, 120, 60, Colors.Rgb(0xffe9b0, .16f));
    }

    static class Txt
    {
        public const int AdultUniversity = 69403;
        public const int Licences = 730091;
    }
}
