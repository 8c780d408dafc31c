using LanternStreet.Game.Companies.Reports;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Companies.Founding;

/// <summary>
/// The player's company from the street: who owns it or, before the founding, who has promised capital and how much is missing.
/// </summary>
public sealed class MyCompanyPanel : HeaderSheet
{
    const float PortraitSize = 72;
    const float AmountWidth = 190;
    const float ShareWidth = 110;
    const float MaxListHeight = 504;

    static readonly SKColor HeaderColor = Colors.Rgb(0x6a5bd0);

    readonly GameStage game;

    public MyCompanyPanel(GameStage game) : base(null, CreateTitle(game), "", HeaderColor)
    {
        this.game = game;
        FixedWidth = 1100;
        Life.Founding.LookAtInvestors();
        if (Life.Founding.RefusalOfClosing() == null)
        {
            ShowSubtitle(Life.GetMyCompanyTypeName(game.PlayerData.myCompanyType));
            ShowPurse(new Purse(WalletView.FormatMoney(game, Life.CompanyAccount.Funds)));
            Add(new OwnersView(game));
            Add(new Label(OwnersPay, TextStyle.Body));
            var hint = Life.WorkWeek.HasDaysLeftAtWeekend ? Txt.OpenThisWeekend : Txt.OpenOnWeekdays;
            Add(WayTo(CompanyType.PlaceOf(game.PlayerData.myCompanyType), hint));
        }
        else
        {
            ShowSubtitle(game.Text(Txt.Investors));
            ShowPledges();
        }
    }

    DataManager Life => game.DataManager;

    /// <summary>What the player gets from the company's profit. Only the game company pays a dividend.</summary>
    string OwnersPay => game.PlayerData.myCompanyType == CompanyType.GameCompany
        ? string.Format(game.Text(Txt.PaysDividend), $"{Life.AnnualMeeting.OwnerPercent:0.#}")
        : game.Text(Txt.PaysNothing);

    /// <summary>The company's name. Before the founding, it says that the company is only planned.</summary>
    static string CreateTitle(GameStage game)
    {
        var name = game.PlayerData.myCompanyName;
        return game.DataManager.Founding.RefusalOfClosing() == null ? name : string.Format(game.Text(Txt.Planned), name);
    }

    void ShowPledges()
    {
        var capital = FoundingRules.CapitalFor(CompanyType.GameCompany);
        var available = Life.Founding.AvailableCapitalFor(CompanyType.GameCompany);
        var isEnough = available >= capital;
        Add(new Row(Gap.Block)
        {
            new Meter((float)Math.Min(available, capital) / capital, isEnough ? Theme.BrightGood : Theme.BrightInfo).Grow(),
            new Label($"{available:#,0}/{capital:#,0}", TextStyle.Lead),
        });
        if (!isEnough)
        {
            Add(new Label(game.Text(Txt.WhatCounts), TextStyle.Body, Theme.Soft));
            Add(new Label(InvestorFacesView.HowToAskFriends(game), TextStyle.Body, Theme.Soft));
        }

        var rows = new Column(Gap.Inner);
        var own = game.PlayerData.money + game.PlayerData.bankAccount;
        rows.Add(OwnerRow(PlayerAppearance.Of(game.PlayerData), game.Text(Txt.You), own, Life.Founding.OwnShare));
        foreach (var friend in Life.Founding.Investors)
        {
            var person = ContactAppearance.Of(friend.id);
            var (pledge, share) = (Life.Fundraising.PledgeOf(friend), Life.ContactBook.PledgedShareOf(friend));
            rows.Add(OwnerRow(person, Life.GetContactNameById(friend.id), pledge, share));
        }
        var height = rows.Children.Count * (PortraitSize + Gap.Inner);
        Add(new ScrollArea(rows).FixedHeight(Math.Min(height, MaxListHeight)));
        if (isEnough) Add(WayTo(PlaceId.EstateAgent, Txt.GoToAgent));
    }

    /// <summary>A hint, and a button that leads to the building.</summary>
    Row WayTo(int placeId, int hintId) => new Row(Gap.Block)
    {
        new Label(game.Text(hintId), TextStyle.Body).Grow(),
        new FareView(game, () => MapNavigation.CostOf(game, placeId)),
        new Button(game.Text(Txt.ShowWay))
        {
            Name = "company.way",
            Icon = "map",
            Pressed = () =>
            {
                Close();
                MapNavigation.GoTo(game, placeId);
            },
        },
    }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner));

    Row OwnerRow(Person person, string name, long amount, int share) => new(Gap.Block)
    {
        new Portrait(person, PortraitSize),
        new Label(name, TextStyle.Lead).Grow(),
        new Label(WalletView.FormatMoney(game, amount), TextStyle.Lead, Theme.Price) { TextAlign = Align.Right }.FixedWidth(AmountWidth),
        new Label($"{share}%", TextStyle.Lead, Theme.Info) { TextAlign = Align.Right }.FixedWidth(ShareWidth),
    };

    static class Txt
    {
        public const int You = 11011;
        public const int Investors = 11219;
        public const int GoToAgent = 15038;
        public const int OpenOnWeekdays = 760537;
        public const int WhatCounts = 760525;
        public const int OpenThisWeekend = 760579;
        public const int ShowWay = 766132;
        public const int PaysDividend = 760574;
        public const int PaysNothing = 760575;
        public const int Planned = 764502;
    }
}
