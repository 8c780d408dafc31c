namespace LanternStreet.Tests;

/// <summary>Checks which folders and rules of Core use each other. <c>./test --map</c> prints the uses between rules.</summary>
public class CoreDependencyTests
{
    /// <summary>Every rule is given the DataManager of this folder, which lists all rules.</summary>
    const string Hub = "Rules";

    /// <summary>Each needs a reason. State, Data, Ids and Save are below the rules and belong to no pair.</summary>
    static readonly string[] AllowedPairs =
    [
        // Both kinds of company share their funds, staff and calendar, which call back for what differs.
        "Companies and Ecommerce",
        "Companies and GameCompany",

        // An event changes what it is about, and a rule can begin or wait for one.
        "Ecommerce and Events",
        "Events and Finance",
        "Events and GameCompany",
        "Events and Street",

        // A sale, the player's wealth and the listing include the company.
        "Companies and Finance",
        "Finance and GameCompany",

        // A shift and a manuscript are played as mini-games, and ask the health and the boss.
        "Career and Life",
        "Career and MiniGames",
        "Career and Social",

        // Sleep ends the day for all, and letters tell of it.
        "Companies and Life",
        "Finance and Life",
        "Life and Shopping",
        "Life and Social",

        // Tasks count what is done everywhere, and ask how far the player is.
        "Career and Shopping",
        "Companies and Shopping",
        "Finance and Shopping",
    ];

    /// <summary>Each closes a circle of rules and needs a reason. Without them, each rule would only use others that do not depend on it.</summary>
    static readonly string[] AllowedLinks =
    [
        // A rule begins a visit, an order, a sale or a call, which then goes on by the rule.
        "InvestmentRules uses PersonalSale",
        "OnlineShopRules uses ShopVisit",
        "ProposalRules uses CallPlayer",
        "ShopStockRules uses SupplyOrder",
        "StallRules uses StallSession",
        "StudioRules uses StudioVisit",
        "WritingRules uses WritingSession",

        // Both kinds of company share their funds and staff, which call back for what differs.
        "CompanyAccountRules uses ShopAccountRules",
        "CompanyAccountRules uses StudioAccountRules",
        "StaffRules uses ShopStaffRules",

        // The funds decide which events come, and the shop asks what to do about its servers with one.
        "CompanyAccountRules uses CompanyEventQueue",
        "ShopVisit uses BaseEventController",

        // What the shop expects to sell depends on its goods, people and room, and what it should buy, hire and pay on what it expects.
        "OnlineShopRules uses ShopDayRules",
        "OnlineShopRules uses ShopStockRules",
        "OnlineShopRules uses WorkWeekRules",
        "ShopCapacityRules uses ShopDayRules",
        "ShopRestockRules uses ShopDayRules",
        "ShopShelfRules uses ShopDayRules",
        "ShopShelfRules uses ShopRestockRules",
        "ShopStaffRules uses ShopBoostRules",
        "ShopStaffRules uses ShopDayRules",
        "ShopStockRules uses ShopCapacityRules",
        "ShopStockRules uses ShopShelfRules",
        "SupplyOrder uses ShopCapacityRules",

        // Friends and partners share their talks, closeness and likings.
        "ClosenessRules uses NpcActionRules",
        "LikingRules uses OutingRules",
        "NpcActionRules uses RomanceRules",

        // The one counts for the other, or asks it about its next step.
        "GameSalesRules uses GameAdvertRules",
        "PurchaseRules uses LotteryRules",
        "ServiceRules uses GymRules",
        "StockPriceRules uses StockRules",
        "TaskRewardRules uses NewspaperRules",
        "TripRules uses EntryRules",
    ];

