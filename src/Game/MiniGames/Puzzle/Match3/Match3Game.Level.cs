using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

// Playing a level: its fields, moves and hints.
public sealed partial class Match3Game
{
    const float SecondsUntilHint = 7;
    const float SecondsUntilFirstHint = 2.5f;

    /// <summary>In the first levels, the first hint shows what the level is about.</summary>
    const int LevelsThatTeach = 10;
    const float ComplimentHeight = 420;
    const float CollectedSize = 84;
    const float SlideSeconds = .55f;
    const float SecondsPerFlow = 3;
    const float SecondsPerFieldToCome = .9f;
    const float HurrySpeed = 2.2f;
    const int MinComboForCompliment = 3;
    const double TipSeconds = 2;

    static readonly int[] ComplimentSounds = [Sfx.Good, Sfx.Wow, Sfx.Oh];

    LevelManager? level;
    Match3FieldView? fieldView;
    Match3Sprites? sprites;

    /// <summary>A swap that the player made while a turn was still playing.</summary>
    Move? queuedMove;
    bool isPlayingTurn;

    /// <summary>The slide past all fields at the start of a level, which a press skips.</summary>
    Motion? fieldsFlight;
    readonly List<Match3FieldView> fieldsToCome = [];

    /// <summary>The celebration of a win by the clock, until the turn that is playing has ended.</summary>
    Turn? celebrationToCome;

    /// <summary>The celebration of a win, which a click skips.</summary>
    Motion? celebration;
    Turn? celebratedTurn;

    /// <summary>The index of the next pass that the celebration shows.</summary>
    int nextPass;
    bool hasMoved;
    int continues;

