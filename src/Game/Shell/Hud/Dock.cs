using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using SkiaSharp;

namespace LanternStreet.Game.Shell.Hud;

/// <summary>What the role can look up anywhere: a button for each, with a mark while there is something new.</summary>
sealed class Dock : Row
{
    const int FreePoints = 81014;

    public Dock(GameStage game, TalentPanel talents) : base(Gap.Tight)
    {
        Surface = Surfaces.Night;
        Padding = (Gap.Inner, Gap.Tight);
        Add(new DockButton(game, "star", Colors.Rgb(0xf5a623), game.Text(FreePoints), () => game.PlayerData.point)
        {
            Pressed = () => { if (talents.IsOpen) talents.HideTalentPanel(); else talents.ShowTalentPanel(); },
        });
    }
}
