using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>What the shop can take: the way from visitors to parcels, and the people, the warehouse and the servers behind it.</summary>
public sealed class CapacityPanel : OfficeSheet
{
    public enum Page { People, Rooms }

    const float PayWidth = 110;
    const float HireWidth = 136;
    const int GoodsTypes = 4;

    /// <summary>The servers that a small shop can choose at once. A larger one can double what it has.</summary>
    const int ServerChoice = 10;

    readonly List<BusinessStaff> kinds;

    /// <summary>Those whom the shop has waited for when the panel opened. Their marks keep their place, so that no button moves.</summary>
    readonly HashSet<BusinessStaff> neededAtFirst;

    // They stay, so that the list stays where it is scrolled.
    readonly Column people = new(Gap.Tight);
    readonly ScrollArea peopleList;

    Page page;
    int newServers;

    /// <summary>Called after the player has hired or bought something.</summary>
    public Action? Changed { get; init; }

    public CapacityPanel(GameStage game, Page page = Page.People)
        : base(game, "people", Colors.Rgb(0x2f8f83), game.Text(Txt.Title))
    {
        this.page = page;
        peopleList = new ScrollArea(people);
        newServers = LackingServers;

        // The order stays while the panel is open. Those whom the shop waits for come first, then the best packers.
        var open = Staff.OpenKinds.ToHashSet();
        kinds = [.. game.GameData.AllBusinessStaffs.OrderByDescending(IsNeeded)
            .ThenByDescending(open.Contains)
            .ThenByDescending(IsPacker)
            .ThenBy(kind => open.Contains(kind) && IsPacker(kind) ? -kind.id : kind.id)];
        neededAtFirst = [.. kinds.Where(IsNeeded)];
    }

    ShopStaffRules Staff => Life.ShopStaff;
    ShopCapacityRules Capacity => Life.ShopCapacity;
    BusinessCompanyBase Shop => Game.PlayerData.businessCompanyBase;

    /// <summary>What the shop lacks, or the least that it can add.</summary>
    int LackingServers => Math.Max(Capacity.MissingServers, 1);

    protected override IEnumerable<Element?> Fill()
    {
        yield return new OrderChainView(Game);
        yield return new Tabs(Game.ShopText(BusinessCommonTxt.Staff), Game.Text(Txt.Rooms))
        {
            Name = "capacity.page",
            SelectedIndex = (int)page,
            Changed = index => Show((Page)index),
        };
        foreach (var element in page == Page.People ? FillPeople() : [ServerCard(), WarehouseCard()]) yield return element;
    }

    void Show(Page next)
    {
        page = next;
        Refresh();
    }

    IEnumerable<Element?> FillPeople()
    {
        if (neededAtFirst.Count > 0)
        {
            var state = Staff.MustHire ? new Chip(Game.Text(Txt.HireNeeded), Theme.Bad, "warn") : new Chip(Game.Text(Txt.AllHired), Theme.Good, "check");
            yield return state.AlignSelf(Alignment.Start);
        }
        people.Clear();
        people.WithChildren(kinds.Select(PersonRow));
        yield return peopleList.Grow();
        var ledger = new Ledger();
        if (Life.CompanyEventQueue.FundsForNextOffice is > 0 and var funds)
            ledger.Add(string.Format(Game.Text(Txt.NextOffice), Number(funds)), Number(Life.CompanyEventEffects.PriceOfNextWarehouse));
        else if (Shop.officeLevel == CompanyEventEffects.LargestOffice)
            ledger.Add(Game.Text(Txt.LargestOffice), "");
        yield return ledger.WithTotal(Game.Text(Txt.PayEachMonth), Number(Staff.MonthlyPay));
    }

