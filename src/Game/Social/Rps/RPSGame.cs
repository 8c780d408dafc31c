using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Social.Rps;

/// <summary>A match of rock, paper, scissors against a contact, in the contact's room.</summary>
sealed class RPSGame : MiniGameScreen
{
    const int CountdownFrom = 3;
    const float BeatSeconds = .33f;
    const float VerdictSeconds = 1;
    const float ExampleHandSize = 200;

    readonly RpsMatch match;
    readonly int stake;
    readonly Person player;
    readonly Person friend;
    readonly RpsSideView playerSide;
    readonly RpsSideView friendSide;
    readonly Label caption = new("", TextStyle.Figure, SKColors.White);
    readonly Row selectPanel = new(Gap.Block) { Visible = false };

    /// <summary>The hands in the order of the game's name, which differs between the languages.</summary>
    readonly RpsHand[] hands;

    /// <summary>What the contact says at the start, or null.</summary>
    public string? Challenge { get; init; }

    /// <summary>Called with the settled result when the game has closed.</summary>
    public Action<RpsResult>? Ended { get; init; }

    public override int QuitNoticeTextId => match.IsOver ? 0 : FriendGameRules.QuitNoticeTextId;

    protected override string? LeaveWarning =>
        match.IsOver ? null : string.Format(Game.Text(Txt.LeavingLoses), FriendGameRules.Forfeit);

    public RPSGame(GameStage game, string place, RpsMatch match) : base(game, Txt.Title)
    {
        this.match = match;
        stake = Life.FriendGames.StakeOf(match.Npc);
        var title = game.Text(Txt.Title);
        hands = [.. Enum.GetValues<RpsHand>().OrderBy(hand => title.IndexOf(NameOf(hand), StringComparison.Ordinal))];
        player = PlayerAppearance.Of(game.PlayerData);
        friend = ContactAppearance.Of(match.Npc.id);
        Field.AddChild(new RoomView(place, game, Daylight.LightOf(game.PlayerData), Daylight.SeasonOf(game.PlayerData)))
            .ZoomBelowSign();
        playerSide = Field.AddChild(new RpsSideView(player, game.PlayerData.name, side: -1));
        friendSide = Field.AddChild(new RpsSideView(friend, Life.GetContactNameById(match.Npc.id), side: 1));
        var captionPlate = new Row { caption }.WithSurface(Surfaces.Dark, (Gap.Huge, Gap.Inner));
        Field.Add(captionPlate.Dock(Alignment.Center, Alignment.Start).Margin(new Padding(0, 130, 0, 0)));
        selectPanel.WithChildren(hands.Select(HandButton));
        Field.Add(selectPanel.Dock(Alignment.Center, Alignment.End).Margin(Gap.Huge));
        LeftColumn.Add(new RpsTermsView(game, match.Npc).WithSurface(Surfaces.Card, Gap.Inner));
    }

    /// <summary>Plays a hand. Does nothing unless the hand buttons are shown.</summary>
    public void ClickBtn(RpsHand hand)
    {
        if (!selectPanel.Visible) return;
        selectPanel.Visible = false;
        Run(PlayRound(hand));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Run(ShowOpening());
    }

