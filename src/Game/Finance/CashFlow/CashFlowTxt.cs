namespace LanternStreet.Game.Finance.CashFlow;

static class CashFlowTxt
{
    public const int Yesterday = 11247;
}
