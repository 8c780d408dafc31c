using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

/// <summary>The home; id 0 is none.</summary>
public sealed class MyHouse
{
    public int id;
    [Unread] public bool isFirst;
    public int liveDays; // days since the home's health effect was last applied
}
