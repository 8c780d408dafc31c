namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>The lottery, and the bird game in the internet café.</summary>
static class PastimeActions
{
    /// <summary>Buys a ticket, and makes a prize draw if one is due. Returns false if no ticket can be bought.</summary>
    public static bool PlayLottery(DataManager life)
    {
        if (life.Lottery.BuyTicket() is not { } ticket) return false;
        ticket.Collect();
        life.Lottery.Draw()?.Collect();
        return true;
    }

    /// <summary>Rides to the café and plays a run that passes this many chimneys. Returns false if it is refused.</summary>
    public static bool PlayBirdGame(DataManager life, int chimneys)
    {
        if (life.Computers.RefusalOfGame(ComputerPlace.NetCafe) != 0) return false;
        TripActions.GoTo(life, PlaceId.NetCafe);
        life.Computers.StartCafeGame(TaskId.Guided.PlayBirdGame, dailyTask: 0);
        life.BirdGame.Settle(chimneys);
        return true;
    }
}
