namespace LanternStreet.Tests.Core.Ecommerce;

public class WeekRangeTests
{
    readonly DataManager life = TestShop.Create(funds: 10_000_000);

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    [Fact]
    public void One_step_fills_up_the_best_goods_puts_them_on_sale_and_takes_all_others_off()
    {
        Shop.stores = 100_000;
        life.SetCapacity(100);
        foreach (var supply in life.GameData.AllBusinessSupplys.Take(8)) life.AddGoods(amount: 37, price: life.ShopMarket.PriceOf(supply));
        var range = new WeekRange(life);
        var chosen = range.Goods.Where(range.IsChosen).ToList();

        range.Sell();

        Assert.Equal(chosen.Select(supply => supply.id).Order(), life.ShopStock.LinesOnSale.Select(line => line.Id).Order());
        Assert.All(life.ShopStock.LinesOnSale, line => Assert.Equal(line.mPrice, line.sPrice));
        Assert.Equal(0, life.ShopRestock.MissingUnits);
        Assert.Equal(500, range.Parcels);
    }

    [Fact]
    public void Only_the_goods_on_sale_are_chosen_at_first()
    {
        life.SetCapacity(100);
        foreach (var supply in life.GameData.AllBusinessSupplys.Take(4)) life.AddGoods(price: life.ShopMarket.PriceOf(supply));
        Shop.goods[0].state = 0;

        var range = new WeekRange(life);

        Assert.Equal(3, range.Kinds);
        Assert.False(range.IsChosen(life.GameData.AllBusinessSupplys[0]));
    }

    [Fact]
    public void What_an_owner_chooses_earns_about_what_was_promised()
    {
        (Shop.fans, Shop.Servers, Shop.stores) = (2000, 100, 100_000);
        life.SetCapacity(300);
        var range = new WeekRange(life);
        foreach (var supply in range.Goods.Take(3)) range.Choose(supply, isChosen: true);
        range.Sell();
        var spent = 10_000_000 - Shop.funds;
        var stock = life.ShopStock.Lines.Sum(line => line.amount * line.unitCost);
        life.OnlineShop.Visit.ChooseSchedule(WorkSchedule.FiveDays);
        while (life.OnlineShop.Visit.WorkDay() != null) { }

        var used = stock - life.ShopStock.Lines.Sum(line => line.amount * line.unitCost);
        var earned = Shop.funds + spent - 10_000_000 - used;
        Assert.InRange(earned, range.Earnings * .8, range.Earnings * 1.2);
    }
}
