namespace LanternStreet.Core.Shopping;

/// <summary>
/// A bought lottery ticket with its draw, which is fixed from the start. The prize is collected later, so that the purse does not
/// reveal it.
/// </summary>
public sealed class LotteryTicket
{
    public const int NumberCount = 5;
    public const int HighestNumber = 98;

    static readonly int[] PrizeByMatches = [0, 2_000, 10_000, 100_000, 1_000_000, 5_000_000];

    readonly DataManager life;
    bool isCollected;

    internal LotteryTicket(DataManager life, bool isFirst)
    {
        this.life = life;
        IsFirst = isFirst;
        DrawnNumbers = life.getNumbersInRange(1, HighestNumber, NumberCount);
        Numbers = [.. life.getNumbersInRange(1, HighestNumber, NumberCount).Order()];
        life.PlayerData.unseenTicketPrize = Prize;
    }

    /// <summary>Whether it is the first ticket of this life.</summary>
    public bool IsFirst { get; }

    /// <summary>The numbers on the ticket.</summary>
    public IReadOnlyList<int> Numbers { get; }

    /// <summary>The winning numbers, in the order in which they are shown.</summary>
    public IReadOnlyList<int> DrawnNumbers { get; }

    public int Matches => MatchesAfter(NumberCount);

    public int Prize => GetReward(Matches);

    /// <summary>The text that tells the player, after loading, what the ticket has won.</summary>
    public int QuitNoticeTextId => Prize > 0 ? Txt.WonWhileAway : Txt.LostWhileAway;

    public static int GetReward(int matchNum) => PrizeByMatches.ElementAtOrDefault(matchNum);

    /// <summary>How many of the first drawn numbers are on the ticket.</summary>
    public int MatchesAfter(int drawnCount) => DrawnNumbers.Take(drawnCount).Count(Numbers.Contains);

    /// <summary>Pays the prize, once.</summary>
    public void Collect()
    {
        if (isCollected) return;
        isCollected = true;
        life.PlayerData.unseenTicketPrize = 0;
        if (Prize > 0) life.Earn(Prize, Booking.GameWinnings);
    }

    internal static class Txt
    {
        public const int WonWhileAway = 747711;
        public const int LostWhileAway = 747712;
    }
}
