namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>Ids of the texts that several classes of the pipe puzzle show.</summary>
public static class PipeOutTxt
{
    public const int Leave = 14193;
}
