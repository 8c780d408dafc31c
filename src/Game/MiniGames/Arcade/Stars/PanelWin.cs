namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The result of a star level, won or lost. It offers another level if one is left today.</summary>
sealed class PanelWin : Sheet
{
    const float IconSize = 84;

    /// <summary>Called to play on: the next level after a win, the first after a loss.</summary>
    public required Action Next { get; init; }

    /// <summary>Called to end the shift.</summary>
    public required Action Exit { get; init; }

    public PanelWin(GameStage game, bool isWon, int score, int target)
    {
        FixedWidth = 720;
        Body.Padding = Gap.Wide;
        Closable = false;
        AddSection(Body);
        var canPlayOn = game.DataManager.PopStar.CanPlay;
        var color = isWon ? Theme.Gold : Theme.Info;
        Add(new IconTile(isWon ? "star" : "moon", IconSize, color, round: true).AlignSelf(Alignment.Center));
        Add(new Label(game.Text(isWon ? Txt.Won : Txt.Lost), TextStyle.Title).Centered());
        Add(new Label($"{score:N0}", TextStyle.Figure, Theme.Price).Centered());
        Add(new Meter((float)score / target, color));
        Add(new Label(string.Format(game.Text(PopStarTxt.Target), target), TextStyle.Body.Strong, Theme.Soft).Centered());
        Add(isWon ? RewardChips(game) : new Label(game.Text(Txt.BackToFirstLevel)).Centered());
        var note = canPlayOn
            ? string.Format(game.Text(Txt.LevelsLeftToday), game.DataManager.PopStar.LevelsLeftToday)
            : game.Text(Txt.LastLevelToday);
        Add(new Label(note, TextStyle.Body, Theme.Soft).Centered());

        var exitButton = new Button(game.Text(PopStarTxt.EndShift))
        {
            Kind = canPlayOn ? ButtonKind.Secondary : ButtonKind.Main,
            Pressed = () => CloseAndCall(Exit!),
        };
        var nextButton = new Button(game.Text(isWon ? MiniGamesTxt.NextLevel : SharedTxt.TryAgain))
        {
            Pressed = () => CloseAndCall(Next!),
        };
        Add(new Row(Gap.Block) { exitButton.Grow(), canPlayOn ? nextButton.Grow() : null });
    }

    static Row RewardChips(GameStage game) => new Row(Gap.Tight)
    {
        new Chip($"{game.Text(SharedTxt.TalentPoints)} +{PopStarRules.PointsPerLevel}", Theme.Good, "star"),
        new Chip(game.Text(Txt.BonusEarned), Theme.Price, "coin"),
    }.AlignSelf(Alignment.Center);

    void CloseAndCall(Action callback)
    {
        Close();
        callback();
    }

    static class Txt
    {
        public const int Lost = 14049;
        public const int LastLevelToday = 69215;
        public const int BonusEarned = 775009;
        public const int BackToFirstLevel = 775010;
        public const int LevelsLeftToday = 775011;
        public const int Won = 775020;
    }
}
