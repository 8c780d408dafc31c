namespace LanternStreet.Core.Rules;

/// <summary>The hospital: one registers, and the doctor offers cures. No illness ends without one.</summary>
public sealed partial class DataManager
{
    // the two ways to register
    public const int Queue = 0;
    public const int PastTheQueue = 1;

    const int NotIll = 15039;
    // PlayerData.HospitalTip
    const int Registered = 1;
    const int Treated = 2;

    /// <summary>What a way to the doctor costs, in money and hours.</summary>
    public static (int Fee, int Hours) RegistrationOf(int type) => type == PastTheQueue ? (80, 1) : (20, 3);

    /// <summary>What the role has at the moment, if anything.</summary>
    public Sick? Illness => PlayerData.isSick ? PlayerData.sick : null;

    public string GetSickName(Sick sick) => GameData.Pick(sick.name, sick.name_cht, sick.name_eng);

    /// <summary>Why the role can't register, as the id of a text; 0 if it can.</summary>
    public int WhyNotRegister(int type)
    {
        if (Illness is null) return NotIll;
        return PlayerData.money < RegistrationOf(type).Fee ? NoMoney : 0;
    }

    /// <summary>Registers with the doctor, and waits.</summary>
    public bool Register(int type)
    {
        if (WhyNotRegister(type) != 0) return false;
        var (fee, hours) = RegistrationOf(type);
        PayHospital(fee);
        PlayerData.HospitalTip = Math.Max(PlayerData.HospitalTip, Registered);
        ChangeDate(0, 0, 0, hours, 0);
        return true;
    }

    /// <summary>The hours that a cure takes. A friend can make them fewer.</summary>
    public int HoursOfCure(Sick sick, int way) => Math.Max(0, sick.costTime[way] + NpcBuffChangeHospitalTime());

    /// <summary>Has the role cured in one of the ways that the doctor offers. False if it can't pay.</summary>
    public bool Treat(int way)
    {
        if (Illness is not { } sick || PlayerData.money < sick.costMoney[way]) return false;
        var day = gameDate;
        PayHospital(sick.costMoney[way]);
        ChangeDate(0, 0, 0, HoursOfCure(sick, way), 0);
        GetWell();
        // The day that has ended was saved with somebody in it who had paid and was still ill.
        if (gameDate != day) SaveDay();
        return true;
    }

    void GetWell()
    {
        PlayerData.isSick = SickBlink = false;
        PlayerData.HospitalTip = Treated;
        RemoveRemindByType(SickRemind);
        if (PlayerData.myInsurance is { days: > 0 } insurance) insurance.triggerDialogue = true;
        changePlayerEvent();
        changeContinuedPressEvent();
    }

    void PayHospital(int price) => Pay(price, static (flow, cost) => flow.hospitalCost += cost);
}
