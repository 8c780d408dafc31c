using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Work;

/// <summary>The actions behind the "Work" buttons of the dock and of the job's panel.</summary>
static class ToWork
{
    const double TipSeconds = 2.5;

    /// <summary>
    /// Leads to the player's own company while it lets the player in, otherwise to the job. Without a job it offers the way to the job
    /// market.
    /// </summary>
    public static void ToWorkLogic(GameStage game)
    {
        if (OpenCompany(game) is > 0 and var company)
        {
            if (!game.Events.StartIfDue(resume: () => ToWorkLogic(game))) MapNavigation.GoTo(game, company);
        }
        else if (game.PlayerData.CurrentJob != null)
        {
            GoToJob(game);
        }
        else if (OwnCompany(game) is > 0 and var closedCompany)
        {
            game.GlobalTip.ShowIfRefused(game.DataManager.Entry.RefusalOf(closedCompany), TipSeconds);
        }
        else if (game.Events.StartIfDue(resume: () => ToWorkLogic(game)))
        {
            return;
        }
        else if (HasLeftJob(game))
        {
            MapNavigation.GoTo(game, PlaceId.JobMarket);
        }
        else
        {
            var fare = new FareView(game, () => MapNavigation.CostOf(game, PlaceId.JobMarket));
            game.GlobalTip.ShowOffer(game.Text(Txt.NoJobYet), fare, () => MapNavigation.GoTo(game, PlaceId.JobMarket));
        }
    }

    /// <summary>
    /// Leads to the workplace of the player's job. Long before the shift it asks first. If there is nothing to leave for, it only says
    /// why, and a due story waits.
    /// </summary>
    public static void GoToJob(GameStage game)
    {
        if (game.PlayerData.CurrentJob is not { } job) return;
        var work = game.DataManager.Work;
        var canWaitThere = MapNavigation.CostOf(game, job.sceneId) != default;
        if (!work.HasShiftToday) ShowTip(game.Text(WorkRules.Txt.ShiftIsOver));
        else if (IsOverOnArrival(game, job)) ShowTip(game.Text(Txt.OverOnArrival));
        else if (work.IsTooEarlyToLeave && !canWaitThere) ShowTip(string.Format(game.Text(Txt.TooEarly), StartTimeOf(job)));
        else if (game.Events.StartIfDue(resume: () => GoToJob(game))) return;
        else if (work.IsTooEarlyToLeave) OfferToGoEarly(game, job);
        else MapNavigation.GoTo(game, job.sceneId, toWork: true);

        void ShowTip(string text) => game.GlobalTip.showTips(text, TipSeconds);
    }

    /// <summary>Whether the ride to work would take longer than today's shift.</summary>
    static bool IsOverOnArrival(GameStage game, Job job) =>
        game.DataManager.Work.PayIfLeavingNow == 0 && MapNavigation.CostOf(game, job.sceneId) != default;

    static string StartTimeOf(Job job) => $"{job.StartWorkHour}:00";

    /// <summary>Says when the shift begins, and offers to wait at the workplace, which lets the player in long before.</summary>
    static void OfferToGoEarly(GameStage game, Job job)
    {
        var cost = new FareView(game, () => game.DataManager.Work.CostOfLeavingNow);
        game.GlobalTip.ShowOffer(string.Format(game.Text(Txt.GoAndWait), StartTimeOf(job)), cost, () => MapNavigation.GoTo(game, job.sceneId, toWork: true));
    }

    /// <summary>
    /// The name of the player's company or employer, for a button that leads there. Null if the player has only one of them, and so
    /// nothing to tell apart.
    /// </summary>
    public static string? PlaceToName(GameStage game, bool toCompany)
    {
        var player = game.PlayerData;
        if (player.CurrentJob == null || player.myCompanyType == CompanyType.None) return null;
        return toCompany ? player.myCompanyName : Employer.OfPlayer(game).Name(game);
    }

    /// <summary>The caption of a button that leads to the player's job.</summary>
    public static string JobCaption(GameStage game) => PlaceToName(game, toCompany: false) is { } employer
        ? string.Format(game.Text(Txt.WorkFor), employer)
        : game.Text(SharedTxt.Work);

    /// <summary>What the way to work, or to the next job, costs. Nothing if the button only shows a message.</summary>
    public static TripCost CostOfTrip(GameStage game) => OpenCompany(game) is > 0 and var company
        ? MapNavigation.CostOf(game, company)
        : HasLeftJob(game) ? MapNavigation.CostOf(game, PlaceId.JobMarket) : CostOfTripToJob(game);

    /// <summary>Whether the player has resigned, knows the job market and needs no question before the way there.</summary>
    static bool HasLeftJob(GameStage game) =>
        game.PlayerData is { isEmployee: false, job: not null, myCompanyType: CompanyType.None };

    /// <summary>
    /// What the way to the job costs. Nothing if there is no shift to leave for now. A wait at the workplace is paid, and shown, with the
    /// shift.
    /// </summary>
    public static TripCost CostOfTripToJob(GameStage game)
    {
        if (game.DataManager.Work is not { HasShiftToday: true, IsTooEarlyToLeave: false }) return default;
        var job = game.PlayerData.job!;
        return IsOverOnArrival(game, job) ? default : MapNavigation.CostOf(game, job.sceneId);
    }

    /// <summary>The building of the player's company if a day can still be worked there today, or 0.</summary>
    public static int OpenCompany(GameStage game)
    {
        var company = OwnCompany(game);
        var isOpen = game.PlayerData.hour < SleepRules.EveningHour && game.DataManager.Entry.RefusalOf(company) == null;
        return isOpen ? company : 0;
    }

    static int OwnCompany(GameStage game) => CompanyType.PlaceOf(game.PlayerData.myCompanyType);

    static class Txt
    {
        public const int NoJobYet = 15361;
        public const int TooEarly = 69050;
        public const int GoAndWait = 734210;
        public const int WorkFor = 734301;
        public const int OverOnArrival = 734302;
    }
}
