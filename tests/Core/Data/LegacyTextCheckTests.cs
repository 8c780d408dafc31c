using LanternStreet.Core.Data.Checks;

namespace LanternStreet.Tests.Core.Data;

public class LegacyTextCheckTests
{
    [Fact]
    public void Every_text_named_outside_a_Txt_class_exists() =>
        Assert.Empty(LegacyTextCheck.Run(ContentFixture.Folder, Path.Combine(ContentFixture.Folder, "..", "src")));

    [Fact]
    public void A_text_that_the_code_shows_must_be_written()
    {
        var faults = ContentFixture.With([("GameCommon", """{"id":7}""")], folder =>
        {
            File.WriteAllText(Path.Combine(folder, "Panel.cs"), """
                const int Hello = 12, Bye = 13;
                Text(11); Text(Hello); Text(id); GetGameCommonById(7, 1); GetGameCommonById(8);
                """);
            return LegacyTextCheck.Run(folder, folder).ToList();
        });

        Assert.Equal([11, 12, 8], faults.Select(fault => int.Parse(fault.Message.Split(' ', ',')[2])));
    }
}
