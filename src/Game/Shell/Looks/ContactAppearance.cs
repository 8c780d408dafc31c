namespace LanternStreet.Game.Shell.Looks;

/// <summary>Creates the figures of the people that the player can meet.</summary>
public static class ContactAppearance
{
    /// <summary>The person to draw for a <see cref="ContactId"/>. Its number is the person's key in people.json.</summary>
    public static Person Of(int contactId) => Wardrobe.Shared.GetPerson($"{contactId}");
}
