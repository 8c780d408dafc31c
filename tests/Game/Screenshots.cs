namespace LanternStreet.Tests;

/// <summary>Saves screenshots to artifacts/pictures.</summary>
static class Screenshots
{
    // Low compression: high compression takes longer than painting.
    static readonly SKPngEncoderOptions fastEncoding = new(SKPngEncoderFilterFlags.Sub, 1);

    // The window's initial size. Traditional Chinese has the same layout as simplified, so half the size is enough.
    static readonly SKSizeI fullSize = new(1600, 900);
    static readonly SKSizeI halfSize = new(800, 450);
    static readonly string folder = Path.Combine(RepositoryRoot(), "artifacts", "pictures");

    public static void Save(Stage stage, string name, Language language)
    {
        var suffix = language switch { Language.English => "en", Language.Traditional => "zh-hant", _ => "zh-hans" };
        using var picture = stage.Screenshot(language == Language.Traditional ? halfSize : fullSize);
        using var pixels = picture.PeekPixels().WithAlphaType(SKAlphaType.Opaque);
        using var png = pixels.Encode(fastEncoding)!;
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(Path.Combine(folder, $"{name}.{suffix}.png"), png.ToArray());
    }

    static string RepositoryRoot()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (folder!.GetFiles("LanternStreet.slnx").Length == 0) folder = folder.Parent;
        return folder.FullName;
    }
}
