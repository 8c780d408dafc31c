namespace LanternStreet.Core.Life;

/// <summary>What the player is told after a breakdown or a collapse.</summary>
/// <param name="TextId">The text that describes it.</param>
/// <param name="HelperId">The contact in that text who looks after the player, or null.</param>
public readonly record struct BreakdownStory(int TextId, int? HelperId = null);

/// <summary>What happens when the pressure is too high or the energy is used up.</summary>
public sealed class BreakdownRules(DataManager life)
{
    /// <summary>The health that a breakdown costs, unless the player watches a clip.</summary>
    public const int HealthLoss = 10;

    /// <summary>The collapse of a player whom nobody takes home. <see cref="Recover"/> ends it.</summary>
    public static readonly BreakdownStory CollapseWithoutHome = new(Txt.CollapsedWithoutHome, ContactId.AuntieHua);

    /// <summary>The days of unpaid rent with which an exhausted tenant is still taken home.</summary>
    const int MaxDaysOverdueToBeTakenHome = 2;

    const float WarningShare = .85f;
    const int PressureRelief = 300;

    /// <summary>Every third breakdown of a company's owner is a severe one.</summary>
    const int SevereEvery = 3;

    PlayerData Player => life.PlayerData;

    /// <summary>The pressure at which the player breaks down.</summary>
    public int MaxPressure => Player.healthy / 10 + 100;

    /// <summary>Whether somebody takes the player home after a collapse from exhaustion.</summary>
    public bool IsTakenHome => Player.hasHome || Player is { rentHome: true, delayDay: <= MaxDaysOverdueToBeTakenHome };

    /// <summary>Returns true once each time the pressure becomes high, and notes that the player was warned.</summary>
    public bool MustWarnOfPressure()
    {
        var isHigh = Player.press >= MathF.Ceiling(MaxPressure * WarningShare);
        var isNew = isHigh && !Player.overstressWaring;
        Player.overstressWaring = isHigh;
        return isNew;
    }

    /// <summary>Counts a breakdown from pressure. <see cref="Recover"/> ends it.</summary>
    public BreakdownStory BreakDown()
    {
        var ownsCompany = Player.myCompanyType != CompanyType.None;
        Player.pressOut = ownsCompany ? (Player.pressOut + 1) % SevereEvery : 0;
        if (!ownsCompany) return new BreakdownStory(Txt.Breakdown, ContactId.AuntieHua);
        return Player.pressOut == 0
            ? new BreakdownStory(Txt.ThirdBreakdown, ContactId.Doctor)
            : new BreakdownStory(Txt.BreakdownInMeeting);
    }

    /// <summary>Ends a breakdown, or a collapse without a home: lowers the pressure and fills the energy.</summary>
    public void Recover(bool sparesHealth)
    {
        life.ChangePlayerPro(0, sparesHealth ? 0 : -HealthLoss, press: -PressureRelief);
        RestoreEnergy();
    }

    /// <summary>Applies a collapse from exhaustion at a place, for a player who <see cref="IsTakenHome"/>: the night passes.</summary>
    public BreakdownStory Collapse(int placeId)
    {
        // The sleep itself restores nothing, so an illness leaves its mark on the morning.
        RestoreEnergy();
        life.Sleep.SleepUntilMorning(_ => life.Sleep.AddOverspendingPressure());
        life.showSleepPanel = true;
        return placeId switch
        {
            PlaceId.Home => new(Txt.AsleepAtHome),
            PlaceId.Library => new(Txt.AsleepInLibrary, ContactId.Librarian),
            PlaceId.NetCafe => new(Txt.AsleepInNetCafe, ContactId.NetCafeOwner),
            PlaceId.Gym => new(Txt.AsleepInGym, ContactId.Coach),
            PlaceId.Cinema or PlaceId.Bar or PlaceId.Bank or PlaceId.OfficeTower => new(Txt.AsleepAmongPeople),
            _ => new(Txt.AsleepElsewhere),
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
    /// Applies a black-out that does not end the game. A player without a bed sleeps until the morning, because staying in the
    /// street would cause the next black-out within the hour.
    /// </summary>
    public void RecoverFromBlackOut()
    {
        if (life.Sleep.HasBed) RestoreEnergy();
        else life.Sleep.SleepAtNeighbours();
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

    public void RestoreEnergy() => life.ChangePlayerPro(0, 0, energy: life.MaxEnergy);

    public static class Txt
    {
        public const int AsleepAmongPeople = 10001;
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
