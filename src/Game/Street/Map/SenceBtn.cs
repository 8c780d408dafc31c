using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Street.Map;

/// <summary>
/// Takes the player to a building: pays the fare, waits at the door if necessary, and enters. A player who would not get in
/// is told so before the ride, and pays nothing.
/// </summary>
/// <param name="game">The stage.</param>
/// <param name="placeId">The building.</param>
/// <param name="sayAtDoor">Shows the message of a locked building.</param>
public sealed class SenceBtn(GameStage game, int placeId, Action<string> sayAtDoor)
{
    const double RefusalSeconds = 3;
    const int MaxOpenDoors = 6;

    readonly Sence place = game.GameData.AllSences.Find(placeId)!;

    DataManager Life => game.DataManager;
    PlayerData Player => game.PlayerData;

    int WaitMinutes => OpeningHours.GetWaitTime(place, Player, Life.Trips.CostOfRide.Minutes);

    string Name => BuildingInfo.NameOf(game, place);

    string Hours => OpeningHoursText.Format(game, place);

    /// <summary>
    /// Whether the question whether to wait at the door also says why the visit is probably in vain, so that there is no second one. That
    /// about a company can offer money, too.
    /// </summary>
    bool AsksOnlyToWait => WaitMinutes > 0 && placeId is not (PlaceId.GameCompany or PlaceId.OnlineShop);

    bool NeedsNeighboursBed => placeId == PlaceId.Home && Life.Sleep.NeedsBed;

    /// <summary>Whether the player has already agreed to wait at the door, because the button has named the cost.</summary>
    public bool HasAgreedToWait { get; init; }

    /// <summary>Whether a player who works there enters as a customer. If null, they do unless they have a shift today.</summary>
    public bool? EntersAsCustomer { get; init; }

    /// <summary>Goes to the building, unless the player would not get in or a story comes first.</summary>
    public void ShowFunction()
    {
        if (ShowIfRefused() || game.Events.StartIfDue(resume: ShowFunction)) return;
        if (NeedsNeighboursBed) OfferBed();
        else AskIfInVain();
    }

    /// <summary>Says why the player would not get in. Nobody plays a whole story on the way to a closed door.</summary>
    bool ShowIfRefused()
    {
        if (Life.BuildingLocks.RefusalOf(placeId) is { } locked)
        {
            sayAtDoor(game.Text(locked));
            return true;
        }
        if (NeedsNeighboursBed) return false;
        if (game.GlobalTip.ShowIfRefused(Life.Entry.RefusalOf(placeId), RefusalSeconds)) return true;
        if (WaitMinutes <= TripRules.MaxWaitMinutes) return false;
        SayClosed();
        return true;
    }

    /// <summary>Asks before a ride that is probably in vain, unless the player has chosen to go for something in particular.</summary>
    void AskIfInVain()
    {
        if (HasAgreedToWait || AsksOnlyToWait) SetOut();
        else VisitInVain.AskBefore(game, placeId, SetOut);
    }

    /// <summary>Lets a player who is not in the street yet go out, unless the building will be closed for long.</summary>
    /// <param name="goOut">Called if the player can set out.</param>
    public void CheckBeforeGoingOut(Action goOut)
    {
        if (WaitMinutes is > 0 and var minutes) OfferToWait(minutes, retry: () => CheckBeforeGoingOut(goOut), goOut);
        else goOut();
    }

    void SetOut()
    {
        var minutes = WaitMinutes;

        var energyForDay = Life.Entry.EnergyForDayAt(placeId);
        if (Life.Entry.IsTooTiredFor(placeId))
            Life.EnergyLogic(string.Format(game.Text(Txt.TooTiredForCompany), energyForDay), SetOut, energyForDay);
        else if (minutes > 0)
            OfferToWait(minutes, retry: SetOut, () => HandlePayment(Life.Trips.TryRide(), () => Wait(minutes)));
        else HandlePayment(Life.Trips.TryRide(), FunctionLogic);
    }

