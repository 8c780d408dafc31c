namespace LanternStreet.Game.Companies;

/// <summary>
/// Runs the working days of a week, one after another. It waits while a panel, an event or a fade is in the way, so nothing has to
/// pause or resume it.
/// </summary>
/// <param name="game">The stage.</param>
/// <param name="canWork">Whether the next day can begin.</param>
/// <param name="workDay">Works one day. Called once at its end.</param>
sealed class WeekDriver(GameStage game, Func<bool> canWork, Action workDay) : Node
{
    const float SecondsPerDay = 3;

    /// <summary>How long a day that was interrupted stands still afterwards, so that the player can open one panel after another.</summary>
    const float SecondsAfterPanel = 1.5f;

    float secondsToWait;

    /// <summary>The part of the current day that has passed, from 0 to 1.</summary>
    public float DayProgress { get; private set; }

    /// <summary>Whether a day is under way and nothing holds it up.</summary>
    public bool IsRunning => canWork() && !IsHeldUp;

    bool IsHeldUp =>
        game.Popups.Top != null || game.Interruptions.IsBusy || game.Curtain.IsDown || game.DarkPanel.isShow;

    /// <summary>Lets the next day begin later, so that the player can read a notice and act on it.</summary>
    public void Wait(float seconds) => secondsToWait = seconds;

    protected override void Update(float seconds)
    {
        if (IsHeldUp && DayProgress > 0) secondsToWait = SecondsAfterPanel;
        if (!IsRunning) return;
        secondsToWait -= seconds;
        if (secondsToWait > 0) return;
        DayProgress += seconds / SecondsPerDay;
        if (DayProgress < 1) return;
        DayProgress = 0;
        workDay();
    }
}
