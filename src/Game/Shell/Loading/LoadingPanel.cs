namespace LanternStreet.Game.Shell.Loading;

/// <summary>Takes the player to another place: for two seconds somebody cycles along the street, then one is there.</summary>
public sealed class LoadingPanel(GameStage game)
{
    const float TimeToCover = .3f;
    const float TimeToClear = .4f;

    string destination = "";
    BikeRide? ride;

    /// <summary>Leaves for a place, by its name. Who is on the way already only changes their mind about where to.</summary>
    public void readyLoading(string senceName)
    {
        destination = senceName;
        if (ride != null) return;
        ride = new BikeRide(game);
        game.Curtain.Fall(TimeToCover);
        game.Curtain.Add(ride);
        // The place that is left stands still: nobody grows older behind a loading screen.
        game.Screen.TimeScale = game.Popups.TimeScale = 0;
        ride.Go().Then(Arrive);
    }

    /// <summary>Goes where the life that was just loaded stands: into the street, or on its way there.</summary>
    public void CheckToSence() => readyLoading(game.PlayerData.station == BirthStation.Born ? SceneName.Map : SceneName.Exam);

    void Arrive()
    {
        var here = destination;
        game.LoadScene(here);
        game.Screen.TimeScale = game.Popups.TimeScale = 1;
        game.Screen.PrepareCaches().Then(() =>
        {
            if (destination == here) Clear();
            else Arrive();
        });
    }

    void Clear()
    {
        // Behind the ride there is no dark left: one picture melts into the other.
        game.Curtain.Rise(0);
        var over = ride!;
        ride = null;
        over.FadeTo(0, TimeToClear).Then(over.Remove);
    }
}
