/*
 * Shows a clipped window of 1500 by 600 onto the role's home, where the role sleeps on the floor
 * and snores.
 */
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Home;

/// <summary>In the morning light one sees that the role has almost reached its bed.</summary>
sealed class OwnFloor : Node
{
    const float PersonSize = .84f;

    /// <summary>
    /// The point of the room at the window's top left corner. The rug, at 960, 985, thus appears at
    /// 750, 515, in the middle of the width.
    /// </summary>
    static readonly SKPoint View = new(210, 470);
    static readonly SKPoint Rug = new(960, 985);

    public OwnFloor(GameStage game)
    {
        Width = 1500;
        Height = 600;
        ClipsChildren = true;
        ClipRadius = Corner.Panel;
        var home = AddChild(new Interior(game.PlayerData) { X = -View.X, Y = -View.Y });
        var role = home.AddChild(new PersonView(PlayerAppearance.Of(game.PlayerData), PersonSize).StandAt(Rug.X, Rug.Y));
        role.Figure.Light = color => Art.ApplyLight(color, home.Light, room: true);
        role.Play("sleep");
        home.Add(new ParticleEmitter(ParticleStyle.Snores) { X = Rug.X - 160, Y = Rug.Y - 120, Rate = ParticleStyle.SnoresPerSecond });
    }
}
