namespace LanternStreet.Core.Rules;

/// <summary>
/// The reason why an action is not possible now: a text, and the table that holds it. Null stands for "it is possible". Refusals
/// are equal if they have the same reason, whatever value stands in their texts.
/// </summary>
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

    /// <summary>Fills the gap {0} of the text. Null if the text has none.</summary>
    object? Value { get; init; }

    /// <summary>
    /// Whether the player can do nothing about it on the spot. Missing energy and diamonds are offered at once, so they lock no
    /// button.
    /// </summary>
    public bool IsFinal => this != TooTired && this != NoDiamonds;

    /// <summary>The energy that the player lacks it for, if <see cref="TooTired"/> was given one. Otherwise 0.</summary>
    public int EnergyNeeded => this == TooTired && Value is int energy ? energy : 0;

    /// <summary>A general text.</summary>
    public static Refusal Of(int textId) => new(TextTable.Common, textId);

    /// <summary>A text of the game company.</summary>
    public static Refusal OfStudio(int textId) => new(TextTable.Studio, textId);

    /// <summary>A text of the online shop.</summary>
    public static Refusal OfShop(int textId) => new(TextTable.Shop, textId);

    /// <summary>The same reason, with the number or the name that stands in its text for {0}.</summary>
    public Refusal With(object value) => this with { Value = value };

    /// <summary>The text in the player's language.</summary>
    public string TextFrom(DataManager life)
    {
        var text = table switch
        {
            TextTable.Studio => life.GetGameCommonById(textId),
            TextTable.Shop => life.GetBusinessContentById(textId),
            _ => life.GetCommonContentById(textId),
        };
        return Value == null ? text : string.Format(text, Value);
    }

    public bool Equals(Refusal other) => table == other.table && textId == other.textId;

    public override int GetHashCode() => HashCode.Combine(table, textId);

    /// <summary>Names the row, for the messages of failed tests.</summary>
    public override string ToString() => $"{table} text {textId}";

    enum TextTable
    {
        Common,
        Studio,
        Shop,
    }
}
