namespace LanternStreet.Game.Shell.Venues;

/// <summary>The controls beside a venue's sheet for talking to its host. The Social feature implements them.</summary>
public abstract class HostOverlay : Node
{
    /// <summary>Called after the player enters. Returns true if the host says something instead of the usual welcome.</summary>
    public abstract bool TryGreetPlayer();

    /// <summary>What a host whom the player has met says once a day, when the player comes in. Null otherwise.</summary>
    public abstract string? Welcome();

    /// <summary>Updates what is offered if a new day has begun, or the player has resigned, since it was shown.</summary>
    public abstract void FollowLife();

    /// <summary>Leaves the offer that is shown, without taking it. Returns false if none is shown.</summary>
    public abstract bool TryGoBack();

    /// <summary>Changes the host's closeness to the player and shows the change.</summary>
    public abstract void checkLock(int value, CloseSource source);

    /// <summary>Shows a change of closeness that a rule has already made.</summary>
    public abstract void ShowClosenessChange(CloseChange? change);
}
