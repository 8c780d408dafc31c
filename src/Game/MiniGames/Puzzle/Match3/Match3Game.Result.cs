using LanternStreet.Core.MiniGames.Match3;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

// Winning, running out of moves, and losing.
public sealed partial class Match3Game
{
    const float StarInterval = .4f;
    const float StarSize = 84;
    const float MissingTargetSize = 96;
    const float TrailInterval = .2f;
    const float SecondsOfBoiling = .7f;
    const float CelebrationSpeed = 1.4f;

    static readonly int[] StarSounds = [Sfx.Star1, Sfx.Star2, Sfx.Star3];

    /// <summary>What the level has paid, or null before that.</summary>
    Match3Reward? reward;

    /// <summary>Pays the won level, if that has not happened yet.</summary>
    Match3Reward PayWin()
    {
        if (reward is { } paid) return paid;
        records.Save(level!.LevelData.LevelNum, level.Stars, level.Score);
        return (reward = Rules.Win(level.Score)).Value;
    }

    /// <summary>Shows how moves that are left become striped pieces, and all bonus pieces fire.</summary>
    void CelebrateWin(Turn turn, int firstPass)
    {
        // Skipping pays only for moves that are left.
        ShowHint(turn.Limit > 0 ? Txt.Celebration : Txt.CelebrationWithoutMoves);
        fieldLayer.Add(new Compliment(Game.Text(MiniGamesTxt.LevelWon)) { Width = Width, Height = Height });
        Stage.Sound.Play(Sfx.Cheers);
        fieldView!.TimeScale = CelebrationSpeed;
        fieldView.Touchable = false;
        celebratedTurn = turn;
        nextPass = firstPass;
        celebration = fieldView.Run(Celebrate(fieldView, turn)).Then(EndCelebration);
    }

    /// <summary>Sends the moves that are left to the pieces that they stripe, one after the other, and then fires all bonus pieces.</summary>
    IEnumerable<Wait> Celebrate(Match3FieldView view, Turn turn)
    {
        var left = turn.Limit;
        foreach (var striped in turn.Passes[nextPass].Events.OfType<ItemChanged>())
        {
            Add(new WinTrail(scoreCard.LimitCenter, view.ToStage(view.CenterOf(striped.Item)), () =>
            {
                if (celebration != null) view.ShowStriped(striped);
            }));
            if (level!.LevelData.LimitType == LIMIT.MOVES) scoreCard.ShowLimit(--left);
            yield return TrailInterval;
        }
        yield return WinTrail.Seconds;
        scoreCard.ShowLimit(0);
        while (nextPass < turn.Passes.Count)
        {
            nextPass++;
            yield return view.Run(view.Play(turn, nextPass - 1, nextPass));
        }
    }

    void SkipCelebration()
    {
        level!.SkipWin(celebratedTurn!, nextPass);
        EndCelebration();
    }

    /// <summary>Goes on to the result, also in the middle of the celebration.</summary>
    void EndCelebration()
    {
        celebration!.Stop();
        celebration = null;
        hintBar.Visible = false;
        // A field that was still falling is replaced by the one that the rules ended with.
        ShowField(slidesIn: false);
        EndTurn();
    }

    /// <summary>Pays the win and shows it.</summary>
    internal void ShowWin()
    {
        var earned = PayWin();
        var stars = new Rating("star", 0, 3, Theme.Gold, StarSize);
        var result = new MiniGameResultPanel(isWon: true, "star", Game.Text(MiniGamesTxt.LevelWon), isBesideBoard: true)
        {
            PlaysEffects = false,
        };
        result.Add(stars.AlignSelf(Alignment.Center));
        result.Add(new Label($"{level!.Score:N0}", TextStyle.Figure, Theme.Price).Centered());
        var chips = new Flow(Gap.Tight);
        ShowReward(earned);
        result.Add(chips);

        Button clipButton = null!;
        clipButton = ClipButton.Create(Game, ClipButton.RewardTimes(Game, Match3Rules.TimesAfterClip), () =>
            Game.ZumoVideo.LoadRewardAd(ClipReward.LevelReward, () =>
            {
                ShowReward(Rules.Triple(earned));
                clipButton.Visible = false;
            }), ClipReward.LevelReward);
        result.AddChoice(new Button(Game.Text(MiniGamesTxt.NextLevel)) { Name = "match3.next", Pressed = PrepareLevel });
        result.AddChoice(new Button(Game.Text(MiniGameScreenTxt.Leave)) { Kind = ButtonKind.Secondary, Pressed = Close });
        result.AddChoice(clipButton, closes: false);
        ShowResult(result);
        result.Run(LightStars());

        void ShowReward(Match3Reward paid)
        {
            chips.Clear();
            chips.Add(new Chip($"{Game.Text(SharedTxt.Diamonds)} +{paid.Diamonds}", Theme.Gem, "gem"));
            if (paid.Points > 0) chips.Add(new Chip($"{Game.Text(SharedTxt.TalentPoints)} +{paid.Points}", Theme.Good, "star"));
        }

        IEnumerable<Wait> LightStars()
        {
            for (var star = 1; star <= level.Stars; star++)
            {
                yield return StarInterval;
                stars.Value = star;
                stars.Pop(.15f);
                Stage.Sound.Play(StarSounds[star - 1]);
            }
        }
    }

