using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Street.Map;

/// <summary>Leads the player to a building from any scene.</summary>
public static class MapNavigation
{
    /// <summary>
    /// Visits a building, and waits at its door if it opens soon. The player first leaves the building or the scene that is open,
    /// unless the way would be in vain.
    /// </summary>
    /// <param name="game">The stage.</param>
    /// <param name="placeId">The building, or a place inside with its own hours.</param>
    /// <param name="toWork">Leads to the player's job if it is there, also after the shift. Every other errand needs the customers' panel.</param>
    public static void GoTo(GameStage game, int placeId, bool toWork = false)
    {
        // Whoever goes for something in particular is asked only about a visit that would close the company. Due events come first, because they
        // can take the money that it needs.
        var isCompany = placeId is PlaceId.GameCompany or PlaceId.OnlineShop;
        var canVisitCompany = isCompany && game.DataManager.Trips.WouldGetIn(placeId) && !game.DataManager.Sleep.IsTooLateToGoOut;
        if (!canVisitCompany) Go();
        else if (!game.Events.StartIfDue(resume: () => GoTo(game, placeId, toWork))) VisitInVain.AskBefore(game, placeId, Go);

        void Go() => SetOutFor(game, placeId, toWork);
    }

    static void SetOutFor(GameStage game, int placeId, bool toWork)
    {
        var trips = game.DataManager.Trips;
        if (PlaceId.BuildingOf(placeId) is var building && building != placeId)
            new SenceBtn(game, placeId, _ => { }) { HasAgreedToWait = true }.CheckBeforeGoingOut(() => GoTo(game, building));
        else if (game.DataManager.senceNow.id == PlaceId.Street) GoFromStreet(game, placeId, toWork);
        else if (game.DataManager.Sleep.IsTooLateToGoOut) SetOut();
        else new SenceBtn(game, placeId, _ => { }) { HasAgreedToWait = true }.CheckBeforeGoingOut(SetOut);

        void SetOut()
        {
            if (MapScene.GoOut(game, resume: SetOut)) trips.SetDestination(placeId, asCustomer: !toWork);
        }
    }

    /// <summary>Asks a player in the street whether to go home.</summary>
    public static ConfirmDialog OfferWayHome(GameStage game, string question)
    {
        var chips = CostOf(game, PlaceId.Home) == default ? null : TripCostChips.Create(game, PlaceId.Home).AlignSelf(Alignment.Center);
        return game.GlobalTip.ShowOffer(question, chips, GoHome, SharedTxt.GoHome);

        void GoHome() => new SenceBtn(game, PlaceId.Home, _ => { }).ShowFunction();
    }

    /// <summary>What <see cref="GoTo"/> will charge. Every button that calls it shows this.</summary>
    public static TripCost CostOf(GameStage game, int placeId) =>
        OpenVenue(game)?.Sence.id == PlaceId.BuildingOf(placeId) ? default : game.DataManager.Trips.CostOfHeadingFor(placeId);

    /// <summary>The hours of a building while the way there would be in vain, for <see cref="Button.RefusalText"/>. Otherwise empty.</summary>
    public static string HoursIfClosed(GameStage game, int placeId) => game.DataManager.Trips.WouldGetIn(placeId)
        ? ""
        : OpeningHoursText.Format(game, game.GameData.AllSences.Find(placeId)!);

    /// <summary>The part of today's pay that the same way costs.</summary>
    public static PayLoss PayLostOnWayTo(GameStage game, int placeId) => game.DataManager.Work.PayLostOnTrip(placeId, CostOf(game, placeId));

    static VenuePanel? OpenVenue(GameStage game) => game.Popups.Subtree().OfType<VenuePanel>().LastOrDefault();

    /// <summary>Leaves the open building, unless it is the destination or does not let the player go yet.</summary>
    static void GoFromStreet(GameStage game, int placeId, bool toWork)
    {
        while (OpenVenue(game) is { } venue)
        {
            var isThere = venue.Sence.id == placeId;
            if (isThere && venue.IsForStaff == toWork) return;
            venue.Close();
            if (venue.OnStage) return;
            if (!isThere || !OpeningHours.IsOpen(venue.Sence, game.PlayerData)) continue;
            game.Doors.Enter(placeId, asCustomer: !toWork);
            return;
        }
        game.DataManager.Trips.SetDestination(placeId, asCustomer: !toWork);
    }
}
