namespace LanternStreet.Core.Exam;

/// <summary>
/// The university years: three branches of six days each. Three events of a branch have a pipe puzzle, and each solved
/// puzzle raises all later wages. Every step is saved, so a player who quits continues there and no win counts twice.
/// </summary>
public sealed class UniversityRules(DataManager life)
{
    /// <summary>The number of days in a branch. Each day has one event.</summary>
    public const int DayCount = 6;

    /// <summary>The number of days in a branch that have a puzzle.</summary>
    public const int PuzzleCount = 3;

    /// <summary>How much each solved puzzle raises all later wages.</summary>
    public const int PayRaisePercent = 25;

    public const int MaxPayRaisePercent = PuzzleCount * PayRaisePercent;

    /// <summary>The value of <see cref="commonEvent.mode"/> for university events.</summary>
    public const int EventMode = 1;

    /// <summary>The value of <see cref="commonEvent.eventType"/> for an event with a puzzle.</summary>
    const int PuzzleEventType = 2;

    PlayerData Player => life.PlayerData;

    /// <summary>
    /// The event to show, or null before a branch is chosen. A saved event that is no longer in the table is replaced by the
    /// first event of its day.
    /// </summary>
    public commonEvent? CurrentEvent => Day == 0
        ? null
        : life.GameData.AllCommonEvents.Find(Player.universityEvent)
            ?? FirstEventsOf(Day).ElementAtOrDefault(Player.universityBranch - 1);

    /// <summary>
    /// The current day, from 1 to <see cref="DayCount"/>; 0 before a branch is chosen. A life that was saved when a branch had more days
    /// may have counted further.
    /// </summary>
    public int Day => Math.Min(Player.universityProgress, DayCount);

    /// <summary>Whether the current event has a puzzle. Such an event ends with <see cref="EndPuzzle"/>.</summary>
    public bool IsPuzzle => CurrentEvent?.eventType == PuzzleEventType;

    /// <summary>The factor on all later wages for the puzzles solved so far.</summary>
    public double PayRatio => 1 + Player.universityWins * PayRaisePercent / 100.0;

    /// <summary>Starts the first day of a branch, counted from 1.</summary>
    public void ChooseBranch(int branch)
    {
        Player.examProgress = [];
        Player.universityBranch = branch;
        Player.universityProgress = 1;
        MoveToEvent(FirstEventsOf(day: 1)[branch - 1]);
    }

    /// <summary>Moves to the next day. Returns false after the last one.</summary>
    public bool AdvanceDay()
    {
        if (CurrentEvent is not { } current) return false;
        if (life.GameData.AllCommonEvents.Find(current.nextEventID[0]) is not { } next) return false;
        Player.universityProgress++;
        MoveToEvent(next);
        return true;
    }

    /// <summary>Ends the puzzle as solved or given up. The win and the event that follows are saved together.</summary>
    public void EndPuzzle(bool solved)
    {
        if (!IsPuzzle) return;
        var nextId = CurrentEvent!.nextEventID[solved ? 1 : 0];
        if (solved) Player.universityWins++;
        MoveToEvent(life.GameData.AllCommonEvents.Find(nextId)!);
    }

    /// <summary>Grants the pay raise for the solved puzzles. Called after the last day.</summary>
    public void Graduate() => Player.payRatio = PayRatio;

    void MoveToEvent(commonEvent next)
    {
        Player.universityEvent = next.id;
        life.SaveAtStation(BirthStation.University);
    }

    /// <summary>The events that begin a day, one for each branch.</summary>
    List<commonEvent> FirstEventsOf(int day) =>
        [.. life.GameData.AllCommonEvents.Where(row => row.mode == EventMode && row.head == day)];
}
