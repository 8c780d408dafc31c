namespace LanternStreet.Game.Career.Study;

// The test that ends a course instead of its lessons.
public sealed partial class CollegePanel
{
    const float ResultX = 200;

    Button TestButton() => new(Game.Text(TestTxt.TakeTest), small: true)
    {
        Name = "college.test",
        Icon = "pen",
        Kind = ButtonKind.Secondary,
        Pressed = ConfirmTest,
    };

    /// <summary>Says what the test asks, what it gives and what failing costs, and offers to start it.</summary>
    void ConfirmTest()
    {
        var kind = CollegeTestKind.Of(selected);
        var isUniversityTest = selected.professionId != 0;
        var title = Game.Text(isUniversityTest ? TestTxt.UniversityTest : TestTxt.CertificateTest);
        var terms = string.Format(
            Game.Text(isUniversityTest ? TestTxt.UniversityTerms : TestTxt.CertificateTerms),
            kind.Subjects.Length, kind.ScorePerQuestion, CollegeTestKind.PassScore);
        var risk = string.Format(Game.Text(TestTxt.Risk), $"{selected.costMoney:#,0}");
        var chips = new Flow(Gap.Tight)
        {
            new Chip(string.Format(Game.Text(TestTxt.TimeLimit), kind.Minutes), Theme.Info, "hourglass"),
            new Chip(string.Format(Game.Text(TestTxt.FullPoints), kind.FullPoints), Theme.Good, "star"),
        };
        new ConfirmDialog(selected.icon, CertificateWallView.ColorOf(selected), title, $"{terms}\n{risk}", chips.AlignSelf(Alignment.Center),
            new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary },
            new Button(Game.Text(TestTxt.Start))
            {
                Name = "college.test.start",
                Price = PriceOf(selected),
                Pressed = () => ConfirmBtn(selected, StartTest),
            }).Open(Game);
    }

    void StartTest() => new CollegeTestPanel(Game) { Ended = TestEnd }.Open();

    void TestEnd(JobTestResult result)
    {
        Refresh();
        Game.Sound.Play(result.Award != null ? Sfx.Success : Sfx.Miss);
        if (result.Award is { } award)
        {
            new CertificatePaper(Game, award, result) { Closed = CelebrateCertificate }.Open(Game);
            return;
        }
        var outcome = Game.Text(result.IsTimeUp ? TestTxt.TimeUp : TestTxt.NotPassed);
        var title = string.Format(outcome, result.Score, CollegeTestKind.PassScore);
        new ConfirmDialog("tea", Theme.Info, title, Game.Text(TestTxt.CourseLost), new TestRewardChips(Game, result),
            new Button(Game.Text(SharedTxt.Continue)) { Name = "college.test.failed" })
        {
            // Keeps the professor visible, who pours the tea.
            Dock = (Alignment.Start, Alignment.Center),
            Margin = new Padding(ResultX, 0, 0, 0),
        }.Open(Game);
    }

    static class TestTxt
    {
        public const int CourseLost = 82014;
        public const int TakeTest = 731523;
        public const int CertificateTest = 731524;
        public const int UniversityTest = 731525;
        public const int CertificateTerms = 731526;
        public const int UniversityTerms = 731527;
        public const int Risk = 731528;
        public const int TimeLimit = 731529;
        public const int FullPoints = 731530;
        public const int Start = 731531;
        public const int NotPassed = 731532;
        public const int TimeUp = 731533;
    }
}
