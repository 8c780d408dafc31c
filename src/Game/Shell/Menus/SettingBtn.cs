namespace LanternStreet.Game.Shell.Menus;

/// <summary>The gear that opens the settings. Alone it keeps to the upper right corner; a row of tools can hold it too.</summary>
public sealed class SettingBtn : Column
{
    const float Size = 60;

    public SettingBtn(GameStage game)
    {
        Dock = (Alignment.End, Alignment.Start);
        Margin = Gap.Edge;
        Add(new RoundButton("gear", () => new Option(game).Open(game), Size) { TooltipText = game.Text(11021) });
    }
}
