namespace LanternStreet.Game.Shell.Games;

/// <summary>
/// Covers a question or a game while its clock stands still below a dialog, so that nobody can go on thinking about it without time
/// passing.
/// </summary>
public sealed class PauseCover : Column
{
    const int ChecksPerSecond = 30;
    const float IconSize = 64;

    readonly Func<bool> isPaused;

    /// <param name="game">The stage.</param>
    /// <param name="isPaused">Whether to cover what lies behind.</param>
    public PauseCover(GameStage game, Func<bool> isPaused)
    {
        this.isPaused = isPaused;
        Visible = false;
        // At the top, because the dialog stands in the middle.
        Padding = Gap.Wide;
        var sign = new Row(Gap.Block)
        {
            new IconTile("pause", IconSize, Theme.Info, round: true),
            new Label(game.Text(MiniGameScreenTxt.Paused), TextStyle.Title),
        };
        Add(sign.AlignSelf(Alignment.Center));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Tick(ChecksPerSecond, () => Visible = isPaused()).Unscaled();
    }
}
