using LanternStreet.Game.MiniGames.Puzzle.Pipes;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Career.Study;

/// <summary>
/// The college: a wall with all courses, and a card for the selected one. Each lesson of a course is one pipe puzzle.
/// A test can replace the lessons.
/// </summary>
public sealed partial class CollegePanel : VenuePanel
{
    const float WayNameWidth = 110;

    readonly PipeOutPanel pipeGame;
    Certificate selected;
    CertificateWallView? wall;

    public CollegePanel(GameStage game) : base(game, PlaceId.College, ContactId.Professor)
    {
        pipeGame = new PipeOutPanel(game);
        selected = Courses.TakeGoal() ?? MostUsefulCourse();
    }

    CourseRules Courses => Life.Courses;

    protected override string WelcomeLine() => Game.PlayerData.cer is { } course
        ? string.Format(Game.Text(Txt.LessonGreeting), course.levels + 1)
        : Greet(Txt.Greetings);

    protected override IEnumerable<Element?> Fill()
    {
        wall = new CertificateWallView(Game, selected, Select);
        yield return wall;
        var (action, remark) = ActionForSelectedCourse();
        yield return new CourseCard(Game, selected, action, remark);
    }

    /// <summary>The course that is selected when the panel opens.</summary>
    Certificate MostUsefulCourse()
    {
        var courses = CertificateWallView.AllCourses(Game.GameData).ToArray();
        return courses.FirstOrDefault(Courses.IsStudying)
            ?? courses.FirstOrDefault(IsGuidedTask)
            ?? courses.FirstOrDefault(Courses.IsNeededForPromotion)
            ?? courses.FirstOrDefault(course => Courses.RefusalOf(course) == null)
            ?? courses.FirstOrDefault(course => !Courses.HasFinished(course))
            ?? courses[0];
    }

    bool IsGuidedTask(Certificate course) =>
        Life.TaskRewards.GuidedTask is ({ action: TaskId.Guided.EarnCertificate, actionPara1: var id }, false) && id == course.id;

    void Select(Certificate course)
    {
        selected = course;
        Refresh();
    }

    /// <summary>The control on the course's card, and the note below it.</summary>
    (Element Action, string Remark) ActionForSelectedCourse()
    {
        // First, because a story can grant the certificate meanwhile, and no other course can begin until this one ends.
        if (Courses.IsStudying(selected)) return LessonButtonAndProgress(Game.PlayerData.cer!.levels);
        if (Courses.HasFinished(selected)) return (FinishedNotice(), "");
        var refusal = Courses.RefusalOf(selected);
        var enrolButton = new Button(Game.Text(Txt.Enrol))
        {
            Name = "college.enrol",
            Kind = refusal == null ? ButtonKind.Main : ButtonKind.Locked,
            Price = selected.costMoney.ToString("#,0"),
            Pressed = AskToEnrol,
        };
        return (enrolButton, NoteOnEnrolling(refusal));
    }

    Row FinishedNotice() => new Row(Gap.Tight)
    {
        new Icon("check", 30, Theme.Good),
        new Label(Game.Text(Txt.AlreadyOnTheWall), TextStyle.Lead, Theme.Good),
    }.AlignSelf(Alignment.Center);

    (Element Action, string Remark) LessonButtonAndProgress(int lessonsPassed)
    {
        var caption = string.Format(Game.Text(Txt.TakeLesson), lessonsPassed + 1);
        var progress = string.Format(Game.Text(Txt.Progress), lessonsPassed, CourseRules.LessonsPerCourse);
        var lessonButton = new Button(caption) { Name = "college.lesson", IsCostly = true, Icon = "play", Pressed = StartLesson };
        return (new Column(Gap.Tight) { lessonButton, TestButton() }, Game.PlayerData.isStudent ? StudentLessonCost : progress);
    }

    /// <summary>Says what a course consists of, or why the player cannot enrol.</summary>
    string NoteOnEnrolling(Refusal? refusal) => refusal == null
        ? OverspendingWarning.Of(Game, selected.costMoney) ?? string.Format(Game.Text(Txt.CourseLength), CourseRules.LessonsPerCourse)
        : Game.Text(refusal, selected.costMoney);

