namespace LanternStreet.Game.Social;

/// <summary>The card of one action with a contact. If the action is not available, its tooltip says why.</summary>
sealed class ActionCard : Pressable
{
    public const float CardHeight = 142;

    const float CardWidth = 122;
    const float IconSize = 66;

    static readonly SKColor DisabledColor = Colors.Rgb(0xb9b1cc);

    /// <param name="game">The stage.</param>
    /// <param name="offer">The action and its state.</param>
    /// <param name="action">The look of the action.</param>
    public ActionCard(GameStage game, NpcOffer offer, NpcActionDefinition action)
    {
        FixedWidth = CardWidth;
        FixedHeight = CardHeight;
        CornerRadius = Corner.Card;
        Padding = Gap.Tight;
        Surface = DrawBackground;
        var isLocked = offer.State == OfferState.Locked;
        var blockerTextId = action.GetBlockerTextId(game);
        var isAvailable = !isLocked && blockerTextId == null;
        if (isLocked) TooltipText = game.Text(Txt.NeedsHearts).Replace("XXX", offer.Hearts.ToString());
        else if (blockerTextId != null) TooltipText = game.Text(blockerTextId.Value);
        var tile = new IconTile(action.Icon, IconSize, isAvailable ? action.Color : DisabledColor, round: true);
        Element picture = isLocked ? new BadgeAnchor(tile, new Badge($"♥ {offer.Hearts}", Theme.Bad)) : tile;
        var name = game.DataManager.GetButtonName((int)offer.Action);
        Add(new Column(Gap.Tight)
        {
            picture.AlignSelf(Alignment.Center),
            new Label(name, TextStyle.Body.Strong, isAvailable ? Theme.Text : Theme.Soft).Centered().ShrinkToFit(),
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
