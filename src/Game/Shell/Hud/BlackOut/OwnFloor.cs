using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Effects;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Game.Shell.Looks;
using SkiaSharp;

namespace LanternStreet.Game.Shell.Hud.BlackOut;

/// <summary>The role has almost reached its bed.</summary>
sealed class OwnFloor : Node
{
    const float PersonSize = .7f, Across = 960, Down = 975;

    static readonly SKPoint View = new(210, 440);

    public OwnFloor(GameStage game)
    {
        (Width, Height, Clips, ClipRadius) = (1500, 600, true, Corner.Panel);
        var own = $"place/home{game.PlayerData.myHouse.id}";
        var room = new Scenery(Art.Has(own) ? own : "place/home", Light.Night, Daylight.SeasonOf(game.PlayerData));
        (room.X, room.Y) = (-View.X, -View.Y);
        Add(room);
        var role = new PersonView(Player.Of(game.PlayerData), PersonSize).On(Across - View.X, Down - View.Y);
        role.Figure.Light = color => Art.Lit(color, Light.Night, room: true);
        role.Play("sleep");
        Add(role);
        Add(new Particles(Spray.Snores) { X = role.X + 60, Y = role.Y + role.Height * .6f, Rate = Spray.SnoresASecond });
    }
}
