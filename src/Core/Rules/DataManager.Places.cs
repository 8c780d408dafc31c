namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    // Rows of the table of places that rules ask for.
    const int Home = 1;
    const int Map = 17;
    const int Coffee = 18;
    const int BusinessOffice = 20;
    const int GameOffice = 21;
    const int ExamHall = 24;

    public bool IsAtHome => senceNow.id == Home;

    bool IsOnMap => senceNow.id == Map;

    /// <summary>Whether the whole street is asleep, so that nobody goes out any more.</summary>
    public bool IsBedtime => PlayerData.hour is > 22 or < Morning;

    /// <summary>The month in which a new role learns how the street works.</summary>
    bool IsFirstMonth => PlayerData is { year: 1999, month: 1 };

    int FirstMonthDay => IsFirstMonth ? PlayerData.day : 0;
}