    StaffCard PersonRow(BusinessStaff kind)
    {
        var record = Staff.RecordOf(kind.id);
        var refusal = Staff.RefusalOfHiring(kind);
        var isFull = refusal != null && record?.num > 0;
        var pay = (record?.salary ?? kind.baseSalary) * ShopStaffRules.SalaryUnit;
        var headCount = new StaffNumber(
            Game.ShopText(BusinessCommonTxt.People), $"{record?.num ?? 0}", (record?.num ?? 0f) / kind.numLimit, Theme.BrightInfo);
        var actions = new Row(Gap.Tight)
        {
            new CaptionedNumber(PayWidth).Show(Game.ShopText(BusinessCommonTxt.Pay), Number(pay), Theme.Price),
            new Button(isFull ? Game.Text(Txt.Full) : Game.ShopText(BusinessCommonTxt.Hire), small: true)
            {
                Name = $"hire.{kind.id}",
                IsCostly = true,
                Kind = refusal == null ? ButtonKind.Main : ButtonKind.Locked,
                AllowsRapidPresses = true,
                TooltipText = refusal == null ? null : Game.Text(refusal),
                Pressed = () =>
                {
                    if (!Game.GlobalTip.ShowIfRefused(refusal)) Hire(kind, pay);
                },
            }.FixedWidth(HireWidth),
        };
        var card = new StaffCard(
            Wardrobe.Shared.GetPerson(kind.avatar), NameOf(kind), kind.jobId, NoteOn(kind, refusal), [headCount],
            actions, neededAtFirst.Contains(kind) ? MarkOf(kind) : null);
        if (IsPacker(kind) && (refusal == null || record != null)) card.Add(PackersRow(kind, record));
        return card;
    }

    Badge MarkOf(BusinessStaff kind) =>
        IsNeeded(kind) ? new Badge(Game.Text(Txt.Needed), Theme.Gold) : new Badge(Game.Text(Txt.Hired), Theme.Good);

    static bool IsPacker(BusinessStaff kind) => kind.jobId == ShopJob.Packer;

    bool IsNeeded(BusinessStaff kind) => Staff.MustHire && Staff.MissingKinds.Contains(kind);

    /// <summary>What people of this kind do, or why none can be hired yet.</summary>
    string NoteOn(BusinessStaff kind, Refusal? refusal)
    {
        if (refusal != null && Staff.GetStaffNum(kind.id) == 0)
        {
            return kind.jobId == ShopJob.Marketing && Staff.OpenKinds.Contains(kind)
                ? string.Format(Game.Text(Txt.MarketerComes), Life.CompanyEventQueue.WeeksUntilMarketer)
                : Game.Text(refusal);
        }
        if (Staff.IntroductionOf(kind) is { } introduction) return introduction;
        return Game.Text(kind.jobId switch
        {
            ShopJob.Buyer => Txt.Buyer,
            ShopJob.Marketing => Txt.Marketer,
            _ => Txt.QualityChecker,
        });
    }

    /// <summary>What each packer of a kind sends, and what a raise for all of them would bring.</summary>
    Row PackersRow(BusinessStaff kind, BusinessCompanyStaff? packers)
    {
        var eachSends = new Label(string.Format(Game.Text(Txt.EachSends), packers?.ability ?? kind.ability), TextStyle.Body.Strong);
        var row = new Row(Gap.Block).WithSurface(Surfaces.Warm, (Gap.Block, Gap.Tight));

        // Raises wait until the panel is opened again. Otherwise, the buttons below would move when the last of the needed people is hired.
        if (packers == null || neededAtFirst.Count > 0 || !ShopStaffRules.TakesRaises(kind.id))
        {
            row.Add(eachSends);
            return row;
        }

        var refusal = ShopStaffRules.RefusalOfRaise(packers);
        var canHire = Staff.RefusalOfHiring(kind) == null;
        var effect = refusal == null
            ? string.Format(
                Game.Text(canHire ? Txt.RaiseEffect : Txt.RaiseEffectOnly), packers.num * ShopStaffRules.RaiseGain, ShopStaffRules.RaiseCost / ShopStaffRules.RaiseGain,
                packers.salary * ShopStaffRules.SalaryUnit / packers.ability)
            : Game.Text(refusal);
        var raise = refusal == null
            ? string.Format(Game.Text(Txt.RaiseBy), packers.num * ShopStaffRules.RaiseCost)
            : Game.ShopText(BusinessCommonTxt.Raise);
        row.Add(new Column(0) { eachSends, new Label(effect, TextStyle.Note, Theme.Soft) }.Grow());
        row.Add(new Button(raise, small: true)
        {
            Name = $"capacity.raise.{kind.id}",
            Kind = refusal == null ? ButtonKind.Secondary : ButtonKind.Locked,
            Pressed = () => AskToRaise(kind, packers),
        });
        return row;
    }

