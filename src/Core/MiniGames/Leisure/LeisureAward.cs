namespace LanternStreet.Core.MiniGames.Leisure;

/// <summary>Cash and talent points.</summary>
public readonly record struct LeisureAward(int Money, int Points)
{
    /// <summary>What every level of a leisure puzzle earns.</summary>
    public static readonly LeisureAward Level = new(DataManager.gameMoney, DataManager.gamePoint);

    public static LeisureAward operator +(LeisureAward first, LeisureAward second) =>
        new(first.Money + second.Money, first.Points + second.Points);

    public static LeisureAward operator *(LeisureAward award, int factor) => new(award.Money * factor, award.Points * factor);
}
