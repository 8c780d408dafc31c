using LanternStreet.Tests.Bench.Lives.StandIns;

namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>A day at work: the way there, the shift, and the event card after it.</summary>
static class WorkActions
{
    /// <summary>Works today's shift. Returns false if that is not possible.</summary>
    /// <param name="levels">Levels of the star game to play; 0 works without it.</param>
    /// <param name="skill">The average score of a level.</param>
    /// <param name="answer">Chooses the answer to an event card.</param>
    public static bool Work(DataManager life, int levels, int skill, Func<WorkCard, int> answer)
    {
        if (!life.Work.HasShiftToday || !life.Trips.CanPayFare) return false;
        if (life.PlayerData is not { job: { } job, hour: <= 16 }) return false;
        if (life.IsAtHome) life.Trips.Walk();
        TripActions.GoTo(life, job.sceneId);
        if (life.Work.RefusalOfShift() != 0) return false;
        life.Work.BeginShift();
        var gains = levels > 0 ? StarGameModel.Play(life, levels, skill) : job.ShiftGains;
        var gameType = levels > 0 ? WorkRules.GameWithGains : WorkRules.NoGame;
        var card = life.Work.SettleShift(life.workTimes, life.workValue, gains, gameType).Card;
        while (card is { AwaitsAnswer: true }) card = life.WorkCards.Answer(card, answer(card));
        return true;
    }
}
