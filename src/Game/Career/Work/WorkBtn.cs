using LanternStreet.Game.MiniGames.Arcade.Stars;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Career.Work;

/// <summary>
/// Today's shift, on the sheet of the building in which one works: played, which pays more, or quietly, which takes three
/// seconds. Whoever is early waits and begins with the same press.
/// </summary>
public sealed class WorkBtn : Row
{
    const int Play = 69030;
    const int Quietly = 69033;
    const int WaitUntil = 69031;
    const int Done = 69032;
    const int Hours = 82017;
    const double ReadingTime = 2;

    readonly GameStage game;
    readonly VenuePanel place;

    /// <param name="game">Whose shift it is.</param>
    /// <param name="place">The panel on whose sheet it lies.</param>
    public WorkBtn(GameStage game, VenuePanel place) : base(Gap.Edge)
    {
        this.game = game;
        this.place = place;
        this.WithSurface(Surfaces.Warm, Gap.Edge);
        if (!game.DataManager.Work.HasShiftToday)
        {
            Add(new Icon("moon", 40, Theme.Gold));
            Add(new Label(game.Text(Done), TextStyle.Lead).Grow());
            return;
        }
        Add(Terms().Grow());
        Add(new Button(game.Text(Quietly))
        {
            Name = "work.start",
            Kind = ButtonKind.Secondary,
            Pressed = () => ReadyWork(FreeWorkLogic),
        });
        // After a promotion the stars of the day may be used up.
        if (!game.DataManager.PopStar.CanPlay) return;
        Add(new Button(game.Text(Play))
        {
            Name = "work.play",
            Large = true,
            Icon = "star",
            Pressed = () => ReadyWork(GameWorkLogic),
        });
    }

    /// <summary>From when to when, and what it takes.</summary>
    Column Terms()
    {
        var life = game.DataManager;
        var job = game.PlayerData.job!;
        var hours = life.Work.MinutesToShift > 0
            ? game.Text(WaitUntil).Replace("XXX", $"{job.StartWorkHour}:00")
            : $"{game.PlayerData.hour}:{game.PlayerData.minute:00} – {job.EndWorkHour}:{game.PlayerData.minute:00}";
        var energy = life.Work.ShiftHours * job.costEnergy - life.Work.WaitingEnergy;
        return new Column(Gap.Tight)
        {
            new Label(hours, TextStyle.Head).ShrinkToFit(),
            new Flow(Gap.Tight).WithChildren(
            [
                new Chip($"{life.Work.ShiftHours}{game.Text(Hours).TrimEnd()}", Theme.Info, "clock"),
                .. Outcome.OnVitals(game, energy, 0, 0).Select(cost => cost.ToChip()),
            ]),
        };
    }

    void ReadyWork(Action work)
    {
        switch (game.DataManager.Work.RefusalOfShift())
        {
            case 0:
                // The place is where the shift is shown: its sheet has nothing to say until then.
                place.Visible = false;
                game.Shell.TrackEvent("#ToWork");
                game.DataManager.Work.BeginShift();
                work();
                break;
            case SharedTxt.TooTired:
                game.DataManager.EnergyLogic(game.Text(SharedTxt.TooTired));
                break;
            case var refusal:
                game.GlobalTip.showTips(game.Text(refusal), ReadingTime);
                break;
        }
    }

    /// <summary>A quiet shift: nothing to play, and home at the same time.</summary>
    void FreeWorkLogic() => Settle(game.DataManager.workTimes, 0, gameGains: default, WorkRules.NoGame);

    /// <summary>The same hours on the roof, where stars can be picked.</summary>
    void GameWorkLogic() => new PopStarManager(game) { WorkResult = Settle }.StartGame();

    void Settle(int workTime, int value, Attributes gameGains, int gameType) =>
        new WorkResultPanel(game) { Action = place.Close }.Show(workTime, value, gameGains, gameType);
}
