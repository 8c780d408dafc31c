using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Work;

/// <summary>The action behind every "go to work" button.</summary>
static class ToWork
{
    const double TipSeconds = 2.5;

    /// <summary>Leads to the workplace, or says why not now. Offers the way to the job market if the player has no job.</summary>
    public static void ToWorkLogic(GameStage game)
    {
        if (game.Events.StartIfDue(resume: () => ToWorkLogic(game))) return;
        if (game.PlayerData is not { isEmployee: true, job: { } job })
        {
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

    /// <summary>What the way to work costs. Nothing without a shift, because the button then only shows a message.</summary>
    public static TripCost CostOfTrip(GameStage game) =>
        game.PlayerData is { isEmployee: true, job: { } job } && game.DataManager.Work.HasShiftToday
            ? MapNavigation.CostOf(game, job.sceneId)
            : default;

    static class Txt
    {
        public const int NoJobYet = 15361;
        public const int TooEarly = 69050;
    }
}