    /// <summary>Hires one of the people whom the office waits for, or else asks how many of a kind to hire.</summary>
    void Hire(BusinessStaff kind, int pay)
    {
        var max = Staff.MaxHiresOf(kind);
        if (IsNeeded(kind) || max == 1)
        {
            Do(() => Staff.Hire(kind));
            return;
        }
        var ability = Staff.RecordOf(kind.id)?.ability ?? kind.ability;
        AskHowMany(
            Txt.AskToHire, kind, max, Staff.MissingPackers(kind), pay,
            count => string.Format(Game.Text(Txt.HireEffect), count, Number((long)count * ability)),
            count => Staff.Hire(kind, count));
    }

    void AskToRaise(BusinessStaff kind, BusinessCompanyStaff packers) => AskHowMany(
        Txt.AskToRaise, kind, ShopStaffRules.MaxRaisesOf(packers), Staff.MissingRaises(packers), packers.num * ShopStaffRules.RaiseCost,
        raises => string.Format(Game.Text(Txt.RaisesEffect), raises, packers.ability + raises * ShopStaffRules.RaiseGain),
        raises => ShopStaffRules.Raise(packers, raises));

    /// <summary>Asks for the number of packers to hire, or of raises. Neither can be taken back.</summary>
    /// <param name="questionId">The text that asks, with the name of the kind.</param>
    /// <param name="kind">The kind of people.</param>
    /// <param name="max">The largest number.</param>
    /// <param name="missing">The number that this week's orders need, or 0.</param>
    /// <param name="pay">By how much each raises the salaries.</param>
    /// <param name="describe">Says what a number brings.</param>
    /// <param name="confirm">Called with the number that was chosen.</param>
    void AskHowMany(int questionId, BusinessStaff kind, int max, int missing, int pay, Func<int, string> describe, Action<int> confirm)
    {
        var question = string.Format(Game.Text(questionId), NameOf(kind));
        var demand = DescribeDemand();
        var affordable = (Life.ShopReports.FundsAfterSalaries - 1) / Math.Max(pay, 1);
        AmountQuestion.Ask(
            Game, question, max, count => $"{demand}\n{describe(count)}\n{SalariesAfter(count)}", count => Do(() => confirm(count)),
            proposed: (int)Math.Max(Math.Min(missing, affordable), 1));

        string SalariesAfter(int count)
        {
            var added = (long)count * pay;
            var salaries = string.Format(Game.Text(Txt.SalariesAfter), Number(Staff.MonthlyPay), Number(Staff.MonthlyPay + added));
            return Life.ShopReports.WouldSurvive(added) ? salaries : $"{salaries}\n{Game.Text(Txt.FundsTooLow)}";
        }
    }

    /// <summary>Says how many parcels this week's orders need each day, and how many the packers send.</summary>
    string DescribeDemand()
    {
        var parcels = Life.ShopDays.ParcelsToSend;
        return string.Format(
            Game.Text(parcels > 0 ? Txt.ParcelsToSend : Txt.NoOrders), Number(parcels > 0 ? parcels : Life.ShopDays.ExpectedOrdersOfGood),
            Number(Staff.GetDailyCostOrders()));
    }

    string NameOf(BusinessStaff kind) => Game.GameData.Pick(kind.name, kind.name_cht, kind.name_eng);

    Card WarehouseCard()
    {
        var used = Life.ShopStock.GetAllGoodsAmount();
        var types = new Row(Gap.Tight);
        for (var type = 1; type <= GoodsTypes; type++)
        {
            var amount = Life.ShopStock.GetGoodsAmountByType(type);
            types.Add(new Chip($"{Game.NameOfGoodsType(type)} {Number(amount)}", Theme.Info));
        }
        var load = new StatBar(
            Game.ShopText(BusinessCommonTxt.Warehouse), "box", Theme.BrightMain, (float)used / Shop.stores,
            $"{Number(used)} / {Number(Shop.stores)}");
        if (!Capacity.NeedsStorage()) return new Card { load, types };
        var units = Capacity.UsefulStorage;
        var effect = new Label(string.Format(Game.Text(Txt.FreeStorage), Number(units)), TextStyle.Body);
        var button = new Button(Game.ShopText(BusinessCommonTxt.AddMore))
        {
            Name = "capacity.storage",
            Pressed = () => Do(() => Capacity.AddStorage(units)),
        };
        return OfferCard([load, types], Capacity.RefusalOfStorage(), amount: null, effect, button);
    }

