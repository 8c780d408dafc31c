namespace LanternStreet.Engine.Scene;

/// <summary>Lets a node be picked up with the pointer and put down on a node that has a <see cref="DropPlace"/>.</summary>
public sealed class Drag
{
    /// <summary>Asked each time; always, unless said otherwise.</summary>
    public Func<bool> Allowed { get; init; } = () => true;

    /// <summary>The node stays, and a copy of it travels: a number from a box of numbers.</summary>
    public bool Copies { get; init; }

    /// <summary>Stays wherever it is put down, as a note on a table does.</summary>
    public bool Stays { get; init; }

    /// <summary>Its <see cref="Node.Scale"/> while it travels, where pieces lie smaller in their box than on the board.</summary>
    public float? Scale { get; init; }

    public Action? Taken { get; init; }

    /// <summary>Called after it was put down, with true if somebody took it.</summary>
    public Action<bool>? Ended { get; init; }
}
