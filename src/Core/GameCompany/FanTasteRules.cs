namespace LanternStreet.Core.GameCompany;

/// <summary>What the fans think of another game of the same kind. They remember each finished game until the company's next fifth year.</summary>
public sealed class FanTasteRules(DataManager life)
{
    /// <summary>The finished games of a kind after which the fans still want another one.</summary>
    const int MostGames = 5;

    /// <summary>The fans forget all games when the company's age becomes a multiple of this number of years.</summary>
    const int YearsOfMemory = 5;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    /// <summary>The year of the company in which the fans will have forgotten its games.</summary>
    public int YearOfForgetting => (Company.years / YearsOfMemory + 1) * YearsOfMemory;

    /// <summary>Whether the fans are tired of a kind of game. The next one disappoints them.</summary>
    public bool IsTiredOf(int projectId) => Company.developedProjectIdList.Count(id => id == projectId) > MostGames;

    /// <summary>The fans remember a finished game.</summary>
    internal void Remember(int projectId) => Company.developedProjectIdList.Add(projectId);

    /// <summary>Yearly: lets the fans forget the company's games, if it is time.</summary>
    internal void RunYear()
    {
        if (Company.years % YearsOfMemory == 0) Company.developedProjectIdList.Clear();
    }
}
