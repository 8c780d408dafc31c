using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Career.Study;

/// <summary>
/// A small ceremony: the certificate, with the professor's signature and a stamp that comes down while one reads it.
/// </summary>
sealed class DiplomaPaper : Paper
{
    const int Heading = 69412;
    const int WellDone = 11498;
    const int YouGet = 15013;
    const int Certified = 69408;
    const int TakenBy = 82010;
    const int Signature = 11083;
    const int Learnt = 69410;
    const int HangIt = 69409;
    const float UntilStamped = .45f;

    readonly DocumentStamp stamp;

    public DiplomaPaper(GameStage game, CourseAward award) : base(980)
    {
        Body.Spacing = Gap.Edge;
        stamp = new DocumentStamp(game.Text(Learnt)) { Opacity = 0 };
        Add(PrintedLabel(game.Text(Heading), 30).Centered());
        Add(Divider(4));
        Add(PrintedLabel($"{game.Text(WellDone)}{Space(game)}{game.Text(YouGet)}".Trim(), 24).Centered());
        Add(PrintedLabel(game.DataManager.GetCertificateName(award.Course), 52, bold: true).Centered());
        if (award.University is { } university)
            Add(PrintedLabel(game.DataManager.GetUniversityName(university) + game.Text(TakenBy), 28, bold: true).Centered());
        Add(new Row(Gap.Wide)
        {
            new Portrait(PlayerAppearance.Of(game.PlayerData), 150),
            PrintedLabel(string.Format(game.Text(Certified), game.PlayerData.name), 26).Grow(),
        });
        Add(new Row(Gap.Wide) { PrintedLabel(game.Text(Signature), 24).Grow(), stamp });
        Add(Divider());
        Add(new Button(game.Text(HangIt)) { Name = "diploma.hang", Icon = "hammer", Pressed = Close }.AlignSelf(Alignment.Center));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        After(UntilStamped, () =>
        {
            stamp.Opacity = 1;
            stamp.Land(this);
        });
    }

    static string Space(GameStage game) => game.GameData.Pick("", "", " ");
}
