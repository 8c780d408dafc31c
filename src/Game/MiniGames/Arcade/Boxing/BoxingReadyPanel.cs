using LanternStreet.Core.MiniGames.Boxing;
using LanternStreet.Game.Shell.Games;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>
/// The room beside the ring, where the player chooses an opponent. Whoever goes away without a bout folds towels for some hours.
/// </summary>
public sealed class BoxingReadyPanel : Node
{
    const float CardWidth = 820;
    const float PortraitSize = 84;
    const float FigureScale = 1.35f;
    const float GroundY = 1000;
    const float PlayerX = 300;
    const float OpponentX = 740;
    const float Darkness = .5f;

    readonly GameStage game;
    readonly Column card = new(Gap.Block) { Padding = Gap.Edge };
    PersonView? opponentView;
    int boxerIndex;

    BoxingRules Rules => game.DataManager.Boxing;
    PlayerData Player => game.PlayerData;
    Boxer Selected => Rules.Opponents[boxerIndex];

    public BoxingReadyPanel(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        CoversStage = true;

        Add(new RingScenery(Darkness));
        var playerView = AddChild(new PersonView(PlayerAppearance.Of(Player), FigureScale).StandAt(PlayerX, GroundY));
        playerView.Figure.Turn = .6f;
        playerView.Figure.IdleAnimation = "hips";
        Add(card.WithSurface(Surfaces.Sheet, Gap.Edge).FixedWidth(CardWidth).Dock(Alignment.End, Alignment.Center).Margin(Gap.Wide));
        Add(new WalletView(game).Dock(Alignment.Start, Alignment.Start).Margin(Gap.Edge));
        InitBoxerData(0);
    }

    public void Open() => game.Popups.Open(this);

    /// <summary>Shows an opponent.</summary>
    public void InitBoxerData(int index)
    {
        boxerIndex = index;
        opponentView?.Remove();
        opponentView = new PersonView(OpponentAppearance.Of(Selected), FigureScale).StandAt(OpponentX, GroundY);
        opponentView.Figure.Turn = -.6f;
        opponentView.Play("kungfu");
        Add(opponentView);
        card.Clear();
        foreach (var element in Fill()) card.Add(element);
    }

    /// <summary>Moves the selection forwards or backwards, and around at the ends.</summary>
    public void switchBoxerLogic(int step) =>
        InitBoxerData((boxerIndex + step + Rules.Opponents.Count) % Rules.Opponents.Count);

    /// <summary>Pays for a bout against the shown opponent and starts it, or says why not.</summary>
    public void EnterLogic()
    {
        if (game.GlobalTip.ShowIfRefused(Rules.RefusalOfBout(Selected))) return;
        if (Rules.EnterLogic(Selected) is not { } bout) return;
        game.Sound.Play(Sfx.Buy);
        game.Curtain.Transition(() =>
        {
            game.Popups.Close(this);
            new BoxingGameBehaviour(game, bout, () => GoHome(bout)).Open();
        });
    }

    protected override bool OnKey(KeyPress key)
    {
        if (key.Repeated) return base.OnKey(key);
        switch (key.Key)
        {
            case Key.Escape: AskToLeave(); return true;
            case Key.Left: switchBoxerLogic(-1); return true;
            case Key.Right: switchBoxerLogic(1); return true;
            default: return base.OnKey(key);
        }
    }

    void GoHome(BoxingBout bout)
    {
        if (!bout.IsSettled) BoxingBlackScreen.ShowWayHome(game, Txt.LeftRing, "wave");
        else if (bout.Match.IsWon) BoxingBlackScreen.ShowWayHome(game, Txt.AfterWin, "cheer");
        else BoxingBlackScreen.ShowWayHome(game, Txt.AfterLoss, "sad");
    }

    IEnumerable<Element> Fill()
    {
        var boxer = Selected;
        yield return new Row(Gap.Block)
        {
            new Label(game.Text(Txt.Title), TextStyle.Title).Grow(),
            new Chip($"{game.Text(Txt.Points)} {Player.boxingPoints}", Theme.Info, "medal"),
        };
        yield return new Row(Gap.Tight)
        {
            BrowseButton("boxing.previous", "left", -1),
            new Row(Gap.Tight).WithChildren(Rules.Opponents.Select(LadderStep)).Grow(),
            BrowseButton("boxing.next", "right", 1),
        };
        yield return new Column(Gap.Tiny)
        {
            new Label(game.DataManager.GetBoxerName(boxer), TextStyle.Head),
            new Label(game.DataManager.GetBoxerDes(boxer), TextStyle.Body, Theme.Soft),
        };
        yield return Comparison(boxer);
        yield return new Column(Gap.Tight)
        {
            new Label(game.Text(Txt.Stakes), TextStyle.Lead),
            StakesRow(Txt.IfWon, boxer.awardPoint, BoxingRules.EffectOf(boxer, isWon: true)),
            StakesRow(Txt.IfLost, -boxer.costPoint, BoxingRules.EffectOf(boxer, isWon: false)),
        }.WithSurface(Surfaces.Warm, Gap.Block);
        // The locked button cannot say it.
        if (Rules.RefusalOfBout(boxer) is { IsFinal: true } refusal) yield return new Label(game.Text(refusal), TextStyle.Note.Strong);
        yield return EntryRow(boxer);
    }

