namespace LanternStreet.Game.Ecommerce;

static class ShopTextExtensions
{
    /// <summary>The text with this id in the table BusinessCommon, in the current language.</summary>
    public static string ShopText(this GameStage game, int id) => game.DataManager.GetBusinessContentById(id).Trim();

    /// <summary>The name of a <see cref="BusinessSupply.type"/>, which is counted from 1.</summary>
    public static string NameOfGoodsType(this GameStage game, int type) => game.ShopText(BusinessCommonTxt.GoodsTypes[type - 1]);

    public static string NameOf(this GameStage game, ShopAdvert advert) => game.ShopText(BusinessCommonTxt.AdvertNames[advert.Kind - 1]);

    /// <summary>The look of the people who do one kind of work in the online shop.</summary>
    public static Person PersonOf(this GameStage game, BusinessStaff kind) => Wardrobe.Shared.GetPerson(kind.avatar);

    static class BusinessCommonTxt
    {
        public static readonly TextRange GoodsTypes = new(10012, 4);

        /// <summary>In the order of the adverts' kinds.</summary>
        public static readonly TextRange AdvertNames = new(10061, 6);
    }
}
