using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Career.Study;

/// <summary>The popup with the certificate of a finished course. It is stamped shortly after it opens.</summary>
sealed class CertificatePaper : Paper
{
    const float PaperWidth = 980;
    const float StampDelaySeconds = .45f;

    readonly DocumentStamp stamp;

    /// <param name="test">The test that ended the course, or null if its lessons did.</param>
    public CertificatePaper(GameStage game, CourseAward award, JobTestResult? test = null) : base(PaperWidth)
    {
        var life = game.DataManager;
        Body.Spacing = Gap.Edge;
        // Keeps the professor visible.
        Dock = (Alignment.Start, Alignment.Center);
        Margin = Gap.Huge;
        stamp = new DocumentStamp(game.Text(Txt.Stamp));

        Add(PrintedLabel(game.Text(award.University == null ? Txt.Title : Txt.GraduationTitle), TextStyle.Head.Size).Centered());
        Add(Divider(4));
        Add(PrintedLabel(game.Text(Txt.CourseCompleted), TextStyle.Body.Size).Centered());
        Add(PrintedLabel(life.GetCertificateName(award.Course), TextStyle.Figure.Size, bold: true).Centered());
        if (award.University is { } university)
        {
            var admission = string.Format(game.Text(Txt.HasAdmittedYou), life.GetUniversityName(university));
            Add(PrintedLabel(admission, TextStyle.Lead.Size, bold: true).Centered());
        }
        var dedicationId = test == null ? Txt.AwardedTo : Txt.PassedTest;
        var dedication = string.Format(game.Text(dedicationId), game.PlayerData.name, test?.Score);
        Add(new Row(Gap.Wide)
        {
            new Portrait(PlayerAppearance.Of(game.PlayerData), 150),
            PrintedLabel(dedication, TextStyle.Lead.Size).Grow(),
        });
        Add(new Row(Gap.Wide) { PrintedLabel(game.Text(Txt.Signature), TextStyle.Body.Size).Grow(), stamp });
        Add(Divider());
        if (test != null) Add(new TestRewardChips(game, test));
        var closeButton = new Button(game.Text(Txt.Keep)) { Name = "diploma.keep", Icon = "check", Pressed = Close };
        Add(closeButton.AlignSelf(Alignment.Center));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        After(StampDelaySeconds, () => stamp.StampOn(this));
    }

    static class Txt
    {
        public const int GraduationTitle = 11078;
        public const int Signature = 11083;
        public const int AwardedTo = 69408;
        public const int Keep = 69409;
        public const int Stamp = 69410;
        public const int Title = 69412;
        public const int HasAdmittedYou = 82010;
        public const int CourseCompleted = 730053;
        public const int PassedTest = 731534;
    }
}
