using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Shell.Shelves;

/// <summary>Everything that a shelf shows about a good or a book, and the actions of its buttons.</summary>
sealed record ShelfItem(int Id, string PicturePath, string Name, string Description)
{
    public required string Price { get; init; }

    /// <summary>The price in money, or 0 if it is in diamonds.</summary>
    public int Cost { get; init; }

    /// <summary>Whether the price is in diamonds instead of money.</summary>
    public bool CostsDiamonds { get; init; }

    /// <summary>Whether only diamonds are missing. The button then offers ways to some.</summary>
    public bool LacksDiamonds { get; init; }

    /// <summary>Whether the player is likely to buy several in a row, so that every click counts.</summary>
    public bool IsBoughtInNumbers { get; init; }

    /// <summary>The text that says what it is for and when its effects apply, or empty.</summary>
    public string Purpose { get; init; } = "";

    public IReadOnlyList<EffectCaption> Effects { get; init; } = [];

    /// <summary>What is shown beside the price, for goods that are compared by it, or null.</summary>
    public EffectCaption? MainEffect { get; init; }

    /// <summary>The text that says how many are left, or that the player already owns one.</summary>
    public string StockText { get; init; } = "";

    /// <summary>The text that says why it cannot be bought, or empty if it can.</summary>
    public string RefusalText { get; init; } = "";

    public required Action Buy { get; init; }

    /// <summary>Uses one from the backpack. Null if the player has none or cannot use it.</summary>
    public Action? Use { get; init; }

    /// <summary>Opens the backpack to make room in it. Null unless it is too full to buy this.</summary>
    public Action? OpenBackpack { get; init; }
}
