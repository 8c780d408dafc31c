namespace LanternStreet.Core.Rules;

// Attributes, health, pressure and energy.
public sealed partial class DataManager
{
    /// <summary>The energy of somebody who has slept well.</summary>
    public int MostEnergy => PlayerData.healthy + 20;

    /// <summary>Applies an effect to the player. Every value stays in its range.</summary>
    public void ChangePlayerPro(StatChange change) => ChangePlayerPro(
        change.Money,
        change.Health,
        change.Pressure,
        leader: change.Attributes.Leader,
        passion: change.Attributes.Passion,
        foresight: change.Attributes.Foresight,
        social: change.Attributes.Social,
        iq: change.Attributes.Iq,
        energy: change.Energy);

    /// <summary>Adds to everything the role is and has. Every value stays in its range.</summary>
    public void ChangePlayerPro(int money, int healthy, int press = 0, int leader = 0, int passion = 0, int foresight = 0,
        int social = 0, int iq = 0, int energy = 0)
    {
        PlayerData.iq += ControllData(PlayerData.iq, iq);
        PlayerData.leader += ControllData(PlayerData.leader, leader);
        PlayerData.press = ControllData_press(PlayerData.press, press);
        PlayerData.passion += ControllData(PlayerData.passion, passion);
        PlayerData.healthy += ControllData(PlayerData.healthy, healthy);
        PlayerData.foresight += ControllData(PlayerData.foresight, foresight);
        PlayerData.social += ControllData(PlayerData.social, social);
        ChangeEnergy(energy);
        PlayerData.healthy = Math.Min(PlayerData.healthy, 100);

        EarnOrSpend(money);
        CheckJobAward();
        changePlayerEvent();
    }

    /// <summary>The change that keeps a value at 0 or more.</summary>
    public int ControllData(int value, int change) => Math.Max(change, -value);

    /// <summary>The pressure after a change. Nobody relaxes more than the home allows.</summary>
    public int ControllData_press(int press, int change) => Math.Max(press + change, PressLower);

    // The street is no better a place to rest than the first home.
    int PressLower => GameData.AllHouses.Find(PlayerData.myHouse.id == 0 ? 1 : PlayerData.myHouse.id)?.pressLower ?? 0;

    void ChangeEnergy(int change)
    {
        var gettingTired = PlayerData.energy >= 30 && PlayerData.energy + change <= 29;
        if (gettingTired) PlayerData.healthy--;

        // Health is not yet capped here: what heals beyond 100 still gives energy.
        PlayerData.energy = Math.Min(PlayerData.energy + ControllData(PlayerData.energy, change), MostEnergy);
        if (PlayerData.energy <= 19) ResetEnergyRemind();
    }

    /// <summary>Adds talent points.</summary>
    public void changePlayerPoint(int p)
    {
        PlayerData.point += ControllData(PlayerData.point, p);
        changePlayerEvent();
    }

    /// <summary>Puts up to ten free points into an attribute.</summary>
    public void ChangePro(AttributeKind id)
    {
        var points = Math.Min(PlayerData.point, 10);
        if (points <= 0) return;
        PlayerData.point -= points;
        ChangePlayerPro(new StatChange(Attributes: Attributes.From(kind => kind == id ? points : 0)));
    }

    /// <summary>Takes all talent points back, for an exam that starts again.</summary>
    public void ReSetPlayerPoint()
    {
        PlayerData.point = 0;
        changePlayerEvent();
    }

    /// <summary>Living without a home weighs on the role.</summary>
    public void checkNoHomePress()
    {
        if (PlayerData.rentHome || PlayerData.hasHome) return;
        ChangePlayerPro(0, 0, press: 5);
        changeContinuedPressEvent();
    }

    /// <summary>Asks a tired role whether it wants its energy back for a diamond.</summary>
    public void EnergyLogic(string str) => shell.ShowTipsAddEvent(str, EnergyCostDiamond);

    /// <summary>Fills the energy for a diamond, or offers a way to one.</summary>
    public void EnergyCostDiamond()
    {
        if (PlayerData.Diamonds < 1)
        {
            shell.ShowTipsAddEvent(GetCommonContentById(14196), videoLogic);
            return;
        }
        changeDiamonds(-1);
        ChangePlayerPro(0, 0, energy: 9999);
        shell.hideTips();
    }

    /// <summary>Shows a rewarded video that pays ten diamonds.</summary>
    public void videoLogic()
    {
        shell.hideTips();
        shell.LoadRewardAd("AD_Diamond10", 17, () => changeDiamonds(10));
    }
}
