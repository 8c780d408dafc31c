using System.Diagnostics.CodeAnalysis;

namespace LanternStreet.Game.MiniGames.Arcade.Stars;

// Playing one level: dealing the board, popping groups, and the ending.
public sealed partial class PopStarManager
{
    const int MinGroupForCompliment = 6;
    const float ComplimentHeight = 200;
    const float FallSeconds = .9f;
    const float PauseOnLastBoard = 1.2f;
    const float PauseBeforeResult = .6f;
    const float FastForwardTimeScale = 8;
    const float ScoreSpriteSize = 30;

    /// <summary>In the order of <see cref="Txt.Compliments"/>.</summary>
    static readonly int[] ComplimentSounds = [Sfx.Good, Sfx.Wow, Sfx.Oh];

    /// <summary>False until the last stars have landed, so that a quick player's next click does not skip the ending.</summary>
    bool canFastForward;

    /// <summary>Deals the board of the level that the player has reached.</summary>
    [MemberNotNull(nameof(board), nameof(boardView))]
    void InitGame()
    {
        var level = Rules.StartLevel();
        board = StarBoardFactory.CreateStarList(level, Life.Random);
        boardLayer.Clear();
        boardView = boardLayer.AddChild(new StarBoardView(board, pieceArt: task?.PieceArt) { StarClicked = OnClick_Star });
        boardView.X = (Width - boardView.Width) / 2;
        boardView.Y = (Height - boardView.Height) / 2;
        ShowLevel(level);
        scoreCard.ShowStart(Game.PlayerData.PopStarScore, Rules.Target, Rules.NextTarget, board.StarList.Count);
        TimeScale = 1;
        EndTool();
    }

    void OnClick_Star(Star star)
    {
        if (board.gameOver) FastForwardEnding();
        else if (activeTool == StarTool.Change) OpenKindMenu(star);
        else if (activeTool != null) FireToolAt(star);
        else PopGroup(board.FindTheSameStar(star));
    }

    /// <param name="stars">The stars to remove. The kind of the first decides which attribute gains.</param>
    void PopGroup(IReadOnlyList<Star> stars)
    {
        if (stars.Count == 0) return;
        var popSeconds = StarBoardView.PopSeconds(stars.Count);
        var popped = board.ClearClickedList(stars);
        Rules.ScoreGroup(popped.Count);
        shiftGains += popped.AttributeGains;
        var totalGain = shiftGains[popped.Attr.ToAttribute()];

        scoreCard.ShowPop(popped, Game.PlayerData.PopStarScore, board.StarList.Count);
        // The rocket rises, so its column pops from the bottom up.
        var popOrder = activeTool == StarTool.Column ? stars.OrderBy(star => star.Row).ToArray() : stars;
        boardView.ShowPop(popOrder, view =>
        {
            var sprite = StarDrawing.ScoreSprite(popped.ScorePerStar);
            view.SendSprites(scoreCard.ScoreLabel, sprite, SKColors.White, 1, ScoreSpriteSize, scoreCard.CountUpScore);
            if (popped.Gain > 0 && view.Star == stars[0]) scoreCard.ShowGain(popped.Attr, popped.Gain, totalGain, view);
        });
        if (stars.Count >= MinGroupForCompliment) ShowCompliment(stars.Count, popSeconds);
        EndTool();
        JudgeOver(popSeconds);
    }

    void ShowCompliment(int groupSize, float delay)
    {
        var grade = groupSize switch
        {
            < 10 => 0,
            < 14 => 1,
            _ => 2,
        };
        playerView.Play(grade == 0 ? "cheer" : "dance", 1);
        boardView.After(delay, () =>
        {
            var text = Game.Text(Txt.Compliments[grade]);
            // Beside the board, because the player already looks for the next group.
            boardLayer.Add(new Compliment(text) { Width = boardView.X, Height = ComplimentHeight, Y = Height - ComplimentHeight });
            Stage.Sound.Play(ComplimentSounds[grade]);
        });
    }

    /// <summary>If no group is left, settles the level at once, then plays the ending and opens the result.</summary>
    /// <param name="popSeconds">The time that the last group still needs to pop.</param>
    void JudgeOver(float popSeconds)
    {
        if (!board.gameOver) return;
        // Read first, because settling changes the level and may reset the score.
        var score = Game.PlayerData.PopStarScore;
        var target = Rules.Target;
        var isWon = Rules.SettleLevel();
        RefreshTools();
        Run(PlayEnding());

        IEnumerable<Wait> PlayEnding()
        {
            yield return popSeconds + FallSeconds;
            ShowHint(Txt.NoGroupsLeft);
            canFastForward = true;
            yield return PauseOnLastBoard;
            yield return boardView.Run(boardView.PopRemainingStars());
            yield return PauseBeforeResult;
            TimeScale = 1;
            canFastForward = false;
            hintBar.Visible = false;
            playerView.Play(isWon ? "cheer" : "think", 3);
            ShowLevelResult(isWon, score, target);
        }
    }

    void FastForwardEnding()
    {
        if (canFastForward) TimeScale = FastForwardTimeScale;
    }
}
