using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

public partial class PlayerData
{
    public FirstDayStep gameStatus = FirstDayStep.FindRoom;

    // 0 locked, 1 just unlocked, 2 first visit to come, 3 open.
    public int UnlockCollege = 3;
    public int UnlockGym = 3;
    public int UnlockCoffee = 3;
    public int UnlockTravelClub = 3;
    public int UnlockNetBar = 3;
    public int UnlockLibrary = 3;
    public int UnlockBusinessCompany = 2;
    public int UnlockGameCompany = 2;

    public int barLock; // 1: the bar's jobs are open
    public int UnlockStall; // above 1: the street stall is open
    public bool SetStall;
    public int mapTip;
    public int HospitalTip;
    [Unread] public bool clickHelloTaskBtn;
    [Unread] public bool workGuide;
    public List<Remind> remindList = [];
    public QuitSettlement? quitSettlement; // null unless there is one to show

    public Journey? journey; // null unless the player is travelling
    public List<int> dealtTravelCards = []; // CommonEvent rows that were drawn on trips, the latest last
    [Unread] public int travelTimes;
    [Unread] public int movieTimes;
    [Unread] public int coffeeTimes;
}
