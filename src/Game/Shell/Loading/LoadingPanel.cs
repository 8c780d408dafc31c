namespace LanternStreet.Game.Shell.Loading;

/// <summary>Changes the scene behind a loading screen, which shows a <see cref="BikeRideAnimation"/> for two seconds, or until a click.</summary>
public sealed class LoadingPanel(GameStage game)
{
    const float CurtainSeconds = .3f;
    const double TipSeconds = 4;
    const float FadeOutSeconds = .4f;

    string destination = "";
    BikeRideAnimation? ride;
    bool isResumingSave;

    /// <summary>Starts loading the scene with a <see cref="SceneName"/>. During a load it only changes the destination.</summary>
    public void readyLoading(string senceName)
    {
        destination = senceName;
        if (ride != null) return;
        ride = new BikeRideAnimation(game, BuildingOf(senceName));
        game.Curtain.Fall(CurtainSeconds);
        game.Curtain.Add(ride);
        // The old scene is paused, so that no game time passes behind the loading screen.
        SetTimeScale(0);
        ride.Start().Then(LoadDestination);
    }

    /// <summary>
    /// Starts loading the scene in which a loaded save continues: the street, the home, an office at work, or its birth station.
    /// </summary>
    public void CheckToSence()
    {
        isResumingSave = true;
        readyLoading(game.PlayerData.station == BirthStation.Born ? SceneOfLife() : SceneName.Exam);
    }

    string SceneOfLife() => game.DataManager.WorkWeek.ResumeVisit() switch
    {
        PlaceId.GameCompany => SceneName.GameCompany,
        PlaceId.OnlineShop => SceneName.OnlineShop,
        _ => game.PlayerData.isAtHome && game.DataManager.Sleep.HasBed ? SceneName.Home : SceneName.Map,
    };

    /// <summary>The <see cref="PlaceId"/> of the building that a scene is in, or 0.</summary>
    static int BuildingOf(string sceneName) => sceneName switch
    {
        SceneName.Home => PlaceId.Home,
        SceneName.GameCompany => PlaceId.GameCompany,
        SceneName.OnlineShop => PlaceId.OnlineShop,
        _ => 0,
    };

    void LoadDestination()
    {
        var loaded = destination;
        game.LoadScene(loaded);
        SetTimeScale(1);
        game.Screen.PrepareCaches().Then(() =>
        {
            // The destination may have changed while the scene was being painted.
            if (destination == loaded) FadeOut();
            else LoadDestination();
        });
    }

    void FadeOut()
    {
        // The curtain is removed at once, so that the ride fades directly into the new scene.
        game.Curtain.Rise(0);
        var finishedRide = ride!;
        ride = null;
        finishedRide.FadeTo(0, FadeOutSeconds).Then(finishedRide.Remove);
        if (destination is SceneName.Home or SceneName.GameCompany or SceneName.OnlineShop) game.Sound.Play(Sfx.Door);

        // Quitting during a shift settles it, so the player may not have seen the payslip.
        if (isResumingSave && game.DataManager.Work.HasJustFinishedShift)
            game.GlobalTip.showTips(game.Text(Txt.ShiftWasPaid), TipSeconds);
        isResumingSave = false;
    }

    void SetTimeScale(float scale)
    {
        game.Popups.TimeScale = scale;
        game.Screen.TimeScale = scale;
    }

    static class Txt
    {
        public const int ShiftWasPaid = 710114;
    }
}
