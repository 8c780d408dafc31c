namespace LanternStreet.Core.MiniGames;

/// <summary>
/// What the fizz game at the bar costs and gives. Each bottle has its effect at once; all are paid for when the round ends.
/// </summary>
public sealed class FizzRules(DataManager life)
{
    /// <summary>The seconds on the stool that bring one point of closeness to the barkeeper.</summary>
    public const int SecondsPerCloseness = 5;

    const int ClosenessPerOrder = 1;

    PlayerData Player => life.PlayerData;

    public void MarkRulesSeen() => Player.DrinkPlayed = true;

    /// <summary>
    /// Orders a drink, which counts for the tasks even if no bottle is caught. <see cref="ServiceRules.RefusalOf"/> is the check.
    /// </summary>
    public FizzOrder Order(Services drink)
    {
        life.Services.ReportTasks(drink);
        return new FizzOrder(drink, life.Services.PriceOf(drink), new FizzRound(life.Random));
    }

    /// <summary>
    /// Reaches for the bottle. Returns what drinking it changed, or null if none was caught. The bottle that uses up the energy ends
    /// the round, because the player collapses.
    /// </summary>
    public StatChange? Grab(FizzOrder order)
    {
        if (!order.Round.Grab()) return null;
        var effect = life.ChangePlayerPro(order.Drink.Effect);
        order.Effect += effect;
        if (order.Drink.press < 0 && effect.Pressure == 0) order.BottlesWithoutRelief++;
        life.SyncJobTask(TaskId.Promotion.BottlesToday, 0);
        life.SyncJobTask(TaskId.Promotion.Bottles, 0);
        if (Player.energy <= 0) order.Round.Stop();
        return effect;
    }

    /// <summary>What the player pays if the round ends now: the bill, or all the cash if that is less.</summary>
    public int AmountDue(FizzOrder order) => (int)Math.Min(order.Bill, Player.money);

    /// <summary>Ends the round, charges the bill and moves the clock. A second call only returns the same result.</summary>
    public FizzResult Settle(FizzOrder order)
    {
        if (order.Result != null) return order.Result;
        order.Round.Stop();
        var place = ServicePlace.Of(PlaceId.Bar);
        var paid = AmountDue(order);
        life.SaveAfter(() =>
        {
            life.Pay(paid, place.Booking);
            order.Result = new FizzResult(DrawRank(order.Round.Bottles), paid, RaiseCloseness(place, order.Round.Seconds));
            life.ChangeDate(0, 0, 0, order.Drink.costTime, 0);
        });
        return order.Result!;
    }

    // The closeness for the time on the stool is given even while the job level holds back that of a service.
    CloseChange? RaiseCloseness(ServicePlace place, double seconds)
    {
        if (life.GetNpcById(place.Host) is not { } host) return null;
        var forTime = (int)seconds / SecondsPerCloseness;
        return life.Closeness.checkLock(host, forTime + life.Closeness.ByService(host, ClosenessPerOrder), place.Source);
    }

    /// <summary>Draws the percentage of guests who drank less.</summary>
    int DrawRank(int bottles)
    {
        var (min, max) = bottles switch
        {
            < 10 => (1, 39),
            < 50 => (40, 59),
            < 150 => (60, 89),
            _ => (90, 99),
        };
        return life.Random.Next(min, max + 1);
    }
}
