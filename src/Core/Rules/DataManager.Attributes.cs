namespace LanternStreet.Core.Rules;

// Attributes, talent points, health, pressure and energy.
public sealed partial class DataManager
{
    /// <summary>The most talent points that one call of <see cref="ChangePro"/> spends.</summary>
    const int MaxPointsPerSpend = 10;

    public const int MaxHealth = 100;
    public const int MaxEnergyAboveHealth = 20;
    public const int PressureWithoutHome = 5;

    /// <summary>Falling below this energy costs one point of health.</summary>
    public const int TiredBelowEnergy = 30;

    /// <summary>The health that it costs when the energy falls below <see cref="TiredBelowEnergy"/>.</summary>
    public const int HealthLostByTiring = 1;

    const double HealthTipSeconds = 3;

    /// <summary>Below this energy the player gets a reminder.</summary>
    const int RemindBelowEnergy = 20;

    const int RefillPriceInDiamonds = 1;

    /// <summary>More than any maximum, so that a refill always fills the energy.</summary>
    const int RefillEnergy = 9999;

    /// <summary>What a sponsor's clip pays.</summary>
    public const int DiamondsForClip = 10;

    /// <summary>The player's health, pressure and energy.</summary>
    public Vitals Vitals => new(PlayerData.healthy, PlayerData.press, PlayerData.energy);

    /// <summary>The maximum energy. It depends on the health.</summary>
    public int MaxEnergy => Vitals.MaxEnergy;

    /// <summary>The talent points that the next call of <see cref="ChangePro"/> spends.</summary>
    public int PointsOfNextSpend => Math.Min(PlayerData.point, MaxPointsPerSpend);

    /// <summary>The lowest pressure that the home allows. Without a home, that of the cheapest room applies.</summary>
    public int MinPressure
    {
        get
        {
            var houseId = PlayerData.myHouse.id == 0 ? HouseId.BoxRoom : PlayerData.myHouse.id;
            return GameData.AllHouses.Find(houseId)?.pressLower ?? 0;
        }
    }

    /// <summary>Whether anything can lower the pressure.</summary>
    public bool CanRelax => PlayerData.press > MinPressure;

    /// <summary>What an offered effect would change now. A gain ends at the highest health or energy, or at the lowest pressure.</summary>
    public StatChange WithinLimits(StatChange offer)
    {
        var wanted = new StatChange(
            Health: Math.Max(offer.Health, 0), Pressure: Math.Min(offer.Pressure, 0), Energy: Math.Max(offer.Energy, 0));
        var gain = VitalsAfter(Vitals, wanted).ChangeSince(Vitals);
        return offer with
        {
            Health = gain.Health + Math.Min(offer.Health, 0),
            Pressure = gain.Pressure + Math.Max(offer.Pressure, 0),
            Energy = gain.Energy + Math.Min(offer.Energy, 0),
        };
    }

    /// <summary>Applies an effect to the player. Every value stays in its range. Returns what really changed.</summary>
    public StatChange ChangePlayerPro(StatChange change)
    {
        var player = PlayerData;
        var before = (player.money, player.healthy, player.press, player.Attributes, player.energy);
        ChangePlayerPro(
            change.Money,
            change.Health,
            change.Pressure,
            leader: change.Attributes.Leader,
            passion: change.Attributes.Passion,
            foresight: change.Attributes.Foresight,
            social: change.Attributes.Social,
            iq: change.Attributes.Iq,
            energy: change.Energy);
        return new StatChange(
            Money: (int)(player.money - before.money),
            Health: player.healthy - before.healthy,
            Pressure: player.press - before.press,
            Attributes: Attributes.From(kind => player.Attributes[kind] - before.Attributes[kind]),
            Energy: player.energy - before.energy);
    }

    /// <summary>Adds to the player's cash, health, pressure, attributes and energy. Every value stays in its range.</summary>
    public void ChangePlayerPro(int money, int healthy, int press = 0, int leader = 0, int passion = 0, int foresight = 0,
        int social = 0, int iq = 0, int energy = 0)
    {
        PlayerData.iq += ControllData(PlayerData.iq, iq);
        PlayerData.leader += ControllData(PlayerData.leader, leader);
        PlayerData.passion += ControllData(PlayerData.passion, passion);
        PlayerData.foresight += ControllData(PlayerData.foresight, foresight);
        PlayerData.social += ControllData(PlayerData.social, social);
        ChangeVitals(new StatChange(Health: healthy, Pressure: press, Energy: energy));
        ChangeCash(money);
        CheckJobAward();
        changePlayerEvent();
    }

    /// <summary>
    /// Brings health, pressure and energy into their limits, which a new home or an illness may have moved, and reminds a tired player.
    /// </summary>
    public void RefreshVitals() => ChangePlayerPro(default(StatChange));

    /// <summary>Limits a change so that the value stays at 0 or more. Returns the change, not the new value.</summary>
    public int ControllData(int value, int change) => Math.Max(change, -value);

    /// <summary>Returns the pressure after a change, but not less than the home allows.</summary>
    public int ControllData_press(int press, int change) => Math.Max(press + change, MinPressure);

