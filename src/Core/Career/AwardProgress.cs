namespace LanternStreet.Core.Career;

/// <summary>The progress towards a job award.</summary>
/// <param name="Id">The row of the table JobAward.</param>
/// <param name="Wins">The shifts won since the boss announced the award.</param>
/// <param name="RequiredWins">The number of won shifts at which the award is given.</param>
public sealed record AwardProgress(int Id, int Wins, int RequiredWins)
{
    public bool IsReached => Wins >= RequiredWins;
}
