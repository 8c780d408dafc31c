using LanternStreet.Core.Rules;

namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>A day at work: the way there, the shift, its card, and a step up the ladder.</summary>
static class Workplace
{
    const int Quiet = 0, StarShift = 1, WalkEnergy = 5, WalkMinutes = 30;

    /// <summary>Goes to work, waits for the doors and works until they close. The star game is played there, or not.</summary>
    public static bool Work(DataManager life, int levels, int skill)
    {
        if (!life.HasShiftToday || !Street.CanPayFare(life) || life.PlayerData is not { job: { } job, hour: <= 16 }) return false;
        life.ChangePlayerPro(0, 0, energy: -WalkEnergy);
        life.ChangeDate(0, 0, 0, 0, WalkMinutes);
        Street.GoTo(life, job.sceneId);
        if (life.RefusalOfShift() != 0) return false;
        life.BeginShift();
        var gains = levels > 0 ? StarGame.Play(life, levels, skill) : job.baseAttr;
        life.SettleShift(life.workTimes, life.workValue, gains, levels > 0 ? StarShift : Quiet);
        if (life.DealWorkCard() is { Asks: true } card) life.AnswerWorkCard(card, life.Random.Next(card.Card.options.Length));
        return true;
    }
}
