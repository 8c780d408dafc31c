namespace LanternStreet.Game.Shell.Readouts;

/// <summary>The name, colour and icons with which one of the five attributes is shown.</summary>
/// <param name="NameTextId">The id of the text with its name.</param>
/// <param name="Icons">Its icons. The first is the main one; particle effects use all of them.</param>
public sealed record AttributeStyle(AttributeKind Kind, int NameTextId, SKColor Color, params string[] Icons)
{
    public static IReadOnlyList<AttributeStyle> All { get; } =
    [
        new(AttributeKind.Leader, SharedTxt.Leader, Colors.Rgb(0xf5a623), "flag", "crown", "star"),
        new(AttributeKind.Social, SharedTxt.Social, Colors.Rgb(0x43b89a), "chat", "people", "smile"),
        new(AttributeKind.Foresight, SharedTxt.Foresight, Colors.Rgb(0x5aa9e6), "telescope", "eye", "kite"),
        new(AttributeKind.Passion, SharedTxt.Passion, Colors.Rgb(0xff7a6b), "fire", "heart", "music"),
        new(AttributeKind.Iq, SharedTxt.Iq, Colors.Rgb(0xa78bfa), "idea", "brain", "book"),
    ];

    public static AttributeStyle For(AttributeKind kind) => All.First(style => style.Kind == kind);

    /// <summary>The id of the text that says what the attribute is needed for.</summary>
    public int PurposeTextId => Txt.Purposes[All.TakeWhile(style => style.Kind != Kind).Count()];

    /// <summary>The player's value of this attribute.</summary>
    public int ValueOf(PlayerData player) => player.Attributes[Kind];

    static class Txt
    {
        /// <summary>In the order of <see cref="All"/>.</summary>
        public static readonly TextRange Purposes = new(725010, 5);
    }
}
