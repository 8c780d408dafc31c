using LanternStreet.Game.Finance.CashFlow;

namespace LanternStreet.Tests.Life;

/// <summary>The player's own room, used as a player does.</summary>
public class HomeTests
{
    readonly GameStage game = TestGame.Create();

    PlayerData Life => game.PlayerData;

    [Fact]
    public void The_room_is_tidied_and_two_letters_are_written_with_the_mouse_alone()
    {
        Life.gameStatus = FirstDayStep.GoHome;
        Life.myHouse.id = 1;
        game.LoadScene("Home");
        game.Advance(.1);
        Assert.Equal(FirstDayStep.CleanRoom, Life.gameStatus);

        for (var touches = 0; Life.gameStatus == FirstDayStep.CleanRoom; touches++)
        {
            Assert.True(touches < 20, "There is always something left.");
            game.Press("home.clean");
        }
        game.Press("home.letters");
        game.Advance(2);

        Assert.Equal(FirstDayStep.SeeAttributes, Life.gameStatus);
        Assert.Empty(Life.sentLetter);
        Assert.Equal([2, 1], Life.letters.Select(letter => letter.id));
        for (var page = 0; page < 2; page++)
        {
            var seal = game.Popups.Subtree().OfType<Button>().Single();
            game.Click(seal); // nobody has to wait for the pen
            game.Click(seal);
            game.Advance(1);
        }
        Assert.Null(game.Popups.Top);
        Assert.Null(game.Root.Find("home.letters"));
    }

    [Fact]
    public void The_morning_brings_the_receipt_of_the_day_before()
    {
        Life.gameStatus = FirstDayStep.Over;
        Life.hasHome = true;
        Life.myHouse.id = 1;
        Life.hour = 20;
        Life.money = 500;
        game.DataManager.OpenBooks();
        game.LoadScene("Home");
        game.Advance(.1);

        game.Press("home.bed");
        game.Advance(6);
        game.Press("home.receipt");

        Assert.IsType<WeekCashFlowPanel>(game.Popups.Top);
    }

    [Fact]
    public void A_night_passes_quickly_for_whoever_has_seen_one()
    {
        Life.gameStatus = FirstDayStep.Over;
        Life.hasHome = true;
        Life.myHouse.id = 1;
        Life.hour = 22;
        game.LoadScene("Home");
        game.Advance(.1);
        game.Press("home.bed", thenWait: 2.5);
        game.KeyPressed(new KeyPress(Key.Space));
        game.Advance(1);
        Assert.Equal((7, null), (Life.hour, game.Popups.Top));
    }

    [Theory]
    [InlineData(22, FirstDayStep.Over, false)]
    [InlineData(23, FirstDayStep.Over, true)]
    [InlineData(6, FirstDayStep.Over, true)]
    [InlineData(7, FirstDayStep.Over, false)]
    [InlineData(23, FirstDayStep.WriteHome, false)] // nobody is kept in on the first day
    public void At_night_the_bed_is_the_way_out(int hour, FirstDayStep step, bool staysIn)
    {
        Life.gameStatus = step;
        Life.hasHome = true;
        Life.myHouse.id = 1;
        Life.hour = hour;
        game.LoadScene("Home");
        game.Advance(.1);
        game.Press("home.exit");
        game.Advance(6);
        Assert.Equal(staysIn, game.DataManager.senceNow.id == 1);
        if (!staysIn) return;

        game.Press("home.bed");
        game.Advance(8);
        Assert.Equal(7, Life.hour);
        game.Press("home.exit");
        game.Advance(6);
        Assert.NotEqual(1, game.DataManager.senceNow.id);
    }

    [Theory]
    [InlineData(GoodsKind.Table, "table")]
    [InlineData(GoodsKind.Chair, "chair")]
    [InlineData(GoodsKind.Mural, "mural")]
    [InlineData(GoodsKind.Sheet, "bed")]
    [InlineData(GoodsKind.Rug, "rug")]
    [InlineData(GoodsKind.SmallPot, "flowerpot1")]
    [InlineData(GoodsKind.LargePot, "flowerpot2")]
    public void Whatever_furniture_is_sold_has_its_picture_and_a_place_in_every_home(int kind, string slot)
    {
        var sold = game.GameData.AllGoods.Where(good => good.shopType == kind).ToArray();
        Assert.NotEmpty(sold);
        Assert.All(sold, good => Assert.True(Art.Has($"place/home/{slot}_{good.shopId}")));
        Assert.All(game.GameData.AllHouses, house => Assert.Contains(slot, Art.Get($"place/home{house.id}").Slots.Keys));
    }
}
