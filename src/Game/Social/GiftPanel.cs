using LanternStreet.Core.Data;
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Text;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.Social;

/// <summary>What is in the backpack that could please somebody, the things they would love first. They look on.</summary>
sealed class GiftPanel : Side
{
    const int Give = 18006, Favourites = 68504;
    const int Fewest = 2, Most = 4;
    const float GoodsWidth = 236, GoodsHeight = 222, VenueSheet = 1140;

    /// <param name="game">Whose backpack.</param>
    /// <param name="npcId">Who gets it.</param>
    /// <param name="given">Called with the good that was chosen.</param>
    public GiftPanel(GameStage game, int npcId, Action<int> given) : base(game.Text(Give))
    {
        var life = game.DataManager;
        Shop[] presents = [.. PresentsOf(game).OrderByDescending(good => life.IsLiked(npcId, good.shopId))];
        var across = Math.Clamp(presents.Length, Fewest, Most);
        var down = (presents.Length - 1) / across + 1;
        FixedWidth = across * GoodsWidth + Gap.Huge;
        Dock = (Place.Start, Place.Middle);
        Margin = new Padding((VenueSheet - across * GoodsWidth) / 2, 0, 0, 0);
        Darkness = .5f;
        Add(new Label(game.Text(Favourites), TextStyle.Body, Role.Soft));
        Add(new ScrollArea(new Grid(across, Gap.Block).Holding(presents.Select(Present)))
            .Tall(Math.Min(down, Most) * GoodsHeight));

        Goods Present(Shop good) => new(good.sprite, Colors.Rgb(0x8a7bd0), life.GetPropName(good.shopId), "",
            new Button(game.Text(Give), small: true) { Pressed = () => Choose(good) },
            life.IsLiked(npcId, good.shopId) ? new Tile("heart", 34, Role.Bad, round: true) : null);

        void Choose(Shop good)
        {
            Close();
            given(good.shopId);
        }
    }

    /// <summary>The goods in the backpack that were made to be given away.</summary>
    public static IEnumerable<Shop> PresentsOf(GameStage game) =>
        game.PlayerData.propList.Select(prop => game.DataManager.GetGoodsDataById(prop.propId)).OfType<Shop>()
            .Where(good => good.close > 0);
}
