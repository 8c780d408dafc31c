using LanternStreet.Game.MiniGames.Arcade.Kite;
using LanternStreet.Game.MiniGames.Arcade.Wheels;
using LanternStreet.Game.MiniGames.Puzzle.Jigsaw;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;

namespace LanternStreet.Game.MiniGames;

/// <summary>Opens the mini-games that events start. The lamp ring is not among them: only travel cards play it.</summary>
public static class EventMiniGames
{
    /// <summary>Opens a game as a popup. For an id without a game, the event goes on at once with result 0.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="id">A <see cref="ConditionSubject.MiniGame"/>: the condition's <c>para1</c>.</param>
    /// <param name="parameter">The condition's <c>para2</c>.</param>
    /// <param name="endAction">
    /// Called once, after the game has closed, with the index of the event's branch: 1 won, 0 lost or left. It is not called if
    /// the player quits before the game is decided, so that the event can be played again.
    /// </param>
    /// <param name="landscape">The art path of the picture that the kite flies in, or empty for a terrace in town.</param>
    public static void GetMiniGame(this GameStage game, int id, int parameter, Action<int> endAction, string landscape = "")
    {
        switch (id)
        {
            case ConditionSubject.MiniGame.PipeOutGame:
                new PipeOutPanel(game).LoadGame(PipeOutType.Event).endAction = endAction;
                break;
            case ConditionSubject.MiniGame.PlaneGame:
                new PlaneGame(game, landscape) { endAction = endAction }.Open();
                break;
            case ConditionSubject.MiniGame.JigsawGame:
                new JigsawGame(game) { endAction = endAction }.Open();
                break;
            case ConditionSubject.MiniGame.TurntableGame:
                new TurntableGame(game, rate: parameter) { endAction = endAction }.Open(game);
                break;
            default:
                endAction(0);
                break;
        }
    }
}