    protected override void Settle()
    {
        var result = Life.FriendGames.GameEnd(match);
        Ended?.Invoke(result);
    }

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key is not (>= Key.One and <= Key.Three)) return base.OnKey(key);
        if (!key.Repeated) ClickBtn(hands[key.Key - Key.One]);
        return true;
    }

    protected override MiniGameHelp CreateHelp()
    {
        var winner = new RpsHandView(player, ExampleHandSize) { RimColor = Theme.Gold };
        var loser = new RpsHandView(friend, ExampleHandSize, pointsLeft: true) { Hand = RpsHand.Scissors, RimColor = Theme.Line };
        var example = new Node { Width = 2.5f * ExampleHandSize, Height = 1.2f * ExampleHandSize };
        example.Add(new Row(Gap.Inner) { winner, new Icon("right", Gap.Huge, Theme.Good), loser });
        example.Tick(1, () =>
        {
            winner.Hand = loser.Hand;
            loser.Hand = (RpsHand)(((int)loser.Hand + 1) % RpsMatch.HandCount);
            winner.Pop();
        });
        return new MiniGameHelp(example, Game.Text(Txt.Rules), "scissors", "star", "hand");
    }

    RpsHandButton HandButton(RpsHand hand) =>
        new(player, hand, NameOf(hand)) { Name = $"rps.{hand}", Pressed = () => ClickBtn(hand) };

    string NameOf(RpsHand hand) => Game.Text(Txt.Hands[(int)hand]);

    IEnumerable<Wait> CountDown()
    {
        for (var count = CountdownFrom; count > 0; count--)
        {
            caption.Text = $"{count}";
            playerSide.ShakeFist(BeatSeconds);
            friendSide.ShakeFist(BeatSeconds);
            yield return BeatSeconds;
            Game.Sound.Play(Sfx.Pop);
        }
    }

    IEnumerable<Wait> ShowOpening()
    {
        if (Challenge != null) friendSide.Say(Challenge);
        foreach (var wait in CountDown()) yield return wait;
        nextRound();
    }

    IEnumerable<Wait> PlayRound(RpsHand hand)
    {
        foreach (var wait in CountDown()) yield return wait;
        // Only now, because the purse would give a deciding round away.
        Reveal(Life.FriendGames.Play(match, hand));
        yield return VerdictSeconds;
        if (match.Result is { } result) EndGame(result);
        else nextRound();
    }

    void nextRound()
    {
        caption.Text = Game.Text(Txt.ChooseHand);
        playerSide.GetReady();
        friendSide.GetReady();
        selectPanel.Visible = true;
        selectPanel.Pop(.08f);
    }

    void Reveal(RpsRound round)
    {
        var isLost = !round.IsWon && !round.IsDraw;
        playerSide.Reveal(round.Player, ReactionOf(round.IsWon, isLost), round.IsWon);
        friendSide.Reveal(round.Friend, ReactionOf(isLost, round.IsWon), isLost);
        playerSide.ShowScore(match.playerScore);
        friendSide.ShowScore(match.npcScore);
        caption.Text = Game.Text(VerdictOf(round));
        caption.Pop();
        Game.Sound.Play(round.IsDraw ? Sfx.Oh : round.IsWon ? Sfx.Right : Sfx.Miss);
    }

    string ReactionOf(bool hasWon, bool hasLost)
    {
        if (hasWon) return match.IsOver ? "cheer" : "happy";
        if (hasLost) return match.IsOver ? "sad" : "angry";
        return "surprised";
    }

    int VerdictOf(RpsRound round) => round switch
    {
        { IsDraw: true } => Txt.Draw,
        _ when match.IsOver => match.IsWon ? Txt.Win : Txt.Lose,
        { IsWon: true } => round.Player == RpsHand.Paper ? Txt.Cool : Txt.Good,
        _ => round.Player == RpsHand.Rock ? Txt.RockIsWrapped : Txt.BeCareful,
    };

    void EndGame(RpsResult result)
    {
        var title = string.Format(Game.Text(result.IsWon ? Txt.WonMatch : Txt.LostMatch), match.playerScore, match.npcScore);
        var panel = new MiniGameResultPanel(result.IsWon, "scissors", title);
        var money = EffectCaption.ForChange(Game, SharedTxt.Money, result.Money - stake, "coin");
        var chips = new Column(Gap.Tight) { AlignChildren = Alignment.Center }.WithChildren(money.Select(effect => effect.ToChip()));
        if (result.Change is { } change) chips.Add(ClosenessChip.Of(Game, change));
        panel.Add(chips);
        panel.AddChoice(new Button(Game.Text(SharedTxt.Continue)) { Name = "rps.close", Pressed = Close });
        ShowResult(panel);
    }

    static class Txt
    {
        public const int Title = 11344;
        public const int ChooseHand = 11345;
        public const int LeavingLoses = 741054;
        public const int Rules = 741055;
        public const int Good = 741059;
        public const int Cool = 741060;
        public const int Win = 741061;
        public const int BeCareful = 741062;
        public const int RockIsWrapped = 741063;
        public const int Lose = 741064;
        public const int Draw = 741065;
        public const int WonMatch = 741066;
        public const int LostMatch = 741067;

        /// <summary>By <see cref="RpsHand"/>.</summary>
        public static readonly int[] Hands = [741056, 741057, 741058];
    }
}
