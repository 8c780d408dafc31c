namespace LanternStreet.Game.Ecommerce;

/// <summary>Something that the shop can look forward to. The bar fills up with the orders or the funds that open it.</summary>
sealed class ProspectBar : Row
{
    const float CornerRadius = 8;

    static readonly SKColor EmptyColor = Colors.Rgb(0xeee9f6);
    static readonly SKColor FullColor = Colors.Rgb(0xbfe9d3);

    /// <param name="game">The stage.</param>
    /// <param name="prospect">What opens.</param>
    /// <param name="pictureSize">The size of the good's picture, or of the icon.</param>
    /// <param name="progress">What the shop has and needs.</param>
    /// <param name="style">The text's style.</param>
    /// <param name="name">What opens, or null if the progress says it.</param>
    public ProspectBar(GameStage game, ShopProspect prospect, float pictureSize, string progress, TextStyle style, string? name = null)
        : base(Gap.Tight)
    {
        Padding = (Gap.Tight, 0);
        Surface = (canvas, _) => DrawProgress(canvas, (float)prospect.Nearness);
        TooltipText = NameOf(game, prospect);
        Add(prospect.Supply is { } supply
            ? new Picture($"supply/{supply.id}", pictureSize, pictureSize) { CropsToFill = false, Radius = 0 }
            : new Icon(prospect.Kind == ShopProspectKind.Office ? "store" : "pie", pictureSize, Theme.Info));
        if (name != null) Add(new Label(name, style.Strong) { StaysOnOneLine = true }.ShrinkToFit().Grow());
        Add(new Label(progress, style.Strong) { CanShrink = false });
    }

    public static string NameOf(GameStage game, ShopProspect prospect) => prospect switch
    {
        { Supply: { } supply } => string.Format(game.Text(Txt.Goods), game.DataManager.ShopStock.NameOf(supply.id)),
        { Kind: ShopProspectKind.Office } => game.Text(Txt.Office),
        _ => game.Text(Txt.Investor),
    };

    void DrawProgress(SKCanvas canvas, float nearness)
    {
        canvas.Box(0, 0, Width, Height, EmptyColor, CornerRadius);
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, Width * nearness, Height));
        canvas.Box(0, 0, Width, Height, FullColor, CornerRadius);
        canvas.Restore();
    }

    static class Txt
    {
        public const int Goods = 774850;
        public const int Office = 774851;
        public const int Investor = 774852;
    }
}
