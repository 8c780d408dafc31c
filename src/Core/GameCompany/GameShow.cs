namespace LanternStreet.Core.GameCompany;

/// <summary>A game show that has been held.</summary>
public sealed record GameShow(IReadOnlyList<GameShowAward> Awards) : CompanyCeremony;

/// <summary>One award of the game show.</summary>
/// <param name="NameTextId">A text of GameCommon.</param>
/// <param name="Nominees">The games, those of rivals first.</param>
/// <param name="WinnerIndex">The nominee that was drawn.</param>
/// <param name="FansChange">The company's fans that the award has brought, or driven away.</param>
/// <param name="Prize">The coins that the company got.</param>
/// <param name="NeededScore">The score with which a game is nominated; 0 for the award that nobody wants.</param>
public sealed record GameShowAward(
    int NameTextId, IReadOnlyList<GameShowNominee> Nominees, int WinnerIndex, int FansChange, int Prize, int NeededScore)
{
    public int OwnNominees => Nominees.Count(game => game.IsOwn);

    public GameShowNominee Winner => Nominees[WinnerIndex];
}

/// <summary>A game that can win an award.</summary>
/// <param name="Name">Its name.</param>
/// <param name="StyleId">Its <see cref="GraphicStyle"/>.</param>
/// <param name="ProjectId">The row of GameProject, if the player's company made it.</param>
/// <param name="RivalId">The row of GameCommon with its name and its cover, if a rival made it.</param>
public sealed record GameShowNominee(string Name, int StyleId, int ProjectId = 0, int RivalId = 0)
{
    public bool IsOwn => RivalId == 0;
}
