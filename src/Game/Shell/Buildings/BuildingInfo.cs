namespace LanternStreet.Game.Shell.Buildings;

/// <summary>How a building is shown. Its name, purpose and opening hours are in the table Sences.</summary>
/// <param name="Id">Its <see cref="PlaceId"/>.</param>
/// <param name="ArtName">The name of its pictures: the facade in art/city and the room in art/place.</param>
/// <param name="Icon">The icon on its sign.</param>
/// <param name="Color">The colour of its sign and of its panel's header.</param>
/// <param name="HostId">The <see cref="ContactId"/> of the person who is shown for it, or 0 for the player.</param>
public sealed record BuildingInfo(int Id, string ArtName, string Icon, SKColor Color, int HostId = 0)
{
    /// <summary>The name on the sign, if it is not the usual one of the building; otherwise empty.</summary>
    public string OwnName { get; init; } = "";

    /// <summary>The name of the facade in art/city, which is another one for each home that the player buys, and for each office.</summary>
    public string FacadeName { get; init; } = ArtName;

    public static readonly IReadOnlyList<BuildingInfo> All =
    [
        new(PlaceId.Home, "home", "home", Colors.Rgb(0xd4574e)),
        new(PlaceId.JobMarket, "talent", "people", Colors.Rgb(0xd9822b), ContactId.JobMarketHost),
        new(PlaceId.Hospital, "hospital", "cross", Colors.Rgb(0xe4586a), ContactId.Doctor),
        new(PlaceId.TravelClub, "travel", "plane", Colors.Rgb(0x2b8a9e), ContactId.TravelGuide),
        new(PlaceId.Library, "library", "book", Colors.Rgb(0x8a4a5a), ContactId.Librarian),
        new(PlaceId.Shop, "shop", "bag", Colors.Rgb(0x2f9e6e), ContactId.Shopkeeper),
        new(PlaceId.College, "college", "cap", Colors.Rgb(0xcf6f3c), ContactId.Professor),
        new(PlaceId.NetCafe, "netcafe", "screen", Colors.Rgb(0x2b9e92), ContactId.NetCafeOwner),
        new(PlaceId.Cinema, "cinema", "film", Colors.Rgb(0xff6f91), ContactId.Projectionist),
        new(PlaceId.Gym, "gym", "dumb", Colors.Rgb(0xd9822b), ContactId.Coach),
        new(PlaceId.Bar, "bar", "soda", Colors.Rgb(0xc04f86), ContactId.Barkeeper),
        new(PlaceId.EstateAgent, "estate", "key", Colors.Rgb(0x3f8fd0), ContactId.EstateAgent),
        new(PlaceId.Bank, "bank", "coin", Colors.Rgb(0x2f8f83), ContactId.Banker),
        new(PlaceId.OfficeTower, "office", "case", Colors.Rgb(0x3f5fa8), ContactId.Gatekeeper),
        new(PlaceId.Cafe, "cafe", "mug", Colors.Rgb(0x7a4a4a), ContactId.CafeOwner),
        new(PlaceId.NightStall, "stall", "food", Colors.Rgb(0xc8452f)),
        new(PlaceId.OnlineShop, "ecom", "box", Colors.Rgb(0xd9622b)),
        new(PlaceId.GameCompany, "gamedev", "pad", Colors.Rgb(0x6a5bd0)),
    ];

    public static BuildingInfo Of(int placeId) => All.First(building => building.Id == placeId);

    /// <summary>
    /// The building as it looks in this life: the player's company has its own name, the building of the other company is to let, and
    /// the home is the one that the player owns. A game company's house grows with its office.
    /// </summary>
    public BuildingInfo WithSign(GameStage game)
    {
        if (Id == PlaceId.Home && game.PlayerData is { hasHome: true, myHouse.id: > HouseId.BoxRoom and var house })
            return this with { FacadeName = $"home{house}" };
        if (IsCompanyOf(game.PlayerData, Id)) return WithCompany(game.PlayerData);
        return Id is PlaceId.GameCompany or PlaceId.OnlineShop ? this with { OwnName = game.Text(Txt.ToLet) } : this;
    }

    /// <summary>The building with the name of the player's company, also of one that has just closed.</summary>
    public BuildingInfo WithCompany(PlayerData player)
    {
        var office = Id == PlaceId.GameCompany ? player.gameCompanyBase.officeLevel : 1;
        return this with { OwnName = player.myCompanyName, FacadeName = office > 1 ? $"{ArtName}{office}" : ArtName };
    }

    /// <summary>The name of a building in this life and in the current language.</summary>
    public static string NameOf(GameStage game, Sence place) => game.DataManager.GetPlaceName(place);

    /// <summary>Says what the player can do in a building.</summary>
    public static string PurposeOf(GameStage game, Sence place) =>
        game.GameData.Pick(place.purpose, place.purpose_cht, place.purpose_eng);

    static bool IsCompanyOf(PlayerData player, int placeId) => placeId == CompanyType.PlaceOf(player.myCompanyType);

    static class Txt
    {
        public const int ToLet = 729501;
    }
}