    /// <summary>Says what the course is good for, and offers to pay for its lessons or for the test, with what each brings.</summary>
    void AskToEnrol()
    {
        var course = selected;
        if (Courses.RefusalOf(course) != null) return;
        var ways = new Column(Gap.Inner)
        {
            new Flow(Gap.Tight).WithChildren(CourseCard.Uses(Game, course)).AlignSelf(Alignment.Center),
            Way(Txt.Lessons,
                new Chip(string.Format(Game.Text(Txt.PuzzlesToSolve), CourseRules.LessonsPerCourse), Theme.Info, "play"),
                new Chip(Game.Text(Txt.CannotFail), Theme.Good, "check")),
            Way(Txt.Test,
                new Chip(string.Format(Game.Text(TestTxt.FullPoints), CollegeTestKind.Of(course).FullPoints), Theme.Good, "star"),
                new Chip(Game.Text(Txt.NoRefund), Theme.Bad, "coin")),
        };
        new ConfirmDialog(course.icon, CertificateWallView.ColorOf(course), Life.GetCertificateName(course), "", ways,
            new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary },
            new Button(Game.Text(Txt.Test))
            {
                Name = "college.enrol.test",
                Kind = ButtonKind.Secondary,
                Price = PriceOf(course),
                Pressed = ConfirmTest,
            },
            new Button(Game.Text(Txt.Lessons))
            {
                Name = "college.enrol.confirm",
                Price = PriceOf(course),
                Pressed = () => ConfirmBtn(course, StartLesson),
            }).Open(Game);

        Row Way(int nameId, params Chip[] chips) => new(Gap.Inner)
        {
            new Label(Game.Text(nameId), TextStyle.Body.Strong).FixedWidth(WayNameWidth),
            new Row(Gap.Tight).WithChildren(chips),
        };
    }

    /// <summary>What is still to be paid for a course, or null.</summary>
    string? PriceOf(Certificate course) => Courses.IsStudying(course) ? null : $"{course.costMoney:#,0}";

    /// <summary>Enrols in a course unless the player is taking it, and goes on with a lesson or the test.</summary>
    void ConfirmBtn(Certificate course, Action begin)
    {
        if (!Courses.IsStudying(course))
        {
            if (!Courses.Enrol(course)) return;
            Game.Sound.Play(Sfx.Buy);
            Refresh();
        }
        begin();
    }

    void StartLesson()
    {
        if (Game.PlayerData.isStudent) StartClass();
        else ToPipOut();
    }

    /// <summary>
    /// Starts the pipe puzzle of the next lesson. The certificate is granted as soon as the last puzzle is solved, so quitting
    /// before it is shown loses nothing.
    /// </summary>
    PipeOutGame ToPipOut()
    {
        CourseAward? award = null;
        var lesson = pipeGame.LoadGame(PipeOutType.Certificate, () =>
        {
            Refresh();
            if (award != null) new CertificatePaper(Game, award) { Closed = CelebrateCertificate }.Open(Game);
        });
        lesson.Won = () => award ??= Courses.CheckGetCer();
        return lesson;
    }

    void CelebrateCertificate()
    {
        Host?.Play("happy", 2);
        ShowHostLine(Game.Text(Txt.RemarkOnHanging));
        wall?.AnimateHanging(selected);
        Game.Shower(ParticleStyle.Confetti, 1.2f);
    }

    static class Txt
    {
        public const int Progress = 14038;
        public const int LessonGreeting = 69402;
        public const int TakeLesson = 69405;
        public const int AlreadyOnTheWall = 69406;
        public const int RemarkOnHanging = 69411;
        public const int Enrol = 82016;
        public const int CourseLength = 730052;
        public const int Lessons = 734897;
        public const int Test = 734898;
        public const int PuzzlesToSolve = 734899;
        public const int CannotFail = 734900;
        public const int NoRefund = 734901;
        public const int StudentLessonCost = 731535;
        public static readonly int[] Greetings = [69400, 69401, 731590, 731591, .. new TextRange(733820, 8).Ids];
    }
}
