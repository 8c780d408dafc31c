namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>Finds the look of an opponent. The twins box one at a time, and everybody wears gloves.</summary>
static class OpponentAppearance
{
    static readonly string[] DefaultGloves = ["glove-left#e4483c", "glove-right#e4483c"];

    public static Person Of(Boxer boxer)
    {
        var person = Wardrobe.Shared.GetPerson(boxer.avatar).Copy();
        person.Twin = false;
        if (person.Extras.Exists(extra => extra.StartsWith("glove-"))) return person;
        person.Extras.RemoveAll(extra => extra.StartsWith("handbag"));
        person.Extras.AddRange(DefaultGloves);
        return person;
    }
}
