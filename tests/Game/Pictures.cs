namespace LanternStreet.Tests;

/// <summary>Writes what a stage shows to artifacts/pictures, to be looked at.</summary>
static class Pictures
{
    // Packing a picture tightly takes longer than painting it.
    static readonly SKPngEncoderOptions quick = new(SKPngEncoderFilterFlags.Sub, 1);

    // As large as the window is at first. Traditional characters stand where simplified ones do: a glance is enough.
    static readonly SKSizeI full = new(1600, 900);
    static readonly SKSizeI glance = new(800, 450);
    static readonly string folder = Path.Combine(Root(), "artifacts", "pictures");

    public static void Save(Stage stage, string name, Language language)
    {
        var suffix = language switch { Language.English => "en", Language.Traditional => "zh-hant", _ => "zh-hans" };
        using var picture = stage.Photograph(language == Language.Traditional ? glance : full);
        using var pixels = picture.PeekPixels().WithAlphaType(SKAlphaType.Opaque);
        using var png = pixels.Encode(quick)!;
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(Path.Combine(folder, $"{name}.{suffix}.png"), png.ToArray());
    }

    static string Root()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (folder!.GetFiles("LanternStreet.slnx").Length == 0) folder = folder.Parent;
        return folder.FullName;
    }
}
