using LanternStreet.Engine.Drawing;
using SkiaSharp;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the pictures that the engine cannot draw, those of a wrong size, and the icons that cannot be drawn in one colour.</summary>
sealed class ArtFileCheck : IContentCheck
{
    const string Folder = "art";

    /// <summary>The files of this folder have a reader of their own. See <see cref="PeopleCheck"/>.</summary>
    const string PeopleFolder = "people/";

    const string IconFolder = "icon/";

    /// <summary>The hand that points at things is an icon of several colours.</summary>
    const string ColouredIcon = "icon/hand";

    /// <summary>The folders whose pictures stand side by side, so that all have the same size.</summary>
    static readonly string[] FoldersOfProducts = ["goods/", "book/", "drink/"];

    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        ArtFolder art;
        try
        {
            art = new ArtFolder(Path.Combine(content.Folder, Folder));
        }
        catch (ArtException error)
        {
            return [ReaderMessage.ToFault(error.Message, Folder)];
        }
        art.List("").Where(path => !path.StartsWith(PeopleFolder)).AsParallel().ForAll(path => Draw(art, path));
        return [.. art.Errors.Select(error => ReaderMessage.ToFault(error, Folder)), .. CheckIcons(art), .. CheckProducts(art)];
    }

    static void Draw(ArtFolder art, string path)
    {
        // This only parses the file. A "parts" file holds shapes for other pictures and cannot be drawn by itself.
        art.Outline(path);
        if (path.EndsWith("/parts") || path == "parts") return;

        // Each light in one season shows nearly everything. The engine's tests draw the other combinations.
        foreach (var light in Enum.GetValues<Light>()) art.Get(path, light, (Season)light);
    }

    static IEnumerable<ContentFault> CheckProducts(ArtFolder art)
    {
        var box = SKRect.Create(200, 200);
        return from folder in FoldersOfProducts
               from path in art.List(folder)
               where art.Get(path).ViewBox != box && !art.Errors.Any(error => error.StartsWith(path + "."))
               select new ContentFault($"{Folder}/{path}.svg", 0, "The picture needs viewBox=\"0 0 200 200\", like all of its folder.");
    }

    static IEnumerable<ContentFault> CheckIcons(ArtFolder art)
    {
        const string remedy = "An icon is a single <path> inside a box of 24 × 24. Merge its shapes.";
        var box = SKRect.Create(24, 24);
        return from path in art.List(IconFolder)
               where path != ColouredIcon && (art.Outline(path) is not { } outline || !box.Contains(outline.TightBounds))
               select new ContentFault($"{Folder}/{path}.svg", 0, remedy);
    }
}
