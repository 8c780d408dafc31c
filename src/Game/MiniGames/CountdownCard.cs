namespace LanternStreet.Game.MiniGames;

/// <summary>The card of a game against the clock: the seconds left and a meter.</summary>
sealed class CountdownCard : Column
{
    readonly int totalSeconds;
    readonly Label secondsLabel = new("", TextStyle.Figure, SKColors.White);
    readonly Meter meter = new(1, Theme.Gold, 20);
    int shownSeconds;

    public CountdownCard(GameStage game, int totalSeconds) : base(Gap.Tight)
    {
        this.totalSeconds = totalSeconds;
        Surface = Surfaces.Dark;
        Padding = new Padding(Gap.Edge, Gap.Tight, Gap.Edge, Gap.Edge);
        Add(new Row(Gap.Inner) { new Label(game.Text(Txt.TimeLeft), TextStyle.Body, SKColors.White).Grow(), secondsLabel });
        Add(meter);
        ShowSeconds(totalSeconds);
    }

    public void ShowSeconds(int seconds)
    {
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        secondsLabel.Text = $"{seconds}";
        meter.Value = (float)seconds / totalSeconds;
        if (OnStage) secondsLabel.Pop();
    }

    static class Txt
    {
        public const int TimeLeft = 11085;
    }
}
