using LanternStreet.Game.Life.Cinema;

namespace LanternStreet.Tests.Life;

/// <summary>The menus of the cinema, the café and the bar, after a writer has turned the table round and added a row for each.</summary>
public class ServiceMenuTests
{
    const int NewFilm = 3999;
    const int NewFizz = 4999;
    const int NewCoffee = 5999;

    static readonly GameData Tables = ContentFixture.RealTablesWith(nameof(Services), rows =>
    [
        $$"""{"id":{{NewFilm}},"name":"F","description":"A new film","serviceType":9,"costTime":2,"sprite":"last-ferry"}""",
        $$"""{"id":{{NewFizz}},"name":"B","description":"A new fizz","serviceType":11,"costTime":2,"sprite":"nameless"}""",
        $$"""{"id":{{NewCoffee}},"name":"C","description":"A new coffee","serviceType":18,"costTime":1,"sprite":"latte"}""",
        .. rows.Reverse(),
    ]);

    readonly GameStage game = TestGame.Create(tables: Tables);

    public ServiceMenuTests()
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.seasonTip = int.MaxValue;
        game.PlayerData.hour = 17;
        game.PlayerData.DrinkPlayed = true;
        foreach (var host in new[] { ContactId.Projectionist, ContactId.CafeOwner, ContactId.Barkeeper })
            game.DataManager.changNpcSayHello(host);
    }

    [Theory]
    [InlineData(PlaceId.Cinema)]
    [InlineData(PlaceId.Cafe)]
    [InlineData(PlaceId.Bar)]
    public void Every_service_can_be_selected_and_shows_its_own_description(int placeId)
    {
        var unseen = game.DataManager.Services.At(placeId).ToList();

        // Each visit to the cinema offers other films.
        while (unseen.Count > 0)
        {
            Enter(placeId);
            foreach (var service in unseen.FindAll(IsOffered))
            {
                // Scrolls to it.
                game.MoveFocus(game.Get($"menu.{service.id}"));
                game.Press($"menu.{service.id}");
                Assert.Contains(service.description, game.Front().Texts());
                unseen.Remove(service);
            }
            game.PressKey(Key.Escape);
        }
    }

    [Fact]
    public void The_film_chosen_at_first_can_still_be_seen()
    {
        (game.PlayerData.hour, game.PlayerData.minute, game.PlayerData.money) = (21, 30, 500);
        var tooLong = Tables.AllServices.Where(row => row.serviceType == PlaceId.Cinema).MaxBy(row => row.costTime)!;
        for (Enter(PlaceId.Cinema); FirstTile() != $"menu.{tooLong.id}"; Enter(PlaceId.Cinema)) game.PressKey(Key.Escape);

        Assert.Equal(ButtonKind.Main, game.Front().All<Button>().Single(button => button.Name?.StartsWith("service.") == true).Kind);

        string FirstTile() => game.Front().All<Card>().Select(card => card.Name).First(name => name?.StartsWith("menu.") == true)!;
    }

    [Theory]
    [InlineData(PlaceId.Cinema, NewFilm, 15)]
    [InlineData(PlaceId.Cafe, NewCoffee, 1)]
    [InlineData(PlaceId.Bar, NewFizz, 1)]
    public void A_row_without_comments_or_host_lines_can_be_bought(int placeId, int serviceId, int seconds)
    {
        var service = Tables.AllServices.Find(serviceId)!;
        for (Enter(placeId); !IsOffered(service); Enter(placeId)) game.PressKey(Key.Escape);

        game.Press($"menu.{serviceId}");
        game.Press($"service.{serviceId}", thenWait: seconds);

        Assert.Equal(placeId == PlaceId.Cinema, game.Popups.Top is AuditoriumView);
    }

    bool IsOffered(Services service) => game.Root.Find($"menu.{service.id}") != null;

    void Enter(int placeId)
    {
        game.Doors.Enter(placeId, asCustomer: true);
        game.Advance(1.5);
    }
}
