using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Companies.Reports;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Companies.Founding;

/// <summary>
/// The player's company from the street: who owns it or, before the founding, what is missing, who pays for it, and the next step.
/// </summary>
public sealed class MyCompanyPanel : HeaderSheet
{
    const float PortraitSize = 72;
    const float AmountWidth = 190;
    const float ShareWidth = 110;
    const float PlanWidth = 1240;
    const float PictureWidth = 520;
    const float PictureHeight = 250;

    /// <summary>Three and a half rows, so that a longer list shows that it goes on.</summary>
    const float MaxListHeight = 3.5f * (PortraitSize + Gap.Inner);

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
            var funds = $"{game.Text(SharedTxt.Funds)} {WalletView.FormatMoney(game, Life.CompanyAccount.Funds)}";
            ShowPurse(new Purse(funds, icon: CompanyStyle.FundsIcon));
            Add(new OwnersView(game));
            Add(game.PlayerData.myCompanyType == CompanyType.GameCompany
                ? YearlyPayments()
                : new Label(ShopPay.Describe(game), TextStyle.Body));
            Add(Life.StudioCalendar.RentNotice is { } rent ? new Label(rent, TextStyle.Body) : null);
            Add(WayToOffice());
        }
        else
        {
            FixedWidth = PlanWidth;
            ShowSubtitle(Life.GetMyCompanyTypeName(CompanyType.GameCompany));
            Add(new Row(Gap.Wide)
            {
                new Column(Gap.Inner)
                {
                    RoomPicture.Create(game, CompanyStyle.Of(CompanyType.GameCompany).Art, PictureWidth, PictureHeight),
                    CapitalMeter(),
                }.FixedWidth(PictureWidth),
                new FoundingRequirementsView(game, CompanyType.GameCompany).Grow(),
            });
            Add(FutureOwners());
            Add(NextStep());
        }
    }

    DataManager Life => game.DataManager;

    /// <summary>What the game company pays each year, and what the player will get from it or pay to it.</summary>
    Ledger YearlyPayments()
    {
        var share = Life.AnnualMeeting.NextShare;
        return new Ledger
        {
            { game.Text(Txt.Tax), $"−{CompanyTaxRules.TaxPercent}%", Theme.Bad },
            { game.Text(Txt.AnnualMeeting), $"−{AnnualMeetingRules.Cost:N0}", Theme.Bad },
            { AnnualMeetingNotice.NextShareCaption(game), $"{share:+#,0;−#,0;0}", share < 0 ? Theme.Bad : Theme.Good },
        };
    }

    /// <summary>The company's name. Before the founding, it says that the company is only planned.</summary>
    static string CreateTitle(GameStage game)
    {
        var name = game.PlayerData.myCompanyName;
        return game.DataManager.Founding.RefusalOfClosing() == null ? name : string.Format(game.Text(Txt.Planned), name);
    }

    /// <summary>How much of the capital the player and the friends have together.</summary>
    Row CapitalMeter()
    {
        var capital = FoundingRules.CapitalFor(CompanyType.GameCompany);
        var available = Life.Founding.AvailableCapitalFor(CompanyType.GameCompany);
        return new Row(Gap.Block)
        {
            new Label(game.Text(Txt.Capital), TextStyle.Note.Strong, Theme.Soft),
            new Meter((float)Math.Min(available, capital) / capital, available < capital ? Theme.BrightInfo : Theme.BrightGood).Grow(),
        };
    }

    /// <summary>What the player and each friend will pay for the company, and the share that it buys.</summary>
    Column FutureOwners()
    {
        var player = game.PlayerData;
        var savings = string.Format(game.Text(Txt.YouHave), player.money + player.bankAccount);
        var ownPayment = Math.Max(Life.Founding.OwnPaymentFor(CompanyType.GameCompany), 0);
        var rows = new Column(Gap.Inner)
        {
            OwnerRow(PlayerAppearance.Of(player), game.Text(Txt.You), savings, ownPayment, Life.Founding.OwnShare),
        };
        foreach (var friend in Life.Founding.Investors)
        {
            var (pledge, share) = (Life.Fundraising.PledgeOf(friend), Life.ContactBook.PledgedShareOf(friend));
            rows.Add(OwnerRow(ContactAppearance.Of(friend.id), Life.GetContactNameById(friend.id), "", pledge, share));
        }
        var height = rows.Children.Count * (PortraitSize + Gap.Inner);
        return new Column(Gap.Tiny)
        {
            new Row(Gap.Block)
            {
                new Label(game.Text(Txt.Investors), TextStyle.Note.Strong, Theme.Soft).Grow(),
                new Label(game.Text(Txt.Pays), TextStyle.Note.Strong, Theme.Soft) { TextAlign = Align.Right }.FixedWidth(AmountWidth),
                new Label(game.Text(Txt.Share), TextStyle.Note.Strong, Theme.Soft) { TextAlign = Align.Right }.FixedWidth(ShareWidth),
            },
            new ScrollArea(rows).FixedHeight(Math.Min(height, MaxListHeight)),
            rows.Children.Count > 1 ? null : new Label(InvestorFacesView.HowToAskFriends(game), TextStyle.Note, Theme.Soft),
        };
    }

    /// <summary>
    /// What brings the player closer to the founding now, with the way there: the agent, the college with its licence, or work, which
    /// brings money and attributes.
    /// </summary>
    Row NextStep()
    {
        var rules = Life.Founding;
        var hasLicence = rules.HasLicenceFor(CompanyType.GameCompany);
        if (!hasLicence && !Life.BuildingLocks.IsLocked(PlaceId.College))
            return WayTo(PlaceId.College, game.Text(Txt.EarnLicence), game.GameData.AllCertificates.Find(CertificateId.GameCompanyLicence));
        var hasAll = hasLicence && rules.HasAttributesFor(CompanyType.GameCompany) && rules.HasCapitalFor(CompanyType.GameCompany);
        if (hasAll) return WayTo(PlaceId.EstateAgent, game.Text(Txt.GoToAgent));
        var goOnWorking = game.Text(Txt.GoOnWorking);
        return Life.WayToWork.Next.Refusal == null
            ? Way(goOnWorking, () => ToWork.CostOf(Life.WayToWork.Next), () => ToWork.ToWorkLogic(game))
            : HintWithoutWay(goOnWorking);
    }

    /// <summary>The way to the office or, while that has no use without people, to the market where they are hired.</summary>
    Row WayToOffice()
    {
        if (Life.StaffMarket.ComesFirst) return WayTo(PlaceId.JobMarket, game.Text(Life.Studio.RefusalOfStaff()));
        var hint = AnnualMeetingNotice.Of(game) ?? (Life.WorkWeek.HasDaysLeftAtWeekend ? game.Text(Txt.OpenThisWeekend) : WhereAndWhen());
        return WayTo(CompanyType.PlaceOf(game.PlayerData.myCompanyType), hint);
    }

    /// <summary>The building beside the office, and the office's hours.</summary>
    string WhereAndWhen()
    {
        var companyType = game.PlayerData.myCompanyType;
        var neighbour = game.GameData.AllSences.Find(CompanyStyle.Of(companyType).NeighbourId)!;
        var office = game.GameData.AllSences.Find(CompanyType.PlaceOf(companyType))!;
        return string.Format(game.Text(Txt.WhereAndWhen), BuildingInfo.NameOf(game, neighbour), OpeningHoursText.Format(game, office));
    }

    /// <summary>A hint, and a button that leads to the building. There is none while its door is closed.</summary>
    /// <param name="placeId">The building.</param>
    /// <param name="hint">The hint.</param>
    /// <param name="course">The course that the college then shows first, or null.</param>
    Row WayTo(int placeId, string hint, Certificate? course = null)
    {
        if (Life.Trips.WouldGetIn(placeId)) return Way(hint, () => MapNavigation.CostOf(game, placeId), Go);
        return HintWithoutWay(Life.Entry.RefusalOf(placeId) is { } refusal ? $"{hint}\n{game.Text(refusal)}" : hint);

        void Go()
        {
            Life.Courses.Goal = course;
            MapNavigation.GoTo(game, placeId, toWork: placeId == PlaceId.JobMarket);
        }
    }

    static Row HintWithoutWay(string hint) =>
        new Row(Gap.Block) { new Label(hint, TextStyle.Body).Grow() }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner));

    Row Way(string hint, Func<TripCost> getCost, Action go) => new Row(Gap.Block)
    {
        new Label(hint, TextStyle.Body).Grow(),
        new FareView(game, getCost),
        new Button(game.Text(Txt.ShowWay))
        {
            Name = "company.way",
            Icon = "map",
            IsCostly = true,
            Pressed = () =>
            {
                Close();
                go();
            },
        },
    }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner));

    Row OwnerRow(Person person, string name, string remark, long payment, int share) => new(Gap.Block)
    {
        new Portrait(person, PortraitSize),
        new Column
        {
            new Label(name, TextStyle.Lead),
            remark == "" ? null : new Label(remark, TextStyle.Note, Theme.Soft),
        }.Grow(),
        new Label(WalletView.FormatMoney(game, payment), TextStyle.Lead, Theme.Price) { TextAlign = Align.Right }.FixedWidth(AmountWidth),
        new Label($"{share}%", TextStyle.Lead, Theme.Info) { TextAlign = Align.Right }.FixedWidth(ShareWidth),
    };

    static class Txt
    {
        public const int You = 11011;
        public const int Investors = 11219;
        public const int GoToAgent = 15038;
        public const int WhereAndWhen = 760592;
        public const int OpenThisWeekend = 760579;
        public const int ShowWay = 766132;
        public const int Tax = 760732;
        public const int AnnualMeeting = 760733;
        public const int Planned = 764502;
        public const int Capital = 760509;
        public const int Pays = 764250;
        public const int Share = 764251;
        public const int YouHave = 764252;
        public const int EarnLicence = 764253;
        public const int GoOnWorking = 764254;
    }
}
