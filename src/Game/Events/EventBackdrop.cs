using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Life.Home;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Events;

/// <summary>The background of an event: its place, or a picture that fills the screen. A new one fades in over the old.</summary>
sealed class EventBackdrop(GameStage game) : Node
{
    const float FadeSeconds = .5f;

    // These stand for the player's own rooms, with everything that is in them.
    const string OwnHome = "";
    const string OwnStudio = "studio";
    const string OwnShop = "warehouse";

    (string Name, Light Light, bool IsRaining, string Without, int AbsentId)? shown;

    /// <summary>The light of the place in which a line is told.</summary>
    public static Light LightOf(GameStage game, EventPage page) => page.IsAtNight ? Light.Night : Daylight.LightOf(game.PlayerData);

    /// <summary>The minutes since midnight on the clocks of a scene that happens in another light than that in which it is told.</summary>
    public static int ClockTimeIn(Light light) => 60 * light switch
    {
        Light.Morning => 8,
        Light.Noon => 12,
        Light.Dusk => 18,
        _ => 22,
    };

    /// <summary>Shows the background of a line. Returns whether that is the line's picture.</summary>
    public bool Show(EventPage page)
    {
        var light = LightOf(game, page);
        var season = Daylight.SeasonOf(game.PlayerData);
        var isPicture = page.Picture != "" && Art.Get(page.Picture, light, season).ViewBox.Width >= Stage.Width;
        var name = isPicture ? page.Picture : page.Place != "" ? page.Place : DefaultPlaceOf(page.Kind);
        var isRaining = page.IsInRain ?? Daylight.IsRaining(game.DataManager);
        var absentId = name == OwnStudio ? ColleagueInFront(page) : 0;
        var content = (name, light, isRaining, isPicture ? page.Without : "", absentId);
        if (shown == content) return isPicture;
        shown = content;

        var earlier = Children.ToArray();
        var view = AddChild(isPicture ? new StoryPictureView(game, name, page.IsInRain, page.Without) : CreatePlace(name, light, season, isRaining, absentId));

        // People and pictures may hide the sign of the place.
        view.IsScenery = true;
        if (earlier.Length > 0) view.FadeInWhenCached(FadeSeconds).Then(() => Array.ForEach(earlier, node => node.Remove()));
        return isPicture;
    }

    /// <summary>The employee or the assistant who faces the player, and so is not at the desk. 0 if somebody else does.</summary>
    int ColleagueInFront(EventPage page) => page switch
    {
        { StaffId: not 0 } => page.StaffId,
        { ContactId: 0 } => shown?.AbsentId ?? 0, // whoever spoke last is still there
        _ => page.ContactId == game.DataManager.Studio.AssistantId ? page.ContactId : 0,
    };

    Node CreatePlace(string name, Light light, Season season, bool isRaining, int absentId) => name switch
    {
        OwnHome => CreateOwnHome(),
        OwnStudio => game.Views.CreateBusyOffice(PlaceId.GameCompany, light, absentId),
        OwnShop => game.Views.CreateBusyOffice(PlaceId.OnlineShop, light, absentId),
        _ => CreateRoom(name, light, season, isRaining),
    };

    RoomView CreateRoom(string name, Light light, Season season, bool isRaining)
    {
        var room = new RoomView(name, game, light, season, isRaining: isRaining);
        if (light != Daylight.LightOf(game.PlayerData)) room.Clock?.FixedMinutes = ClockTimeIn(light);
        return room;
    }

    HomeRoomView CreateOwnHome()
    {
        var room = new HomeRoomView(game.DataManager);
        room.Add(room.CreateBookshelf());
        if (room.CreateComputer() is { } computer) room.Add(computer);
        return room;
    }

    // A saved event resumes on the map, so its kind decides before the current scene does.
    string DefaultPlaceOf(EventKind kind) => (kind, game.DataManager.senceNow.id) switch
    {
        (EventKind.Work, _) when game.PlayerData.job != null => Employer.OfPlayer(game).Art,
        (EventKind.Main, _) or (_, PlaceId.Home) => OwnHome,
        (EventKind.Staff, _) or (_, PlaceId.GameCompany) => OwnStudio,
        (_, PlaceId.OnlineShop) => OwnShop,
        _ => "street",
    };
}
