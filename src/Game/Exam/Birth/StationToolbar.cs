using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Game.Exam.Birth;

/// <summary>The buttons in the upper right corner of a birth station: the scene's own, then the settings button.</summary>
public sealed class StationToolbar : Row
{
    public StationToolbar(GameStage game, params Element[] buttons) : base(Gap.Tight)
    {
        Padding = Gap.Tight;
        Surface = Surfaces.Dark;
        Dock = (Alignment.End, Alignment.Start);
        Margin = new Padding(0, 18, 20, 0);
        this.WithChildren(buttons);
        Add(new SettingBtn(game));
    }

    /// <summary>Creates a button in the style of the toolbar.</summary>
    public static Button CreateButton(string icon, string caption, Action pressed) =>
        new(caption, small: true) { Kind = ButtonKind.Secondary, Icon = icon, Pressed = pressed };

    /// <summary>Creates the button that leaves for the title screen.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="pressed">Replaces <see cref="ExitToTitle"/>, for a scene that must save first.</param>
    public static Button ExitButton(GameStage game, Action? pressed = null) =>
        CreateButton("exit", game.Text(Txt.Exit), pressed ?? (() => ExitToTitle(game)));

    /// <summary>Shows a goodbye and then the title screen. Does not save.</summary>
    public static void ExitToTitle(GameStage game) => FarewellView.ShowThenLoadTitle(game, game.Text(Txt.Goodbye));

    public static class Txt
    {
        public const int Goodbye = 11069;
        public const int Exit = 67652;
    }
}
