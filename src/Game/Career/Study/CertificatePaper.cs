using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Career.Study;

/// <summary>The popup with the certificate of a finished course. It is stamped shortly after it opens.</summary>
sealed class CertificatePaper : Paper
{
    const float PaperWidth = 980;
    const float StampDelaySeconds = .45f;

    readonly DocumentStamp stamp;

    public CertificatePaper(GameStage game, CourseAward award) : base(PaperWidth)
    {
        var life = game.DataManager;
        Body.Spacing = Gap.Edge;
        stamp = new DocumentStamp(game.Text(Txt.Stamp)) { Opacity = 0 };

        Add(PrintedLabel(game.Text(Txt.Title), TextStyle.Head.Size).Centered());
        Add(Divider(4));
        Add(PrintedLabel(game.Text(Txt.CourseCompleted), TextStyle.Body.Size).Centered());
        Add(PrintedLabel(life.GetCertificateName(award.Course), TextStyle.Figure.Size, bold: true).Centered());
        if (award.University is { } university)
        {
            var admission = string.Format(game.Text(Txt.HasAdmittedYou), life.GetUniversityName(university));
            Add(PrintedLabel(admission, TextStyle.Lead.Size, bold: true).Centered());
        }
        Add(new Row(Gap.Wide)
        {
            new Portrait(PlayerAppearance.Of(game.PlayerData), 150),
            PrintedLabel(string.Format(game.Text(Txt.AwardedTo), game.PlayerData.name), TextStyle.Lead.Size).Grow(),
        });
        Add(new Row(Gap.Wide) { PrintedLabel(game.Text(Txt.Signature), TextStyle.Body.Size).Grow(), stamp });
        Add(Divider());
        var closeButton = new Button(game.Text(Txt.HangOnWall)) { Name = "diploma.hang", Icon = "hammer", Pressed = Close };
        Add(closeButton.AlignSelf(Alignment.Center));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        After(StampDelaySeconds, () =>
        {
            stamp.Opacity = 1;
            stamp.StampOn(this);
        });
    }

    static class Txt
    {
        public const int Signature = 11083;
        public const int AwardedTo = 69408;
        public const int HangOnWall = 69409;
        public const int Stamp = 69410;
        public const int Title = 69412;
        public const int HasAdmittedYou = 82010;
        public const int CourseCompleted = 730053;
    }
}
