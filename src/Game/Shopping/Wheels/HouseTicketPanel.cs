namespace LanternStreet.Game.Shopping.Wheels;

/// <summary>The wheel for a house ticket, opened at the estate agent's.</summary>
public sealed class HouseTicketPanel(GameStage game)
    : PrizeWheelPanel(game, new HouseTicketWheel(game.DataManager), Prize, game.DataManager.getProp2NumById(GoodsId.HouseTicket))
{
    static readonly WheelPrize Prize = new(Txt.Title, Txt.Name, Txt.Description, "goods/house-ticket", "home", Theme.Info);

    public static class Txt
    {
        public const int Title = 14187;
        public const int Name = 747013;
        public const int Description = 747014;
    }
}