    /// <summary>What a continue or a boost adds to the limit of this level.</summary>
    string ExtraMovesText => level!.LevelData.LimitType == LIMIT.TIME
        ? string.Format(Game.Text(Txt.MoreSeconds), LevelManager.SecondsOfBoost)
        : string.Format(Game.Text(Txt.MoreMoves), LevelManager.MovesOfBoost);

    /// <summary>The limit ran out, or a pot boiled over. The player may pay to go on.</summary>
    internal void ShowPreFailed()
    {
        Aim(null);
        var isTimed = level!.LevelData.LimitType == LIMIT.TIME;
        var isBomb = level.GameStatus == GameState.BombFailed;
        var reason = isBomb ? Txt.BoiledOver : isTimed ? Txt.OutOfTime : Txt.OutOfMoves;
        var gain = isBomb ? string.Format(Game.Text(Txt.MoreForPots), LevelManager.TimerOfContinue) : ExtraMovesText;
        var result = new MiniGameResultPanel(isWon: false, "clock", Game.Text(Txt.SoClose), isBesideBoard: true);
        result.AddNote(Game.Text(reason));
        var (price, nextPrice) = (Match3Rules.PriceOfContinue(continues), Match3Rules.PriceOfContinue(continues + 1));
        if (nextPrice > price) result.AddNote(string.Format(Game.Text(Txt.PriceRises), price, nextPrice));
        var continueButton = new Button(gain)
        {
            Name = "match3.continue",
            Kind = ButtonKind.Gem,
            Price = $"{price}",
            IsDefaultFocus = true,
            Pressed = PayToContinue,
        };
        result.AddChoice(continueButton, closes: false);
        result.AddChoice(ClipButton.Create(Game, gain, WatchToContinue, ClipReward.Match3Continue), closes: false);
        result.AddChoice(new Button(Game.Text(Txt.GiveUp)) { Kind = ButtonKind.Secondary, Pressed = GiveUp });
        ShowResult(result);

        void PayToContinue()
        {
            if (Rules.PayForContinue(continues)) Continue();
            else Game.GlobalTip.OfferDiamondClip();
        }

        void WatchToContinue() => Game.ZumoVideo.LoadRewardAd(ClipReward.Match3Continue, Continue);

        void Continue()
        {
            result.Close();
            continues++;
            level.Continue();
            fieldView!.Refresh();
            scoreCard.ShowLimit(level.Limit);
            StartClock();
            JudgeLevel();
        }
    }

    void GiveUp()
    {
        var hasBoiledOver = level!.GameStatus == GameState.BombFailed;
        level.GiveUp();
        if (!hasBoiledOver)
        {
            ShowLoss();
            return;
        }
        fieldView!.Touchable = false;
        fieldView.BoilOver();
        After(SecondsOfBoiling, ShowLoss);
    }

    internal void ShowLoss()
    {
        lostLevel = level!.LevelData.LevelNum;
        var missing = new Row(Gap.Inner);
        foreach (var target in level.TargetCounters.Where(target => !target.IsReached))
            missing.Add(new TargetPicture(target, level.FieldData, MissingTargetSize));
        var result = new MiniGameResultPanel(isWon: false, "moon", Game.Text(Txt.SoClose))
        {
            new Label(Game.Text(Txt.StillMissing), TextStyle.Body.Strong).Centered(),
            missing.AlignSelf(Alignment.Center),
        };
        result.AddNote(Game.Text(Txt.NothingLost));
        result.AddChoice(new Button(Game.Text(MiniGameScreenTxt.Leave)) { Kind = ButtonKind.Secondary, Pressed = Close });
        result.AddChoice(new Button(Game.Text(SharedTxt.TryAgain)) { Pressed = PrepareLevel });
        ShowResult(result);
    }

    /// <summary>Says which file cannot be read, and offers the level after it.</summary>
    void OfferNextLevel(int number, string fault)
    {
        level = null;
        var leaveButton = new Button(Game.Text(MiniGameScreenTxt.Leave)) { Kind = ButtonKind.Secondary, Pressed = Close };
        var nextButton = new Button(Game.Text(MiniGamesTxt.NextLevel)) { Name = "match3.skip", Pressed = SkipLevel };
        var text = string.Format(Game.Text(Txt.LevelIsBroken), number, fault);
        new ConfirmDialog("warn", Theme.Bad, text, "", leaveButton, nextButton) { RequiresAnswer = true }.Open(Game);

        void SkipLevel()
        {
            Rules.GoToNextLevel();
            PrepareLevel();
        }
    }
}