    /// <summary>Adds talent points, or removes them down to 0.</summary>
    public void changePlayerPoint(int change)
    {
        PlayerData.point += ControllData(PlayerData.point, change);
        PlayerData.newPoints = Math.Clamp(PlayerData.newPoints + change, 0, PlayerData.point);
        changePlayerEvent();
    }

    /// <summary>Records that the player has opened the attributes, so that no badge asks for it until there are new points.</summary>
    public void SeePoints() => PlayerData.newPoints = 0;

    /// <summary>Spends up to <see cref="MaxPointsPerSpend"/> talent points on an attribute.</summary>
    public void ChangePro(AttributeKind attribute) => SpendPoints(attribute, PointsOfNextSpend);

    /// <summary>Spends talent points on an attribute. Does nothing if the player has fewer.</summary>
    public void SpendPoints(AttributeKind attribute, int points)
    {
        if (points <= 0 || points > PlayerData.point) return;
        PlayerData.point -= points;
        ChangePlayerPro(new StatChange(Attributes: Attributes.From(kind => kind == attribute ? points : 0)));
    }

    /// <summary>Spends all talent points, the same number on each attribute. What is left over goes to the first ones.</summary>
    public void SpendPointsEvenly()
    {
        var (share, rest) = Math.DivRem(PlayerData.point, Attributes.Kinds.Count);
        if (PlayerData.point <= 0) return;
        PlayerData.point = 0;
        ChangePlayerPro(new StatChange(Attributes: Attributes.From(kind => share + (kind - Attributes.Kinds[0] < rest ? 1 : 0))));
    }

    /// <summary>Sets the talent points to 0, for an exam that starts again.</summary>
    public void ReSetPlayerPoint()
    {
        PlayerData.point = 0;
        changePlayerEvent();
    }

    /// <summary>What a day without a home changes. Nothing for the owner of a company.</summary>
    internal StatChange EffectOfNoHome =>
        PlayerData is { rentHome: false, hasHome: false, myCompanyType: CompanyType.None }
            ? new StatChange(Pressure: PressureWithoutHome)
            : default;

    /// <summary>Daily: adds pressure if the player neither rents nor owns a home.</summary>
    public void checkNoHomePress() => ChangePlayerPro(EffectOfNoHome);

    /// <summary>
    /// Asks whether to refill the energy for a diamond, and does so on a yes. Poor health can make the player too tired even at the maximum
    /// energy. Nobody is sold a refill then.
    /// </summary>
    /// <param name="question">The question.</param>
    /// <param name="refilled">Takes up what the player was too tired for.</param>
    /// <param name="energyNeeded">The energy that this takes, if it can be more than the maximum.</param>
    public void EnergyLogic(string question, Action? refilled = null, int energyNeeded = 0)
    {
        var wouldHelp = PlayerData.energy < MaxEnergy && energyNeeded <= MaxEnergy;
        if (wouldHelp) shell.OfferEnergyRefill(question, RefillPriceInDiamonds, () => EnergyCostDiamond(refilled));
        else shell.showTips(GetCommonContentById(Txt.TooWeak), HealthTipSeconds);
    }

    /// <summary>Refills the energy for a diamond. Offers a sponsor's clip instead if the player has none.</summary>
    void EnergyCostDiamond(Action? refilled)
    {
        if (PlayerData.Diamonds < RefillPriceInDiamonds)
        {
            shell.OfferDiamondClip(videoLogic);
            return;
        }
        changeDiamonds(-RefillPriceInDiamonds);
        ChangePlayerPro(0, 0, energy: RefillEnergy);
        shell.hideTips();
        refilled?.Invoke();
    }

    /// <summary>Closes the open question and shows a sponsor's clip that pays diamonds.</summary>
    public void videoLogic()
    {
        shell.hideTips();
        shell.LoadRewardAd(ClipReward.Diamonds, () => changeDiamonds(DiamondsForClip));
    }

    /// <summary>Returns the values after a change of health, pressure and energy. Every value stays in its range.</summary>
    internal Vitals VitalsAfter(Vitals vitals, StatChange change)
    {
        var health = vitals.Health + ControllData(vitals.Health, change.Health);
        if (vitals.BecomesTired(change.Energy)) health -= HealthLostByTiring;
        var energy = vitals.Energy + ControllData(vitals.Energy, change.Energy);

        // Health is capped last, so healing above the maximum still raises the limit of this energy change.
        return new Vitals(
            Math.Min(health, MaxHealth),
            ControllData_press(vitals.Pressure, change.Pressure),
            Math.Min(energy, health + MaxEnergyAboveHealth));
    }

    void ChangeVitals(StatChange change)
    {
        var before = Vitals;
        (PlayerData.healthy, PlayerData.press, PlayerData.energy) = VitalsAfter(before, change);
        if (before.BecomesTired(change.Energy))
            shell.showTips(string.Format(GetCommonContentById(Txt.TirednessCostsHealth), TiredBelowEnergy), HealthTipSeconds);
        if (PlayerData.energy < RemindBelowEnergy) ResetEnergyRemind();
    }

    static partial class Txt
    {
        public const int TirednessCostsHealth = 729201;
        public const int TooWeak = 729210;
    }
}
