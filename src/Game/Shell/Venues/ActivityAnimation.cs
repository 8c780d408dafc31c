using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Shell.Venues;

/// <summary>
/// Describes a short animation of the player doing something in a venue's room. It changes no state: the rule has already run.
/// </summary>
/// <param name="Title">The name of the activity.</param>
/// <param name="Icon">The icon beside the title.</param>
/// <param name="Color">The colour of the icon's tile.</param>
/// <param name="Seconds">The time that the progress bar takes to fill.</param>
public sealed record ActivityAnimation(string Title, string Icon, SKColor Color, float Seconds)
{
    /// <summary>The player's figure during the activity, or null for the usual one.</summary>
    public Person? PlayerFigure { get; init; }

    /// <summary>The name of the animation that the player's figure plays.</summary>
    public string AnimationName { get; init; } = "stand";

    /// <summary>The slot of the room's picture in which the player stands.</summary>
    public string Slot { get; init; } = "guest";

    /// <summary>A node that is shown behind the people, such as coloured lights or a film.</summary>
    public Node? Backdrop { get; init; }

    /// <summary>The art path of a picture that is drawn over the player in the slot "cover", or empty.</summary>
    public string CoverArt { get; init; } = "";

    /// <summary>What the host says at the start, or empty.</summary>
    public string HostLine { get; init; } = "";

    /// <summary>What the player says a second later, or empty.</summary>
    public string PlayerLine { get; init; } = "";

    /// <summary>Particles that come from the player's head, such as notes or stars.</summary>
    public ParticleStyle? Particles { get; init; }

    /// <summary>The effects that are listed below the progress bar.</summary>
    public IReadOnlyList<EffectCaption> Effects { get; init; } = [];
}
