/*
 * Shows the role asleep on the rug of its home, in a window of 1500 by 600 that clips the larger
 * interior.
 */
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Effects;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Game.Life.Home;
using LanternStreet.Game.Shell.Looks;
using SkiaSharp;

namespace LanternStreet.Game.Shell.Hud.BlackOut;

/// <summary>In the morning light one sees that the role has almost reached its bed.</summary>
sealed class OwnFloor : Node
{
    const float PersonSize = .84f;

    static readonly SKPoint View = new(210, 470), Rug = new(960, 985);

    public OwnFloor(GameStage game)
    {
        (Width, Height, Clips, ClipRadius) = (1500, 600, true, Corner.Panel);
        // Moving the interior by -View puts its point (210, 470) in the top left corner, so the
        // rug at (960, 985) appears at (750, 515), halfway across. Role and snores are children of
        // the interior and use its coordinates.
        var home = Put(new Interior(game.PlayerData) { X = -View.X, Y = -View.Y });
        var role = home.Put(new PersonView(Player.Of(game.PlayerData), PersonSize).On(Rug.X, Rug.Y));
        role.Figure.Light = color => Art.Lit(color, home.Light, room: true);
        role.Play("sleep");
        home.Add(new Particles(Spray.Snores) { X = Rug.X - 160, Y = Rug.Y - 120, Rate = Spray.SnoresASecond });
    }
}
