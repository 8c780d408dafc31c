using LanternStreet.Game.MiniGames.Arcade.Stars;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Career.Work;

/// <summary>
/// Today's shift on the workplace's panel, with two buttons: work without a game, or play the star game for a bonus. If the
/// player is early, either button first waits for the shift.
/// </summary>
public sealed class WorkBtn : Row
{
    const double TipSeconds = 2;

    readonly GameStage game;
    readonly VenuePanel workplace;

    DataManager Life => game.DataManager;

    /// <param name="game">The stage.</param>
    /// <param name="workplace">The panel that shows this row. It is hidden during the shift and closed after it.</param>
    public WorkBtn(GameStage game, VenuePanel workplace) : base(Gap.Edge)
    {
        this.game = game;
        this.workplace = workplace;
        this.WithSurface(Surfaces.Warm, Gap.Edge);
        if (!Life.Work.HasShiftToday)
        {
            Add(new Icon("moon", 40, Theme.Gold));
            Add(new Label(game.Text(Txt.DoneForToday), TextStyle.Lead).Grow());
            return;
        }
        Add(ShiftSummary().Grow());
        Add(new Button(game.Text(Txt.WorkWithoutGame))
        {
            Name = "work.start",
            Kind = ButtonKind.Secondary,
            Pressed = () => ReadyWork(FreeWorkLogic),
        });

        // A promotion gives a second shift on the same day, when the game's daily levels may be used up.
        if (!Life.PopStar.CanPlay) return;
        Add(new Button(game.Text(Txt.WorkWithGame))
        {
            Name = "work.play",
            Large = true,
            Icon = "star",
            Pressed = () => ReadyWork(GameWorkLogic),
        });
    }

    /// <summary>The time, length and energy cost of the shift.</summary>
    Column ShiftSummary()
    {
        var player = game.PlayerData;
        var job = player.job!;
        var time = Life.Work.MinutesToShift > 0
            ? game.Text(Txt.WaitUntil).Replace("XXX", $"{job.StartWorkHour}:00")
            : $"{player.hour}:{player.minute:00} – {job.EndWorkHour}:{player.minute:00}";
        return new Column(Gap.Tight)
        {
            new Label(time, TextStyle.Head).ShrinkToFit(),
            new Flow(Gap.Tight).WithChildren(
            [
                new Chip($"{Life.Work.ShiftHours}{game.Text(SharedTxt.Hours).TrimEnd()}", Theme.Info, "clock"),
                .. EffectCaption.ForVitals(game, Life.Work.ShiftEnergyChange, 0, 0).Select(cost => cost.ToChip()),
            ]),
        };
    }

    /// <summary>Begins the shift and calls <paramref name="work"/>, or tells the player why the shift is refused.</summary>
    void ReadyWork(Action work)
    {
        switch (Life.Work.RefusalOfShift())
        {
            case 0:
                workplace.Visible = false;
                game.Shell.TrackEvent("#ToWork");
                Life.Work.BeginShift();
                work();
                break;
            case SharedTxt.TooTired:
                Life.EnergyLogic(game.Text(SharedTxt.TooTired));
                break;
            case var refusal:
                game.GlobalTip.showTips(game.Text(refusal), TipSeconds);
                break;
        }
    }

    /// <summary>Works the shift without a mini-game.</summary>
    void FreeWorkLogic() => ShowResult(Life.workTimes, points: 0, gameGains: default, WorkRules.NoGame);

    /// <summary>Plays the shift as the star game.</summary>
    void GameWorkLogic() => new PopStarManager(game) { WorkResult = ShowResult }.StartGame();

    void ShowResult(int hours, int points, Attributes gameGains, int gameType) =>
        new WorkResultPanel(game) { Action = workplace.Close }.Show(hours, points, gameGains, gameType);

    static class Txt
    {
        public const int WorkWithGame = 69030;
        public const int WaitUntil = 69031;
        public const int DoneForToday = 69032;
        public const int WorkWithoutGame = 69033;
    }
}
