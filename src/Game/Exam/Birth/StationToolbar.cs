using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Game.Exam.Birth;

/// <summary>The buttons in the upper right corner of a birth station: the scene's own, then the settings button.</summary>
public sealed class StationToolbar : Row
{
    public const float ButtonSize = 60;

    public StationToolbar(GameStage game, params Element[] buttons) : base(Gap.Tight)
    {
        Padding = Gap.Tight;
        Surface = Surfaces.Dark;
        Dock = (Alignment.End, Alignment.Start);
        Margin = new Padding(0, 18, 20, 0);
        this.WithChildren(buttons);
        Add(new SettingBtn(game));
    }

    /// <summary>Creates the button that leaves for the title screen.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="pressed">Replaces <see cref="ExitToTitle"/>, for a scene that must save first.</param>
    public static RoundButton ExitButton(GameStage game, Action? pressed = null) =>
        new("exit", pressed ?? (() => ExitToTitle(game)), ButtonSize) { TooltipText = game.Text(Txt.ExitTooltip) };

    /// <summary>Shows a goodbye and then the title screen. Does not save.</summary>
    public static void ExitToTitle(GameStage game) => FarewellView.ShowThenLoadTitle(game, game.Text(Txt.Goodbye));

    public static class Txt
    {
        public const int Goodbye = 11069;
        public const int ExitTooltip = 67652;
    }
}
