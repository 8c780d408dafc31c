using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Finance.Bank;

/// <summary>
/// The Dolphin Bank: a jar that fills, and a ledger that Penny Jin turns towards her customers. She rounds feelings to two
/// decimals.
/// </summary>
public sealed class BankPanel : VenuePanel
{
    const int Building = 14;
    const int Penny = 30;
    const int Pleased = 69550;
    const int Greetings = 4;
    const int LoanWaits = 69554;

    readonly Savings savings;
    readonly LoanPage loan;
    readonly Row desk;

    public BankPanel(GameStage game) : base(game, Building, Penny)
    {
        savings = new Savings(game) { Done = Finish };
        loan = new LoanPage(game) { Done = Finish };
        desk = new Row(Gap.Huge) { savings.Grow(), loan.Grow() }.AlignChildren(Alignment.Stretch);
        desk.Grow = 1;
    }

    protected override string Welcome => Game.Text(
        Game.PlayerData is { bankLoanTurn: > 0, bankLoanDelayTimes: > 0, isPayBankLoan: false } ? LoanWaits : Pleased + Game.Random.Next(Greetings));

    protected override IEnumerable<Element?> Fill()
    {
        yield return desk;
    }

    /// <summary>Both pages show the same purse.</summary>
    void Finish(int remark)
    {
        savings.Refresh();
        loan.Refresh();
        Host?.Play("happy", 1);
        Say(Game.Text(Game.DataManager.Bank.IsOpen ? remark : SharedTxt.ClosingTime));
    }
}
