using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.Shopping.Lottery;

/// <summary>The ball machine that reveals the winning numbers of a ticket, one for each press.</summary>
public sealed class lotteryPanel : MiniGameScreen
{
    const string MachineArt = "lottery/machine";
    const int ShakesPerDraw = 6;
    const float ShakeSeconds = .2f;
    const float RackBallSize = 104;
    const float ShownBallScale = 2.4f;
    const float ResultDelaySeconds = 1;
    const float HelpDrumSize = 380;
    const int HelpBallCount = 20;
    const float HelpTossesPerSecond = .9f;

    static readonly SKColor GoldText = Colors.Rgb(0xffd98a);

    readonly LotteryTicket ticket;
    readonly BallDrum drum;
    readonly TicketView ticketView;
    readonly SKRect rack;
    readonly Button startButton;
    readonly Button skipButton;
    readonly Column prizeTable = new(Gap.Tiny);
    Motion? drawing;
    LotteryBall? movingBall;
    bool isResultShown;

    /// <summary>The number of winning balls that lie in the rack.</summary>
    int lotteryNums;

    /// <summary>Called when the player chooses to leave the shop after the draw.</summary>
    public Action? LeftShop { get; init; }

    /// <summary>Called once, after the panel has closed and the prize is paid.</summary>
    public Action? Closed { get; init; }

    public lotteryPanel(GameStage game, LotteryTicket ticket) : base(game, Txt.Title)
    {
        this.ticket = ticket;
        var machine = Art.Get(MachineArt);
        var drumSlot = machine.Slot("drum");
        rack = machine.Slot("rack");
        Field.Add(new Picture(MachineArt, Width, Height) { Light = Light.Noon, Radius = 0 });
        drum = Field.AddChild(new BallDrum(drumSlot.Width, LotteryTicket.HighestNumber) { X = drumSlot.Left, Y = drumSlot.Top });
        startButton = new Button(StartCaption) { Name = "lottery.start", Large = true, Pressed = startLottery };
        skipButton = new Button(game.Text(Txt.ShowAll)) { Name = "lottery.skip", Kind = ButtonKind.Secondary, Pressed = ShowAll };
        var slot = machine.Slot("buttons");
        var buttonArea = Field.AddChild(new Node { X = slot.Left, Y = slot.Top, Width = slot.Width, Height = slot.Height });
        buttonArea.Add(new Row(Gap.Block) { startButton, skipButton });

        ticketView = new TicketView(game.Text(Txt.YourNumbers), ticket.Numbers);
        var held = game.PlayerData.lotteries;
        var drawTickets = string.Format(game.Text(LotteryTxt.DrawTickets), held, LotteryRules.TicketsPerDraw);
        LeftColumn.Add(ticketView);
        LeftColumn.Add(new Column(Gap.Tight)
        {
            new Row(Gap.Tight) { new Icon("ticket", 30, GoldText), new Label(drawTickets, TextStyle.Lead, GoldText) },
            new Label(game.Text(Txt.CountsTowardsDraw), TextStyle.Note, SKColors.White),
        }.WithSurface(Surfaces.Dark, Gap.Edge));
        RightColumn.Add(prizeTable.WithSurface(Surfaces.Card, Gap.Block));
        RefreshPrizeTable();
    }

    public override int QuitNoticeTextId => isResultShown ? 0 : ticket.QuitNoticeTextId;

    protected override string? LeaveWarning => lotteryNums < LotteryTicket.NumberCount ? Game.Text(Txt.PaidAnyway) : null;

    protected override bool HasSeenRules => !ticket.IsFirst;

