using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Street.Map;

/// <summary>
/// The way to a building of the street: what the trip costs, whether its door opens, and who has to wait or is sent away.
/// </summary>
/// <param name="game">The life that goes there.</param>
/// <param name="senceId">The building.</param>
/// <param name="sayAtDoor">Tells what is heard through a door that stays closed.</param>
public sealed class SenceBtn(GameStage game, int senceId, Action<string> sayAtDoor)
{
    const int Home = 1;
    const int OnlineShop = 20;
    const int GameCompany = 21;
    const int LongestWait = 3 * 60;
    const int WorkEnergy = 60;
    const int MostDelay = 6;
    const int TooTired = 15297;
    const int NobodyIn = 68100;
    const double ReadingTime = 3;

    readonly Sence sence = game.GameData.AllSences.Find(senceId)!;

    /// <summary>Whoever comes here to work waits for the doors without being asked.</summary>
    public bool Waits { get; init; }

    DataManager Life => game.DataManager;
    PlayerData PlayerData => game.PlayerData;

    // On the first day whoever is new is shown around: it costs nothing, and no time passes.
    bool IsFirstDay => PlayerData.gameStatus != 0;

    bool IsCompany => senceId is OnlineShop or GameCompany;

    /// <summary>Goes there.</summary>
    public void ShowFunction()
    {
        // Nobody pays for the way to a door behind which nobody is in yet.
        if (IsFirstDay || !game.Doors.CanEnter(senceId)) FunctionLogic();
        else if (PlayerData.energy <= TripRules.RideEnergy) Life.EnergyLogic(game.Text(TooTired));
        else if (PlayerData.money < TripRules.RidePrice) game.GlobalTip.ShowTipsAddEvent(game.Text(15366), CheckDiamond);
        else
        {
            Life.Trips.Ride();
            FunctionLogic();
        }
    }

    /// <summary>Goes there for a diamond.</summary>
    void CheckDiamond()
    {
        if (PlayerData.Diamonds <= 0)
        {
            game.GlobalTip.ShowTipsAddEvent(game.Text(14196), Life.videoLogic);
            return;
        }
        Life.Trips.RideForDiamond();
        FunctionLogic();
    }

    /// <summary>Stands at the door, and enters if it opens.</summary>
    public void FunctionLogic()
    {
        if (Padlock.IsLocked(senceId, PlayerData)) sayAtDoor(game.Text(Padlock.Of(senceId)!.Refusal));
        else if (!OpeningHours.IsOpen(sence, PlayerData)) OfferToWait();
        else if (Objection() is { } objection) Refuse(objection);
        else if (IsCompany && PlayerData.energy < WorkEnergy) Life.EnergyLogic(game.Text(15277));
        else if (!game.Doors.Enter(senceId)) sayAtDoor(game.Text(NobodyIn + senceId));
    }

    void Refuse(string reason) => game.GlobalTip.showTips(reason, ReadingTime);

    /// <summary>Why an open door stays closed for this role, or nothing.</summary>
    string? Objection() => senceId switch
    {
        Home => HomeObjection(),
        OnlineShop or GameCompany => CompanyObjection(),
        _ => null,
    };

    string? HomeObjection()
    {
        if (PlayerData.hasHome) return null;
        if (!PlayerData.rentHome) return game.Text(11190);
        return !PlayerData.payRent && PlayerData.delayDay > MostDelay ? game.Text(15129) : null;
    }

    string? CompanyObjection()
    {
        if (PlayerData.isSick) return game.Text(15251);
        if (PlayerData.week >= 6) return game.Text(15252);
        if (senceId == OnlineShop && PlayerData.myCompanyType != 1) return Life.GetGameCommonById(50030);
        if (senceId == GameCompany && PlayerData.myCompanyType != 2) return Life.GetGameCommonById(50041);
        return senceId == OnlineShop && !Life.BusinessCompanyMode ? game.Text(15067) : null;
    }

    void OfferToWait()
    {
        var name = game.GameData.Pick(sence.name, sence.name_cht, sence.name_eng);
        var hours = OpeningHoursText.Format(game, sence);
        var minutes = OpeningHours.GetWaitTime(sence, PlayerData);
        if (minutes > LongestWait) game.GlobalTip.ShowBuildingTip2(name, hours, game.Text(11157));
        else if (TripRules.WaitEnergyPerHour * (minutes / 60) >= PlayerData.energy) Life.EnergyLogic(game.Text(TooTired));
        else if (Waits) Wait(minutes);
        else game.GlobalTip.ShowBuildingTip(name, hours, Offer(minutes), () => Wait(minutes));
    }

    string Offer(int minutes)
    {
        var time = $"{minutes / 60}{game.Text(82017)}{minutes % 60}";
        return $"{game.Text(11157)}\n<color=#cf5520>{game.Text(11158)}{time}{game.Text(11159)}</color>";
    }

    /// <summary>Waits at the door. The time has passed before it is shown.</summary>
    void Wait(int minutes)
    {
        var begin = PlayerData.hour * 60 + PlayerData.minute;
        Life.Trips.WaitAtDoor(minutes);
        new DoorWaitPanel(game, sence, begin, minutes, TripRules.WaitEnergyPerHour * (minutes / 60)) { Opens = FunctionLogic }.Open(game);
    }
}
