using LanternStreet.Game.Finance.Bank;
using LanternStreet.Game.Life.Bar;
using LanternStreet.Game.Life.Cafe;
using LanternStreet.Game.Life.Cinema;
using LanternStreet.Game.Life.Venues;
using LanternStreet.Game.MiniGames.Arcade.Fizz;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The cinema, the café and the bar, with the films and the fizz game.</summary>
sealed class OutingPages : IGalleryPageSet
{
    // Rows of the table Services.
    const int PlumFizz = 4001;
    const int RabbitMocha = 5002;

    const string SampleFilm = "flying-kettle";
    const int LowestCinemaJob = 17;
    const float ActionDelay = .7f;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("cinema", game => Visit(game, () =>
        {
            // So little that a ticket is followed by the warning about an overspent day.
            game.PlayerData.dayCashFlow.income = game.DataManager.LivingCosts.CostsAtMidnight().Min + 30;
            return new CinemaPanel(game);
        })),
        new("cinema-staff", CinemaAsStaff),
        new("bank-staff", BankAsStaff),
        new("cinema-countdown", game => Film(game, SampleFilm, skippedSeconds: 0)),
        .. FilmScript.AllNames.Select(name => new GalleryPage($"cinema-film-{name}", game => Film(game, name, 7))),
        new("cinema-end", game => Film(game, SampleFilm, skippedSeconds: 15.5f)),
        new("cafe", game => Visit(game, () => new CoffeePanel(game))),
        new("cafe-served", game => Visit(game, () => new CoffeePanel(game), RabbitMocha)),
        new("bar", game => Visit(game, () => new BarPanel(game))),
        new("bar-late", game => LateDrink(game, hour: 22)),
        new("bar-closing", game => LateDrink(game, hour: 23)),
        .. SampleScenes.PicturesIn("drink").Select(name => new GalleryPage($"drink-{name}", game => Drink(game, name))),
        new("fizz-rules", game => Visit(game, () => new BarPanel(game), PlumFizz)),
        new("fizz", game => Fizz(game, botSeconds: 0)),
        new("fizz-leaning", game => Fizz(game, botSeconds: 5, secondsAlone: 4)),
        new("fizz-result", game => Fizz(game, botSeconds: 12, secondsAlone: 12)),
    ];

    static MapScene Visit(GameStage game, Func<ServicePanel> createPanel, int service = 0)
    {
        var street = Street(game);
        var panel = createPanel();
        panel.Open();
        if (service != 0) panel.After(ActionDelay, () => panel.ClickService(game.GameData.AllServices.Find(service)!));
        return street;
    }

    /// <summary>Selects a drink on the menu of the café or the bar.</summary>
    static MapScene Drink(GameStage game, string name)
    {
        var drink = game.GameData.AllServices.First(service => service.sprite == name);
        var street = Visit(game, () => drink.serviceType == PlaceId.Cafe ? new CoffeePanel(game) : new BarPanel(game));
        game.Popups.Top!.After(0, () => ((Pressable)game.Popups.Find($"menu.{drink.id}")!).Pressed!());
        return street;
    }

    /// <summary>Selects the drink with the longest list of effects, for a round that lasts until after midnight.</summary>
    static MapScene LateDrink(GameStage game, int hour)
    {
        var street = Drink(game, "nameless");
        (game.PlayerData.hour, game.PlayerData.press) = (hour, 10);
        return street;
    }

    static MapScene CinemaAsStaff(GameStage game) => Visit(game, () =>
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.Find(LowestCinemaJob)!);
        game.PlayerData.money = 20;
        return new CinemaPanel(game);
    });

    static MapScene BankAsStaff(GameStage game)
    {
        var street = Street(game);
        game.PlayerData.hour = 9;
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.First(job => job.sceneId == PlaceId.Bank));
        new BankPanel(game).Open();
        return street;
    }

    static MapScene Film(GameStage game, string name, float skippedSeconds)
    {
        var street = Street(game);
        var film = game.GameData.AllServices.First(service => service.sprite == name);
        var effects = EffectCaption.ForVitals(game, film.energy, film.healthy, film.press);
        FastForward(game.Popups.Open(new AuditoriumView(game, film, [.. effects])), skippedSeconds);
        return street;
    }

    /// <summary>Opens the fizz game after a bot has played it for a while. The page then goes on without input.</summary>
    static MapScene Fizz(GameStage game, int botSeconds, int secondsAlone = 0)
    {
        var street = Street(game);
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.First(job => job.jobLevel == 4));
        var rules = game.DataManager.Fizz;
        var order = rules.Order(game.GameData.AllServices.Find(PlumFizz)!);
        var bot = new FizzBot(order.Round, () => rules.Grab(order));
        for (var step = 0; step < botSeconds * FizzRound.StepsPerSecond; step++)
        {
            bot.Act();
            order.Round.Step();
        }
        var screen = new DrinkGame(game, order, DrinkPicture.PathOf(order.Drink)) { ShowsRulesAtFirstPlay = false };
        screen.Open();
        FastForward(screen, secondsAlone);
        return street;
    }

    static void FastForward(Node node, float seconds)
    {
        const float RealSeconds = .5f;
        node.TimeScale = 1 + seconds / RealSeconds;
        node.After(RealSeconds, () => node.TimeScale = 1).Unscaled();
    }

    static MapScene Street(GameStage game)
    {
        var player = game.PlayerData;
        player.money = 800;
        player.hour = 17;
        player.energy = 70;
        player.press = 50;
        foreach (var host in new[] { ContactId.Projectionist, ContactId.CafeOwner, ContactId.Barkeeper })
            game.DataManager.changNpcSayHello(host);
        return new MapScene(game);
    }
}
