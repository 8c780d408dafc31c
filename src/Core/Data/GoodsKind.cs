namespace LanternStreet.Core.Data;

/// <summary>The kinds of goods (<see cref="Shop.shopType"/>), by which the shop and the rules tell them apart.</summary>
public static class GoodsKind
{
    public const int Computer = 1, Phone = 2, Food = 4, Treat = 6, Present = 7, StallStock = 8, Keepsake = 9, Table = 10, Chair = 11,
        PetFood = 12, PetMedicine = 13, PetToy = 14, Mural = 15, Sheet = 16, Rug = 17, Dog = 18, Cat = 19, SmallPot = 20,
        LargePot = 21, Refill = 22;
}
