using LanternStreet.Game.MiniGames.Arcade.Stars;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports a fault in the file that says how many stars of each kind a level of the star game has.</summary>
sealed class StarCountCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        try
        {
            StarBoardFactory.ReadCounts(Path.Combine(content.Folder, StarBoardFactory.CountFile));
            return [];
        }
        catch (FormatException error)
        {
            return [ReaderMessage.ToFault(error.Message, Path.GetDirectoryName(StarBoardFactory.CountFile)!)];
        }
        catch (IOException)
        {
            return [new ContentFault(StarBoardFactory.CountFile, 0, "The file is missing or cannot be read. Add it.")];
        }
    }
}
