namespace LanternStreet.Core.Rules;

/// <summary>How much a role can take, and what happens when it was too much.</summary>
public sealed partial class DataManager
{
    const int Relief = 300;
    const float Warning = .85f;

    /// <summary>The energy of somebody who has slept well.</summary>
    public int MostEnergy => PlayerData.healthy + 20;

    /// <summary>The pressure under which the role breaks down.</summary>
    public int MostPressure => PlayerData.healthy / 10 + 100;

    /// <summary>Whether there is a bed the role may sleep in.</summary>
    public bool HasBed => PlayerData.hasHome || PlayerData is { rentHome: true, delayDay: <= 2 };

    /// <summary>Whether the player has to be warned of the pressure: once for each time that it gets high.</summary>
    public bool MustWarnOfPressure()
    {
        var isHigh = PlayerData.press >= MathF.Ceiling(MostPressure * Warning);
        var isNew = isHigh && !PlayerData.overstressWaring;
        PlayerData.overstressWaring = isHigh;
        return isNew;
    }

    /// <summary>Breaks down under the pressure, and answers the text that tells of it.</summary>
    public int BreakDown()
    {
        // Only a company's boss can have too many of them.
        var isBoss = PlayerData.myCompanyType != 0;
        PlayerData.pressOut = isBoss ? (PlayerData.pressOut + 1) % 3 : 0;
        BeCaredFor();
        return isBoss ? PlayerData.pressOut == 0 ? 25009 : 25008 : 25010;
    }

    /// <summary>Falls asleep where it stands, and answers the text that tells of it. Without a bed no night passes.</summary>
    /// <param name="senceID">The building it is in, or the place outside.</param>
    public int Collapse(int senceID)
    {
        if (!HasBed)
        {
            BeCaredFor();
            return 25011;
        }
        SleepUntilMorning(_ =>
        {
            Recover();
            FeelYesterday();
        });
        showSleepPanel = true;
        return senceID switch
        {
            Home => 10004,
            5 => 10006,
            8 => 10003,
            10 => 10005,
            9 or 11 or 14 or 16 when PlayerData.isEmployee => 10001,
            _ => 10007,
        };
    }

    /// <summary>Gets all the energy back that the role can have.</summary>
    public void Recover()
    {
        ChangePlayerPro(0, 0, energy: MostEnergy);
        RemoveRemindByType(EnergyRemind);
    }

    void BeCaredFor()
    {
        ChangePlayerPro(0, -10, press: -Relief);
        Recover();
    }
}
