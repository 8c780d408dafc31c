namespace LanternStreet.Game.Social.Phone;

/// <summary>The texts that several screens of the phone and the contacts book show.</summary>
static class PhoneTxt
{
    public const int HangUp = 740505;
    public const int Call = 740506;
    public const int Repay = 740507;
    public const int Close = 740508;
    public const int Proposal = 740523;
    public const int LoanRepaid = 740527;
}
