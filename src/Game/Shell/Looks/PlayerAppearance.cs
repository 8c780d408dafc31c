namespace LanternStreet.Game.Shell.Looks;

/// <summary>Creates the player's figure from the saved look.</summary>
public static class PlayerAppearance
{
    /// <summary>The person to draw. The look is chosen only after the university, so that nobody can recognise the player until then.</summary>
    public static Person Of(PlayerData player) =>
        player is { dressData.Count: 0, station: not BirthStation.Born } ? Hooded() : PlayerLook.Of(player).ToPerson();

    /// <summary>A person with a hood up who could be anybody.</summary>
    static Person Hooded()
    {
        var person = PlayerLook.UnderHood.ToPerson();
        person.Look["hair"] = "_none";
        person.Extras.Add("_hood");
        return person;
    }
}
