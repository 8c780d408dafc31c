using LanternStreet.Game.Companies.Ceremonies;
using LanternStreet.Game.GameCompany;
using LanternStreet.Game.GameCompany.Ceremonies;

namespace LanternStreet.Game.DevTools;

/// <summary>The great days of the game company.</summary>
sealed class CeremonyPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("ceremony-show", game => Ceremony(game, () => new GameShowPanel(game, game.DataManager.GameShow.Hold()))),
        new("ceremony-listing", game => Ceremony(game, () => new CompanyListingPanel(game, new ListingCeremony(Price: 4)))),
        new("ceremony-meeting", game => Ceremony(game, () => new AnnualMeetingPanel(game, game.DataManager.AnnualMeeting.Hold()))),
        new("ceremony-share-chart", ListedOffice),
    ];

    static StudioScene ListedOffice(GameStage game)
    {
        SampleStudio.Mature(game).Listing = true;
        game.PlayerData.ListedStocks.Add(new ListedStock { id = StockId.OwnCompany, PriceRealTime = 31, PriceFluxs = [23, 26, 24, 29, 31] });
        return new StudioScene(game);
    }

    static Node Ceremony(GameStage game, Func<CeremonyScreen> create)
    {
        var company = SampleStudio.Mature(game);
        company.agedInfo = [9_000_000, 4_000_000, 5_000_000, 0, 0];
        company.shareHoldings =
            [new() { holding = 70 }, new() { npcId = ContactId.GrannyPlum, holding = 20 }, new() { npcId = ContactId.CafeOwner, holding = 10 }];
        create().Open();
        return new Node();
    }
}
