using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Arcade.Stars;

// The result of a level, won or lost.
public sealed partial class PopStarManager
{
    /// <summary>Shows the score against the target, and offers another level if one is left today.</summary>
    internal void ShowLevelResult(bool isWon, int score, int target)
    {
        var result = new MiniGameResultPanel(isWon, isWon ? "star" : "moon", Game.Text(isWon ? MiniGamesTxt.LevelWon : MiniGamesTxt.LevelLost))
        {
            new Label($"{score:N0}", TextStyle.Figure, Theme.Price).Centered(),
            new Meter((float)score / target, isWon ? Theme.Gold : Theme.Info),
            new Label(string.Format(Game.Text(PopStarTxt.Target), target), TextStyle.Body.Strong, Theme.Soft).Centered(),
            isWon ? RewardChips() : new Label(Game.Text(Txt.BackToFirstLevel)).Centered(),
        };
        var levelsLeft = string.Format(Game.Text(MiniGamesTxt.LevelsLeftInShift), Rules.LevelsLeftToday);
        result.AddNote(Rules.CanPlay ? levelsLeft : TextWithPieces(Txt.LastLevelToday));

        var exitKind = Rules.CanPlay ? ButtonKind.Secondary : ButtonKind.Main;
        result.AddChoice(new Button(Game.Text(MiniGamesTxt.EndShift)) { Kind = exitKind, Pressed = ExitGame });
        if (Rules.CanPlay)
            result.AddChoice(new Button(Game.Text(isWon ? MiniGamesTxt.NextLevel : SharedTxt.TryAgain)) { Pressed = InitGame });
        ShowResult(result);
    }

    Row RewardChips() => new Row(Gap.Tight).WithChildren(ShiftRewardChips.Of(Game, ShiftGame.Stars)).AlignSelf(Alignment.Center);
}
