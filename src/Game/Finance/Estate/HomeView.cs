using LanternStreet.Core.Data;
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using LanternStreet.Game.Shell;
using SkiaSharp;

namespace LanternStreet.Game.Finance.Estate;

/// <summary>A look into a home, with its name on the frame and the key in it once it belongs to the role.</summary>
sealed class HomeView : Pile
{
    const float PictureWidth = 1012, PictureHeight = 520;

    public bool IsMine
    {
        init
        {
            if (value) Add(new Tile("key", 84, Role.Gold, round: true).At(Place.End));
        }
    }

    public HomeView(GameStage game, House house)
    {
        Add(new Picture(ArtOf(house), PictureWidth, PictureHeight)
        {
            Light = Daylight.LightOf(game.PlayerData), Season = Daylight.SeasonOf(game.PlayerData), Radius = Corner.Card,
        });
        Add(new Row { new Label(game.DataManager.GetHouseNameById(house.id), TextStyle.Head, SKColors.White) }
            .On(Surfaces.Night, (Gap.Edge, Gap.Tight)).At(Place.Start));
    }

    /// <summary>The room of a home.</summary>
    public static string ArtOf(House house) => "place/home";
}
