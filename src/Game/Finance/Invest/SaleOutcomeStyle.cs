namespace LanternStreet.Game.Finance.Invest;

/// <summary>How an outcome of the sale roulette is shown.</summary>
/// <param name="Icon">The icon of its lantern. An offer has none and shows its multiple.</param>
/// <param name="StoryTextIds">What happens, in words that take turns.</param>
/// <param name="Animation">What the buyer does.</param>
sealed record SaleOutcomeStyle(SKColor Color, string? Icon, int NameTextId, int[] StoryTextIds, string Animation)
{
    public static SaleOutcomeStyle Of(SaleOutcome outcome) => outcome switch
    {
        SaleOutcome.TripleOffer => new(Colors.Rgb(0xf5a623), null, Txt.Triple, [Txt.TripleStory], "cheer"),
        SaleOutcome.DoubleOffer => new(Colors.Rgb(0xf0563c), null, Txt.Double, [Txt.DoubleStory], "happy"),
        SaleOutcome.OfferAtCost => new(Colors.Rgb(0x2fb583), null, Txt.AtCost, [Txt.AtCostStory], "speak"),
        SaleOutcome.SmallLoss => new(Colors.Rgb(0xc45ca8), "bandage", Txt.SmallLoss, Txt.SmallLossStories, "angry"),
        SaleOutcome.LargeLoss => new(Colors.Rgb(0xc45ca8), "car", Txt.LargeLoss, Txt.LargeLossStories, "angry"),
        SaleOutcome.Ruin => new(Colors.Rgb(0x4b4466), "bomb", Txt.Ruin, Txt.RuinStories, "surprised"),
        _ => new(Colors.Rgb(0x8f8bb8), "sad", Txt.NoBuyer, Txt.NoBuyerStories, "think"),
    };

    /// <summary>Creates the sign of an outcome, as it stands on its lantern.</summary>
    public static Element CreateSign(SaleOutcome outcome, float size)
    {
        var style = Of(outcome);
        var color = style.Color.ForText();
        if (style.Icon != null) return new Icon(style.Icon, size * .8f, color);
        var textStyle = new TextStyle(Math.Max(TextStyle.MinSize, size * .62f), Bold: true);
        return new Label($"×{(int)outcome}", textStyle, color.Darken(.15f));
    }

    public static LampFace FaceOf(SaleOutcome outcome) =>
        new(Of(outcome).Color, size => CreateSign(outcome, size), InvestmentSale.IsOffer(outcome));

    static class Txt
    {
        public const int TripleStory = 15196;
        public const int AtCostStory = 15197;
        public const int DoubleStory = 15198;
        public const int Triple = 750500;
        public const int Double = 750501;
        public const int AtCost = 750502;
        public const int NoBuyer = 750503;
        public const int SmallLoss = 750504;
        public const int LargeLoss = 750505;
        public const int Ruin = 750506;
        public static readonly int[] SmallLossStories = [15218, 754850, 754851, 754852];
        public static readonly int[] LargeLossStories = [15219, 754860, 754861, 754862];
        public static readonly int[] NoBuyerStories = [15199, 754420, 754421, 754422, 754423, 754424, 754425, 754426];
        public static readonly int[] RuinStories = [15200, 754430, 754431, 754432, 754433, 754434, 754435, 754436];
    }
}
