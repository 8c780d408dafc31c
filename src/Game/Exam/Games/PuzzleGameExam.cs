using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Game.Exam.Games;

/// <summary>A picture in twelve pieces. Whoever gives up may look again, or go on without points.</summary>
public sealed class PuzzleGameExam : GamePage
{
    const int winNum = 12;
    const int Skip = 11090;
    const int Done = 100006;
    const int SomeToGo = 101012;
    const int KeepAtIt = 101013;
    const float TimeToLook = .5f;
    const float TimeToWake = 2.6f;

    JigsawTable? table;

    public PuzzleGameExam(GameStage game, IQuestionHost host, int index) : base(game, host, index, winNum) =>
        Head.Add(new Button(game.Text(Skip), small: true) { Kind = ButtonKind.Secondary, Pressed = Next });

    public override void InitGame()
    {
        var motif = Motifs.All[Game.DataManager.Random.Next(Motifs.All.Count)];
        Field.Clear();
        table = Field.AddChild(new JigsawTable(Game, motif) { PieceLaid = CheckWin });
    }

    void CheckWin()
    {
        Progress.Lit = table!.resultCount;
        if (table.resultCount == winNum) Run(Finish());
    }

    IEnumerable<Wait> Finish()
    {
        yield return TimeToLook;
        Stage.Sound.Play(62);
        table!.Wake();
        yield return TimeToWake;
        ShowResult(true, Game.Text(Done));
    }

    /// <summary>The player gives up, for now.</summary>
    void Next()
    {
        if (table!.resultCount < winNum) ShowResult(false, Game.Text(SomeToGo), new Button(Game.Text(KeepAtIt)));
    }
}
