using LanternStreet.Core.MiniGames.Boxing;
using LanternStreet.Game.MiniGames.Arcade.Boxing;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Venues;
using TravelRow = LanternStreet.Core.Data.Travel;

namespace LanternStreet.Game.Life.Travel;

/// <summary>The travel club's sheet: a postcard for each destination, and the player's travel tickets.</summary>
public sealed class TravelClubPanel(GameStage game) : VenuePanel(game, PlaceId.TravelClub, ContactId.TravelGuide)
{
    const float PostcardWidth = 484;
    const float PostcardHeight = 190;
    const float MinPostcardHeight = 130;
    const float StampWidth = 180;
    const float TicketSize = 64;

    protected override string WelcomeLine() => Greet(Txt.Greetings);

    protected override bool ShowsPressure => true;

    TravelRules Club => Life.TravelClub;

    Shop Ticket => Life.GetGoodsDataById(GoodsId.TravelTicket)!;

    protected override IEnumerable<Element?> Fill()
    {
        // Rows instead of a grid, so that the postcards take the free height.
        foreach (var pair in Game.GameData.AllTravels.Chunk(2))
        {
            yield return pair is [var single]
                ? DestinationRow(single)
                : new Row(Gap.Block).WithChildren(pair.Select(DestinationCard)).AlignChildren(Alignment.Stretch).Grow();
        }
        yield return TicketRow();
        yield return BoxingRow();
    }

    /// <summary>Asks before a trip begins, and how to pay if the player has a ticket. Says why a trip is refused.</summary>
    public void ClickService(TravelRow travel)
    {
        if (Club.CanUseTicket(travel))
            AskToDepart(travel, Game.Text(Txt.TicketOrMoney), PayButton(travel, Txt.PayMoney), TicketButton(travel));
        else if (!Game.GlobalTip.ShowIfRefused(Club.RefusalOfMoney(travel)))
            AskToDepart(travel, note: "", PayButton(travel, Txt.SetOff));
    }

