namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>A day at work: the way there, the shift, its card, and a step up the ladder.</summary>
static class Workplace
{
    /// <summary>Goes to work, waits for the doors and works until they close. The star game is played there, or not.</summary>
    /// <param name="life">Whoever works.</param>
    /// <param name="levels">How much of the game they play.</param>
    /// <param name="skill">How well.</param>
    /// <param name="answer">What they answer the card of the day.</param>
    public static bool Work(DataManager life, int levels, int skill, Func<WorkCard, int> answer)
    {
        if (!life.Work.HasShiftToday || !StreetTrips.CanPayFare(life)) return false;
        if (life.PlayerData is not { job: { } job, hour: <= 16 }) return false;
        if (life.IsAtHome) life.Trips.Walk();
        StreetTrips.GoTo(life, job.sceneId);
        if (life.Work.RefusalOfShift() != 0) return false;
        life.Work.BeginShift();
        var gains = levels > 0 ? StarGame.Play(life, levels, skill) : job.ShiftGains;
        life.Work.SettleShift(life.workTimes, life.workValue, gains, levels > 0 ? WorkRules.GameWithGains : WorkRules.NoGame);
        var card = life.WorkCards.Deal();
        while (card is { AwaitsAnswer: true }) card = life.WorkCards.Answer(card, answer(card));
        return true;
    }
}
