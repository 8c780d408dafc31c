namespace LanternStreet.Game.Exam.University;

/// <summary>
/// The rules of the university years: one road of three, eight memories on each, three of them with a pipe puzzle. Every
/// step is saved, so that whoever comes back goes on there, and no win counts twice.
/// </summary>
public sealed class UniversityYears(DataManager life)
{
    public const int Days = 8;
    const int UniversityLife = 1;
    const int Puzzle = 2;
    const double RaiseForEachWin = .25;

    PlayerData Player => life.PlayerData;

    /// <summary>Nothing before a road is chosen. A memory that is no longer told is replaced by the first one of its day.</summary>
    public commonEvent? Memory => Player.universityProgress == 0
        ? null
        : life.GameData.AllCommonEvents.Find(Player.universityEvent)
            ?? FirstOf(Player.universityProgress).ElementAtOrDefault(Player.universityBranch - 1);

    /// <summary>The number of the memory, from 1 to 8.</summary>
    public int Day => Player.universityProgress;

    /// <summary>Pipes have to be mended before the story goes on.</summary>
    public bool IsPuzzle => Memory?.eventType == Puzzle;

    /// <summary>By how much the wins raise the pay of all jobs to come.</summary>
    public double PayRatio => 1 + Player.universityWins * RaiseForEachWin;

    /// <summary>Goes through one of the three doors.</summary>
    public void Choose(int branch)
    {
        Player.examProgress = [];
        Player.universityBranch = branch;
        Player.universityProgress = 1;
        Tell(FirstOf(day: 1)[branch - 1]);
    }

    /// <summary>The next day. False when there is none: the years are over.</summary>
    public bool GoOn()
    {
        if (Memory is not { } memory || life.GameData.AllCommonEvents.Find(memory.nextEventID[0]) is not { } next) return false;
        Player.universityProgress++;
        Tell(next);
        return true;
    }

    /// <summary>Tells how the puzzle went: 1 solved, 0 given up. The win and the step after it are saved together.</summary>
    public void EndPuzzle(int solved)
    {
        if (!IsPuzzle) return;
        var next = Memory!.nextEventID[solved];
        Player.universityWins += solved;
        Tell(life.GameData.AllCommonEvents.Find(next)!);
    }

    /// <summary>Leaves the university, at its end or before it, with what was earned until then.</summary>
    public void Graduate() => Player.payRatio = PayRatio;

    void Tell(commonEvent memory)
    {
        Player.universityEvent = memory.id;
        life.MoveTo(BirthStation.University);
    }

    List<commonEvent> FirstOf(int day) =>
        [.. life.GameData.AllCommonEvents.Where(row => row.mode == UniversityLife && row.head == day)];
}
