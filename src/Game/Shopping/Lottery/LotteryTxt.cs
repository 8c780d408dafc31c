namespace LanternStreet.Game.Shopping.Lottery;

/// <summary>Ids of the texts that both lotteries show.</summary>
static class LotteryTxt
{
    /// <summary>{0} is the number of draw tickets held, {1} the price of a draw.</summary>
    public const int DrawTickets = 14202;
}
