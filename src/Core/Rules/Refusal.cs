namespace LanternStreet.Core.Rules;

/// <summary>The reason why an action is not possible now: a text, and the table that holds it. Null stands for "it is possible".</summary>
public readonly record struct Refusal
{
    public static readonly Refusal TooTired = Of(SharedTxt.TooTired);
    public static readonly Refusal NoMoney = Of(SharedTxt.NoMoney);
    public static readonly Refusal NoDiamonds = Of(SharedTxt.NoDiamonds);
    public static readonly Refusal ClosingTime = Of(SharedTxt.ClosingTime);

    readonly TextTable table;
    readonly int textId;

    Refusal(TextTable table, int textId)
    {
        this.table = table;
        this.textId = textId;
    }

    /// <summary>A general text.</summary>
    public static Refusal Of(int textId) => new(TextTable.Common, textId);

    /// <summary>A text of the game company.</summary>
    public static Refusal OfStudio(int textId) => new(TextTable.Studio, textId);

    /// <summary>A text of the online shop.</summary>
    public static Refusal OfShop(int textId) => new(TextTable.Shop, textId);

    /// <summary>
    /// Whether the player can do nothing about it on the spot. Missing energy and diamonds are offered at once, so they lock no
    /// button.
    /// </summary>
    public bool IsFinal => this != TooTired && this != NoDiamonds;

    /// <summary>The text in the player's language.</summary>
    public string TextFrom(DataManager life) => table switch
    {
        TextTable.Studio => life.GetGameCommonById(textId),
        TextTable.Shop => life.GetBusinessContentById(textId),
        _ => life.GetCommonContentById(textId),
    };

    enum TextTable
    {
        Common,
        Studio,
        Shop,
    }
}
