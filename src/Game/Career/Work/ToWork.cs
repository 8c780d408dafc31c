using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Work;

/// <summary>The way to work. Whoever has none is shown the way to some.</summary>
static class ToWork
{
    const int NoJob = 15361;
    const int TooEarly = 69050;
    const int TalentMarket = 2;
    const int OnTheWay = 60;
    const int LongestWait = 3 * 60;
    const double ReadingTime = 2.5;

    public static void ToWorkLogic(GameStage game)
    {
        var life = game.DataManager;
        if (game.PlayerData is not { isEmployee: true, job: { } job })
            game.GlobalTip.ShowTipsAddEvent(game.Text(NoJob), () => Way.To(game, TalentMarket));
        else if (!life.Work.HasShiftToday)
            game.GlobalTip.showTips(game.Text(WorkRules.Txt.ShiftIsOver), ReadingTime);
        // Nobody should walk across the town to a door that stays closed.
        else if (life.Work.MinutesToShift > OnTheWay + LongestWait)
            game.GlobalTip.showTips(game.Text(TooEarly).Replace("XXX", $"{job.StartWorkHour}:00"), ReadingTime);
        else
            Way.To(game, job.sceneId);
    }
}
