namespace LanternStreet.Game.Street.Hud;

/// <summary>The bell that opens the reminders. It counts them, and swings when there is a new one.</summary>
sealed class RemindBtn : DockButton
{
    readonly GameStage game;

    public RemindBtn(GameStage game) : base(game, "bell", Colors.Rgb(0x5aa9e6), Txt.Reminders, small: true)
    {
        this.game = game;
        Name = "hud.reminders";
        GetCount = () => game.DataManager.CurrentReminders.Count();
        Pressed = () => new RemindPanel(game).Open(game);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        game.Shell.ReminderAdded += StartBlink;
    }

    protected override void OnExitStage() => game.Shell.ReminderAdded -= StartBlink;

    void StartBlink()
    {
        Refresh();
        Blinks = true;
    }

    static class Txt
    {
        public const int Reminders = 68254;
    }
}
