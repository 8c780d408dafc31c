namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The end of a level: how far it went, and whether there is another one today.</summary>
sealed class PanelWin : Sheet
{
    const int Won = 100006;
    const int Lost = 14049;
    const int NextLevel = 14036;
    const int Again = 101001;
    const int OrAnother = 11181;
    const int NoMoreToday = 69215;
    const int Leaving = 69214;
    const int Target = 14018;
    const int Points = 81014;
    const float SignSize = 84;

    /// <summary>Plays the next level, or the first one again.</summary>
    public required Action Next { get; init; }

    public required Action Exit { get; init; }

    public PanelWin(GameStage game, bool isWon, int score, int target)
    {
        FixedWidth = 600;
        Body.Padding = Gap.Wide;
        Closable = false;
        AddSection(Body);
        var goesOn = game.DataManager.PopStar.CanPlay;
        var color = isWon ? Theme.Gold : Theme.Info;
        Add(new IconTile(isWon ? "star" : "moon", SignSize, color, round: true).AlignSelf(Alignment.Center));
        Add(new Label(game.Text(isWon ? Won : Lost), TextStyle.Title).Centered());
        Add(new Label($"{score:N0}", TextStyle.Figure, Theme.Price).Centered());
        Add(new Meter((float)score / target, color));
        Add(new Row(Gap.Tight)
        {
            new Chip($"{game.Text(Target)} {target:N0}", color, "target"),
            isWon ? new Chip($"{game.Text(Points)} +{PopStarRules.PointsPerLevel}", Theme.Good, "star") : null,
        }.AlignSelf(Alignment.Center));
        Add(new Label(game.Text(goesOn ? OrAnother : NoMoreToday), TextStyle.Body, Theme.Soft).Centered());
        var leave = new Button(game.Text(Leaving)) { Kind = goesOn ? ButtonKind.Secondary : ButtonKind.Main, Pressed = () => Answer(Exit!) };
        var next = new Button(game.Text(isWon ? NextLevel : Again)) { Pressed = () => Answer(Next!) };
        Add(new Row(Gap.Block) { leave.Grow(), goesOn ? next.Grow() : null });
    }

    void Answer(Action answer)
    {
        Close();
        answer();
    }
}
