namespace LanternStreet.Core.MiniGames.Leisure;

/// <summary>
/// A visit to a game that the player plays for fun on a computer. Solved levels count at once. What they earn is paid, and the
/// time and the energy are taken, when the visit is settled. It is not saved, so the screen must settle it before the game quits.
/// </summary>
public sealed class LeisureVisit
{
    public const int Hours = 2;
    public const int EnergyCost = 10;

    /// <summary>The factor by which a sponsor's clip multiplies one award.</summary>
    public const int ClipMultiplier = 3;

    /// <summary>The closeness that a visit to some of the games brings with the owner of the internet café.</summary>
    public const int HostCloseness = 3;

    readonly DataManager life;
    bool isSettled;

    /// <summary>What the visit has earned so far.</summary>
    public LeisureAward Total => new(life.gameGetMoney, life.gameGetPoint);

    public LeisureVisit(DataManager life)
    {
        this.life = life;
        life.gameGetMoney = 0;
        life.gameGetPoint = 0;
    }

    /// <summary>Goes on to the next level of a puzzle and adds the award for the solved one.</summary>
    public LeisureAward CompleteLevel(LeisurePuzzle puzzle)
    {
        puzzle.Advance(life.PlayerData);
        life.SyncMyWeekTaskById(puzzle.WeekTask, 1);
        Add(LeisureAward.Level);
        return LeisureAward.Level;
    }

    /// <summary>Goes on to the next level without an award, because the current one cannot be loaded.</summary>
    public void SkipLevel(LeisurePuzzle puzzle) => puzzle.Advance(life.PlayerData);

    public void Add(LeisureAward award)
    {
        life.gameGetMoney += award.Money;
        life.gameGetPoint += award.Points;
    }

    /// <summary>Multiplies an award of this visit, after a sponsor's clip. Returns the new award.</summary>
    public LeisureAward Multiply(LeisureAward award)
    {
        Add(award * (ClipMultiplier - 1));
        return award * ClipMultiplier;
    }

    /// <summary>Pays what the visit has earned, and takes the time and the energy. Does nothing the second time.</summary>
    public void Settle() => life.SaveAfter(() =>
    {
        if (isSettled) return;
        isSettled = true;
        var (money, points) = Total;
        life.Book(money, Booking.GameWinnings);
        life.ChangePlayerPro(new StatChange(money, Energy: -EnergyCost));
        life.changePlayerPoint(points);
        life.ChangeDate(0, 0, 0, Hours, 0);
    });
}
