using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the buildings of the street that do not say what the player can do there.</summary>
sealed class BuildingCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from row in content.Table(typeof(Sence)).Rows
        where BuildingInfo.All.Any(building => building.Id == row.Id) && ((Sence)row.Value).purpose == ""
        select row.Fault("The row has no \"purpose\". Every building needs it.");
}
