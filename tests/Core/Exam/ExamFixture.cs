using LanternStreet.Core.Save;

namespace LanternStreet.Tests.Core.Exam;

/// <summary>Creates lives on the game's real tables. They all save into one temporary folder.</summary>
sealed class ExamFixture : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("exam");

    public static GameData Tables { get; } = GameData.Load(Path.Combine(ContentFixture.Folder, "DataAssets"));

    public DataManager CreateLife(BirthStation station, int language = LanguageId.SimplifiedChinese)
    {
        var slots = new SaveSlots(folder.FullName, new MemorySettings());
        var life = DataManager.NewLife(Tables.In(language), new SilentShell(), new StoppedClock(), new Random(1), slots);
        life.PlayerData.station = station;
        return life;
    }

    /// <summary>Loads the life that was last saved at a birth station, as after a restart of the game.</summary>
    public DataManager LoadLife()
    {
        var life = CreateLife(BirthStation.Born);
        Assert.Equal(0, life.LoadByJson(SaveSlots.BirthSlot));
        return life;
    }

    public void Dispose() => folder.Delete(recursive: true);
}
