namespace LanternStreet.Game.Social;

/// <summary>The card of one action with a contact. It says what the action brings, or how many hearts it needs.</summary>
sealed class ActionCard : Pressable
{
    public const float CardHeight = 180;

    const float CardWidth = 168;
    const float IconSize = 72;

    static readonly SKColor DisabledColor = Colors.Rgb(0xb9b1cc);

    /// <param name="game">The stage.</param>
    /// <param name="npc">The contact's relationship with the player.</param>
    /// <param name="offer">The action and its state.</param>
    /// <param name="action">The look of the action.</param>
    public ActionCard(GameStage game, Npc npc, NpcOffer offer, NpcActionDefinition action)
    {
        FixedWidth = CardWidth;
        FixedHeight = CardHeight;
        CornerRadius = Corner.Card;
        Padding = Gap.Tight;
        Surface = DrawBackground;
        var isLocked = offer.State == OfferState.Locked;
        var blocker = action.DescribeBlocker(game, npc);
        var isAvailable = !isLocked && blocker == null;
        var note = isLocked ? string.Format(game.Text(Txt.NeedsHearts), offer.Hearts) : action.DescribeGain(game, npc);
        if (!isLocked && blocker != null) TooltipText = blocker;
        var icon = isLocked ? "lock" : action.Icon;
        var tile = new IconTile(icon, IconSize, isAvailable ? action.Color : DisabledColor, round: true);
        var name = game.DataManager.GetButtonName((int)offer.Action);
        Add(new Column(Gap.Tiny)
        {
            tile.AlignSelf(Alignment.Center),
            new Label(name, TextStyle.Body.Strong, isAvailable ? Theme.Text : Theme.Soft).Centered().ShrinkToFit(),
            new Label(note, TextStyle.Note.Strong, isAvailable ? Theme.Bad : Theme.Soft).Centered().ShrinkToFit(),
        }.Grow());
    }

    void DrawBackground(SKCanvas canvas, Element element)
    {
        canvas.Shadow(0, 0, Width, Height, CornerRadius, Hovered ? 14 : 8, .3f, Hovered ? 10 : 5);
        canvas.Box(0, 0, Width, Height, Hovered ? SKColors.White : Theme.Paper, CornerRadius);
        canvas.Frame(5, 5, Width - 10, Height - 10, Theme.Line, CornerRadius - 5, 2);
    }

    static class Txt
    {
        public const int NeedsHearts = 68500;
    }
}
