namespace LanternStreet.Core.State;

/// <summary>How far the online shop's week is.</summary>
public enum ShopWeekState
{
    NotBegun = 0,

    /// <summary>The schedule is paid for, and working days are left.</summary>
    Working = 1,

    /// <summary>All days are worked, and the player has not read the report yet.</summary>
    ReportDue = 2,
}