    IconButton BrowseButton(string name, string icon, int step) => new(icon) { Name = name, Pressed = () => switchBoxerLogic(step) };

    Pressable LadderStep(Boxer boxer, int index)
    {
        var isReady = Player.boxingPoints >= boxer.pointRange[0] && !(Player.boxingPoints > BoxingRules.HighestPoints(boxer));
        var badge = isReady ? new IconTile("glove", 34, Theme.Good, round: true) : null;
        return new Pressable
        {
            Name = $"boxing.opponent.{boxer.id}",
            Pressed = () => InitBoxerData(index),
            Surface = (canvas, element) =>
            {
                if (index == boxerIndex) canvas.Frame(2, 2, element.Width - 4, element.Height - 4, Theme.Main, Corner.Card, 5);
            },
            Padding = Gap.Tight,
        }.WithChildren([new Portrait(OpponentAppearance.Of(boxer), PortraitSize, badge)]);
    }

    /// <summary>The stamina and the punch of both boxers, side by side.</summary>
    Row Comparison(Boxer boxer)
    {
        var own = FighterTemplate.Of(Player);
        return new Row(Gap.Block)
        {
            Pair(Txt.Stamina, "heart", own.Health, boxer.hp).Grow(),
            Pair(Txt.Punch, "arm", own.PunchPower, boxer.power).Grow(),
        };

        Row Pair(int nameTextId, string icon, float ownValue, float otherValue) => new Row(Gap.Inner)
        {
            new IconTile(icon, 48, Theme.Info, round: true),
            new Column
            {
                new Label(game.Text(nameTextId), TextStyle.Note.Strong),
                new Label(string.Format(game.Text(Txt.YouAndOpponent), ownValue, otherValue), TextStyle.Note, Theme.Soft),
            }.Grow(),
        }.WithSurface(Surfaces.CardOf(Theme.Line), Gap.Inner);
    }

    Row StakesRow(int captionTextId, int points, StatChange effect) => new(Gap.Tight)
    {
        new Label(game.Text(captionTextId), TextStyle.Note.Strong) { CanShrink = false },
        new Flow(Gap.Tiny).WithChildren(
        [
            .. EffectCaption.ForChange(game, Txt.Points, points, "medal").Select(caption => caption.ToChip()),
            .. EffectCaption.ForChange(game, SharedTxt.Money, effect.Money, "coin").Select(caption => caption.ToChip()),
            .. EffectCaption.OfOffer(game, effect).Select(caption => caption.ToChip()),
        ]).Grow(),
    };

    Row EntryRow(Boxer boxer)
    {
        var isLocked = Rules.RefusalOfBout(boxer) is { IsFinal: true };
        var lowest = boxer.pointRange[0];
        var condition = BoxingRules.HighestPoints(boxer) is { } highest
            ? string.Format(game.Text(Txt.PointRange), lowest, highest)
            : string.Format(game.Text(Txt.LowestPoints), lowest);
        return new Row(Gap.Block)
        {
            new Column
            {
                new Label(game.Text(Txt.Condition), TextStyle.Note.Strong),
                new Label(condition, TextStyle.Note, Theme.Soft),
            }.Grow(),
            new Button(game.Text(MiniGameScreenTxt.Leave)) { Name = "boxing.leave", Kind = ButtonKind.Secondary, Pressed = AskToLeave },
            new Button(game.Text(Txt.Fight))
            {
                Name = "boxing.fight",
                Kind = isLocked ? ButtonKind.Locked : ButtonKind.Gem,
                Price = isLocked ? null : $"{BoxingRules.BoutPrice}",
                Pressed = EnterLogic,
            },
        };
    }

    void AskToLeave()
    {
        var warning = string.Format(game.Text(Txt.LeaveWarning), BoxingRules.HoursWithoutBout);
        var lostPay = ShiftWarning.Of(game, game.DataManager.Work.PayLostIn(BoxingRules.HoursWithoutBout));
        var stay = new Button(game.Text(Txt.Stay)) { Kind = ButtonKind.Secondary };
        var leave = new Button(game.Text(MiniGameScreenTxt.Leave)) { Name = "boxing.leave.confirm", Pressed = Leave };
        new ConfirmDialog("exit", Theme.Main, game.Text(Txt.LeaveNow), $"{warning}\n{lostPay}".TrimEnd(), stay, leave).Open(game);
    }

    void Leave()
    {
        Rules.Leave();
        BoxingBlackScreen.ShowWayHome(game, Txt.Towels, "carry");
    }

    static class Txt
    {
        public const int Towels = 11441;
        public const int Points = 11476;
        public const int Condition = 11477;
        public const int Stakes = 11481;
        public const int IfWon = 11482;
        public const int IfLost = 11483;
        public const int LeaveNow = 775500;
        public const int Title = 778010;
        public const int Fight = 778012;
        public const int LeaveWarning = 778013;
        public const int Stay = 778014;
        public const int Stamina = 778015;
        public const int Punch = 778016;
        public const int YouAndOpponent = 778017;
        public const int PointRange = 778018;
        public const int LowestPoints = 779202;
        public const int AfterWin = 778020;
        public const int AfterLoss = 778021;
        public const int LeftRing = 778022;
    }
}
