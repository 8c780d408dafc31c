namespace LanternStreet.Core.Ecommerce;

/// <summary>What the online shop waits for. <see cref="ShopVisit.Next"/> derives it from the saved records.</summary>
public enum ShopStep
{
    /// <summary>Some of the people whom the office needs are missing. Everything else waits for them.</summary>
    Hire,

    /// <summary>The first server can be bought. It is offered once in each visit.</summary>
    OfferServer,

    /// <summary>The shop has a server, but no app yet.</summary>
    StartApp,

    /// <summary>There is nothing in stock that could be sold.</summary>
    BuyGoods,

    /// <summary>The week's working hours are not chosen yet.</summary>
    ChooseSchedule,

    /// <summary>The next working day can begin.</summary>
    Work,

    /// <summary>The week's report is ready.</summary>
    ReadReport,

    /// <summary>The week is over. Work goes on when the player comes back.</summary>
    WeekOver,

    /// <summary>The player has no online shop any more.</summary>
    Closed,
}
