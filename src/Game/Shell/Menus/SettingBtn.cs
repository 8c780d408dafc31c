namespace LanternStreet.Game.Shell.Menus;

/// <summary>The button that opens the settings. Outside a row or column it docks in the top right corner.</summary>
public sealed class SettingBtn : Column
{
    public SettingBtn(GameStage game)
    {
        Dock = (Alignment.End, Alignment.Start);
        Margin = Gap.Edge;
        Add(new Button(game.Text(MenuTxt.Settings), small: true)
        {
            Icon = "gear",
            Kind = ButtonKind.Secondary,
            Pressed = () => new Option(game).Open(game),
        });
    }
}
