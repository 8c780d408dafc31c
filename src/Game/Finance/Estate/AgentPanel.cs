using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Shopping.Wheels;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Finance.Estate;

/// <summary>
/// The estate agent's sheet: the homes to rent or buy, the rent that is due, and the desk that registers companies.
/// On the first day it offers only one room.
/// </summary>
public sealed partial class AgentPanel : VenuePanel
{
    const float PreviewWidth = 1032;
    const float PreviewHeight = 376;
    const float FirstDayPreviewHeight = 340;
    const float RentedPreviewHeight = 760;

    /// <summary>How long the agent talks before the first day's new tenant is taken home.</summary>
    const float SecondsToGoHome = 3.5f;

    House selected;

    public AgentPanel(GameStage game) : base(game, PlaceId.EstateAgent, ContactId.EstateAgent) =>
        selected = game.GameData.AllHouses.Find(game.PlayerData.myHouse.id) ?? game.GameData.AllHouses[0];

    PlayerData Player => Game.PlayerData;

    bool IsFirstDay => Player.gameStatus != FirstDayStep.Over;

    bool LivesInSelected => Player.myHouse.id == selected.id;

    protected override string WelcomeLine() => Game.TextInTurn(Player switch
    {
        { gameStatus: FirstDayStep.FindRoom } => [Txt.FirstGreeting],
        { week: WeekdayId.Sunday } => [Txt.SundayGreeting, .. Txt.Greetings],
        _ => Txt.Greetings,
    });

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (IsFirstDay) Game.Shell.TrackEvent("#Baozupo");
        else Life.Homes.LookAtHomes();
    }

    protected override IEnumerable<Element?> Fill() => IsFirstDay ? FirstRoom() : AllHomes();

    /// <summary>One room with a button to rent it. Once it is rented, the button leads there at once, and waiting a little later.</summary>
    IEnumerable<Element?> FirstRoom()
    {
        yield return new HomePreview(Game, selected, PreviewWidth, LivesInSelected ? RentedPreviewHeight : FirstDayPreviewHeight);
        if (LivesInSelected)
        {
            yield return new Space();
            yield return new Button(Game.Text(Txt.GoHome))
            {
                Name = "agent.home",
                Large = true,
                Icon = "home",
                Pressed = GoHome,
            }.AlignSelf(Alignment.Center);
            yield break;
        }
        yield return new Label(Game.Text(Txt.FirstRoomDescription), TextStyle.Lead).Centered();
        yield return new HomeBillView(Game, selected).AlignSelf(Alignment.Center);
        yield return new Space();
        yield return new Button(Game.Text(Txt.Rent))
        {
            Name = "agent.rent",
            Large = true,
            Price = $"{Life.Homes.PriceOf(selected):#,0}",
            Pressed = RentFirstRoom,
        }.AlignSelf(Alignment.Center);
    }

    void RentFirstRoom()
    {
        Rent();
        if (LivesInSelected) After(SecondsToGoHome, GoHome);
    }

    void GoHome() => MapNavigation.GoTo(Game, PlaceId.Home);

    IEnumerable<Element?> AllHomes()
    {
        var houses = Game.GameData.AllHouses;
        yield return new ZStack { new HomePreview(Game, selected, PreviewWidth, PreviewHeight), HouseTicketButton() };
        yield return new HomeFactsView(Game, selected);
        yield return new Space();
        yield return new Grid(houses.Count, Gap.Inner).WithChildren(houses.Select(CardOf));
        var (remark, dealButton) = Offer();
        yield return new Column(Gap.Tight)
        {
            new Label(remark, TextStyle.Note.Strong, Theme.Soft) { TextAlign = Align.Right }.ShrinkToFit(),
            new Row(Gap.Block)
            {
                CompanyButton(),
                new Space(),
                Life.Homes.CanUseTicketFor(selected) ? TicketButton(ConfirmTicket) : null,
                dealButton,
            },
        };
    }

    /// <summary>
    /// The button that opens the house-ticket wheel, in the corner of the picture. Null unless it is offered, or if no home is left for a ticket.
    /// </summary>
    Row? HouseTicketButton()
    {
        if (!HouseTicketWheel.IsOfferedTo(Player) || Life.Homes.NextHome == null) return null;
        var button = new Button(Game.Text(HouseTicketPanel.Txt.Title))
        {
            Name = "agent.wheel",
            Kind = ButtonKind.Gem,
            Icon = "wheel",
            Pressed = () => new HouseTicketPanel(Game) { Closed = Refresh }.Open(Game),
        };
        return new Row { button }.Padding(Gap.Block).AlignSelf(Alignment.End);
    }

    HomeCard CardOf(House house) => new(Game, house) { IsSelected = house == selected, Pressed = () => Select(house) };

    void Select(House house)
    {
        selected = house;
        Refresh();
    }

    /// <summary>Founds a company or, if the player has one, closes it.</summary>
    Button CompanyButton() => Life.Founding.RefusalOfClosing() == null
        ? new Button(Game.Text(Txt.CloseCompany)) { Name = "agent.close", Kind = ButtonKind.Secondary, Icon = "case", Pressed = ShowDeregisterPanel }
        : new Button(Game.Text(Txt.FoundCompany)) { Name = "agent.found", Kind = ButtonKind.Secondary, Icon = "case", Pressed = RegisteredCompany };

    /// <summary>Opens the registration form, which also says what is still missing.</summary>
    void RegisteredCompany() => Game.Views.OpenFounding(Host!, LetAgentTalk);

    /// <summary>Slides the sheet away while the agent hands over the keys of the office.</summary>
    void LetAgentTalk(bool isTalking)
    {
        if (!isTalking) Refresh();
        SlideControls(hide: isTalking);
    }

    void ShowDeregisterPanel()
    {
        var question = string.Format(Game.Text(Txt.AskToCloseCompany), Math.Max(Life.CompanyAccount.Funds, 0));
        if (Life.Stocks.SharesHeld(StockId.OwnCompany) is > 0 and var shares)
            question += $"\n{string.Format(Game.Text(Txt.SellSharesFirst), shares)}";
        new ConfirmDialog(
            "warn", Theme.Bad, Player.myCompanyName, question, DurationText.FreeTimeRow(Game, FoundingRules.HoursToClose),
            new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary },
            new Button(Game.Text(Txt.CloseCompany)) { Name = "agent.close.confirm", Kind = ButtonKind.Danger, Pressed = CloseCompany }).Open(Game);
    }

    void CloseCompany()
    {
        Life.Founding.Close();
        Refresh();
        ShowHostLine(Game.Text(Txt.CompanyIsClosed));
    }

    public static class Txt
    {
        public const int SundayGreeting = 11118;
        public const int FirstRoomDescription = 11119;
        public const int FirstGreeting = 11141;

        // Buttons.
        public const int GoHome = 754401;
        public const int Rent = 11123;
        public const int PayRent = 11139;
        public const int FoundCompany = 11140;
        public const int CloseCompany = 11500;
        public const int Pay = 11409;
        public const int UseTicket = 14030;

        // Remarks above the buttons.
        public const int NextHomeIs = 15047;
        public const int OwnsBestHome = 15048;
        public const int RentDaysLate = 68350;
        public const int RentIsDue = 68351;
        public const int YourHome = 68353;
        public const int IncludesFee = 760567;
        public const int LessTradeIn = 754410;

        // The confirmation.
        public const int AskToRent = 11128;
        public const int AskToBuy = 11130;
        public const int AskToUseTicket = 750035;

        /// <summary>{0} is the money that is lost.</summary>
        public const int AskToCloseCompany = 10008;
        public const int SellSharesFirst = 754411;

        // The result.
        public const int CompanyIsClosed = 10009;
        public const int CannotAfford = 11134;
        public const int MovedInto = 11135;
        public static readonly int[] DealsClosed = [11133, 754210, 754211, 754212];
        public static readonly int[] Greetings = [11117, 752140, 752141, 752142];
    }
}
