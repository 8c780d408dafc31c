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

    /// <summary>The time, length and energy cost of the shift, and what keeps the player from beginning it.</summary>
    Flow ShiftCosts()
    {
        var work = Life.Work;
        var player = game.PlayerData;
        var job = player.job!;
        var time = work.MinutesToShift > 0
            ? string.Format(game.Text(Txt.WaitFirst), $"{job.StartWorkHour}:00")
            : $"{player.hour}:{player.minute:00}–{job.EndWorkHour}:{player.minute:00}";
        var obstacle = ToWork.Obstacle(game, work.RefusalOfShift(), work.EnergyToBegin);
        var (leastPressure, mostPressure) = CardRange(effect => effect.Pressure);
        var (leastMoney, mostMoney) = CardRange(effect => effect.Money);
        var eventCard = string.Format(game.Text(Txt.EventCard), leastPressure, mostPressure, leastMoney, mostMoney);
        // Whole hours are worked, so a shift that begins at half past also ends then, when the building has closed.
        var minutesAfterClosing = work.MinutesToShift > 0 ? 0 : player.minute;
        // Tips, because the page has no room for another line.
        var closingNote = minutesAfterClosing > 0 ? string.Format(game.Text(Txt.EndsLater), minutesAfterClosing) : null;
        var waitingNote = work.WaitingEnergy > 0 ? string.Format(game.Text(StreetTxt.ForWaiting), work.WaitingEnergy) : null;
        return new Flow(Gap.Tight) { TooltipText = waitingNote }.WithChildren(
        [
            new Row { new Label(time, TextStyle.Lead) }.Padding((Gap.Tight, 0)),
            // Without the energy that an illness takes meanwhile, because the next chip includes it.
            new Chip(ToWork.ShiftHours(game, work.ShiftHours), Theme.Info, "clock") { TooltipText = closingNote },
            .. EffectCaption.OfEnergyCost(game, work.ShiftEnergyChange).Select(cost => cost.ToShortChip()),
            obstacle == null
                ? new Chip(eventCard, Theme.Gold, "cards") { TooltipText = game.Text(Txt.AboutEventCard) }
                : new Chip(obstacle, Theme.Bad, "lock"),
        ]);

        (string Min, string Max) CardRange(Func<StatChange, int> value)
        {
            var (min, max) = Life.WorkCards.RangeIn(job, value);
            return ($"{min:#;−#;0}", $"{max:#;−#;0}");
        }
    }

    /// <summary>Draws a beginner's attention to the button that starts the shift.</summary>
    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (Life.Work.IsFirstShift) ((Button)this.Find("work.play")!).Pulse();
    }

    Card QuietOffer()
    {
        var button = new Button(game.Text(Txt.WorkWithoutGame))
        {
            Name = "work.start",
            Kind = IsLocked ? ButtonKind.Locked : ButtonKind.Secondary,
            Pressed = () => ReadyWork(FreeWorkLogic),
        };
        var gains = EffectCaption.ForAttributes(game, game.PlayerData.job!.ShiftGains);
        var note = Life.CheckTopWork(game.PlayerData.job!) ? "" : game.Text(Txt.QuietPerformance);
        return OfferCard(string.Format(game.Text(Txt.QuietPay), Pay(wonGame: false)), gains, note, button);
    }

    Card GameOffer()
    {
        var button = new Button(game.Text(Txt.WorkWithGame))
        {
            Name = "work.play",
            Kind = IsLocked ? ButtonKind.Locked : ButtonKind.Main,
            Icon = "pad",
            Pressed = ChooseGame,
        };
        EffectCaption[] effects =
        [
            .. AwardEffect(),
            .. JobText.WinEffects(game, Life.Work.PerformanceOnWin, Life.Work.ClosenessOnWin, points: 0),
        ];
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

    static Card OfferCard(string pay, IEnumerable<EffectCaption> effects, string note, Button button) => new(gap: Gap.Tight)
    {
        new Row(Gap.Tight) { new Icon("coin", 30, Theme.Gold), new Label(pay, TextStyle.Lead, Theme.Price).Grow() },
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
        public const int WaitFirst = 69031;
        public const int DoneForToday = 69032;
        public const int WorkWithoutGame = 69033;
        public const int QuietPay = 730010;
        public const int WinPay = 730011;
        public const int GameNote = 730012;
        public const int WinForAward = 730065;
        public const int QuietPerformance = 730096;

        /// <summary>{0} and {1} are the lowest and the highest change of pressure, {2} and {3} those of money.</summary>
        public const int EventCard = 730103;
        public const int AboutEventCard = 730104;

        public const int EndsLater = 731536;
    }
}
