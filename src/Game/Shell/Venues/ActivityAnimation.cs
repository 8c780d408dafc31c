using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Shell.Venues;

/// <summary>A few seconds in a venue's room, in which the role does what was chosen. By then it has happened already.</summary>
/// <param name="Title">What it is.</param>
/// <param name="Icon">Its sign.</param>
/// <param name="Color">The colour of the sign.</param>
/// <param name="Seconds">How long it can be watched.</param>
public sealed record ActivityAnimation(string Title, string Icon, SKColor Color, float Seconds)
{
    /// <summary>How the role looks meanwhile, if not as always.</summary>
    public Person? Role { get; init; }

    /// <summary>How the role moves.</summary>
    public string Movement { get; init; } = "stand";

    /// <summary>The place that the room's picture keeps free for it.</summary>
    public string Place { get; init; } = "guest";

    /// <summary>What the room has meanwhile, behind those who are in it: coloured lights, a film.</summary>
    public Node? Backdrop { get; init; }

    /// <summary>A picture that lies over the role, on the place "cover" of the room.</summary>
    public string Cover { get; init; } = "";

    /// <summary>What whoever works there says about it.</summary>
    public string Remark { get; init; } = "";

    /// <summary>What the role answers a little later.</summary>
    public string Answer { get; init; } = "";

    /// <summary>What is in the air meanwhile: notes, stars, snores.</summary>
    public ParticleStyle? Air { get; init; }

    /// <summary>What it has brought.</summary>
    public IReadOnlyList<Outcome> Outcomes { get; init; } = [];
}
