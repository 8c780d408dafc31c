using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Figures;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the people, animations and parts that the engine cannot read, and those that name a missing part.</summary>
sealed class PeopleCheck : IContentCheck
{
    const string Folder = "art/people";

    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        var wardrobe = new Wardrobe(Path.Combine(content.Folder, Folder));
        var errors = new List<string>();
        try
        {
            wardrobe.LoadAll();
        }
        catch (ArtException error)
        {
            errors.Add(error.Message);
        }
        return errors.Concat(wardrobe.Errors).Select(error => ReaderMessage.ToFault(error, Folder));
    }
}
