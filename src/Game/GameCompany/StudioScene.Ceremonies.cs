using LanternStreet.Game.Companies;
using LanternStreet.Game.Companies.Reports;
using LanternStreet.Game.GameCompany.Reports;

namespace LanternStreet.Game.GameCompany;

// The company's report, and the great days that are announced in the office.
public sealed partial class StudioScene
{
    void ShowReport()
    {
        if (Company.funds <= 0)
        {
            Game.GlobalTip.showTips(Game.Text(StudioAccountRules.NotEnoughFunds), RefusalSeconds);
            return;
        }
        if (StartEventIfDue(resume: ShowReport)) return;
        CreateReport(Game).Open(Game);
    }

    internal static ReportPanel CreateReport(GameStage game) =>
        new(game, new ReportPage(game.StudioText(ReportGameCommonTxt.Games), _ => new ReleasedGamesView(game)));

    /// <summary>The call that invites the company to the game show or opens it, if one is due.</summary>
    EventStart? FindShowCall()
    {
        if (Life.GameShow.IsInvited) return Life.StaffTalks.FindCall(StaffTalkKind.ShowInvitation);
        return Life.GameShow.IsToday ? Life.StaffTalks.FindCall(StaffTalkKind.ShowBegins) : null;
    }

    void StartShowCall(EventStart call)
    {
        showCall = null;

        // A call that went on after loading has settled it already.
        if (FindShowCall() == call) Game.Events.Start(call);
    }

    static class ReportGameCommonTxt
    {
        public const int Games = 43125;
    }
}
