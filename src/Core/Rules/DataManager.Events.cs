namespace LanternStreet.Core.Rules;

/// <summary>What a life tells whoever shows it. Each is raised when the change is complete.</summary>
public sealed partial class DataManager
{
    public event Action changeTimeEvent = delegate { };
    public event Action changePlayerEvent = delegate { }; // attributes, health, energy, pressure, money, points
    public event Action changeContinuedPressEvent = delegate { };
    public event Action changeDiamondsEvent = delegate { };
    public event Action SyncSeasonTip = delegate { };
    public event Action AddPropEvent = delegate { }; // a new kind of goods in the backpack
    public event Action WeekTaskDoneEvent = delegate { };
    public event Action AddInvestEvent = delegate { };
}
