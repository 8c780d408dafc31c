namespace LanternStreet.Game.DevTools.Tools;

/// <summary>Counts seconds: up without a limit, and otherwise down from it, also below 0.</summary>
sealed class Timing : Row
{
    const float ButtonWidth = 130;

    readonly Label uiText = new("", TextStyle.Lead);
    readonly Action? ended;
    int timeLimit;
    int timeInSeconds;
    Motion? ticks;

    /// <param name="game">The stage.</param>
    /// <param name="limit">The seconds to count down from, or 0 to count up.</param>
    /// <param name="ended">Called when a countdown reaches 0, which then stops.</param>
    public Timing(GameStage game, int limit, Action? ended = null) : base(Gap.Block)
    {
        this.ended = ended;
        timeLimit = limit;
        Add(uiText.FixedWidth(220));
        Add(new Button(game.Say("开始", "開始", "Start"), small: true) { Pressed = () => StartTimer(limit) }.FixedWidth(ButtonWidth));
        Add(new Button(game.Say("停止", "停止", "Stop"), small: true) { Kind = ButtonKind.Secondary, Pressed = Stop }.FixedWidth(ButtonWidth));
        ApplyTime();
    }

    int getTime() => timeLimit > 0 ? timeLimit - timeInSeconds : timeInSeconds;

    void StartTimer(int limit)
    {
        if (ended == null && ticks is { Ended: false }) return;
        Stop();
        timeLimit = limit;

        // A timer that nothing waits for shows its first second at once.
        timeInSeconds = ended == null ? 1 : 0;
        ApplyTime();
        ticks = Tick(1, () =>
        {
            timeInSeconds++;
            ApplyTime();
            if (ended == null || getTime() > 0) return;
            Stop();
            ended();
        });
    }

    void Stop() => ticks?.Stop();

    void ApplyTime() => uiText.Text = $"Time: {getTime()}";
}
