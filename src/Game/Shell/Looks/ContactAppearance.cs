namespace LanternStreet.Game.Shell.Looks;

/// <summary>Creates the figures of the people that the player can meet.</summary>
public static class ContactAppearance
{
    /// <summary>The person to draw for a <see cref="ContactId"/>. Its number is the person's key in people.json.</summary>
    /// <param name="without">One of the person's extras that is left out, or empty.</param>
    public static Person Of(int contactId, string without = "")
    {
        var person = Wardrobe.Shared.GetPerson($"{contactId}");
        person.Extras.RemoveAll(extra => extra.Split('#')[0] == without);
        return person;
    }
}
