using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.MiniGames.Puzzle.Jigsaw;

namespace LanternStreet.Game.Exam.Games;

/// <summary>
/// A jigsaw of twelve pieces as an exam question. It can be skipped for no points.
/// </summary>
public sealed class PuzzleGameExam : GamePage
{
    /// <summary>The number of pieces.</summary>
    const int winNum = 12;

    const float PauseSeconds = .5f;

    readonly Button skipButton;
    JigsawView? table;

    public PuzzleGameExam(GameStage game, IQuestionHost host, int index) : base(game, host, index, winNum) =>
        skipButton = Header.AddChild(new Button(game.Text(ExamTxt.Skip), small: true)
        {
            Kind = ButtonKind.Secondary,
            Pressed = Next,
        });

    public override void InitGame()
    {
        var createScene = JigsawScenes.All[Game.DataManager.Random.Next(JigsawScenes.CountInExam)];
        Field.Clear();
        table = Field.AddChild(new JigsawView(Game, createScene, showsPicture: true) { PieceMoved = CheckWin });
    }

    void CheckWin()
    {
        Progress.LitCount = table!.resultCount;
        if (!table.IsSolved) return;
        Host.RecordWin();
        Run(Finish());
    }

    IEnumerable<Wait> Finish()
    {
        skipButton.Visible = false;
        yield return PauseSeconds;
        Stage.Sound.Play(Sfx.Success);
        table!.PlaySolvedAnimation();
        ShowResult(true, Game.Text(SharedTxt.Solved));
    }

    /// <summary>Handles the skip button: asks whether to go on without points or to keep trying.</summary>
    void Next()
    {
        if (table is { IsSolved: false })
            ShowResult(false, Game.Text(Txt.PiecesLeft), new Button(Game.Text(Txt.KeepTrying)), isOver: false);
    }

    static class Txt
    {
        public const int PiecesLeft = 101012;
        public const int KeepTrying = 101013;
    }
}
