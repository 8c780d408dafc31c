using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Street.Hud;

/// <summary>
/// Shows the time, energy and coins that a trip costs, at a button that starts one, and the pet that leaves if it lasts until after midnight.
/// Hidden if it is free.
/// </summary>
sealed class FareView : Column
{
    const float IconSize = 20;

    static readonly SKColor EnergyColorOnDark = Colors.Rgb(0x6fe0bd);

    /// <param name="game">The stage.</param>
    /// <param name="getCost">Called again whenever the life has changed.</param>
    /// <param name="isOnDark">Whether it lies on a dark surface, such as the dock.</param>
    /// <param name="namesWaiting">
    /// Whether an employee's ride is told from the wait for the shift, whose start the button names. A tip says how much of the energy is for
    /// waiting, which a player who leaves later saves.
    /// </param>
    /// <param name="hasTwoLines">Whether there is room for a second line on a dark surface. The dock has none.</param>
    /// <param name="leadsHome">Whether the trip leads home, where the pets can be fed.</param>
    public FareView(
        GameStage game, Func<TripCost> getCost, bool isOnDark = false, bool namesWaiting = false, bool hasTwoLines = false, bool leadsHome = false)
    {
        CanShrink = false;
        var fare = AddChild(new Row(Gap.Tight) { Justify = Alignment.Center });
        // So that nobody takes the ride for a part of the shift.
        if (namesWaiting) fare.Add(new Icon("bike", IconSize, isOnDark ? SKColors.White : Theme.Soft));
        var minutes = fare.AddChild(CreateLabel());
        var energy = CreateLabel();
        var coins = CreateLabel();
        fare.Add(new Row { new Icon("bolt", IconSize, isOnDark ? EnergyColorOnDark : Theme.Good), energy });
        var coinsRow = fare.AddChild(new Row(2) { new Icon("coin", IconSize, Theme.Gold), coins });
        var midnightLoss = CreateLabel();
        var midnightRow = new Row(2) { new Icon("paw", IconSize, Theme.Gold), midnightLoss };
        midnightRow.Justify = Alignment.Center;
        if (isOnDark && !hasTwoLines) fare.Add(midnightRow);
        else Add(midnightRow);
        Add(new StateSubscription(game, Refresh));

        Label CreateLabel() => isOnDark ? new("", TextStyle.Tiny, SKColors.White) : new("", TextStyle.Note.Strong, Theme.Soft);

        void Refresh()
        {
            var cost = getCost();
            Visible = cost != default;
            coinsRow.Visible = cost.Coins > 0;
            var waitsForShift = cost.Minutes > TripRules.RideMinutes && game.PlayerData is { CurrentJob: not null, myCompanyType: CompanyType.None };
            minutes.Text = namesWaiting && waitsForShift
                ? string.Format(game.Text(Txt.RideThenWait), TripRules.RideMinutes)
                : DurationText.Minutes(game, cost.Minutes);
            energy.Text = $"−{cost.Energy + game.DataManager.Hospital.EnergyDrainIn(hours: 0, cost.Minutes)}";
            var waitingEnergy = cost.Energy - TripRules.RideEnergy;
            if (namesWaiting) TooltipText = waitingEnergy > 0 ? string.Format(game.Text(StreetTxt.ForWaiting), waitingEnergy) : null;
            coins.Text = $"−{cost.Coins}";
            midnightLoss.Text = DurationText.LossAtMidnight(game, hours: 0, cost.Minutes, endsAtHome: leadsHome) ?? "";
            midnightRow.Visible = midnightLoss.Text != "";
        }
    }

    /// <summary>
    /// Shows what <see cref="MapNavigation.GoTo"/> charges for the way to a building, and the pay that it takes from today's shift.
    /// </summary>
    public FareView(GameStage game, int placeId, bool isOnDark = false)
        : this(game, () => MapNavigation.CostOf(game, placeId), isOnDark, leadsHome: placeId == PlaceId.Home)
    {
        var lostPay = isOnDark ? null : AddChild(new Label("", TextStyle.Note.Strong, Theme.Bad.ForText().Darken(.1f)).Centered());
        Add(new StateSubscription(game, RefreshLostPay));

        void RefreshLostPay()
        {
            var loss = MapNavigation.PayLostOnWayTo(game, placeId);
            TooltipText = ShiftWarning.Of(game, loss);
            if (lostPay == null) return;
            lostPay.Visible = !loss.IsNone;
            lostPay.Text = ShiftWarning.AmountOf(game, loss);
        }
    }

    static class Txt
    {
        public const int RideThenWait = 729751;
    }
}
