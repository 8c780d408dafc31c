using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Street;

/// <summary>
/// What the home, the street and a closed door say about the rest of the day: a day off, a cure that cannot wait, and which doors are open.
/// </summary>
static class DayPlanText
{
    /// <summary>Says that today's shift can be left out. Null unless it is the weekend.</summary>
    public static string? DayOff(GameStage game) => game.DataManager.DaysOff.IsOffered ? game.Text(Txt.DayOff) : null;

    /// <summary>The pressure that it adds to leave out today's shift, or null if it adds none or is not possible.</summary>
    public static Chip? PressureOfDayOff(GameStage game) => game.DataManager.DaysOff is { IsOffered: true, Pressure: > 0 and var pressure }
        ? new Chip(string.Format(game.Text(Txt.PressureOfDayOff), pressure), Theme.Bad, "pressure")
        : null;

    /// <summary>Says at the weekend that an ill owner must see the doctor before the company opens. Null if there is no need.</summary>
    public static string? CureBeforeMonday(GameStage game) => game.DataManager.WorkWeek.WaitsForCure ? game.Text(Txt.CureBeforeMonday) : null;

    /// <summary>Something that is worth a free day, or null: a friend who is near the next heart, a trip, or a film.</summary>
    public static string? IdeaForDayOff(GameStage game)
    {
        var life = game.DataManager;
        var hosts = BuildingInfo.All.Where(building => building.HostId > 0 && life.Trips.WouldGetIn(building.Id)).ToList();
        if (life.DaysOff.FriendNearHeart(hosts.Select(building => building.HostId)) is { } friend)
        {
            var place = hosts.First(building => building.HostId == friend.id).Id;
            var missing = life.Closeness.MissingForHeart(friend);
            return string.Format(game.Text(Txt.FriendNearHeart), life.GetContactNameById(friend.id), NameOf(game, place), missing);
        }
        if (life.DaysOff.WeekendTrip is { } trip)
            return string.Format(game.Text(Txt.Trip), life.TravelClub.GetTravelName(trip), trip.costDays, $"{trip.costMoney:#,0}");
        return life.Trips.WouldGetIn(PlaceId.Cinema) ? string.Format(game.Text(Txt.Film), NameOf(game, PlaceId.Cinema)) : null;
    }

    /// <summary>
    /// Names the buildings that are open so early or late when the player gets there. Null if there are none, or more than <paramref name="maxDoors"/>, so that
    /// nobody needs to be told.
    /// </summary>
    public static string? OpenDoors(GameStage game, int maxDoors)
    {
        var life = game.DataManager;
        var open = BuildingInfo.All.Select(building => game.GameData.AllSences.Find(building.Id)!)
            .Where(place => place.id is not (PlaceId.Home or PlaceId.Hospital))
            .Where(place => life.Trips.FindsOpen(place.id) && life.Services.RefusalOnArrival(place) == null)
            .ToList();
        if (open.Count == 0 || open.Count > maxDoors) return null;
        var names = open.Select(place => string.Format(game.Text(Txt.QuotedName), BuildingInfo.NameOf(game, place)));
        return string.Format(game.Text(Txt.OpenOnArrival), string.Join(game.Text(SharedTxt.ListSeparator), names));
    }

    static string NameOf(GameStage game, int placeId) => BuildingInfo.NameOf(game, game.GameData.AllSences.Find(placeId)!);

    static class Txt
    {
        public const int DayOff = 725071;
        public const int PressureOfDayOff = 725072;

        /// <summary>{0} is the friend, {1} the building and {2} the missing closeness.</summary>
        public const int FriendNearHeart = 725073;

        /// <summary>{0} is the destination, {1} the days and {2} the price.</summary>
        public const int Trip = 725074;

        public const int Film = 725075;
        public const int OpenOnArrival = 725076;
        public const int CureBeforeMonday = 725080;

        /// <summary>{0} is a building. In Chinese, some names would otherwise read as an invitation.</summary>
        public const int QuotedName = 725081;
    }
}
