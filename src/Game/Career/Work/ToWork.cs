using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Work;

/// <summary>The action behind every "go to work" button.</summary>
static class ToWork
{
    const double TipSeconds = 2.5;

    /// <summary>
    /// Leads to the workplace, or says why not now. Without a job it leads to the player's own company, or offers the way to the job
    /// market.
    /// </summary>
    public static void ToWorkLogic(GameStage game)
    {
        if (game.Events.StartIfDue(resume: () => ToWorkLogic(game))) return;
        if (game.PlayerData.CurrentJob is not { } job)
        {
            if (OwnCompany(game) is > 0 and var company)
            {
                var refusal = game.DataManager.Entry.RefusalOf(company);
                if (!game.GlobalTip.ShowIfRefused(refusal, TipSeconds)) MapNavigation.GoTo(game, company);
                return;
            }
            var fare = new FareView(game, () => MapNavigation.CostOf(game, PlaceId.JobMarket));
            game.GlobalTip.ShowOffer(game.Text(Txt.NoJobYet), fare, () => MapNavigation.GoTo(game, PlaceId.JobMarket));
            return;
        }
        var work = game.DataManager.Work;
        if (!work.HasShiftToday) ShowTip(game.Text(WorkRules.Txt.ShiftIsOver));
        else if (work.IsTooEarlyToLeave) ShowTip(string.Format(game.Text(Txt.TooEarly), $"{job.StartWorkHour}:00"));
        else MapNavigation.GoTo(game, job.sceneId);

        void ShowTip(string text) => game.GlobalTip.showTips(text, TipSeconds);
    }

    /// <summary>What the way to work costs. Nothing if the button only shows a message.</summary>
    public static TripCost CostOfTrip(GameStage game)
    {
        var hasShift = game.DataManager.Work is { HasShiftToday: true, IsTooEarlyToLeave: false };
        var destination = game.PlayerData.CurrentJob is { } job ? (hasShift ? job.sceneId : 0) : OwnCompany(game);
        return destination == 0 ? default : MapNavigation.CostOf(game, destination);
    }

    /// <summary>Whether the player has a company that lets nobody in today, as at weekends.</summary>
    public static bool IsOwnCompanyClosed(GameStage game) =>
        OwnCompany(game) is > 0 and var company && game.DataManager.Entry.RefusalOf(company) != null;

    /// <summary>The building of the player's company, or 0.</summary>
    static int OwnCompany(GameStage game) => CompanyType.PlaceOf(game.PlayerData.myCompanyType);

    static class Txt
    {
        public const int NoJobYet = 15361;
        public const int TooEarly = 69050;
    }
}
