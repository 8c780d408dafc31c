using LanternStreet.Game.MiniGames.Puzzle.Pipes;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Career.Study;

/// <summary>
/// The Night Lamp College: a wall with every certificate that one could hang up. A course is three rounds of the pipe puzzle,
/// and Professor Reed Wen begins each sentence three times.
/// </summary>
public sealed class CollegePanel : VenuePanel
{
    const int Building = 7;
    const int ReedWen = 31;
    const int EnrolNow = 82016;
    const int StillIn = 14226;
    const int Course = 14228;
    const int Progress = 14038;
    const int Greeting = 69400;
    const int Greetings = 2;
    const int LessonGreeting = 69402;
    const int NextLesson = 69405;
    const int OnTheWall = 69406;
    const int Crooked = 69411;

    readonly PipeOutPanel pipes;
    Certificate chosen;
    DiplomaWall? wall;

    public CollegePanel(GameStage game) : base(game, Building, ReedWen)
    {
        pipes = new PipeOutPanel(game);
        chosen = MostUseful();
    }

    protected override string Welcome => Game.PlayerData.cer is { } course
        ? string.Format(Game.Text(LessonGreeting), course.levels + 1)
        : Game.Text(Greeting + Game.Random.Next(Greetings));

    protected override IEnumerable<Element?> Fill()
    {
        yield return wall = new DiplomaWall(Game, chosen, Look);
        yield return new Prospectus(Game, chosen, Answer());
    }

    /// <summary>The course that is running; else one that the boss asks for; else the first that can be taken.</summary>
    Certificate MostUseful()
    {
        var life = Game.DataManager;
        var courses = DiplomaWall.Courses(Game.GameData).ToArray();
        return courses.FirstOrDefault(life.Courses.IsStudying) ?? courses.FirstOrDefault(life.Courses.IsNeededForPromotion)
            ?? courses.FirstOrDefault(course => life.Courses.RefusalOf(course) == 0)
            ?? courses.FirstOrDefault(course => !life.Courses.HasFinished(course)) ?? courses[0];
    }

    void Look(Certificate course)
    {
        chosen = course;
        Refresh();
    }

    /// <summary>What can be done about the chosen course, and what there is to say about that.</summary>
    (Element Action, string Remark) Answer()
    {
        var life = Game.DataManager;
        if (life.Courses.HasFinished(chosen)) return (Held(), "");
        if (life.Courses.IsStudying(chosen)) return (Lesson(Game.PlayerData.cer!.levels), "");
        var refusal = life.Courses.RefusalOf(chosen);
        return (new Button(Game.Text(EnrolNow))
        {
            Name = "college.enrol",
            Kind = refusal == 0 ? ButtonKind.Main : ButtonKind.Locked,
            Price = chosen.costMoney.ToString("#,0"),
            Pressed = () => ConfirmBtn(chosen),
        }, refusal == CourseRules.Txt.StillStudying ? Running(Game.PlayerData.cer!) : refusal == 0 ? "" : Game.Text(refusal));
    }

    Row Held() => new Row(Gap.Tight)
    {
        new Icon("check", 30, Theme.Good), new Label(Game.Text(OnTheWall), TextStyle.Lead, Theme.Good),
    }.AlignSelf(Alignment.Center);

    Column Lesson(int passed) => new(Gap.Inner)
    {
        new Button(string.Format(Game.Text(NextLesson), passed + 1))
        {
            Name = "college.lesson", Icon = "play", Pressed = ToPipOut,
        },
        new Label($"{Game.Text(Progress)} {passed}/{CourseRules.LessonsPerCourse}", TextStyle.Note.Strong, Theme.Soft).Centered(),
    };

    string Running(Certificate course) => $"{Game.Text(StillIn)}“{DiplomaWall.LineOf(Game, course)}”{Game.Text(Course)}"
        + $"《{Game.DataManager.GetCertificateName(course)}》";

    /// <summary>Pays the fee, and goes straight to the first lesson.</summary>
    void ConfirmBtn(Certificate course)
    {
        if (Game.DataManager.Courses.Enrol(course)) ToPipOut();
    }

    /// <summary>A lesson. What the last one leads to is the role's own before the last pipe has stopped gurgling.</summary>
    void ToPipOut()
    {
        CourseAward? award = null;
        var lesson = pipes.LoadGame(PipeOutType.Certificate, () =>
        {
            Refresh();
            if (award != null) new DiplomaPaper(Game, award) { Closed = HangUp }.Open(Game);
        });
        lesson.Won = () => award ??= Game.DataManager.Courses.CheckGetCer();
    }

    void HangUp()
    {
        Host?.Play("happy", 2);
        Say(Game.Text(Crooked));
        wall?.HangUp(chosen);
        Game.Shower(ParticleStyle.Confetti, 1.2f);
    }
}
