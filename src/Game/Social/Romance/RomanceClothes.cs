namespace LanternStreet.Game.Social.Romance;

/// <summary>Changes the look of a person for the confession and the wedding.</summary>
static class RomanceClothes
{
    /// <summary>The extras that a person keeps at the wedding. Aprons and tools are left at work.</summary>
    static readonly string[] KeptExtras = ["abacus-earrings", "cat", "flour", "ink-spot", "popcorn", "stubble"];

    static readonly string[] HeldExtras = ["noodles", "open-book", "popcorn-tub"];

    /// <summary>Takes away what a person holds, so that they can carry the lantern.</summary>
    public static void FreeHands(Person person) => person.Extras.RemoveAll(extra => HeldExtras.Contains(PartOf(extra)));

    public static void DressForWedding(Person person)
    {
        var wearsGown = person.Body == "woman";
        person.Extras.RemoveAll(extra => !KeptExtras.Contains(PartOf(extra)));
        if (wearsGown) person.Extras.Add("_wedding-crown");
        person.Look["clothes"] = wearsGown ? "_wedding-gown" : "_wedding-jacket";
        person.Look.Remove("shoes");
        person.Colours["cloth"] = wearsGown ? "dc2f45" : "a81f3c";
        person.Colours["cloth2"] = "34284a";
        person.Colours["cloth3"] = "ff5a5f";
        person.Colours["shoe"] = wearsGown ? "a81f3c" : "34284a";
    }

    // An extra can name its colour after a "#".
    static string PartOf(string extra) => extra.Split('#')[0];
}
