namespace LanternStreet.Core.Rules;

/// <summary>Where the role lives, and what the estate agent takes for it.</summary>
public sealed partial class DataManager
{
    const int ForRent = 1;
    const int HouseTicket = 8;
    const int TicketTask = 10;
    const int AgentLetter = 14;
    const int RentDue = 6; // days after which the home is lost

    /// <summary>Whether the role lives in a rented home whose rent is due.</summary>
    public bool OwesRent => PlayerData is { hasHome: false, rentHome: true, payRent: false, myHouse.id: not 0 };

    /// <summary>What the agent gives for the home that the role owns and leaves.</summary>
    public int TradeIn => PlayerData.hasHome ? (int)((GameData.AllHouses.Find(PlayerData.myHouse.id)?.price ?? 0) * .8f) : 0;

    /// <summary>What it takes to move into a home today: its price and the fee, less what the old home brings.</summary>
    public int PriceOf(House house) => house.price + house.servicePrice - (house.type == ForRent ? 0 : TradeIn);

    /// <summary>The next home that the role could buy: they follow each other, and the last is followed by none.</summary>
    public House? NextHome
    {
        get
        {
            var owned = PlayerData.hasHome ? PlayerData.myHouse.id : 0;
            return GameData.AllHouses.FirstOrDefault(house => house.type != ForRent && house.preID == owned);
        }
    }

    /// <summary>Whether the agent would let or sell a home to the role, money apart.</summary>
    public bool CanMoveTo(House house) =>
        PlayerData.myHouse.id != house.id && (house.type == ForRent ? !PlayerData.hasHome : house == NextHome);

    /// <summary>Rents a home and pays its first rent. False if the money is not enough.</summary>
    public bool dealRent(House house)
    {
        // On the first day the agent takes what there is: nobody sleeps in the street.
        var isFirstDay = PlayerData.gameStatus == FirstDayStep.FindRoom;
        var cost = isFirstDay ? Math.Min(PriceOf(house), PlayerData.money) : PriceOf(house);
        if (PlayerData.money < cost) return false;

        PlayerData.rentHome = true;
        PlayerData.payRent = true;
        MoveTo(house);
        PayForHome((int)cost);
        if (isFirstDay)
        {
            PlayerData.gameStatus = FirstDayStep.GoHome;
            if (GameData.AllLetters.Find(AgentLetter) is { } letter) PlayerData.getLetters.Add(letter with { });
        }
        ChangeDate(0, 0, 0, house.costTime, 0);
        return true;
    }

    /// <summary>Buys a home with money. False if it is not enough.</summary>
    public bool useMoney(House house)
    {
        var cost = PriceOf(house);
        if (PlayerData.money < cost) return false;
        PayForHome(cost);
        Own(house);
        return true;
    }

    /// <summary>Gets a home for a house ticket. False without one.</summary>
    public bool useTicket(House house)
    {
        if (getProp2NumById(HouseTicket) == 0) return false;
        minusProp2NumById(HouseTicket, 1);
        SyncMyWeekTaskById(TicketTask, 1);
        Own(house);
        return true;
    }

    /// <summary>Pays the rent that is due, or says why there is nothing to pay. True if it was paid.</summary>
    public bool PayRent()
    {
        var rent = GameData.AllHouses.Find(PlayerData.myHouse.id)?.price ?? 0;
        var refusal = PlayerData switch
        {
            { hasHome: true } => 15021,
            { rentHome: false } => 15022,
            { delayDay: > RentDue } => 15023,
            { payRent: true } => 15024,
            _ when PlayerData.money < rent => 15025,
            _ => 0,
        };
        if (refusal != 0)
        {
            shell.showTips(GetCommonContentById(refusal), 1);
            return false;
        }
        PlayerData.payRent = true;
        PlayerData.delayDay = 0;
        PayForHome(rent);
        shell.showTips($"{GetCommonContentById(15026)}\n{GetCommonContentById(15027)}{rent}", 1);
        return true;
    }

    void Own(House house)
    {
        PlayerData.rentHome = false;
        PlayerData.hasHome = true;
        RemoveRemindByType(GuidedRemind);
        MoveTo(house);
        setCreditValue(house.id switch { 2 => 15, 5 => 30, _ => 0 });
        ChangeDate(0, 0, 0, 1, 0);
    }

    void MoveTo(House house)
    {
        PlayerData.delayDay = 0;
        PlayerData.myHouse = new MyHouse { id = house.id };
    }

    void PayForHome(int cost) => Pay(cost, static (flow, amount) => flow.rent += amount);
}
