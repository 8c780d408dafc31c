namespace LanternStreet.Core.Shopping;

/// <summary>Whether the shop offers a good to the player.</summary>
public enum Availability
{
    /// <summary>The player needs an earlier piece, a larger home or a company first.</summary>
    Locked,

    /// <summary>This piece of furniture, or a better one, is already in the home.</summary>
    Superseded,

    /// <summary>The shop offers it.</summary>
    Open,
}
