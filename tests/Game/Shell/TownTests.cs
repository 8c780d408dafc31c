using LanternStreet.Core.Data;
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.Shell;

namespace LanternStreet.Tests.Shell;

public class TownTests
{
    [Fact]
    public void A_building_is_entered_with_the_mouse_and_with_the_keyboard()
    {
        var stage = new GameStage(GameData.Load(Content.PathOf("DataAssets")), new Settings());
        var town = new Town(stage.GameData, Light.Noon, Season.Summer, stage.Dice);
        stage.Screen.Add(town);
        var (entered, home) = (0, town.Buildings.Single(building => building.Spot.SenceId == 1));
        home.Pressed = () => entered++;

        stage.Click(home);
        stage.MoveFocus(home);
        stage.KeyPressed(new KeyPress(Key.Enter));
        stage.KeyPressed(new KeyPress(Key.Enter, Repeated: true));
        Assert.Equal(2, entered);
    }
}
