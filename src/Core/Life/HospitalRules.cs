namespace LanternStreet.Core.Life;

/// <summary>Falling ill, registering with the doctor and being treated. An illness ends only with a treatment.</summary>
public sealed class HospitalRules(DataManager life)
{
    // The two types of registration.
    public const int Queue = 0;
    public const int SkipQueue = 1;

    // Values of PlayerData.HospitalTip.
    const int NeverRegistered = 0;
    const int Registered = 1;
    const int Treated = 2;

    PlayerData Player => life.PlayerData;

    /// <summary>The player's current illness, or null.</summary>
    public Sick? Illness => Player.isSick ? Player.sick : null;

    /// <summary>Whether the player is ill and has never registered before.</summary>
    public bool NeedsGuideToRegister => Illness != null && Player.HospitalTip == NeverRegistered;

    /// <summary>Whether the player has registered and has never been treated.</summary>
    public bool NeedsGuideToCure => IsRegistered && Player.HospitalTip == Registered;

    /// <summary>Whether the player has paid to see the doctor. It lasts until the cure, or until the player gives up.</summary>
    public bool IsRegistered => Illness != null && Player.isRegisteredAtHospital;

    /// <summary>The fee and the waiting time of a type of registration.</summary>
    public static (int Fee, int Hours) RegistrationOf(int type) => type == SkipQueue ? (Fee: 80, Hours: 1) : (Fee: 20, Hours: 3);

    public string GetSickName(Sick sick) => life.GameData.Pick(sick.name, sick.name_cht, sick.name_eng);

    /// <summary>
    /// The energy that the illness takes in this time, whenever the clock passes an hour. It takes none if that would use all of
    /// it up.
    /// </summary>
    public int EnergyDrainIn(int hours, int minutes = 0)
    {
        var drain = (hours + (Player.minute + minutes) / 60) * (Illness?.energyByHour ?? 0);
        return drain < Player.energy ? drain : 0;
    }

    /// <summary>Why the player cannot register, or null.</summary>
    public Refusal? RefusalOfRegistration(int type)
    {
        if (Illness is null) return Refusal.Of(Txt.NotIll);
        if (IsRegistered) return Refusal.Of(Txt.ChooseCure);
        return Player.money < RegistrationOf(type).Fee ? Refusal.NoMoney : null;
    }

    /// <summary>Pays the fee and waits for the doctor. Returns false if it is refused.</summary>
    public bool Register(int type)
    {
        if (RefusalOfRegistration(type) != null) return false;
        var (fee, hours) = RegistrationOf(type);
        life.SaveAfter(() =>
        {
            life.Pay(fee, Booking.Hospital);
            Player.isRegisteredAtHospital = true;
            Player.HospitalTip = Math.Max(Player.HospitalTip, Registered);
            life.ChangeDate(0, 0, 0, hours, 0);
        });
        return true;
    }

    /// <summary>Leaves the doctor without a cure. The fee is lost.</summary>
    public void GiveUp() => Player.isRegisteredAtHospital = false;

    /// <summary>The hours that a cure, counted from 0, takes. A friend's buff can shorten it.</summary>
    public int HoursOfCure(Sick sick, int cure) => Math.Max(0, sick.costTime[cure] + life.NpcBuffChangeHospitalTime());

    /// <summary>Ends the illness with one of its cures. Returns false if the player has not registered or cannot pay.</summary>
    public bool Treat(int cure)
    {
        if (!IsRegistered || Illness is not { } sick || Player.money < sick.costMoney[cure]) return false;
        life.SaveAfter(() =>
        {
            // Before the clock moves, because the insurance can end at midnight.
            if (Player.myInsurance is { days: > 0 } insurance) insurance.triggerDialogue = true;
            life.Pay(sick.costMoney[cure], Booking.Hospital);
            life.ChangeDate(0, 0, 0, HoursOfCure(sick, cure), 0);
            EndIllness();
        });
        return true;
    }

    /// <summary>Takes the energy that the illness costs in these hours.</summary>
    internal void changeEnergyBySick(int hours)
    {
        if (Illness != null && Player.energy > 0) life.ChangePlayerPro(0, 0, energy: -EnergyDrainIn(hours));
    }

    /// <summary>What the illness changes each night.</summary>
    internal StatChange NightlyEffect => new(Health: Illness?.healthyByDay ?? 0, Pressure: Illness?.pressByDay ?? 0);

    /// <summary>Daily: applies the effects of the illness. A player without one may fall ill.</summary>
    internal void PassNight()
    {
        if (Illness != null) life.ChangePlayerPro(NightlyEffect);
        else if (DrawIllness() is { } newIllness) FallIll(newIllness);
    }

    /// <summary>Daily: counts down the days of the insurance, and ends it after the last. A claim waits until the insurer has come.</summary>
    internal void CountDownInsurance()
    {
        if (Player.myInsurance is not { } insurance) return;
        if (insurance.days >= 1) insurance.days--;
        else if (!insurance.triggerDialogue) Player.myInsurance = new Insurance();
    }

    /// <summary>Returns an illness with a chance of 3 divided by the player's health, otherwise null.</summary>
    Sick? DrawIllness()
    {
        var illnesses = life.GameData.AllSicks;
        return life.Random.Next(Math.Max(Player.healthy, 1)) switch
        {
            0 => illnesses.FirstOrDefault(),
            1 => DrawFrom(illnesses.Where(illness => !illness.isSerious)),
            2 => DrawFrom(illnesses.Where(illness => illness.isSerious)),
            _ => null,
        };

        Sick? DrawFrom(IEnumerable<Sick> group) => group.ElementAtOrDefault(life.Random.Next(group.Count()));
    }

    void FallIll(Sick illness)
    {
        Player.sick = illness;
        Player.isSick = true;
        life.SickBlink = true;
        life.ChangePlayerPro(0, illness.healthyByDay);
        life.ResetSickRemind();
    }

    void EndIllness()
    {
        Player.isSick = false;
        Player.isRegisteredAtHospital = false;
        life.SickBlink = false;
        Player.HospitalTip = Treated;
        life.RemoveRemindByType(RemindType.Illness);
        life.RaisePlayerChanged();
    }

    public static class Txt
    {
        public const int NotIll = 15039;
        public const int ChooseCure = 69308;
    }
}
