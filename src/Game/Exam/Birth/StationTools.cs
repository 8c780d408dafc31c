using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Game.Exam.Birth;

/// <summary>What a station offers besides its story, in the upper right corner: always the settings, and they come last.</summary>
public sealed class StationTools : Row
{
    public const float Size = 60;

    const int LifeWaits = 67652;
    const int Goodbye = 11069;

    public StationTools(GameStage game, params Element[] others) : base(Gap.Tight)
    {
        Padding = Gap.Tight;
        Surface = Surfaces.Dark;
        Dock = (Alignment.End, Alignment.Start);
        Margin = new Padding(0, 18, 20, 0);
        this.WithChildren(others);
        Add(new SettingBtn(game));
    }

    /// <summary>The door to the title.</summary>
    /// <param name="game">Where it is.</param>
    /// <param name="leave">What happens at the door, where it is more than leaving.</param>
    public static RoundButton Door(GameStage game, Action? leave = null) =>
        new("exit", leave ?? (() => Leave(game)), Size) { TooltipText = game.Text(LifeWaits) };

    /// <summary>Leaves for the title. The life has been saved where it stands.</summary>
    public static void Leave(GameStage game) => Farewell.Say(game, game.Text(Goodbye));
}
