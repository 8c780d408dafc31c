namespace LanternStreet.Game.Life.Home;

/// <summary>Ids of the texts about pets.</summary>
static class PetTxt
{
    public const int Play = 736701;
    public const int Feed = 736702;
    public const int Treat = 736703;
    public const int Hungry = 736704;
    public const int Ill = 736705;
    public const int AboutToLeave = 736706;
    public const int HungryNote = 736707;
    public const int HungryAndIllNote = 739500;
    public const int IllNote = 736708;
    public const int WellNote = 736709;
    public const int UsesGood = 736710;
    public const int OnceADay = 736711;
    public const int NotIll = 736712;
    public const int MedicineIsWasted = 736713;
    public const int HasLeft = 736714;
    public const int WhyItLeft = 736715;
    public const int LosesHeartTonight = 736716;
}
