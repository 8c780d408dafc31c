using LanternStreet.Game.MiniGames;
using LanternStreet.Game.MiniGames.Arcade.Ball;
using LanternStreet.Game.MiniGames.Arcade.Stars;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street;

namespace LanternStreet.Game.Career.Work;

/// <summary>
/// Today's shift on the workplace's panel, with its costs and two offers: work without a game, or play one for a bonus. If the
/// player is early, the shift is first waited for.
/// </summary>
public sealed class WorkBtn : Column
{
    readonly GameStage game;
    readonly VenuePanel workplace;

    DataManager Life => game.DataManager;

    /// <summary>Whether the page still leaves out what a beginner does not need to choose between the two offers.</summary>
    bool IsFirstShift => Life.Work.IsFirstShift;

    /// <summary>Whether the player is too ill for the shift. One who is only too tired is offered energy at a press.</summary>
    bool IsLocked => Life.Work.RefusalOfShift() is { } refusal && refusal != Refusal.TooTired;

    /// <param name="game">The stage.</param>
    /// <param name="workplace">The panel that shows this element. It is taken off the screen for the shift.</param>
    public WorkBtn(GameStage game, VenuePanel workplace) : base(Gap.Inner)
    {
        this.game = game;
        this.workplace = workplace;
        this.WithSurface(Surfaces.Warm, Gap.Block);
        if (!Life.Work.HasShiftToday)
        {
            var message = new Label(game.Text(Txt.DoneForToday), TextStyle.Lead).Grow();
            Add(new Row(Gap.Edge) { new Icon("moon", 40, Theme.Gold), message }.Padding(Gap.Tight));
            return;
        }
        var costs = AddChild(new Column());
        Add(new StateSubscription(game, ShowCosts));
        var offers = AddChild(new Row(Gap.Inner) { AlignChildren = Alignment.Stretch });
        offers.Add(QuietOffer().Grow(2));
        offers.Add(GameOffer().Grow(3));

        void ShowCosts()
        {
            costs.Clear();
            costs.Add(ShiftCosts());
        }
    }

    /// <summary>The time and the energy cost of the shift, what keeps the player from beginning it, and what follows it.</summary>
    Flow ShiftCosts()
    {
        var work = Life.Work;
        var player = game.PlayerData;
        var job = player.job!;
        // Whole hours are worked, so a shift that begins at half past would end after closing time.
        var time = work.MinutesToShift > 0 ? JobText.ShiftTime(job)
            : player.minute == 0 ? $"{player.hour}:00–{job.EndWorkHour}:00"
            : DurationText.Hours(game, work.ShiftHours);
        var obstacle = ToWork.Obstacle(game, work.RefusalOfShift(), work.EnergyToBegin);
        var aboutEventCard = string.Format(game.Text(Txt.AboutEventCard), CardRange(effect => effect.Pressure), CardRange(effect => effect.Money));
        var waitingNote = work.WaitingEnergy > 0 ? string.Format(game.Text(StreetTxt.ForWaiting), work.WaitingEnergy) : null;
        return new Flow(Gap.Tight) { TooltipText = waitingNote }.WithChildren(
        [
            new Row { new Label(time, TextStyle.Lead) }.Padding((Gap.Tight, 0)),
            .. EffectCaption.OfEnergyCost(game, work.ShiftEnergyChange).Select(cost => cost.ToShortChip()),
            obstacle != null ? new Chip(obstacle, Theme.Bad, "lock")
                : IsFirstShift ? null
                : new Chip(game.Text(Txt.EventCard), Theme.Gold, "cards") { TooltipText = aboutEventCard },
        ]);

        string CardRange(Func<StatChange, int> value)
        {
            var (min, max) = Life.WorkCards.RangeIn(job, value);
            return AmountRange.OfChange(game, min, max);
        }
    }

