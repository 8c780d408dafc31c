namespace LanternStreet.Tests.Shell;

public class NamesInTextsTests
{
    const int LongestWord = 5;
    static readonly TextStyle Style = new(20);

    /// <summary>A name that fails is unknown as a word. Add it to <c>src/Engine/Text/words.txt</c>.</summary>
    [Fact]
    public void No_line_ends_inside_the_name_of_a_person_or_a_place()
    {
        var data = TestGame.Create().GameData;
        var simplified = data.AllContacts.Select(contact => contact.name).Concat(data.AllSences.Select(place => place.name));
        var traditional = data.AllContacts.Select(contact => contact.name_cht).Concat(data.AllSences.Select(place => place.name_cht));
        string[] names = [.. simplified.Concat(traditional).Where(name => name.Length <= LongestWord && name.All(char.IsLetter))];
        Assert.Equal([], names.Where(IsSplit));
    }

    /// <summary>Whether a line ends inside the name, wherever in a line it begins.</summary>
    static bool IsSplit(string name) => Enumerable.Range(0, LongestWord).Any(lettersBefore =>
    {
        var text = new string('啊', lettersBefore) + "，" + name;
        return !Paragraph.Layout(text, Style, Language.Simplified, Style.Size * (LongestWord + 1)).Lines.Any(line => line.Contains(name));
    });
}
