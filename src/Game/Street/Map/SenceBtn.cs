using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Street.Map;

/// <summary>
/// Takes the player to a building: pays the fare, then enters, offers to wait, or shows why the door stays closed.
/// </summary>
/// <param name="game">The stage.</param>
/// <param name="placeId">The building.</param>
/// <param name="sayAtDoor">Shows the message of a locked building.</param>
public sealed class SenceBtn(GameStage game, int placeId, Action<string> sayAtDoor)
{
    const double RefusalSeconds = 3;

    readonly Sence place = game.GameData.AllSences.Find(placeId)!;

    DataManager Life => game.DataManager;
    PlayerData Player => game.PlayerData;

    /// <summary>Pays for the ride and tries to enter.</summary>
    public void ShowFunction()
    {
        if (game.Events.StartIfDue(resume: ShowFunction)) return;
        if (EntryRules.TellsBeforeRide(placeId) && Life.Entry.RefusalOf(placeId, game.Text) is { } reason)
        {
            game.GlobalTip.showTips(reason, RefusalSeconds);
            return;
        }
        HandlePayment(Life.Trips.TryRide());
    }

    /// <summary>Tries to enter the building, without a ride.</summary>
    public void FunctionLogic()
    {
        if (Life.BuildingLocks.RefusalOf(placeId) is { } lockedTextId) sayAtDoor(game.Text(lockedTextId));
        else if (!OpeningHours.IsOpen(place, Player)) OfferToWait();
        else if (Life.Entry.RefusalOf(placeId, id => game.Text(id)) is { } reason)
            game.GlobalTip.showTips(reason, RefusalSeconds);
        else if (Life.Entry.IsTooTiredFor(placeId)) Life.EnergyLogic(game.Text(Txt.TooTiredForCompany));
        else game.Doors.Enter(placeId);
    }

    /// <summary>Pays for the ride with a diamond and tries to enter.</summary>
    void CheckDiamond() => HandlePayment(Life.Trips.TryRideForDiamond());

    void HandlePayment(TripPayment payment)
    {
        switch (payment)
        {
            case TripPayment.Paid:
                FunctionLogic();
                break;
            case TripPayment.TooTired:
                Life.EnergyLogic(game.Text(SharedTxt.TooTired));
                break;
            case TripPayment.NoCoins:
                game.GlobalTip.ShowTipsAddEvent(game.Text(Txt.RideForDiamond), CheckDiamond);
                break;
            case TripPayment.NoDiamonds:
                game.GlobalTip.OfferDiamondClip();
                break;
        }
    }

    void OfferToWait()
    {
        var name = game.GameData.Pick(place.name, place.name_cht, place.name_eng);
        var hours = OpeningHoursText.Format(game, place);
        var minutes = OpeningHours.GetWaitTime(place, Player);
        if (minutes > TripRules.MaxWaitMinutes) game.GlobalTip.ShowBuildingTip2(name, hours, game.Text(Txt.NotOpenYet));
        else if (!Life.Trips.HasEnergyToWait(minutes)) Life.EnergyLogic(game.Text(SharedTxt.TooTired));
        else game.GlobalTip.ShowBuildingTip(name, hours, FormatWaitOffer(minutes), () => Wait(minutes));
    }

    string FormatWaitOffer(int minutes)
    {
        var duration = (minutes / 60, minutes % 60) switch
        {
            (0, _) => string.Format(game.Text(StreetTxt.Minutes), minutes),
            (var hours, 0) => DurationText.Hours(game, hours),
            var (hours, rest) => string.Format(game.Text(Txt.HoursAndMinutes), hours, rest),
        };
        var energy = TripRules.EnergyToWait(minutes);
        return string.Format(game.Text(energy > 0 ? Txt.WaitForEnergy : Txt.WaitForFree), duration, energy);
    }

    /// <summary>Applies the wait to the life, then plays its animation.</summary>
    void Wait(int minutes)
    {
        var startMinute = Player.hour * 60 + Player.minute;
        Life.Trips.WaitAtDoor(minutes);
        new DoorWaitPanel(game, place, startMinute, minutes) { DoorOpened = FunctionLogic }.Open(game);
    }

    public static class Txt
    {
        public const int NotOpenYet = 11157;
        public const int WaitForEnergy = 11158;
        public const int WaitForFree = 11159;
        public const int TooTiredForCompany = 15277;
        public const int RideForDiamond = 15366;
        public const int HoursAndMinutes = 725024;
    }
}
