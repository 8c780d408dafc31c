namespace LanternStreet.Game.Shell.Menus;

/// <summary>The gear button that opens the settings. Outside a row or column it docks in the top right corner.</summary>
public sealed class SettingBtn : Column
{
    const float Size = 60;

    public SettingBtn(GameStage game)
    {
        Dock = (Alignment.End, Alignment.Start);
        Margin = Gap.Edge;
        Add(new RoundButton("gear", () => new Option(game).Open(game), Size) { TooltipText = game.Text(MenuTxt.Settings) });
    }
}
