/*
 * Connects the match to input, sound, the table and the result. The constructor builds the match
 * and its views and then starts the fixed steps; a press or key goes through Pull, while Step
 * advances the match and reacts when its GameTime changes. When the match stops moving, Step shows
 * the ending and calls Decide, and Settle later runs the callback that fits the result.
 */
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Arcade.Bill;

/// <summary>The struggle with Dad for the bill in the noodle house. A click or Space pulls the bill towards the player.</summary>
public sealed class PayBillGame : EventGameScreen
{
    const float SecondsBeforeResult = 1;
    const float CountdownTop = 130;

    static readonly TextStyle CountdownStyle = new(110, Bold: true, Leading: 1.1f);

    readonly BillTableView table;
    readonly CountdownCard countdownCard;

    /// <summary>The large number of the start countdown.</summary>
    readonly Label scd = new("", CountdownStyle, SKColors.White);
    readonly Row startCountdown;

    /// <summary>Called after a won game has closed.</summary>
    public Action? SuccessAction { get; set; }

    /// <summary>Called after a lost or left game has closed.</summary>
    public Action? FailAction { get; set; }

    public PayBillMatch Match { get; }

    public PayBillGame(GameStage game) : base(game, Txt.Title)
    {
        AllowsRapidPresses = true;
        Match = new PayBillMatch(Life.Random);
        Field.Add(RoomPicture.CreateBackdrop(game, "place/canteen"));
        table = Field.AddChild(new BillTableView(game, Match));
        startCountdown = new Row { scd }.WithSurface(Surfaces.Dark, (Gap.Huge, Gap.Tiny));
        Field.Add(startCountdown.Dock(Alignment.Center, Alignment.Start).Margin(CountdownTop));
        var goal = new Row { new Label(game.Text(Txt.Goal), TextStyle.Lead, SKColors.White) }
            .WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Inner));
        Field.Add(goal.Dock(Alignment.Center, Alignment.Start).Margin(Gap.Edge));
        countdownCard = LeftColumn.AddChild(new CountdownCard(game, PayBillMatch.PlaySeconds));
        ShowTime();
        StartSteps(PayBillMatch.StepsPerSecond, Step);
    }

    protected override MiniGameHelp CreateHelp() =>
        new(new BillExampleView(Game.Random), Game.Text(Txt.Rules), "hand", "target", "warn");

    protected override void Settle()
    {
        base.Settle();
        // The callback is read only now, so it can be set at any time before the game settles.
        // Either one may be null.
        var continuation = Match.isSuccess ? SuccessAction : FailAction;
        continuation?.Invoke();
    }

    protected override void OnPress(Touch touch) => Pull();

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key is not (Key.Space or Key.Right or Key.D)) return base.OnKey(key);
        // A held key pulls just once, but its repeats still count as handled and do not reach the
        // base class.
        if (!key.Repeated) Pull();
        return true;
    }

    void Pull()
    {
        // Sound and shaking follow only a press that the match accepts.
        if (!Match.Press()) return;
        Stage.Sound.Play(Sfx.Drop);
        table.ShowPull();
    }

    void Step()
    {
        var timeBefore = Match.GameTime;
        Match.Step();
        // Several steps pass between two changes of GameTime. Everything below, including the
        // check for the end, runs only on a step that changes it, so a match has to end on such a
        // step to be noticed here.
        if (Match.GameTime == timeBefore) return;
        ShowTime();
        Stage.Sound.Play(Match.GameTime == PayBillMatch.PlaySeconds ? Sfx.Start : Sfx.WheelPeg);
        if (Match.GameTime == PayBillMatch.PlaySeconds) table.StartShouting();
        if (Match.isMove) return;

        table.ShowEnd();
        // Matters only for a lost match: a Position of 40 means the bill went too far to the
        // player's side, while 0 or -40 gives the ordinary loss text.
        var loss = Match.Position > 0 ? Txt.PulledTooFar : Txt.Lost;
        if (Match.isSuccess) Decide(isWon: true, SecondsBeforeResult, "bill", Txt.WonTitle, Game.Text(Txt.Won));
        else Decide(isWon: false, SecondsBeforeResult, "bill", Txt.LostTitle, Game.Text(loss));
    }

    void ShowTime()
    {
        scd.Text = $"{Match.StartCountdown}";
        // A null StartCountdown turns into empty text above, and the row is hidden so that no
        // empty box remains.
        startCountdown.Visible = Match.StartCountdown != null;
        // GameTime can be above PlaySeconds before play begins; the cap keeps the card at the full
        // time until then.
        countdownCard.ShowSeconds(Math.Min(Match.GameTime, PayBillMatch.PlaySeconds));
    }

    static class Txt
    {
        public const int Goal = 11086;
        public const int Won = 11087;
        public const int Lost = 11088;
        public const int Title = 775520;
        public const int Rules = 775521;
        public const int WonTitle = 775522;
        public const int LostTitle = 775523;
        public const int PulledTooFar = 775524;
    }
}
