using LanternStreet.Engine.Storage;

namespace LanternStreet.Tests.Storage;

public class ContentFolderTests
{
    /// <summary>A type that reads a file when it is first used fails with an exception around that of the file.</summary>
    [Theory]
    [InlineData("levels/of a game/1.json", true)]
    [InlineData("/nowhere/dat1.dat", false)]
    public void Only_a_missing_file_of_the_game_is_lost_content(string file, bool isLost)
    {
        var error = Assert.ThrowsAny<IOException>(() => File.ReadAllText(ContentFolder.PathOf(file)));

        Assert.Equal(isLost, ContentFolder.IsCauseOf(new TypeInitializationException("Level", error)));
    }
}
