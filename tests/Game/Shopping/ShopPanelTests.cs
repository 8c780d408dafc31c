using LanternStreet.Engine.Audit;
using LanternStreet.Game.Shopping;

namespace LanternStreet.Tests.Shopping;

public class ShopPanelTests
{
    const int ShelfTabCount = 6;

    [Fact]
    public void Two_quick_purchases_show_two_labels_that_do_not_cover_each_other()
    {
        var game = TestGame.Create();
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.money = 100;
        new ShopPanel(game).Open();
        game.Advance(1);

        game.DoubleClick(game.Get("shop.buy").StageCenter);
        game.Advance(.5);

        var labels = game.Root.All<Label>().Where(label => label.Text == "−12").ToArray();
        Assert.Equal(2, labels.Length);
        Assert.True(labels[0].StageCenter.Y - labels[1].StageCenter.Y >= labels[0].Height);
    }

    [Fact]
    public void Food_from_the_bag_shows_what_it_brings_now()
    {
        var game = TestGame.Create();
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.energy = game.DataManager.MaxEnergy - 1;
        game.PlayerData.propList = [new Prop { propId = GoodsId.PorkBun, propHeld = 1 }];
        new ShopPanel(game).Open();
        game.Advance(1);

        Assert.NotNull(game.Root.Find("shop.use"));
        Assert.Contains($"{game.Text(SharedTxt.Energy).Trim()} +1", game.Front().Texts());
    }

    [Fact]
    public void A_second_click_does_not_buy_another_book()
    {
        var game = TestGame.Create();
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.money = 1000;
        game.PlayerData.HouseReading = 1; // this is not the first book
        var booksForSale = game.DataManager.Bookshelf.BooksForSale.Count();
        var shop = new ShopPanel(game);
        shop.Open();
        shop.ChangeList(2);
        game.Advance(1);

        game.DoubleClick(game.Get("shop.buy").StageCenter);
        game.Advance(1);

        Assert.Equal(booksForSale - 1, game.DataManager.Bookshelf.BooksForSale.Count());
    }

    [Theory]
    [InlineData(12)]
    [InlineData(22)]
    [InlineData(646)]
    public void The_good_that_the_guided_task_asks_for_is_selected(int taskId)
    {
        var game = TestGame.Create();
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.money = 100_000;
        while (game.DataManager.TaskRewards.GuidedTask?.Row.id != taskId) game.DataManager.RefuseMyTaskFollow();
        new ShopPanel(game).Open();
        game.Advance(1);

        game.Press("shop.buy");

        Assert.True(game.DataManager.TaskRewards.GuidedTask?.IsDone);
    }

    [Fact]
    public void What_the_player_was_sent_for_goes_before_the_guided_task()
    {
        var game = TestGame.Create();
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.money = 1000;
        game.DataManager.StartMyTaskFollow();
        game.DataManager.RefuseMyTaskFollow();
        Assert.Equal(TaskId.Guided.BuyBook, game.DataManager.TaskRewards.GuidedTask?.Row.action);
        game.DataManager.Purchases.Goal = game.DataManager.GetGoodsDataById(GoodsId.CatFood);
        new ShopPanel(game).Open();
        game.Advance(1);

        game.Press("shop.buy");

        Assert.True(game.DataManager.checkPropById(GoodsId.CatFood));
    }

    [Fact]
    public void A_full_backpack_can_be_emptied_in_the_shop()
    {
        var game = TestGame.Create();
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.money = 100;
        game.PlayerData.propList = [new Prop { propId = GoodsId.CatFood, propHeld = game.DataManager.getInventoryMax() }];
        new ShopPanel(game).Open();
        game.Advance(1);

        game.Press("shop.bag");
        game.Press("bag.discard");
        game.Press("bag.discarded");
        game.PressKey(Key.Escape);
        game.Advance(1);
        game.Press("shop.buy");

        Assert.True(game.PlayerData.money < 100);
    }

    [Theory]
    [InlineData(Language.Simplified, 0)] // with refusals
    [InlineData(Language.English, 0)]
    [InlineData(Language.English, 100_000)]
    public void The_card_of_every_good_and_book_has_room_for_its_texts(Language language, long money)
    {
        var game = TestGame.Create();
        game.SetLanguage(language);
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.money = money;
        var shop = new ShopPanel(game);
        shop.Open();
        game.Advance(1);

        for (var tab = 0; tab < ShelfTabCount; tab++)
        {
            shop.ChangeList(tab);
            var items = shop.All<Pressable>().Where(item => item.Name == "shelf.item").ToArray();
            Assert.NotEmpty(items);
            foreach (var item in items)
            {
                item.Pressed!();
                game.Advance(.05);
                Assert.Empty(StageAudit.FindTruncatedTexts(game));
            }
        }
    }
}
