using LanternStreet.Engine.Storage;

namespace LanternStreet.Tests.Storage;

public class SettingsTests
{
    [Fact]
    public void Settings_that_are_deleted_during_the_game_are_stored_again()
    {
        var folder = new DataFolder(Directory.CreateTempSubdirectory("lantern").FullName);
        var settings = new Settings(folder);
        settings.Set("Language", 3);
        settings.Set("Caption", "Mei");
        Directory.Delete(folder.Path, recursive: true);

        settings.Set("Caption", "Mei");

        Assert.Equal(3, new Settings(folder).GetInt("Language"));
        Directory.Delete(folder.Path, recursive: true);
    }
}
