namespace LanternStreet.Game.Shopping;

/// <summary>Texts that the sign-in, the prize wheels and the coin shop share.</summary>
static class GiftTxt
{
    public const int Claimed = 120006;
    public const int AmountHeld = 747003;
}
