using LanternStreet.Game.Companies.Founding;

namespace LanternStreet.Game.DevTools;

/// <summary>Founding a company at the estate agent's.</summary>
sealed class FoundingPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("founding", Founder, game => new FoundingPanel(game, _ => { })),
        new("founding-many-friends", Founder, game =>
        {
            int[] friends =
            [
                ContactId.Barkeeper, ContactId.Librarian, ContactId.Professor, ContactId.Coach,
                ContactId.Doctor, ContactId.Projectionist, ContactId.TravelGuide, ContactId.NetCafeOwner,
            ];
            foreach (var friend in friends) game.DataManager.raiseByNpc(friend, PledgeState.Invests);
            return new FoundingPanel(game, _ => { });
        }),
        new("founding-confirm", Founder, game => new FoundingPanel(game, _ => { }).CreateQuestion(game.Text(Txt.SampleCompany))),
        new("founding-confirm-shop", Founder, game =>
        {
            var panel = new FoundingPanel(game, _ => { });
            panel.Select(CompanyType.OnlineShop);
            return panel.CreateQuestion(game.Text(Txt.SampleCompany));
        }),
        new("founding-missing", SampleScenes.Room("estate"), game => new FoundingPanel(game, _ => { })),
        new("founding-plan", SampleScenes.Room("estate"), game =>
        {
            game.PlayerData.money = 3266;
            game.PlayerData.myCompanyName = game.Text(Txt.SampleCompany);
            return new MyCompanyPanel(game);
        }),
        new("founding-pledges", Founder, game => new MyCompanyPanel(game)),
        new("founding-pledges-missing", Founder, game =>
        {
            game.PlayerData.money = 12_400;
            return new MyCompanyPanel(game);
        }),
        new("founding-owned", Founder, game =>
        {
            Found(game);
            return new MyCompanyPanel(game);
        }),
        new("founding-owned-shop", Founder, game =>
        {
            game.PlayerData.myCompanyType = CompanyType.OnlineShop;
            SampleShop.Mature(game);
            return new MyCompanyPanel(game);
        }),
        new("founding-owned-weekend", Founder, game =>
        {
            Found(game);
            game.PlayerData.week = WeekdayId.Saturday;
            return new MyCompanyPanel(game);
        }),
        new("founding-many-owners", Founder, game =>
        {
            Found(game);
            game.PlayerData.gameCompanyBase.shareHoldings = SampleOwners.Create();
            game.PlayerData.ListedStocks.Add(new ListedStock { id = StockId.OwnCompany, PriceRealTime = 31, PriceFluxs = [31] });
            return new MyCompanyPanel(game);
        }),
        new("founding-licence", Founder, game => new BusinessLicence(game, Found(game))),
        new("founding-opening", Opening),
    ];

    /// <summary>The estate agent's room, and a player who can found a game company with the help of two friends.</summary>
    static Node Founder(GameStage game)
    {
        var life = game.DataManager;
        var player = game.PlayerData;
        (player.leader, player.social, player.foresight, player.passion, player.iq) = (930, 760, 840, 700, 1020);
        (player.money, player.bankAccount, player.Diamonds) = (612_000, 380_000, 26);
        player.myCompanyName = game.Text(Txt.SampleCompany);
        life.GetCerById(CertificateId.GameCompanyLicence);
        life.raiseByNpc(ContactId.Banker, PledgeState.Invests);
        life.raiseByNpc(ContactId.CafeOwner, PledgeState.Invests);
        return SampleScenes.Room("estate")(game);
    }

    static FoundedCompany Found(GameStage game) => game.DataManager.Founding.Found(CompanyType.GameCompany)!;

    static Node Opening(GameStage game)
    {
        Founder(game);
        game.PlayerData.hour = 10;
        new RegisteredCompany(game, Found(game).CompanyType).Open();
        return new Node();
    }

    static class Txt
    {
        public const int SampleCompany = 760528;
    }
}
