namespace LanternStreet.Game.Shell.Clips;

/// <summary>A person or a prop in a clip. The property names are the JSON keys.</summary>
public sealed record ClipActor
{
    /// <summary>The Y of the floor, on which actors stand unless they have their own.</summary>
    public const float FloorY = 980;

    /// <summary>A key in people.json, or null for a prop.</summary>
    public string? Person { get; set; }

    /// <summary>The art path of a prop.</summary>
    public string? Picture { get; set; }

    /// <summary>The width at which a prop is drawn.</summary>
    public float? Width { get; set; }

    /// <summary>A slot of the room's picture, such as "host", in which a person stands instead of at X, Y.</summary>
    public string? Slot { get; set; }
    public float? X { get; set; }
    public float? Y { get; set; }

    /// <summary>The animation whose pose a person has at the start.</summary>
    public string? Do { get; set; }

    /// <summary>Whether the actor is invisible until a cue fades it in.</summary>
    public bool Hidden { get; set; }
}
