using LanternStreet.Game.Life.Venues;
using LanternStreet.Game.MiniGames.Arcade.Fizz;

namespace LanternStreet.Game.Life.Bar;

/// <summary>The bar. Ordering a drink starts the fizz game, in which each bottle that is caught is drunk and paid for.</summary>
public sealed class BarPanel(GameStage game) : ServiceMenuPanel(game, PlaceId.Bar, ContactId.Barkeeper)
{
    static readonly SKColor Tint = Colors.Rgb(0x8f7ad8);

    protected override ServiceMenuStyle Style => new(3, ShowsNames: true, Txt.Greetings, Txt.Order, Txt.Note);

    protected override Element CreateTilePicture(Services service) => new DrinkPicture(service, Tint);

    protected override Element CreateCardPicture(Services service) =>
        new DrinkPicture(service, Tint).FixedWidth(DrinkPicture.CardWidth);

    protected override void Serve(Services service) =>
        new DrinkGame(Game, Life.Fizz.Order(service), DrinkPicture.PathOf(service)) { Ended = afterDrink }.Open();

    void afterDrink(FizzResult result)
    {
        Refresh();
        Host?.Play("speak", 1);
        ShowHostLine(Game.TextInTurn(Txt.HostLines));
        ShowClosenessChange(result.HostCloseness);
    }

    static class Txt
    {
        public const int Order = 735560;
        public const int Note = 735562;

        public static readonly int[] Greetings = [735561, 737428, 737429, 737430, .. new TextRange(737560, 8).Ids];
        public static readonly int[] HostLines = [.. new TextRange(735565, 4).Ids, .. new TextRange(737570, 8).Ids];
    }
}