    /// <summary>The number of the level that was lost last.</summary>
    int lostLevel;
    float idleSeconds;

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        idleSeconds += seconds;
        ShowFlowNowAndThen(seconds);
        var isFirstMove = !hasMoved && Rules.Level <= LevelsThatTeach;
        if (idleSeconds < (isFirstMove ? SecondsUntilFirstHint : SecondsUntilHint)) return;
        if (isPlayingTurn || level is not { GameStatus: GameState.Playing }) return;
        idleSeconds = 0;
        if (boostPanel.Armed == null && level.FindMove() is { } move) fieldView?.ShowHint(move);
    }

    /// <summary>Shows the directions of a field that has several, whenever the player has waited for some seconds.</summary>
    void ShowFlowNowAndThen(float seconds)
    {
        if (isPlayingTurn || fieldView is not { HasSeveralFlows: true } || level is not { GameStatus: GameState.Playing }) return;
        if (MathF.Floor(idleSeconds / SecondsPerFlow) > MathF.Floor((idleSeconds - seconds) / SecondsPerFlow)) fieldView.ShowFlow();
    }

    /// <summary>Starts the level again. Asks first if the player has moved.</summary>
    void Restart()
    {
        if (isPlayingTurn || level is not { GameStatus: GameState.Playing }) return;
        Aim(null);
        if (hasMoved) Game.GlobalTip.ShowTipsAddEvent(Game.Text(Txt.RestartLevel), PrepareLevel);
        else PrepareLevel();
    }

    /// <summary>Loads the next level and opens its start card. A file that cannot be read is named, and can be skipped.</summary>
    void PrepareLevel()
    {
        StopSteps();
        var number = Rules.Level;
        ShowLevel(number);
        try
        {
            level = new LevelManager(levels.Load(number), Life.Random);
        }
        catch (Exception fault) when (fault is FormatException or IOException or UnauthorizedAccessException)
        {
            OfferNextLevel(number, fault.Message);
            return;
        }
        reward = null;
        hasMoved = false;
        continues = 0;
        boostPanel.NameExtraMoves(ExtraMovesText);
        ShowField(slidesIn: false);
        if (!ShowsStartCard)
        {
            StartLevel([]);
            return;
        }
        Match3StartCard card = null!;
        card = new Match3StartCard(Game, level, sprites!, records.StarsOf(number), number == lostLevel, StartLevel, Close, OfferClip);
        card.Open(Game);

        void OfferClip(Match3Boost boost) => OfferBoostClip(boost, () => card.Take(boost));
    }

    void StartLevel(IReadOnlyCollection<BoostType> boosts)
    {
        level!.SetPreBoosts([.. boosts.Where(Rules.SpendBoost)]);
        fieldView!.Refresh();
        if (boosts.Count > 0) Stage.Sound.Play(Sfx.ColourSpark);
        if (level.SubLevelCount > 1) AnimateFields();
        else BeginPlay();
    }

    /// <summary>Slides past the fields of the level, from the last to the first, to show what is to come. A press skips it.</summary>
    void AnimateFields()
    {
        isPlayingTurn = true;
        fieldView!.Touchable = false;
        foreach (var (index, board) in level!.FieldBoards.Index().Skip(1))
        {
            var preview = new Match3FieldView(sprites!, board, isInteractive: false);
            preview.X = index * Width + (Width - preview.Width) / 2;
            preview.Y = (Height - preview.Height) / 2;
            fieldsToCome.Add(fieldLayer.AddChild(preview));
        }
        fieldLayer.X = -fieldsToCome.Count * Width;
        fieldsFlight = fieldLayer.MoveTo(0, 0, SecondsPerFieldToCome * fieldsToCome.Count, Ease.InOutSine).Then(EndFieldsFlight);
    }

    void EndFieldsFlight()
    {
        fieldsFlight!.Stop();
        fieldsFlight = null;
        fieldLayer.X = 0;
        foreach (var preview in fieldsToCome) preview.Remove();
        fieldsToCome.Clear();
        fieldView!.Touchable = true;
        isPlayingTurn = false;
        BeginPlay();
    }

    void BeginPlay()
    {
        idleSeconds = 0;
        StartClock();
    }

    void StartClock()
    {
        if (level!.LevelData.LimitType == LIMIT.TIME) StartSteps(1, PassSecond);
    }

    void PassSecond()
    {
        if (level is not { GameStatus: GameState.Playing }) return;
        celebrationToCome = level.PassSecond();
        scoreCard.ShowLimit(level.Limit);
        if (!isPlayingTurn) JudgeLevel();
    }

    internal void ShowField(bool slidesIn)
    {
        sprites ??= new Match3Sprites(Stage);
        var oldView = fieldView;
        fieldView = new Match3FieldView(sprites, level!.Field)
        {
            SwapRequested = Swap,
            SquareChosen = HitWithBoost,
            Scored = scoreCard.AddScore,
            TargetCollected = Collect,
            RowsBelowText = Game.Text(Txt.RowsBelow),
        };
        var y = (Height - fieldView.Height) / 2;
        var x = (Width - fieldView.Width) / 2;
        fieldView.X = x;
        fieldView.Y = y;
        fieldLayer.Add(fieldView);
        scoreCard.ShowField(level);
        if (!slidesIn || oldView == null)
        {
            oldView?.Remove();
            return;
        }
        fieldView.X = x + Width;
        fieldView.MoveTo(x, y, SlideSeconds, Ease.OutCubic);
        oldView.MoveTo(oldView.X - Width, oldView.Y, SlideSeconds, Ease.InCubic).Then(oldView.Remove);
    }

    void Collect(TargetCollected collected, SKPoint from)
    {
        if (scoreCard.PictureOf(collected.Counter) is not { } target) return;
        Add(new CollectedPiece(sprites!, target.PicturePath, CollectedSize, from, target, () => scoreCard.ShowCollected(collected)));
    }

    void Swap(Move move)
    {
        idleSeconds = 0;
        if (isPlayingTurn)
        {
            queuedMove = move;
            fieldView!.TimeScale = HurrySpeed;
            return;
        }
        if (!level!.CanSwap(move.First, move.Second))
        {
            if (FieldBoard.HasSeparator(move.First, move.Second)) fieldView!.ShowSeparated(move);
            return;
        }
        var isFree = boostPanel.Armed == BoostType.FreeMove;
        var turn = level.Swap(move, isFree);
        if (isFree && turn != null) SpendArmedBoost();
        if (turn == null) PlayTurn(fieldView!.PlaySwap(move, isRefused: true), null);
        else PlayTurn(fieldView!.PlaySwap(move, isRefused: false), turn);
    }

    /// <summary>Plays what the rules have decided.</summary>
    void PlayTurn(IEnumerable<Wait> start, Turn? turn)
    {
        isPlayingTurn = true;
        if (turn != null) hasMoved = true;
        var view = fieldView!;
        Run(Steps());

        IEnumerable<Wait> Steps()
        {
            yield return view.Run(start);
            if (turn != null)
            {
                // The clock goes on during a turn, and shows itself.
                if (level!.LevelData.LimitType == LIMIT.MOVES) scoreCard.ShowLimit(turn.Limit);
                yield return view.Run(view.Play(turn, 0, turn.WinPassIndex ?? turn.Passes.Count));
                if (turn.WinPassIndex is { } winPass)
                {
                    CelebrateWin(turn, winPass);
                    yield break;
                }
                if (turn.Combo >= MinComboForCompliment) ShowCompliment(turn.Combo);
                if (turn.IsReshuffled)
                {
                    Game.GlobalTip.showTips(Game.Text(Txt.NoMoves), TipSeconds);
                    yield return view.Run(view.PlayReshuffle());
                }
                view.Refresh();
            }
            view.TimeScale = 1;
            EndTurn();
        }
    }

    internal void EndTurn()
    {
        isPlayingTurn = false;
        idleSeconds = 0;
        if (level!.IsPlayingOn) ShowHint(Txt.PlayOn);
        JudgeLevel();
    }

    void ShowCompliment(int combo)
    {
        var grade = combo switch
        {
            < 5 => 0,
            < 8 => 1,
            _ => 2,
        };
        // Below the score, because the player wants to see the pieces.
        var compliment = new Compliment(Game.Text(Txt.Compliments[grade])) { Width = BoardArea.Left, Height = ComplimentHeight };
        compliment.Y = Height - ComplimentHeight;
        Field.Add(compliment);
        Stage.Sound.Play(ComplimentSounds[grade]);
    }

    /// <summary>Goes on after a turn: to the next move, the next field, or a result.</summary>
    void JudgeLevel()
    {
        var move = queuedMove;
        queuedMove = null;
        switch (level!.GameStatus)
        {
            case GameState.Win when celebrationToCome is { } turn:
                celebrationToCome = null;
                Aim(null);
                CelebrateWin(turn, firstPass: 0);
                break;
            case GameState.Win:
                ShowWin();
                break;
            case GameState.PreFailed or GameState.BombFailed:
                ShowPreFailed();
                break;
            case GameState.Playing when level.ChangeSubLevel():
                Stage.Sound.Play(Sfx.Success);
                ShowField(slidesIn: true);
                break;
            case GameState.Playing when move is { } next:
                Swap(next);
                break;
        }
    }
}
