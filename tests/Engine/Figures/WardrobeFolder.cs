namespace LanternStreet.Tests.Figures;

/// <summary>A small wardrobe on disk that a test may spoil.</summary>
sealed class WardrobeFolder : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("wardrobe");

    public WardrobeFolder()
    {
        Directory.CreateDirectory(System.IO.Path.Combine(Path, "parts/hair"));
        Directory.CreateDirectory(System.IO.Path.Combine(Path, "parts/face"));
        Directory.CreateDirectory(System.IO.Path.Combine(Path, "anim"));
        Write("rig.json", """{"woman":{"leg":184,"torso":132,"arm":114,"head":1,"scale":1,"limb":1,"profile":[1,1,1,1,1]}}""");
        Write("anim/stand.json", """{"length":1}""");
        Write("parts/face/01-soft.svg", "<svg><g id='main'><circle class='skin' r='60'/></g></svg>");
        Write("parts/hair/F01-Bob.svg", "<svg/>");
    }

    public string Path => System.IO.Path.Combine(folder.FullName, "people");

    public string Hair => System.IO.Path.Combine(Path, "parts/hair/F01-Bob.svg");

    public void Dispose() => folder.Delete(recursive: true);

    void Write(string file, string text) => File.WriteAllText(System.IO.Path.Combine(Path, file), text);
}
