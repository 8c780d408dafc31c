using LanternStreet.Core.Rules;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Text;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.Career.Work;

/// <summary>
/// Today's shift, on the sheet of the building in which one works: what it takes, and one large button. Whoever is early waits
/// and begins with the same press.
/// </summary>
public sealed class WorkBtn : Row
{
    const int Start = 69030, WaitAndStart = 69031, Done = 69032, Hours = 82017, NoGame = 0;
    const double ReadingTime = 2;

    static readonly int[] NoGains = new int[5];

    readonly GameStage game;
    readonly VenuePanel place;

    /// <param name="game">Whose shift it is.</param>
    /// <param name="place">The panel on whose sheet it lies.</param>
    public WorkBtn(GameStage game, VenuePanel place) : base(Gap.Edge)
    {
        (this.game, this.place) = (game, place);
        this.On(Surfaces.Warm, Gap.Edge);
        if (!game.DataManager.HasShiftToday)
        {
            Add(new Icon("moon", 40, Role.Gold));
            Add(new Label(game.Text(Done), TextStyle.Lead).Wide());
            return;
        }
        var (life, job) = (game.DataManager, game.PlayerData.job!);
        var wait = life.WaitForShift;
        Add(new Column(Gap.Tight)
        {
            new Label($"{Math.Max(job.StartWorkHour, game.PlayerData.hour)}:00 – {job.EndWorkHour}:00", TextStyle.Head),
            new Flow(Gap.Tight).Holding(
            [
                new Chip($"{life.ShiftHours}{game.Text(Hours).TrimEnd()}", Role.Info, "clock"),
                .. Outcome.OnVitals(game, life.ShiftHours * job.costEnergy - life.WaitingEnergy, 0, 0).Select(cost => cost.ToChip()),
            ]),
        }.Wide());
        Add(new Button(wait == 0 ? game.Text(Start) : game.Text(WaitAndStart).Replace("XXX", $"{job.StartWorkHour}:00"))
        {
            Name = "work.start", Large = true, Icon = wait == 0 ? "case" : "hourglass", Pressed = ReadyWork,
        });
    }

    void ReadyWork()
    {
        switch (game.DataManager.RefusalOfShift())
        {
            case 0:
                FreeWorkLogic();
                break;
            case DataManager.TooTired:
                game.DataManager.EnergyLogic(game.Text(DataManager.TooTired));
                break;
            case var refusal:
                game.GlobalTip.showTips(game.Text(refusal), ReadingTime);
                break;
        }
    }

    /// <summary>A quiet shift: nothing to play, and home at the same time.</summary>
    void FreeWorkLogic()
    {
        // The place is where the shift is shown: its sheet has nothing to say until then.
        place.Visible = false;
        game.Shell.TrackEvent("#ToWork");
        game.DataManager.BeginShift();
        new WorkResultPanel(game) { Action = place.Close }.Show(game.DataManager.workTimes, 0, NoGains, NoGame);
    }
}
