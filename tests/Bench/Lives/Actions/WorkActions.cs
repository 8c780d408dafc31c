using LanternStreet.Tests.Bench.Lives.StandIns;

namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>A day at work: the way there, the shift, and the event card after it.</summary>
static class WorkActions
{
    /// <summary>Works today's shift. Returns false if that is not possible.</summary>
    /// <param name="levels">Levels of the star game to play; 0 works without it.</param>
    /// <param name="skill">The average score of a level.</param>
    /// <param name="answer">Chooses the answer to an event card.</param>
    /// <param name="watchesClip">Watches the clip that pays a shift twice. Returns false if there is none.</param>
    public static bool Work(
        DataManager life, int levels, int skill, Func<WorkCard, int> answer, Func<bool>? watchesClip = null) => Work(life, answer, job =>
    {
        var gains = levels > 0 ? StarGameModel.Play(life, levels, skill) : job.ShiftGains;
        return (gains, levels > 0 ? WorkRules.GameWithGains : WorkRules.NoGame);
    }, watchesClip);

    /// <summary>Works today's shift and wins as many levels of a game as it has time for.</summary>
    public static bool Work(DataManager life, ShiftGame game, Func<WorkCard, int> answer) => Work(life, answer, _ =>
    {
        while (game.LevelsLeft(life) > 0)
        {
            if (game == ShiftGame.Ball) life.BallEscape.ClearLevel();
            else life.PipeOut.SettleWin(PipeOutType.Work, reward: default);
        }
        return (default, game.GameType);
    });

    /// <param name="play">Plays the shift. Returns the attributes gained and the type of the game.</param>
    static bool Work(
        DataManager life, Func<WorkCard, int> answer, Func<Job, (Attributes Gains, int GameType)> play, Func<bool>? watchesClip = null)
    {
        if (!life.Work.HasShiftToday || !TripActions.CanPayFare(life)) return false;
        if (life.PlayerData is not { job: { } job, hour: <= 16 }) return false;
        TripActions.GoTo(life, job.sceneId);
        life.Trips.WaitAtDoor(OpeningHours.GetWaitTime(life.GameData.AllSences.Find(job.sceneId)!, life.PlayerData));
        if (life.Work.RefusalOfShift() != null) return false;
        life.Work.BeginShift();
        var (gains, gameType) = play(job);
        var slip = life.Work.SettleShift(life.workTimes, life.workValue, gains, gameType);
        if (watchesClip?.Invoke() == true) life.Work.PayShiftAgain(slip);
        var card = slip.Card;
        while (card is { AwaitsAnswer: true }) card = life.WorkCards.Answer(card, answer(card));
        return true;
    }
}
