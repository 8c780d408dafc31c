/*
 * Compares a table of pictures and slot names with the slots found in the art folder, and returns
 * one fault for each slot that is absent or reaches outside its picture's view box. Run joins the
 * fixed Rules with rules derived from BuildingInfo.All, then expands each rule into its pairs of
 * picture and slot. A name in these rules must therefore match the name in the picture exactly.
 */
using LanternStreet.Engine.Drawing;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>
/// Reports the slots that the game looks for in a picture and that are missing or outside of it. What belongs there would
/// otherwise appear in the middle.
/// </summary>
sealed class ArtSlotCheck : IContentCheck
{
    /// <summary>
    /// Names are separated by exactly one space, here and in the rules, because Split would turn a
    /// second space into an empty name.
    /// </summary>
    const string Homes = "place/home1 place/home2 place/home3 place/home4 place/home5";

    /// <summary>
    /// Every picture of a rule needs every slot of that rule. A picture may occur in several rules,
    /// whose slots add up: studio1 needs desk0 to desk3, studio2 also desk4 and desk5, and studio3
    /// all eight.
    /// </summary>
    static readonly (string Pictures, string Slots)[] Rules =
    [
        ("place/bank place/bar place/cafe place/cinema place/college place/estate place/gym", "host guest sign"),
        ("place/hospital place/library place/netcafe place/shop place/talent place/tower place/travel", "host guest sign"),

        (Homes, "player spouse pet window door bed chair table letters computer books clock news post mural rug flowerpot1 flowerpot2"),

        ("place/studio1 place/studio2 place/studio3", "boss assistant door sign wall-clock whiteboard icebox shelf chart"),
        ("place/studio1 place/studio2 place/studio3", "desk0 desk1 desk2 desk3"),
        ("place/studio2 place/studio3", "desk4 desk5"),
        ("place/studio3", "desk6 desk7"),

        ("place/warehouse1 place/warehouse2 place/warehouse3", "boss door sign wall-clock whiteboard pile servers"),
        ("place/warehouse1 place/warehouse2 place/warehouse3", "pack0 pack1 pack2 pack3"),
        ("place/warehouse1 place/warehouse2 place/warehouse3", "stock0 stock1 stock2 stock3 stock4 stock5 stock6"),

        ("birth/bus", "sign"),
        ("birth/fair", "wheel sign"),
        ("birth/gate", "bus sign"),
        ("car/showroom", "car player"),
        ("city/ground", "tower cat dog goat duck duck2"),
        ("city/lantern", "sign"),
        ("city/tower", "tower-clock"),
        ("jigsaw/wire", "kite host guest"),
        ("lottery/machine", "drum rack buttons"),
        ("place/auditorium", "screen"),
        ("place/doorstep", "guest"),
        ("place/exam", "board"),
        ("place/examhall", "clock host"),
        ("place/fizz", "host stool"),
        ("place/nook", "reader"),
        ("place/registry", "host book"),
        ("place/tailor", "glass"),
        ("title/logo", "lantern-hook"),
        ("title/street", "own-lamp newcomer sky-lanterns"),
    ];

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
        // Each building adds two rules: the ground needs a slot named after the building's
        // picture, and that picture needs a slot for the sign. A new building is thus covered
        // without an entry in Rules.
        var buildings = BuildingInfo.All.SelectMany(building =>
            ((string Pictures, string Slots)[])[("city/ground", building.ArtName), ($"city/{building.ArtName}", "sign")]);
        // A slot that is not found and one that is only partly inside give the same fault. The
        // line is 0, since the fault concerns the whole picture.
        return from rule in Rules.Concat(buildings)
               from path in rule.Pictures.Split(' ')
               from slot in rule.Slots.Split(' ')
               let picture = art.Get(path)
               where !(picture.Slots.TryGetValue(slot, out var bounds) && picture.ViewBox.Contains(bounds))
               select new ContentFault($"art/{path}.svg", 0, $"The slot \"{slot}\" is missing or not inside the picture. Add or move it.");
    }
}
