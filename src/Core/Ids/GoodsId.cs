namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table Shop that code names.</summary>
public static class GoodsId
{
    public const int BeigeComputer = 1;
    public const int BrickPhone = 2;
    public const int ClamPhone = 3;
    public const int SliderPhone = 4;
    public const int QuietComputer = 6;
    public const int TowerComputer = 7;
    public const int HouseTicket = 8;
    public const int LanternForTwo = 9;
    public const int PorkBun = 10;
    public const int BeefNoodles = 11;
    public const int Apple = 14;
    public const int Bicycle = 15;
    public const int JuiceTower = 16;
    public const int HotSpringWeekend = 17;
    public const int AlarmClock = 18;
    public const int EnergyDrink = 43;
    public const int Jasmine = 44;
    public const int FountainPen = 52;
    public const int TravelTicket = 67;
    public const int DumplingTheDog = 70;
    public const int CatFood = 74;
    public const int DogFood = 75;
    public const int PetMedicine = 76;
    public const int PaperLantern = 84;
}
