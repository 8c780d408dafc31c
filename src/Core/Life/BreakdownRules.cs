namespace LanternStreet.Core.Life;

/// <summary>What happens when the pressure is too high or the energy is used up.</summary>
public sealed class BreakdownRules(DataManager life)
{
    /// <summary>The health that a breakdown costs, unless the player watches a clip.</summary>
    public const int HealthLoss = 10;

    const float WarningShare = .85f;
    const int PressureRelief = 300;

    /// <summary>Every third breakdown of a company's owner is a severe one.</summary>
    const int SevereEvery = 3;

    PlayerData Player => life.PlayerData;

    /// <summary>The pressure at which the player breaks down.</summary>
    public int MaxPressure => Player.healthy / 10 + 100;

    /// <summary>Returns true once each time the pressure becomes high, and notes that the player was warned.</summary>
    public bool MustWarnOfPressure()
    {
        var isHigh = Player.press >= MathF.Ceiling(MaxPressure * WarningShare);
        var isNew = isHigh && !Player.overstressWaring;
        Player.overstressWaring = isHigh;
        return isNew;
    }

    /// <summary>Counts a breakdown from pressure and returns the id of its text. <see cref="Recover"/> ends it.</summary>
    public int BreakDown()
    {
        var ownsCompany = Player.myCompanyType != CompanyType.None;
        Player.pressOut = ownsCompany ? (Player.pressOut + 1) % SevereEvery : 0;
        if (!ownsCompany) return Txt.Breakdown;
        return Player.pressOut == 0 ? Txt.ThirdBreakdown : Txt.BreakdownInMeeting;
    }

    /// <summary>Ends a breakdown, or a collapse without a bed: lowers the pressure and fills the energy.</summary>
    public void Recover(bool sparesHealth)
    {
        life.ChangePlayerPro(0, sparesHealth ? 0 : -HealthLoss, press: -PressureRelief);
        RestoreEnergy();
    }

    /// <summary>
    /// Applies a collapse from exhaustion at a place, for a player who has a bed: the night passes. Returns the id of the text
    /// that describes it.
    /// </summary>
    public int Collapse(int placeId)
    {
        life.Sleep.SleepUntilMorning(_ =>
        {
            RestoreEnergy();
            life.Sleep.AddOverspendingPressure();
        });
        life.showSleepPanel = true;
        return placeId switch
        {
            PlaceId.Home => Txt.AsleepAtHome,
            PlaceId.Library => Txt.AsleepInLibrary,
            PlaceId.NetCafe => Txt.AsleepInNetCafe,
            PlaceId.Gym => Txt.AsleepInGym,
            PlaceId.Cinema or PlaceId.Bar or PlaceId.Bank or PlaceId.OfficeTower when Player.isEmployee => Txt.AsleepAtWork,
            _ => Txt.AsleepElsewhere,
        };
    }

    /// <summary>Returns true once after a night has passed in a collapse, so that the home can show that morning.</summary>
    public bool TakeMorningAfterCollapse()
    {
        var isPending = life.showSleepPanel;
        life.showSleepPanel = false;
        return isPending;
    }

    /// <summary>
    /// Applies a black-out that does not end the game; see <see cref="BlackOutKind"/>. A player without a bed sleeps until the
    /// morning, because staying in the street would cause the next black-out within the hour.
    /// </summary>
    public void RecoverFromBlackOut(int kind)
    {
        if (kind == BlackOutKind.GoHome && life.Sleep.HasBed) RestoreEnergy();
        else life.Sleep.SleepUntilMorning(_ => RestoreEnergy());
    }

    /// <summary>
    /// Loads the last save after a bad ending, lowers the pressure, fills the energy and gives a phone. Returns false if the
    /// save cannot be loaded.
    /// </summary>
    public bool TryRevive()
    {
        if (life.LoadByJson(life.saveNum) != LoadResult.Loaded) return false;
        Recover(sparesHealth: true);
        life.AddProp2(GoodsId.BrickPhone, 1);
        return true;
    }

    /// <summary>Fills the player's energy and removes the low-energy reminder.</summary>
    public void RestoreEnergy()
    {
        life.ChangePlayerPro(0, 0, energy: life.MaxEnergy);
        life.RemoveRemindByType(RemindType.Energy);
    }

    public static class Txt
    {
        public const int AsleepAtWork = 10001;
        public const int AsleepInNetCafe = 10003;
        public const int AsleepAtHome = 10004;
        public const int AsleepInGym = 10005;
        public const int AsleepInLibrary = 10006;
        public const int AsleepElsewhere = 10007;
        public const int BreakdownInMeeting = 25008;
        public const int ThirdBreakdown = 25009;
        public const int Breakdown = 25010;
        public const int CollapsedWithoutHome = 25011;
    }
}