    Card ServerCard()
    {
        var outlook = Life.ShopDays.Outlook;
        var share = outlook.MaxVisitors == 0 ? 1 : (float)outlook.MostVisitors / outlook.MaxVisitors;
        var missing = Capacity.MissingServers;
        var choice = Math.Max(Math.Max(Shop.Servers, ServerChoice), missing);
        var maxServers = Math.Max(Math.Min(Capacity.MaxNewServers, choice), 1);
        newServers = Math.Min(newServers, maxServers);
        var effect = new Label("", TextStyle.Body);
        var button = new Button(Game.ShopText(BusinessCommonTxt.Buy))
        {
            Name = "capacity.servers",
            Pressed = () => SalaryCheck.Spend(
                Game, (long)newServers * ShopCapacityRules.ServerPrice, () => Do(() => Capacity.BuyServers(newServers))),
        };
        var amountField = new AmountField(newServers, 1, maxServers)
        {
            Name = "capacity.servers.amount",
            Changed = count =>
            {
                newServers = count;
                ShowPrice();
            },
        };
        ShowPrice();
        var load = new StatBar(
            $"{Game.ShopText(BusinessCommonTxt.Servers)} {Number(Shop.Servers)}", "laptop", share < 1 ? Theme.BrightInfo : Theme.BrightBad, share,
            $"{Number(outlook.MostVisitors)} / {Number(outlook.MaxVisitors)}");
        var mood = outlook.CanBeOverloaded
            ? new Label(string.Format(Game.Text(Txt.TooFewServers), Number(missing)), TextStyle.Note, Theme.Bad)
            : new Label($"{Game.Text(Txt.EnoughServers)} {Game.ShopText(BusinessCommonTxt.HappyServers)}", TextStyle.Note, Theme.Soft);
        return OfferCard(Shop.Servers == 0 ? [load] : [load, mood], Capacity.RefusalOfServers(), amountField, effect, button);

        void ShowPrice()
        {
            effect.Text = string.Format(Game.Text(Txt.MoreVisitors), Number((long)newServers * ShopCapacityRules.VisitorsPerServer));
            button.Price = Number((long)newServers * ShopCapacityRules.ServerPrice);
        }
    }

    /// <summary>A card with what there is, an amount to add, what that brings, and the button that buys it, or why there is none.</summary>
    Card OfferCard(IEnumerable<Element> state, Refusal? refusal, AmountField? amount, Label effect, Button button)
    {
        var card = new Card();
        foreach (var element in state) card.Add(element);
        if (refusal != null)
        {
            card.Add(new Label(Game.Text(refusal), TextStyle.Body.Strong, Theme.Bad));
            return card;
        }
        card.Add(amount);
        card.Add(new Row(Gap.Block) { effect.Grow(), button });
        return card;
    }

    void Do(Action action)
    {
        action();

        // Another press buys no more than what the shop still lacks.
        newServers = Math.Min(newServers, LackingServers);
        Game.Sound.Play(Sfx.TaskDone);
        Refresh();
        Changed?.Invoke();
    }

    string Number(long value) => WalletView.FormatMoney(Game, value);

    static class Txt
    {
        public const int Title = 770040;
        public const int Needed = 766127;
        public const int Hired = 774962;
        public const int AllHired = 774963;
        public const int RaiseEffect = 774812;
        public const int RaiseEffectOnly = 774960;
        public const int FreeStorage = 770042;
        public const int MoreVisitors = 770043;
        public const int Rooms = 770044;
        public const int HireNeeded = 770045;
        public const int PayEachMonth = 770046;
        public const int NextOffice = 774206;
        public const int LargestOffice = 774993;
        public const int EnoughServers = 770048;
        public const int TooFewServers = 774101;
        public const int AskToHire = 770049;
        public const int RaiseBy = 770067;
        public const int AskToRaise = 774908;
        public const int Buyer = 770003;
        public const int QualityChecker = 770004;
        public const int Marketer = 774817;
        public const int MarketerComes = 770014;
        public const int Full = 774972;
        public const int EachSends = 770005;
        public const int ParcelsToSend = 770134;
        public const int NoOrders = 770135;
        public const int HireEffect = 774575;
        public const int RaisesEffect = 774576;
        public const int SalariesAfter = 774577;
        public const int FundsTooLow = 774999;
    }

    static class BusinessCommonTxt
    {
        public const int Hire = 10001;
        public const int Pay = 10003;
        public const int People = 10005;
        public const int Staff = 10038;
        public const int Warehouse = 10045;
        public const int Servers = 10046;
        public const int HappyServers = 10077;
        public const int AddMore = 10078;
        public const int Buy = 10079;
        public const int Raise = 10099;
    }
}
