using LanternStreet.Engine.Drawing;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>
/// Reports the slots that the game looks for in a picture and that are missing or outside of it. What belongs there would
/// otherwise appear in the middle.
/// </summary>
sealed class ArtSlotCheck : IContentCheck
{
    // Picture -> its slots.
    const string Slots = """
        place/bank -> host guest sign
        place/bar -> host guest sign
        place/cafe -> host guest sign
        place/cinema -> host guest sign
        place/college -> host guest sign
        place/estate -> host guest sign
        place/gym -> host guest sign
        place/hospital -> host guest sign
        place/library -> host guest sign
        place/netcafe -> host guest sign
        place/shop -> host guest sign
        place/talent -> host guest sign
        place/tower -> host guest sign
        place/travel -> host guest sign

        place/studio1 -> boss assistant desk0 desk1 desk2 desk3
        place/studio2 -> boss assistant desk0 desk1 desk2 desk3 desk4 desk5
        place/studio3 -> boss assistant desk0 desk1 desk2 desk3 desk4 desk5 desk6 desk7
        place/studio1 -> door sign wall-clock whiteboard icebox shelf chart
        place/studio2 -> door sign wall-clock whiteboard icebox shelf chart
        place/studio3 -> door sign wall-clock whiteboard icebox shelf chart
        place/warehouse1 -> boss pack0 pack1 pack2 pack3 stock0 stock1 stock2 stock3 stock4 stock5 stock6 stock7
        place/warehouse2 -> boss pack0 pack1 pack2 pack3 stock0 stock1 stock2 stock3 stock4 stock5 stock6 stock7
        place/warehouse3 -> boss pack0 pack1 pack2 pack3 stock0 stock1 stock2 stock3 stock4 stock5 stock6 stock7
        place/warehouse1 -> door sign wall-clock whiteboard pile servers
        place/warehouse2 -> door sign wall-clock whiteboard pile servers
        place/warehouse3 -> door sign wall-clock whiteboard pile servers

        birth/bus -> sign
        birth/fair -> wheel sign
        birth/gate -> bus sign
        car/showroom -> car player
        city/lantern -> sign
        city/tower -> tower-clock
        city/ground -> tower cat dog goat duck duck2
        jigsaw/wire -> kite host guest
        lottery/machine -> drum rack buttons
        place/auditorium -> screen
        place/doorstep -> guest
        place/exam -> board
        place/examhall -> clock host
        place/fizz -> host stool
        place/nook -> reader
        place/registry -> host book
        place/tailor -> glass
        title/logo -> lantern-hook
        title/street -> own-lamp newcomer sky-lanterns
        """;

    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        ArtFolder art;
        try
        {
            art = new ArtFolder(Path.Combine(content.Folder, "art"));
        }
        catch (ArtException)
        {
            // ArtFileCheck reports the fault in look.css.
            return [];
        }
        var rules = RuleLines.Split(Slots).SelectMany(words => words.Skip(2).Select(slot => (Picture: words[0], Slot: slot)));
        var buildings = BuildingInfo.All.SelectMany(building =>
            ((string Picture, string Slot)[])[("city/ground", building.ArtName), ($"city/{building.ArtName}", "sign")]);
        return from rule in rules.Concat(buildings)
               let picture = art.Get(rule.Picture)
               where !(picture.Slots.TryGetValue(rule.Slot, out var slot) && picture.ViewBox.Contains(slot))
               select new ContentFault($"art/{rule.Picture}.svg", 0, $"There is no slot \"{rule.Slot}\" in the picture. Add it.");
    }
}
