namespace LanternStreet.Game.Ecommerce;

static class ShopTextExtensions
{
    /// <summary>The text with this id in the table BusinessCommon, in the current language.</summary>
    public static string ShopText(this GameStage game, int id) => game.DataManager.GetBusinessContentById(id).Trim();

    /// <summary>The name of a <see cref="BusinessSupply.type"/>, which is counted from 1.</summary>
    public static string NameOfGoodsType(this GameStage game, int type) => game.ShopText(BusinessCommonTxt.GoodsTypes[type - 1]);

    public static string NameOf(this GameStage game, ShopAdvert advert) => game.ShopText(BusinessCommonTxt.AdvertNames[advert.Kind - 1]);

    static class BusinessCommonTxt
    {
        public static readonly TextRange GoodsTypes = new(10012, 4);

        /// <summary>In the order of the adverts' kinds.</summary>
        public static readonly TextRange AdvertNames = new(10061, 6);
    }
}
