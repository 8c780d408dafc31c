using System.Text.Json;
using LanternStreet.Engine.Drawing;
using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the clips that the game cannot play. Its reader also checks everything that they name.</summary>
sealed class ClipCheck : IContentCheck
{
    const string Folder = "clips";

    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        var folder = Path.Combine(content.Folder, Folder);
        var clips = Directory.Exists(folder) ? Directory.GetFiles(folder, "*.json") : [];
        if (clips.Length == 0) return [new ContentFault(Folder, 0, "There is no clip. Add one.")];
        return clips.Select(FaultOf).OfType<ContentFault>();
    }

    static ContentFault? FaultOf(string path)
    {
        try
        {
            ClipScript.Load(path);
            return null;
        }
        catch (JsonException error)
        {
            return ReaderMessage.ToFault(error.Message, Folder);
        }
        catch (ArtException)
        {
            // PeopleCheck reports the fault in people.json.
            return null;
        }
    }
}
