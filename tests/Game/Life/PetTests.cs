namespace LanternStreet.Tests.Life;

/// <summary>The pets at home, driven by clicks.</summary>
public class PetTests
{
    const int ButtonTheCat = 72;

    readonly GameStage game = TestGame.Create();
    readonly MyPet cat;

    PlayerData Player => game.PlayerData;

    public PetTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.hasHome = true;
        Player.myHouse.id = HouseId.BoxRoom;
        Player.hour = 23;
        Player.press = 40;
        Player.Diamonds = 100;
        game.DataManager.Purchases.Buy(game.DataManager.GetGoodsDataById(ButtonTheCat)!);
        cat = Player.pet_cat!;
        cat.status = PetStatus.Hungry;
        cat.hp = 1;
        game.LoadScene(SceneName.Home);
    }

    [Fact]
    public void A_starving_cat_is_fed_and_cured_and_then_plays()
    {
        game.DataManager.AddProp(GoodsId.CatFood, 1);
        game.DataManager.AddProp(GoodsId.PetMedicine, 1);
        game.Press("home.cat");
        Assert.Null(game.Root.Find("pet.play"));
        game.Press("pet.feed");

        // A click does nothing while it eats.
        game.Press("home.cat", thenWait: 2);
        Assert.Null(game.Popups.Top);

        foreach (var action in (string[])["pet.treat", "pet.play"])
        {
            game.Press("home.cat");
            game.Press(action, thenWait: 3);
        }
        Assert.Equal((PetStatus.Fed, 4, 32), (cat.status, cat.hp, Player.press));
        Assert.Empty(Player.propList);
    }

    [Fact]
    public void Hungry_pets_that_stop_at_the_same_place_move_apart()
    {
        Player.pet_dog = new MyPet { id = GoodsId.DumplingTheDog, type = GoodsKind.Dog, hp = 1, status = PetStatus.Hungry };
        game.LoadScene(SceneName.Home);
        game.Advance(1);
        var dogView = game.Root.Find("home.dog")!;
        var catView = game.Root.Find("home.cat")!;

        dogView.X = catView.X;
        game.DataManager.ChangeDate(0, 0, 0, 0, 30);
        game.Advance(3);

        Assert.True(MathF.Abs(dogView.X - catView.X) > dogView.Width);
    }

    [Fact]
    public void A_lost_cat_is_gone_from_the_room_and_the_player_is_told_once()
    {
        game.DataManager.ChangeDate(0, 0, 0, 1, 0);
        game.Advance(1);

        Assert.Null(game.Root.Find("home.cat"));
        Assert.Contains(game.DataManager.GetPropName(ButtonTheCat), string.Concat(game.Front().Texts()));
        game.PressButton(SharedTxt.Continue);
        Assert.Null(game.Popups.Top);
    }
}
