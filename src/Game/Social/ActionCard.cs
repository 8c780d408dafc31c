namespace LanternStreet.Game.Social;

/// <summary>One card of the hand that is held out to somebody: what could be done, and what it still takes.</summary>
sealed class ActionCard : Pressable
{
    public const float CardHeight = 142;

    const int HeartsMissing = 68500;
    const float CardWidth = 122;
    const float IconSize = 66;
    static readonly SKColor Asleep = Colors.Rgb(0xb9b1cc);

    /// <param name="game">Where the texts are.</param>
    /// <param name="offer">What they offer.</param>
    /// <param name="action">How it looks.</param>
    public ActionCard(GameStage game, NpcOffer offer, NpcActionDefinition action)
    {
        FixedWidth = CardWidth;
        FixedHeight = CardHeight;
        CornerRadius = Corner.Card;
        Padding = Gap.Tight;
        Surface = DrawFace;
        var isLocked = offer.State == OfferState.Locked;
        var missing = action.MissingIn(game);
        var ready = !isLocked && missing == 0;
        if (isLocked) TooltipText = game.Text(HeartsMissing).Replace("XXX", offer.Hearts.ToString());
        else if (missing != 0) TooltipText = game.Text(missing);
        var tile = new IconTile(action.Icon, IconSize, ready ? action.Color : Asleep, round: true);
        Element picture = isLocked ? new BadgeAnchor(tile, new Badge($"♥ {offer.Hearts}", Theme.Bad)) : tile;
        var name = game.DataManager.GetButtonName((int)offer.Action);
        Add(new Column(Gap.Tight)
        {
            picture.AlignSelf(Alignment.Center),
            new Label(name, TextStyle.Body.Strong, ready ? Theme.Text : Theme.Soft).Centered().ShrinkToFit(),
        }.Grow());
    }

    void DrawFace(SKCanvas canvas, Element on)
    {
        canvas.Shadow(0, 0, Width, Height, CornerRadius, Hovered ? 14 : 8, .3f, Hovered ? 10 : 5);
        canvas.Box(0, 0, Width, Height, Hovered ? SKColors.White : Theme.Paper, CornerRadius);
        canvas.Frame(5, 5, Width - 10, Height - 10, Theme.Line, CornerRadius - 5, 2);
    }
}