    /// <summary>The rules that all depend on each other. A link that closes no new circle can still draw others in.</summary>
    static readonly string[][] AllowedCircles =
    [
        [
            "AnnualMeetingRules", "BaseEventController", "CompanyAccountRules", "CompanyEventEffects",
            "CompanyEventQueue", "CompanyTaskRules", "CompanyTaxRules", "DevelopmentStageRules", "EngineDesignRules", "EntryRules",
            "FoundingRules", "ListingRules", "OnlineShopRules", "ResearchRules", "ShareholderRules", "ShopAccountRules", "ShopAdvertRules",
            "ShopAppRules", "ShopBoostRules", "ShopCapacityRules", "ShopComplaintRules", "ShopDayRules", "ShopFinancingRules",
            "ShopNewGoodsRules", "ShopReportRules", "ShopRestockRules", "ShopShelfRules", "ShopStaffRules", "ShopStockRules", "ShopVisit", "StaffRules",
            "StaffTalkRules", "StudioAccountRules", "StudioDayRules", "StudioRules", "StudioVisit", "SupplyOrder", "TripRules",
            "WorkWeekRules",
        ],
        ["ClosenessRules", "LikingRules", "NpcActionRules", "OutingRules", "RomanceRules"],
        ["CallPlayer", "ProposalRules"],
        ["LotteryRules", "PurchaseRules"],
        ["StallRules", "StallSession"],
        ["NewspaperRules", "TaskRewardRules"],
        ["GymRules", "ServiceRules"],
        ["GameAdvertRules", "GameSalesRules"],
        ["InvestmentRules", "PersonalSale"],
        ["StockPriceRules", "StockRules"],
        ["WritingRules", "WritingSession"],
    ];

    [Fact]
    public void Only_the_listed_folders_use_each_other()
    {
        var uses = CoreMap.ReadUses()
            .Select(use => (From: CoreMap.FolderOf(use.User), To: CoreMap.FolderOf(use.Used), Text: $"{use.User.Name} uses {use.Used.Name}"))
            .Where(use => use.From != use.To && use is { From: not ("" or Hub), To: not ("" or Hub) })
            .Distinct()
            .ToLookup(use => (use.From, use.To), use => use.Text);
        var pairs = uses.Select(use => use.Key)
            .Where(pair => string.CompareOrdinal(pair.From, pair.To) < 0 && uses.Contains((pair.To, pair.From)))
            .ToDictionary(pair => $"{pair.From} and {pair.To}", pair => uses[pair].Concat(uses[(pair.To, pair.From)]));

        var newPairs = pairs.Where(pair => !AllowedPairs.Contains(pair.Key)).ToList();
        Assert.True(newPairs.Count == 0, string.Join('\n', newPairs.Select(pair => $"{pair.Key} use each other: {string.Join(", ", pair.Value)}")));
        Assert.Empty(AllowedPairs.Except(pairs.Keys)); // remove these from the list
    }

    [Fact]
    public void Only_the_listed_links_close_a_circle_of_rules()
    {
        var links = CoreMap.ReadRuleLinks();
        var others = links.Where(link => !AllowedLinks.Contains(link.ToString())).ToList();

        var circular = CoreMap.FindCircular(others);
        Assert.True(circular.Count == 0, DescribeNewLinks(circular));

        var needed = links.Except(others).Where(link => CoreMap.FindCircular([.. others, link]).Count > 0);
        Assert.Empty(AllowedLinks.Except(needed.Select(link => link.ToString()))); // remove these from the list
    }

    [Fact]
    public void Only_the_listed_rules_are_in_a_circle()
    {
        var links = CoreMap.ReadRuleLinks();
        var circles = CoreMap.FindCircles(links).ConvertAll(circle => circle.Select(rule => rule.Name).ToList());
        foreach (var circle in circles)
        {
            var allowed = AllowedCircles.MaxBy(members => members.Intersect(circle).Count())!;
            var joined = circle.Except(allowed).ToList();
            var ways = links.Where(link => allowed.Contains(link.User.Name) && joined.Contains(link.Used.Name));
            Assert.True(joined.Count == 0, $"These have joined a circle: {string.Join(", ", joined)}\nby one of these links:\n{string.Join('\n', ways)}");
        }
        Assert.Empty(AllowedCircles.SelectMany(members => members).Except(circles.SelectMany(circle => circle))); // remove these from the list
    }

    /// <summary>Names the links without which there would be no circle. The new one is among them.</summary>
    static string DescribeNewLinks(List<RuleLink> circular)
    {
        var closing = circular.Where(link => CoreMap.FindCircular([.. circular.Except([link])]).Count == 0).ToList();
        var lines = (closing.Count > 0 ? closing : circular).OrderBy(link => link.Members.Count)
            .Select(link => $"{link}: {string.Join(", ", link.Members)}");
        return $"A new link closes a circle of rules. It is one of these:\n{string.Join('\n', lines)}";
    }
}
