namespace LanternStreet.Tests.Figures;

/// <summary>A minimal valid wardrobe in a temporary folder. Tests overwrite its files with faulty ones.</summary>
sealed class WardrobeFolder : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("wardrobe");

    public WardrobeFolder()
    {
        Write("rig.json", """
            {"woman": {"leg": 184, "torso": 132, "arm": 114, "neck": 21, "neckHalfWidth": 12, "shoulder": 38, "hip": 19,
                       "head": 1, "scale": 1, "limb": 1, "profile": [1, 1, 1, 1, 1]}}
            """);
        Write("people.json", """
            {"ann": {"name": "Ann", "body": "woman",
                     "features": {"eyeGap": 1},
                     "look": {"face": "01-soft"},
                     "colours": {"skin": "ffd9bd"}}}
            """);
        Write("strangers.json", """
            {"complexions": [], "greys": [], "outfits": [], "bodies": {},
             "offers": {"bodies": [], "hairColours": [], "parts": {}}}
            """);
        Write("anim/stand.json", """
            {"length": 1,
             "keys": {"Tilt": [0, 0, 1, 2]},
             "slots": {"mouth": ""}}
            """);
        Write("parts/face/01-soft.svg", "<svg><g id='main'><circle class='skin' r='60'/></g></svg>");
        Write("parts/hair/F01-Bob.svg", "<svg/>");
    }

    public string Path => System.IO.Path.Combine(folder.FullName, "people");

    public string Hair => System.IO.Path.Combine(Path, "parts/hair/F01-Bob.svg");

    public void Dispose() => folder.Delete(recursive: true);

    public void Write(string file, string text)
    {
        var path = System.IO.Path.Combine(Path, file);
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    public void Replace(string file, string oldText, string newText) =>
        Write(file, File.ReadAllText(System.IO.Path.Combine(Path, file)).Replace(oldText, newText));
}
