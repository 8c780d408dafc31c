/*
 * Chooses its content by whether the player has a stock account: the market if so, otherwise a
 * picture, three notes about trading and a button that opens an account. The button leads to
 * StockOpen, which checks for a refusal, opens the account, lets the host react and refreshes the
 * panel so that the choice is made again.
 */
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Finance.Stocks;

/// <summary>The stock exchange in the office tower. It offers an account, and then shows the market.</summary>
public sealed class ExchangePanel(GameStage game) : VenuePanel(
    game, PlaceId.OfficeTower, ContactId.ExchangeAttendant, new BuildingInfo(PlaceId.OfficeTower, "exchange", "chart", Color),
    game.Text(Txt.Name), SharePriceColors.InArt(game))
{
    public static readonly SKColor Color = Colors.Rgb(0x2c4a86);

    protected override string WelcomeLine() => Game.TextInTurn(Txt.Greetings);

    protected override IEnumerable<Element?> Fill()
    {
        if (Game.PlayerData.stockAccount)
        {
            yield return new StockPanel(Game);
            // Ends the content here, or the offer of an account would follow below the market.
            yield break;
        }

        yield return new Picture("place/exchange", 1032, 330) { Light = Light.Noon, Colors = SharePriceColors.InArt(Game) };
        yield return new Entry("chart", Theme.Good, Game.Text(Txt.PricesMove), Game.Text(Txt.PricesMoveDetails));
        yield return new Entry("coin", Theme.Price, Game.Text(Txt.NoFees), Game.Text(Txt.NoFeesDetails));
        yield return new Entry("warn", Theme.Bad, Game.Text(Txt.Risk), Game.Text(Txt.RiskDetails));
        yield return new Space();
        yield return new Label(Game.Text(Txt.AccountOffer), TextStyle.Lead).Centered();
        // The price comes from the same constant as the overspending warning below, so both speak
        // of one sum. The format groups thousands and still writes a digit for 0.
        yield return new Button(Game.Text(Txt.OpenAccount))
        {
            Name = "exchange.account",
            Large = true,
            Price = $"{StockRules.AccountPrice:#,0}",
            Pressed = StockOpen,
        }.AlignSelf(Alignment.Center);
        yield return OverspendingWarning.LabelOf(Game, StockRules.AccountPrice);
    }

    void StockOpen()
    {
        // The order matters: a refusal is shown and ends the attempt before StockOpen is tried. If
        // StockOpen itself returns false, the method stops as well, so the gong, the cheer and the
        // new line follow only a success.
        if (Game.GlobalTip.ShowIfRefused(Life.Stocks.RefusalOfAccount()) || !Life.Stocks.StockOpen()) return;
        Game.Sound.Play(Sfx.Gong);
        // There may be no host to cheer; the rest goes on without one.
        Host?.Play("cheer", 2);
        ShowHostLine(Game.Text(Txt.AccountOpened));
        Refresh();
    }

    public static class Txt
    {
        public const int Name = 14210;
        public const int AccountOffer = 15216;
        public const int OpenAccount = 752120;
        public const int PricesMove = 752121;
        public const int PricesMoveDetails = 752122;
        public const int NoFees = 752123;
        public const int NoFeesDetails = 752124;
        public const int Risk = 752125;
        public const int RiskDetails = 752126;
        public const int AccountOpened = 752127;
        /// <summary>
        /// Two separate ranges are joined into one array, so that the greetings in turn are drawn
        /// from both.
        /// </summary>
        public static readonly int[] Greetings = [.. new TextRange(752130, 6).Ids, .. new TextRange(752210, 8).Ids];
    }
}
