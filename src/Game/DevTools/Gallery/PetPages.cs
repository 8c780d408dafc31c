using LanternStreet.Game.Life.Home;

namespace LanternStreet.Game.DevTools;

/// <summary>The four pets in each state, and their menu.</summary>
sealed class PetPages : IGalleryPageSet
{
    // Rows of the table Shop.
    const int Dumpling = 70;
    const int Sergeant = 71;
    const int Button = 72;
    const int Professor = 73;

    const int Fed = PetStatus.Fed;
    const int Hungry = PetStatus.Hungry;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("pets-well", game => Home(game, Pet(Sergeant, Fed, 4), Pet(Button, Fed, 4))),
        new("pets-hungry", game => Home(game, Pet(Dumpling, Hungry, 4), Pet(Professor, Hungry, 1))),
        new("pets-starving", game => Home(game, Pet(Sergeant, Hungry, 1), Pet(Button, Hungry, 1))),
        new("pets-ill", game => Home(game, Pet(Dumpling, Fed, 2), Pet(Professor, Fed, 3))),
        new("pets-menu", game => Home(game, Pet(Dumpling, Fed, 4), null, pet => pet.clickLogic())),
        new("pets-menu-hungry", game => Home(game, null, Pet(Button, Hungry, 2), pet => pet.clickLogic())),
        new("pets-play", game => Home(game, Pet(Dumpling, Fed, 4), null, pet => pet.playLogic())),
        new("pets-eat", game => Home(game, Pet(Sergeant, Hungry, 4), null, pet => pet.feedLogic())),
        new("pets-lost", Lost),
    ];

    static MyPet Pet(int goodsId, int status, int hearts) =>
        new() { id = goodsId, status = status, hp = hearts, pressValue = 8, playTimes = 1, feedTimes = 1, treatTimes = 1 };

    static HomeScene Lost(GameStage game)
    {
        game.PlayerData.lostPetIds.Add(Button);
        return Home(game, null, null);
    }

    static HomeScene Home(GameStage game, MyPet? dog, MyPet? cat, Action<PetLogic>? action = null)
    {
        var player = game.PlayerData;
        player.hour = 15;
        player.press = 40;
        player.myHouse.id = HouseId.RoomWithYard;
        player.hasHome = true;
        player.pet_dog = dog;
        player.pet_cat = cat;
        dog?.type = GoodsKind.Dog;
        cat?.type = GoodsKind.Cat;
        game.DataManager.AddProp(GoodsId.DogFood, 2);
        game.DataManager.AddProp(GoodsId.PetMedicine, 1);
        game.DataManager.AddProp2(GoodsId.TowerComputer, 1);
        var home = new HomeScene(game);
        if (action != null) home.After(.5f, () => action(home.Subtree().OfType<PetLogic>().First()));
        return home;
    }
}
