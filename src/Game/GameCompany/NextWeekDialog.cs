using LanternStreet.Game.Companies;
using LanternStreet.Game.Companies.Tasks;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany;

/// <summary>After a week of seven days, offers to begin the next one at once for diamonds.</summary>
static class NextWeekDialog
{
    public static Sheet Create(GameStage game, StudioVisit visit)
    {
        // After the last day of work on a game, the search for its bugs begins at once.
        var isWorkMade = game.DataManager.Studio.IsWorkMade;
        var question = isWorkMade ? game.Text(Txt.OnlyFinishIsLeft) : game.StudioText(GameCommonTxt.Question);
        var goHome = new Button(game.StudioText(GameCommonTxt.GoHome)) { Kind = ButtonKind.Secondary, Pressed = visit.EndWeek };
        var goOn = new Button(game.Text(isWorkMade ? Txt.GoOn : Txt.NextWeek))
        {
            Kind = ButtonKind.Gem,
            Price = $"{StudioVisit.DiamondsForNextWeek}",
            Pressed = GoOn,
        };
        var nights = game.DataManager.WorkWeek.NightsOf(game.DataManager.Studio.Schedule);
        var losses = new Column(Gap.Tiny).WithChildren(AbsenceLosses.LabelsOf(game, nights).Select(loss => loss.Centered()));
        var mayClose = game.DataManager.CompanyAccount.MissingFor(game.DataManager.Personnel.PayDueIn(nights)) > 0;
        var claims = mayClose ? CompanyTaskPanel.ClaimButtons(game) : [];
        return new ConfirmDialog(
            "hourglass", Theme.Gem, game.StudioText(GameCommonTxt.Title), question, losses, [goHome, goOn, .. claims])
        {
            RequiresAnswer = true,
        };

        // Without diamonds the week stays undecided, and the office's main button asks again.
        void GoOn()
        {
            if (visit.RefusalOfNextWeek() != null) game.GlobalTip.OfferDiamondClip();
            else visit.BeginNextWeek();
        }
    }

    static class Txt
    {
        public const int GoOn = 765003;
        public const int NextWeek = 765004;
        public const int OnlyFinishIsLeft = 765010;
    }

    static class GameCommonTxt
    {
        public const int Title = 43312;
        public const int Question = 43313;
        public const int GoHome = 43316;
    }
}
