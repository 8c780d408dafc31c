namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>From where the pipe puzzle was opened: it decides what a solved level brings and who hears of the end.</summary>
public enum PipeOutType
{
    /// <summary>The years at university. <see cref="PipeOutGame.endAction"/> hears 1 for solved, 0 for left.</summary>
    University = 0,

    /// <summary>An event of the story; it hears the same.</summary>
    Event = 1,

    /// <summary>A lesson for a certificate: each solved level counts, until the course has ended.</summary>
    Certificate = 2,

    /// <summary>A shift: each solved level adds to the work value, and there is always another one.</summary>
    Work = 3,

    /// <summary>Whoever founds a company earns diamonds here.</summary>
    Company = 4,
}
