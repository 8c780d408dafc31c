namespace LanternStreet.Core.MiniGames;

/// <summary>The feature that opened the pipe puzzle. It decides the reward and which callback reports the end.</summary>
public enum PipeOutType
{
    /// <summary>The university years: one level, with no second try.</summary>
    University = 0,

    /// <summary>A story event: one level, with no second try.</summary>
    Event = 1,

    /// <summary>A course: each solved level counts as a lesson.</summary>
    Certificate = 2,

    /// <summary>A shift: each solved level adds to the work value, and pays nothing else.</summary>
    Work = 3,

    /// <summary>Founding a company: one level, played for diamonds.</summary>
    Company = 4,
}
