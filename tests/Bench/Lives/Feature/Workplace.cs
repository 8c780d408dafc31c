namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>A day at work: the way there, the shift, its card, and a step up the ladder.</summary>
static class Workplace
{
    const int Quiet = 0;
    const int StarShift = 1;

    /// <summary>Goes to work, waits for the doors and works until they close. The star game is played there, or not.</summary>
    /// <param name="life">Whoever works.</param>
    /// <param name="levels">How much of the game they play.</param>
    /// <param name="skill">How well.</param>
    /// <param name="answer">What they answer the card of the day.</param>
    public static bool Work(DataManager life, int levels, int skill, Func<WorkCard, int> answer)
    {
        if (!life.HasShiftToday || !Street.CanPayFare(life) || life.PlayerData is not { job: { } job, hour: <= 16 }) return false;
        if (life.IsAtHome) life.Walk();
        Street.GoTo(life, job.sceneId);
        if (life.RefusalOfShift() != 0) return false;
        life.BeginShift();
        var gains = levels > 0 ? StarGame.Play(life, levels, skill) : job.baseAttr;
        life.SettleShift(life.workTimes, life.workValue, gains, levels > 0 ? StarShift : Quiet);
        var card = life.DealWorkCard();
        while (card is { Asks: true }) card = life.AnswerWorkCard(card, answer(card));
        return true;
    }
}
