using LanternStreet.Game.GameCompany;
using LanternStreet.Game.GameCompany.Market;

namespace LanternStreet.Game.DevTools;

/// <summary>Games on sale: their sales, their adverts, the industry's news, and the end of a sale.</summary>
sealed class MarketPages : IGalleryPageSet
{
    const int LongSaleDays = 58;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("market-office", Office),
        new("market-adverts", Office, game => AdvertPanel(game, chosen: 2)),
        new("market-adverts-too-long", Office, game => LongAdvertPanel(game, certainDays: 2)),
        new("market-adverts-running", OfficeWithAdverts, game => AdvertPanel(game, chosen: 0)),
        new("market-long-sale", OfficeAfterWeeksOfSales, game => AdvertPanel(game, chosen: 0)),
        new("market-news", Office, game => new GameCompanyNewsPanel(game)),
        new("market-result", Office, game => new SaleResultPanel(game, SampleResult(game, score: 8, fans: 1_840))),
        new("market-result-contract", Office, game => new SaleResultPanel(game, SampleResult(game, score: 4, fans: -9_215))),
    ];

    static StudioScene Office(GameStage game)
    {
        SampleStudio.Mature(game);
        return new StudioScene(game);
    }

    static StudioScene OfficeAfterWeeksOfSales(GameStage game)
    {
        var office = OfficeWithAdverts(game);
        var project = game.PlayerData.gameCompanyBase.onSaleProjects[0];
        while (project.salesList.Count < LongSaleDays)
            project.salesList.Add(project.salesList[^1] * (project.salesList.Count % 5 == 0 ? 128 : 92) / 100);
        project.soldDays = LongSaleDays;
        return office;
    }

    static StudioScene OfficeWithAdverts(GameStage game)
    {
        var office = Office(game);
        foreach (var project in game.PlayerData.gameCompanyBase.onSaleProjects)
        {
            project.ADIds = [.. game.GameData.AllGCAD.Take(2).Select(advert => advert.id)];
            project.ADDays = 5;
        }
        return office;
    }

    static GameCompanyADPanel AdvertPanel(GameStage game, int chosen)
    {
        var panel = new GameCompanyADPanel(game, game.PlayerData.gameCompanyBase.onSaleProjects[0]);
        panel.After(.3f, () =>
        {
            var adverts = panel.Subtree().OfType<Card>().Where(card => card.Name == "advert").Take(chosen).ToList();
            foreach (var advert in adverts) advert.Pressed?.Invoke();
        });
        return panel;
    }

    /// <summary>Adverts that run longer than their kind is sure to be in fashion.</summary>
    static GameCompanyADPanel LongAdvertPanel(GameStage game, int certainDays)
    {
        game.PlayerData.gameCompanyBase.gcCurrentAD.days = certainDays;
        var panel = AdvertPanel(game, chosen: 2);
        panel.After(.3f, () =>
        {
            var slider = panel.Subtree().OfType<Slider>().Single();
            slider.Value = GameAdvertRules.MaxDays;
            slider.Changed!(slider.Value);
        });
        return panel;
    }

    static SaleResult SampleResult(GameStage game, int score, int fans)
    {
        var sold = game.PlayerData.gameCompanyBase.soldProjects[3];
        sold.score = score;
        sold.income = score >= 5 ? sold.price * sold.totalSales : sold.price * sold.totalSales / 4;
        return new SaleResult(sold, fans);
    }
}
