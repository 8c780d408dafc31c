namespace LanternStreet.Core.GameCompany;

/// <summary>
/// What the fans think of another game of the same kind. They remember each finished game until the company's next fifth year, and a
/// repeat that comes too soon tires them at once.
/// </summary>
public sealed class FanTasteRules(DataManager life)
{
    /// <summary>The number of other games after which a kind can be repeated without harm.</summary>
    public const int GamesInBetween = 3;

    /// <summary>The memories of a kind with which the fans still want another game of it.</summary>
    const int MostMemories = 5;

    const int MemoriesOfEarlyRepeat = 5;

    /// <summary>The fans forget all games when the company's age becomes a multiple of this number of years.</summary>
    const int YearsOfMemory = 5;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    List<int> Memories => Company.developedProjectIdList;

    /// <summary>The year of the company in which the fans will have forgotten its games.</summary>
    public int YearOfForgetting => (Company.years / YearsOfMemory + 1) * YearsOfMemory;

    /// <summary>Whether the fans are tired of a kind of game. The next one disappoints them.</summary>
    public bool IsTiredOf(int projectId) => MemoriesOf(projectId) > MostMemories;

    /// <summary>Whether the fans still want another game of a kind, but will be tired of it then, because the last one is so recent.</summary>
    public bool IsTooSoonFor(int projectId) => !IsTiredOf(projectId) && IsRecent(projectId);

    /// <summary>The fans remember a finished game.</summary>
    public void Remember(int projectId) =>
        Memories.AddRange(Enumerable.Repeat(projectId, IsRecent(projectId) ? MemoriesOfEarlyRepeat : 1));

    /// <summary>Yearly: lets the fans forget the company's games, if it is time.</summary>
    internal void RunYear()
    {
        if (Company.years % YearsOfMemory == 0) Memories.Clear();
    }

    int MemoriesOf(int projectId) => Memories.Count(id => id == projectId);

    bool IsRecent(int projectId) => Memories.TakeLast(GamesInBetween).Contains(projectId);
}