    string StartCaption => string.Format(Game.Text(Txt.DrawBall), lotteryNums + 1, LotteryTicket.NumberCount);

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (ticket.IsFirst) startButton.Pulse();
    }

    protected override MiniGameHelp CreateHelp()
    {
        var example = new BallDrum(HelpDrumSize, HelpBallCount);
        example.Tick(HelpTossesPerSecond, example.Toss);
        return new MiniGameHelp(example, Game.Text(Txt.Rules), "ticket", "hand", "coin");
    }

    protected override void Settle()
    {
        ticket.Collect();
        Closed?.Invoke();
    }

    void startLottery()
    {
        if (drawing is { Ended: false } || lotteryNums == LotteryTicket.NumberCount) return;
        startButton.ResetVisualOffset();
        startButton.Opacity = .6f;
        drawing = Run(DrawBall());
    }

    IEnumerable<Wait> DrawBall()
    {
        for (var shake = 0; shake < ShakesPerDraw; shake++)
        {
            drum.Toss();
            Game.Sound.Play(Sfx.WheelPeg);
            yield return ShakeSeconds;
        }
        var ball = TakeNextBall();
        movingBall = ball;
        var place = new SKPoint(ball.X, ball.Y);
        ball.X = drum.X + (drum.Width - ball.Width) / 2;
        ball.Y = drum.Y + drum.Height - ball.Height;
        ball.Scale = 0;
        Game.Sound.Play(Sfx.Pop);
        ball.ScaleTo(ShownBallScale, .35f, Ease.OutBack);
        yield return ball.MoveTo(ball.X, drum.Y + (drum.Height - ball.Height) / 2, .35f, Ease.OutCubic);
        yield return .65f;
        ball.ScaleTo(1, .3f);
        yield return ball.MoveTo(place.X, place.Y, .3f, Ease.InQuad);
        movingBall = null;
        Game.Sound.Play(CountBall(ball) ? Sfx.Right : Sfx.Drop);
    }

    /// <summary>Puts the remaining winning balls into the rack at once.</summary>
    void ShowAll()
    {
        drawing?.Stop();
        movingBall?.Remove();
        drum.Toss();
        Game.Sound.Play(Sfx.Drop);
        while (lotteryNums < LotteryTicket.NumberCount) CountBall(TakeNextBall());
    }

    /// <summary>Takes the next winning ball out of the drum, and creates it at its place in the rack.</summary>
    LotteryBall TakeNextBall()
    {
        var number = ticket.DrawnNumbers[lotteryNums];
        drum.TakeOut(number);
        return Field.AddChild(new LotteryBall(number, RackBallSize)
        {
            X = rack.Left + (lotteryNums + .5f) * rack.Width / LotteryTicket.NumberCount - RackBallSize / 2,
            Y = rack.MidY - RackBallSize / 2,
        });
    }

    /// <summary>Compares a ball that has reached the rack with the ticket. Returns whether it matches.</summary>
    bool CountBall(LotteryBall ball)
    {
        var isMatch = ticketView.TryMark(ticket.DrawnNumbers[lotteryNums]);
        lotteryNums++;
        ball.Pop();
        if (isMatch) ball.Burst(ParticleStyle.Stars);
        RefreshPrizeTable();
        if (lotteryNums < LotteryTicket.NumberCount)
        {
            startButton.Text = StartCaption;
            startButton.Opacity = 1;
            return isMatch;
        }
        startButton.Visible = false;
        skipButton.Visible = false;
        After(ResultDelaySeconds, showResultTip);
        return isMatch;
    }

    /// <summary>Lists the prizes, and highlights the one that the balls in the rack have reached.</summary>
    void RefreshPrizeTable()
    {
        prizeTable.Clear();
        prizeTable.Add(new Label(Game.Text(Txt.Prizes), TextStyle.Lead).Centered());
        for (var matches = LotteryTicket.NumberCount; matches > 0; matches--)
        {
            var isReached = matches == ticket.MatchesAfter(lotteryNums);
            prizeTable.Add(new Row(Gap.Tight)
            {
                new Label(MatchedText(matches), isReached ? TextStyle.Body.Strong : TextStyle.Body).Grow(),
                new Label($"{LotteryTicket.GetReward(matches):#,0}", TextStyle.Body.Strong, isReached ? Theme.Text : Theme.Price),
                new Icon("coin", 24, Theme.Price),
            }.WithSurface(Surfaces.Pill(isReached ? GoldText : Theme.Card), (Gap.Block, Gap.Tight)));
        }
    }

    string MatchedText(int matches) => string.Format(Game.Text(Txt.Matched), matches);

    void showResultTip()
    {
        ticket.Collect();
        isResultShown = true;
        var isWon = ticket.Prize > 0;
        var title = isWon ? MatchedText(ticket.Matches) : Game.Text(Txt.NoMatch);
        var result = new MiniGameResultPanel(isWon, isWon ? "coin" : "ticket", title, isBesideBoard: true);
        if (isWon)
        {
            result.Add(new Label($"+{ticket.Prize:#,0}", TextStyle.Figure, Theme.Good).Centered());
            drum.Burst(ParticleStyle.Coins, 25 * ticket.Matches);
        }
        result.AddNote(Game.Text(Game.PlayerData.lotteries >= LotteryRules.TicketsPerDraw ? Txt.DrawIsReady : Txt.GotDrawTicket));
        result.AddChoice(new Button(Game.Text(Txt.BackToShop)) { Name = "lottery.back", Pressed = Close });
        result.AddChoice(new Button(Game.Text(Txt.LeaveShop)) { Kind = ButtonKind.Secondary, Pressed = exitGame });
        ShowResult(result);
    }

    void exitGame()
    {
        Close();
        LeftShop?.Invoke();
    }

    static class Txt
    {
        public const int Title = 11424;
        public const int YourNumbers = 11426;
        public const int CountsTowardsDraw = 11427;
        public const int Matched = 11428;
        public const int Prizes = 11429;
        public const int DrawBall = 746001;
        public const int ShowAll = 746002;
        public const int Rules = 746003;
        public const int PaidAnyway = 746004;
        public const int NoMatch = 746005;
        public const int DrawIsReady = 746006;
        public const int GotDrawTicket = 746007;
        public const int BackToShop = 746008;
        public const int LeaveShop = 746009;
    }
}
