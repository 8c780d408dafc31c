using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Puzzle.Jigsaw;

/// <summary>The jigsaw of an event, on a table that fills the screen. It is won as soon as the picture is complete.</summary>
public sealed class JigsawGame : EventGameScreen
{
    const float TableScale = 1.4f;
    const float TableTop = 200;
    const float SecondsBeforeResult = 1;

    readonly Meter progressMeter = new(0, Theme.Gold, 20);
    readonly Label progressLabel = new("", TextStyle.Body.Strong, SKColors.White);
    JigsawView? table;

    public JigsawGame(GameStage game) : base(game, Txt.Title)
    {
        var progress = new Row(Gap.Inner) { progressMeter.Grow(), progressLabel };
        LeftColumn.Add(progress.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Inner)));
        var restartCaption = game.Text(Txt.StartAgain);
        RightColumn.Add(new Button(restartCaption) { Icon = "again", Kind = ButtonKind.Secondary, Pressed = InitGame });
        InitGame();
    }

    /// <summary>Draws a picture, and lays out an empty board and the shuffled pieces.</summary>
    void InitGame()
    {
        var createScene = JigsawScenes.All[Game.DataManager.Random.Next(JigsawScenes.All.Count)];
        var left = (Width - JigsawView.FieldWidth * TableScale) / 2;
        var desk = SKRect.Create(-left / TableScale, -TableTop / TableScale, Width / TableScale, Height / TableScale);
        table = new JigsawView(Game, createScene, showsPicture: false, desk)
        {
            X = left,
            Y = TableTop,
            Pivot = default,
            Scale = TableScale,
            PieceMoved = CheckWin,
        };
        Field.Clear();
        Field.Add(table);
        ShowProgress(0);
    }

    void CheckWin()
    {
        ShowProgress(table!.resultCount);
        if (!table.IsSolved) return;
        RightColumn.Clear();
        table.PlaySolvedAnimation();
        Decide(isWon: true, SecondsBeforeResult, "puzzle", SharedTxt.Solved, Game.Text(Txt.PictureComplete));
    }

    void ShowProgress(int placed)
    {
        progressMeter.Value = (float)placed / JigsawView.PieceCount;
        progressLabel.Text = $"{placed} / {JigsawView.PieceCount}";
    }

    protected override MiniGameHelp CreateHelp() => new(new JigsawExampleView(), Game.Text(Txt.Rules), "hand", "again", "puzzle");

    static class Txt
    {
        public const int Title = 775510;
        public const int Rules = 775511;
        public const int StartAgain = 775512;
        public const int PictureComplete = 775513;
    }
}