    void OfferBed()
    {
        var effects = new Flow(Gap.Tight).WithChildren(
        [
            .. EffectCaption.OfResult(game, Life.Sleep.ChangeAtNeighbours).Select(effect => effect.ToChip()),
            .. DurationText.MidnightChips(game, Life.Sleep.HoursToMorning),
        ]);
        var details = new Column(Gap.Tight) { effects, Life.Sleep.Forecast().WillOverspend ? OverspendingWarning.CreateLabel(game) : null };
        game.GlobalTip.ShowOffer(
            game.Text(Txt.NeighboursBed),
            details,
            () => game.DarkPanel.showDarkPanelNoTip(game.Text(Txt.NightAtNeighbours), BlackOutKind.GoHome));
    }

    void FunctionLogic() => game.Doors.Enter(placeId, EntersAsCustomer);

    /// <param name="payment">What came of paying for the ride.</param>
    /// <param name="arrive">Called after the ride.</param>
    void HandlePayment(TripPayment payment, Action arrive)
    {
        switch (payment)
        {
            case TripPayment.Paid:
                arrive();
                break;
            case TripPayment.TooTired:
                Life.EnergyLogic(game.Text(SharedTxt.TooTired), SetOut);
                break;
            case TripPayment.NoCoins:
                game.GlobalTip.ShowTipsAddEvent(game.Text(Txt.RideForDiamond), CheckDiamond);
                break;
            case TripPayment.NoDiamonds:
                game.GlobalTip.OfferDiamondClip();
                break;
        }

        void CheckDiamond() => HandlePayment(Life.Trips.TryRideForDiamond(), arrive);
    }

    /// <summary>Says that the building will be closed, and offers to go there and wait if it opens soon.</summary>
    /// <param name="minutes">The length of the wait.</param>
    /// <param name="retry">Called after a player who was too tired has refilled the energy.</param>
    /// <param name="accept">Called if the player agrees to wait.</param>
    void OfferToWait(int minutes, Action retry, Action accept)
    {
        if (minutes > TripRules.MaxWaitMinutes) SayClosed();
        else if (!Life.Trips.HasEnergyToRideAndWait(minutes)) Life.EnergyLogic(game.Text(SharedTxt.TooTired), retry);
        else if (HasAgreedToWait) accept();
        else
        {
            var question = WithOpenDoors(string.Format(game.Text(Txt.GoAndWait), place.OpeningTime));
            if (AsksOnlyToWait && VisitInVain.ReasonFor(game, placeId) is { } reason) question = $"{reason}\n{question}";
            var cost = TripCostChips.Create(game, placeId);
            game.GlobalTip.ShowBuildingTip(Name, Hours, question, cost, accept);
        }
    }

    void SayClosed()
    {
        var refusal = OpeningHours.IsOpen(place, Player) ? Txt.ClosesBeforeArrival : Txt.NotOpenYet;
        game.GlobalTip.ShowBuildingTip2(Name, Hours, WithOpenDoors(game.Text(refusal)));
    }

    /// <summary>Adds which other doors are open, so that nobody has to wait for lack of an idea.</summary>
    string WithOpenDoors(string text) =>
        DayPlanText.OpenDoors(game, MaxOpenDoors) is { } openDoors ? $"{text}\n{openDoors}" : text;

    /// <summary>Applies the wait to the life, then plays its animation. A wait that costs no energy has none.</summary>
    void Wait(int minutes)
    {
        var startMinute = Player.hour * 60 + Player.minute;
        Life.Trips.WaitAtDoor(minutes);
        if (TripRules.PaidHoursAtDoor(minutes) == 0)
        {
            FunctionLogic();
            return;
        }
        new DoorWaitPanel(game, place, startMinute, minutes) { DoorOpened = FunctionLogic }.Open(game);
    }

    public static class Txt
    {
        public const int NotOpenYet = 11157;
        public const int GoAndWait = 11158;

        /// <summary>{0} is the energy that the player needs.</summary>
        public const int TooTiredForCompany = 15277;

        public const int RideForDiamond = 15366;
        public const int ClosesBeforeArrival = 725061;

        public const int NeighboursBed = 725062;
        public const int NightAtNeighbours = 725063;
    }
}
