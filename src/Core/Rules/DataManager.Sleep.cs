namespace LanternStreet.Core.Rules;

/// <summary>The nights at home, and sitting down for an hour.</summary>
public sealed partial class DataManager
{
    const int SleepAction = 6;
    const int LongestRelief = 8;
    const int HardPillow = 10;

    /// <summary>Whether the day that ended has cost more than it brought.</summary>
    public bool YesterdayWasDear => PlayerData.previousDayCashFlow.income < PlayerData.previousDayCashFlow.outlay;

    /// <summary>Sleeps in the own bed until seven in the morning.</summary>
    public void SleepAtHome()
    {
        DoneMyTaskFollow_Repeat(SleepAction, 0);
        shell.TrackEvent("#Sleep");
        SleepUntilMorning(WakeRested);
    }

    /// <summary>Sits for an hour: it takes a little pressure, and a little energy.</summary>
    public void RestOneHour()
    {
        ChangePlayerPro(0, 0, press: -1, energy: -1);
        ChangeDate(0, 0, 0, 1, 0);
    }

    void WakeRested(int hours)
    {
        var house = GameData.AllHouses.Find(PlayerData.myHouse.id);
        var relief = Math.Min(hours, LongestRelief);
        // Whatever the bed is like, a healthy role gets most of its energy back.
        var energy = Math.Max((house?.enegy ?? 0) * hours, (int)((PlayerData.healthy + 20) * .7));
        ChangePlayerPro(0, 0, press: (house?.press ?? 0) * relief, energy: energy);
        // One after the other: each of them stops at its limit.
        ChangePlayerPro(0, 0, press: (GetGoodsDataById(PlayerData.mural_id)?.press ?? 0) * relief);
        ChangePlayerPro(0, 0, energy: (GetGoodsDataById(PlayerData.flowerpot2_id)?.energy ?? 0) * relief);
        FeelYesterday();
    }

    void FeelYesterday()
    {
        if (YesterdayWasDear) ChangePlayerPro(0, 0, press: HardPillow);
    }
}
