namespace LanternStreet.Core.Street;

/// <summary>The tutorial of the first day: a fixed sequence of steps, saved in <see cref="PlayerData.gameStatus"/>.</summary>
public sealed class FirstDayRules(DataManager life)
{
    PlayerData Player => life.PlayerData;

    public bool IsRunning => Player.gameStatus != FirstDayStep.Over;

    /// <summary>Why the player cannot pass the time yet, for example with a book, or null.</summary>
    public Refusal? RefusalOfLeisure() => IsRunning ? Refusal.Of(Txt.SettleInFirst) : null;

    /// <summary>Passes over the steps that only show a panel, for a player who goes out instead.</summary>
    public void GoOut()
    {
        if (Player.gameStatus is FirstDayStep.SeeAttributes or FirstDayStep.SeeTasks) Player.gameStatus = FirstDayStep.PostAndPaper;
    }

    /// <summary>Moves on to the next step if this one is the current step; otherwise does nothing.</summary>
    public void Complete(FirstDayStep step)
    {
        if (Player.gameStatus != step) return;
        Player.gameStatus = StepAfter(step);
        if (step == FirstDayStep.SeeMap) life.StartMyTaskFollow();
    }

    /// <summary>Completes the last step and saves the life. Returns false, and does nothing, at any other step.</summary>
    public bool Finish()
    {
        if (Player.gameStatus != FirstDayStep.SeeMap) return false;
        Complete(FirstDayStep.SeeMap);
        life.AutoSave();
        return true;
    }

    FirstDayStep StepAfter(FirstDayStep step) => step switch
    {
        FirstDayStep.SeeMap or FirstDayStep.Over => FirstDayStep.Over,
        // The player may have written the letters, or found work, before the tutorial asks for it.
        FirstDayStep.CleanRoom when Player.sentLetter.Count == 0 => FirstDayStep.SeeAttributes,
        FirstDayStep.PostAndPaper when Player.isEmployee => FirstDayStep.SeeMap,
        _ => step + 1,
    };

    static class Txt
    {
        public const int SettleInFirst = 729300;
    }
}
