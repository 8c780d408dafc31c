namespace LanternStreet.Game.Shell.Readouts;

/// <summary>How the balance of a day or a week is shown. A loan is booked as income, but must not look like earnings.</summary>
static class BalanceStyle
{
    public static long WithoutLoans(MoneyFlu flow) => flow.income - flow.borrow - flow.outlay;

    /// <summary>Red for a deficit, green for an earned surplus, and neutral for a surplus that is only borrowed.</summary>
    public static SKColor ColorOf(MoneyFlu flow)
    {
        if (flow.income < flow.outlay) return Theme.Bad;
        return WithoutLoans(flow) < 0 ? Theme.Text : Theme.Good;
    }
}
