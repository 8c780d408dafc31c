namespace LanternStreet.Game.Shopping.Wheels;

/// <summary>The wheel for a rich card, opened from the daily sign-in.</summary>
public sealed class RichCardPanel : PrizeWheelPanel
{
    public const string PicturePath = "gift/rich-card";

    static readonly WheelPrize Prize = new(Txt.Title, Txt.Name, Txt.Description, PicturePath, "crown", Colors.Rgb(0x7a6ad4));

    public RichCardPanel(GameStage game) : this(game, new RichCardWheel(game.DataManager, game.CoreSettings)) { }

    RichCardPanel(GameStage game, RichCardWheel rules) : base(game, rules, Prize, rules.CardsHeld) { }

    public static class Txt
    {
        public const int Description = 14113;
        public const int Title = 14189;
        public const int Name = 747012;
    }
}
