using LanternStreet.Engine.Interface;

namespace LanternStreet.Game.Shell;

/// <summary>The gear in the upper right corner of places that show nothing else there. It opens the settings.</summary>
public sealed class SettingBtn : Column
{
    const float Size = 60;

    public SettingBtn(GameStage game)
    {
        Dock = (Place.End, Place.Start);
        Margin = Gap.Edge;
        Add(new RoundButton("gear", () => new Option(game).Open(game), Size) { Tip = game.Text(11021) });
    }
}
