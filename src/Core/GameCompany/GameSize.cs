namespace LanternStreet.Core.GameCompany;

/// <summary>The size of a game. A larger one sells better, but needs far more quality for the same score.</summary>
/// <param name="Id">The GameCommon text of its name, which the records save.</param>
/// <param name="GoodQuality">The total quality from which the game earns more points.</param>
/// <param name="GreatQuality">The total quality from which it earns the most.</param>
/// <param name="SalesFactor">The part of the quality that becomes buyers.</param>
public sealed record GameSize(int Id, int GoodQuality, int GreatQuality, double SalesFactor)
{
    public static readonly GameSize Small = new(GameCommonTxt.Small, GoodQuality: 2_800, GreatQuality: 25_000, SalesFactor: .5);
    public static readonly GameSize Medium =
        new(GameCommonTxt.Medium, GoodQuality: 46_000, GreatQuality: 106_000, SalesFactor: .7);
    public static readonly GameSize Large = new(GameCommonTxt.Large, GoodQuality: 146_000, GreatQuality: 241_000, SalesFactor: 1);

    static readonly GameSize[] All = [Small, Medium, Large];

    /// <summary>The size with this id. An unknown id gives the small one.</summary>
    public static GameSize Find(int id) => All.FirstOrDefault(size => size.Id == id) ?? Small;

    static class GameCommonTxt
    {
        public const int Small = 43118;
        public const int Medium = 43119;
        public const int Large = 43120;
    }
}
