using LanternStreet.Core.MiniGames.Triangles;

namespace LanternStreet.Game.MiniGames.Puzzle.Triangles;

/// <summary>Shows the triangle puzzles of the question bank one after the other, on the paper of an exam.</summary>
public sealed class PuzzleTest : Paper
{
    const float SheetWidth = 1280;

    readonly GameStage game;
    readonly Item[] tests;
    readonly Column page = new(Gap.Block);
    readonly Label alert = new("", TextStyle.Lead) { Grow = 1 };
    int index;
    TriangleBoard board;

    public PuzzleTest(GameStage game) : base(SheetWidth)
    {
        this.game = game;
        tests = [.. game.GameData.AllItems.Where(item => item.itemType == QuestionType.Triangles)];
        board = CreateGround();
        Add(page);
        Add(new Row(Gap.Block) { alert, new Button(game.Text(Txt.Next)) { Name = "triangles.next", Pressed = Next } });
    }

    /// <summary>Judges the puzzle and shows the next one. After the last, the first follows.</summary>
    void Next()
    {
        var isRight = board.IsSolved;
        alert.Text = game.Text(isRight ? Txt.Right : Txt.Wrong);
        alert.Color = isRight ? Theme.Good : Theme.Bad;
        Stage.Sound.Play(isRight ? Sfx.Right : Sfx.Wrong);
        index = (index + 1) % tests.Length;
        board = CreateGround();
    }

    TriangleBoard CreateGround()
    {
        var question = tests[index];
        var ground = new TriangleBoard(question);
        var number = string.Format(game.Text(Txt.QuestionNumber), index + 1, tests.Length, question.itemId);
        page.Clear();
        page.Add(PrintedLabel(game.DataManager.GetTopicContent(question), TextStyle.Title.Size, bold: true));
        page.Add(PrintedLabel(number, TextStyle.Note.Size));
        page.Add(Divider());
        page.Add(new FittedBox(new TriangleBoardView(ground)));
        return ground;
    }

    static class Txt
    {
        public const int Next = 11096;
        public const int QuestionNumber = 777041;
        public const int Right = 777042;
        public const int Wrong = 777043;
    }
}
