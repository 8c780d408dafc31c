namespace LanternStreet.Core.Data;

/// <summary>The kinds of goods (<see cref="Shop.shopType"/>).</summary>
public static class GoodsKind
{
    /// <summary>A good that is only given, such as the house ticket.</summary>
    public const int None = 0;

    public const int Computer = 1;
    public const int Phone = 2;
    public const int Food = 4;
    public const int LotteryTicket = 5;
    public const int Treat = 6;
    public const int Present = 7;
    public const int StallStock = 8;
    public const int Keepsake = 9;
    public const int Table = 10;
    public const int Chair = 11;
    public const int PetFood = 12;
    public const int PetMedicine = 13;
    public const int PetToy = 14;
    public const int Mural = 15;
    public const int Sheet = 16;
    public const int Rug = 17;
    public const int Dog = 18;
    public const int Cat = 19;
    public const int SmallPot = 20;
    public const int LargePot = 21;
    public const int Refill = 22;
}