    /// <summary>Draws a beginner's attention to the button that starts the shift.</summary>
    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (IsFirstShift) ((Button)this.Find("work.play")!).Pulse();
    }

    Card QuietOffer()
    {
        var button = new Button(game.Text(Txt.WorkWithoutGame))
        {
            Name = "work.start",
            Kind = IsLocked ? ButtonKind.Locked : ButtonKind.Secondary,
            Pressed = () => ReadyWork(FreeWorkLogic),
        };
        var gains = IsFirstShift ? [] : EffectCaption.ForAttributes(game, game.PlayerData.job!.ShiftGains);
        var note = Life.Career.NeedsPerformance ? game.Text(Txt.QuietPerformance) : "";
        return OfferCard(string.Format(game.Text(Txt.QuietPay), Pay(wonGame: false)), gains, note, button);
    }

    Card GameOffer()
    {
        var button = new Button(game.Text(Txt.WorkWithGame))
        {
            Name = "work.play",
            // After a promotion, the same shift pays more.
            Kind = IsLocked ? ButtonKind.Locked
                : Life.Career.RefusalOfPromotion() == null ? ButtonKind.Secondary
                : ButtonKind.Main,
            Icon = "pad",
            Pressed = ChooseGame,
        };
        var performance = Life.Career.NeedsPerformance ? Life.Work.PerformanceOnWin : 0;
        var closeness = IsFirstShift ? 0 : Life.Work.ClosenessOnWin;
        EffectCaption[] effects =
            [.. JobText.WinEffects(game, performance, closeness, points: 0), .. IsFirstShift ? [] : AwardEffect()];
        var note = string.Format(game.Text(Txt.GameNote), Pay(wonGame: false));
        return OfferCard(string.Format(game.Text(Txt.WinPay), Pay(wonGame: true)), effects, note, button);
    }

    /// <summary>The award that a win brings closer. Of several, it is one that the promotion asks for, or the nearest.</summary>
    IEnumerable<EffectCaption> AwardEffect() =>
        from award in Life.Work.AwardsOnWin
            .OrderByDescending(award => Life.Career.IsNeededForPromotion(award.Id))
            .ThenBy(award => award.RequiredWins - award.Wins)
            .Take(1)
        let name = Life.Career.GetJobAwardName(award.Id)
        select new EffectCaption(string.Format(game.Text(Txt.WinForAward), name, award.Wins, award.RequiredWins), "medal", Theme.Good);

    /// <summary>Lets the player choose a game, unless the shift is refused anyway.</summary>
    void ChooseGame()
    {
        if (!ShowIfRefused()) new ShiftGamePanel(game) { Chosen = (shiftGame, task) => ReadyWork(() => Play(shiftGame, task)) }.Open(game);
    }

    string Pay(bool wonGame) => $"{ShiftPay.Calculate(Life, Life.Work.ShiftHours, wonGame).Total:#,0}";

    Card OfferCard(string pay, IEnumerable<EffectCaption> effects, string note, Button button) => new(gap: Gap.Tight)
    {
        new Row(Gap.Tight)
        {
            new Icon("coin", 30, Theme.Gold),
            new Label(pay, IsFirstShift ? TextStyle.Title : TextStyle.Lead, Theme.Price).Grow(),
        },
        new Flow(Gap.Tiny).WithChildren(effects.Select(effect => effect.ToChip())),
        note == "" ? null : new Label(note, TextStyle.Note, Theme.Soft),
        new Space(),
        button,
    };

    /// <summary>Begins the shift and calls <paramref name="work"/>, unless the shift is refused.</summary>
    void ReadyWork(Action work)
    {
        if (ShowIfRefused()) return;

        // Now, because closing it after the payslip would also close the messages that the shift has opened.
        game.Popups.Close(workplace);
        game.Shell.TrackEvent("#ToWork");
        Life.Work.BeginShift();
        work();
    }

    /// <summary>Tells the player why the shift is refused. Returns false if it is not.</summary>
    bool ShowIfRefused() => game.GlobalTip.ShowIfRefused(Life.Work.RefusalOfShift());

    /// <summary>Works the shift without a mini-game.</summary>
    void FreeWorkLogic() => ShowResult(Life.workTimes, points: 0, gameGains: default, WorkRules.NoGame);

    void Play(ShiftGame shiftGame, ShiftTask task)
    {
        if (shiftGame == ShiftGame.Stars) new PopStarManager(game, task) { WorkResult = ShowTaskResult }.StartGame();
        else if (shiftGame == ShiftGame.Pipes) new PipeOutPanel(game).LoadGame(PipeOutType.Work, EndPipeGame, task);
        else new BallLevelManager(game, task) { WorkResult = ShowTaskResult }.Open();

        void EndPipeGame() => ShowTaskResult(Life.workTimes, Life.workValue, gameGains: default, ShiftGame.Pipes.GameType);

        void ShowTaskResult(int hours, int points, Attributes gameGains, int gameType) =>
            ShowResult(hours, points, gameGains, gameType, task);
    }

    void ShowResult(int hours, int points, Attributes gameGains, int gameType, ShiftTask? task = null) =>
        new WorkResultPanel(game) { Action = workplace.Close, Task = task }.Show(hours, points, gameGains, gameType);

    static class Txt
    {
        public const int WorkWithGame = 69030;
        public const int DoneForToday = 69032;
        public const int WorkWithoutGame = 69033;
        public const int QuietPay = 730010;
        public const int WinPay = 730011;
        public const int GameNote = 730012;
        public const int WinForAward = 730065;
        public const int QuietPerformance = 730096;

        public const int EventCard = 730103;

        /// <summary>{0} is the range of the change of pressure, and {1} that of money.</summary>
        public const int AboutEventCard = 730104;
    }
}