    /// <summary>Asks before the player pays for the way into the boxing ring, because turning back there costs hours. Or says why not.</summary>
    public void boxingLogic()
    {
        var rules = Life.Boxing;
        if (Game.GlobalTip.ShowIfRefused(rules.RefusalOfEntrance())) return;
        var hours = rules.Opponents[0].costTime;
        var prices = string.Format(Game.Text(Txt.PricesInRing), BoxingRules.BoutPrice, hours, BoxingRules.HoursWithoutBout);
        var lostPay = ShiftWarning.Of(Game, Life.Work.PayLostIn(hours));
        var overspending = OverspendingWarning.Of(Game, BoxingRules.EntrancePrice);
        var text = string.Join('\n', new[] { prices, lostPay, overspending }.Where(line => line != null));
        new ConfirmDialog("glove", Theme.Main, Game.Text(Txt.EnterRing), text,
            new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary },
            new Button(Game.Text(Txt.Box)) { Name = "travel.boxing.confirm", Price = $"{BoxingRules.EntrancePrice}", Pressed = EnterRing }).Open(Game);
    }

    void EnterRing()
    {
        Life.Boxing.PayEntrance();
        Game.Sound.Play(Sfx.Buy);
        Game.Curtain.Transition(() =>
            new BoxingBlackScreen(Game, Txt.WayToRing, "surprised", () => new BoxingReadyPanel(Game).Open()).Open());
    }

    void AskToDepart(TravelRow travel, string note, params Button[] payments)
    {
        var question = string.Format(Game.Text(Txt.DepartureQuestion), Club.GetTravelName(travel), travel.costDays);
        var gains = new Flow(Gap.Tight).WithChildren(EffectCaption.OfResult(Game, Club.EffectOfTrip(travel)).Select(effect => effect.ToChip()));
        var losses = AbsenceLosses.LabelsOf(Game, travel.costDays).Select(loss => loss.Centered());
        var adventures = new Label(Game.Text(Txt.Adventures), TextStyle.Body.Strong).Centered();
        var cancel = new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        new ConfirmDialog(PostcardPicture(travel, PostcardWidth, PostcardHeight), question, note, new Column(Gap.Tight).WithChildren([adventures, gains, .. losses]),
            [cancel, .. payments]).Open(Game);
    }

    Button PayButton(TravelRow travel, int textId) => new(Game.Text(textId))
    {
        Name = "travel.money",
        Kind = Club.RefusalOfMoney(travel) != null ? ButtonKind.Locked
            : Club.CanUseTicket(travel) ? ButtonKind.Secondary
            : ButtonKind.Main,
        Price = $"{travel.costMoney:#,0}",
        Pressed = () => Depart(Club.useMoney(travel)),
    };

    Button TicketButton(TravelRow travel) => new(Game.Text(Txt.UseTicket))
    {
        Name = "travel.ticket",
        Icon = "ticket",
        IsCostly = true,
        Pressed = () => Depart(Club.useTicket(travel)),
    };

    /// <param name="change">What the first day has changed, or null if the trip was refused.</param>
    void Depart(StatChange? change)
    {
        if (change is not { } firstDay) return;
        Game.Sound.Play(Sfx.Buy);
        Host?.Play("cheer", 1);
        Game.Curtain.Transition(() => new Traveling(Game, firstDay) { Ended = WelcomeBack }.Open());
    }

    void WelcomeBack()
    {
        Refresh();
        Host?.Play("wave", 2);
        ShowHostLine(Game.TextInTurn(Txt.WelcomesBack));
    }

    Card DestinationCard(TravelRow travel)
    {
        var card = new Card(gap: Gap.Tight)
        {
            Postcard(travel).Grow(),
            new Row(Gap.Tight) { new Label(Club.GetTravelName(travel), TextStyle.Lead).ShrinkToFit().Grow(), SetOffButton(travel) },
            new Flow(Gap.Tiny).WithChildren(EffectsOf(travel)),
        };
        card.Padding = Gap.Inner;
        return card.FixedWidth(PostcardWidth + 2 * Gap.Inner);
    }

    /// <summary>A destination without a neighbour, in one line.</summary>
    Row DestinationRow(TravelRow travel) => new Row(Gap.Block)
    {
        PostcardPicture(travel, StampWidth, TicketSize),
        new Column(Gap.Tiny)
        {
            new Label(Club.GetTravelName(travel), TextStyle.Lead).ShrinkToFit(),
            new Flow(Gap.Tiny).WithChildren(NotesOn(travel)).WithChildren(EffectsOf(travel)),
        }.Grow(),
        SetOffButton(travel),
    }.WithSurface(Surfaces.Card, (Gap.Block, Gap.Tight));

    Button SetOffButton(TravelRow travel)
    {
        var hasTicket = Club.CanUseTicket(travel);
        return new Button(Game.Text(hasTicket ? Txt.UseTicket : Txt.SetOff))
        {
            Name = $"travel.{travel.id}",
            Kind = RefusalOf(travel) == null ? ButtonKind.Main : ButtonKind.Locked,
            Icon = hasTicket ? "ticket" : null,
            Price = hasTicket ? null : $"{travel.costMoney:#,0}",
            Pressed = () => ClickService(travel),
        };
    }

    Refusal? RefusalOf(TravelRow travel) => Club.CanUseTicket(travel) ? null : Club.RefusalOfMoney(travel);

    IEnumerable<Chip> EffectsOf(TravelRow travel) =>
        EffectCaption.OfResult(Game, Club.EffectOfTrip(travel)).Select(effect => effect.ToShortChip());

    /// <summary>The destination's picture with its notes.</summary>
    ZStack Postcard(TravelRow travel) => new()
    {
        PostcardPicture(travel, PostcardWidth, MinPostcardHeight).AlignSelf(Alignment.Stretch),
        new Flow(Gap.Tight).WithChildren(NotesOn(travel)).Padding(Gap.Tight).AlignSelf(Alignment.Stretch),
    };

    /// <summary>The length of a trip, the reason for a refusal, and whether a task waits there.</summary>
    IEnumerable<Chip> NotesOn(TravelRow travel)
    {
        yield return new Chip(string.Format(Game.Text(Txt.Days), travel.costDays), Theme.Info, "date");
        if (RefusalOf(travel) is { } refusal) yield return new Chip(Game.Text(refusal, travel.costMoney), Theme.Bad, "lock");
        if (Life.TravelCards.IsMeetingDue(travel)) yield return new Chip(Game.Text(Txt.TaskWaits), Theme.Price, "flag");
    }

    Picture PostcardPicture(TravelRow travel, float width, float height)
    {
        var style = DestinationStyle.Of(travel.id);
        return new Picture(style.Landscape, width, height)
        {
            Light = style.PostcardLight,
            Season = Daylight.SeasonOf(Game.PlayerData),
        };
    }

    Row TicketRow()
    {
        var tickets = Club.Tickets > 0 ? string.Format(Game.Text(Txt.TicketCount), Club.Tickets) : Game.Text(Txt.NoTicket);
        return new Row(Gap.Block)
        {
            new ItemPicture(Ticket, TicketSize),
            new Column
            {
                new Label(tickets, TextStyle.Note.Strong),
                new Label(Game.Text(Txt.Adventures), TextStyle.Note, Theme.Soft),
            }.Grow(),
        }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Tight));
    }

    Row BoxingRow() => new Row(Gap.Block)
    {
        new IconTile("glove", TicketSize, Theme.Main),
        new Column
        {
            new Label(Game.Text(Txt.Ring), TextStyle.Note.Strong),
            new Label(Game.Text(Txt.AboutRing), TextStyle.Note, Theme.Soft),
        }.Grow(),
        new Button(Game.Text(Txt.Box))
        {
            Name = "travel.boxing",
            Kind = Life.Boxing.RefusalOfEntrance() is { IsFinal: true } ? ButtonKind.Locked : ButtonKind.Secondary,
            Price = $"{BoxingRules.EntrancePrice}",
            Pressed = boxingLogic,
        },
    }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Tight));

    static class Txt
    {
        public const int TicketOrMoney = 11407;
        public const int UseTicket = 11408;
        public const int SetOff = 736002;
        public const int Days = 736003;
        public const int TaskWaits = 736004;
        public const int TicketCount = 736005;
        public const int NoTicket = 736006;
        public const int PayMoney = 736008;
        public const int Adventures = 736009;
        public const int DepartureQuestion = 736030;
        public const int WayToRing = 11440;
        public const int Box = 18331;
        public const int Ring = 778030;
        public const int AboutRing = 778031;
        public const int EnterRing = 778032;
        public const int PricesInRing = 778033;
        public static readonly int[] Greetings = [736000, 737413, 737414, 737415, .. new TextRange(737500, 8).Ids];
        public static readonly int[] WelcomesBack = [736001, 737431, 737432, 737433, .. new TextRange(737510, 8).Ids];
    }
}
