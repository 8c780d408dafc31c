using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Finance.Office;

/// <summary>A floor of the office tower.</summary>
/// <param name="Firm">The employer on this floor; null for the lobby.</param>
/// <param name="Contacts">The people who work there, the boss first.</param>
sealed record TowerFloor(Employer? Firm, params int[] Contacts)
{
    /// <summary>The floors, from the top down.</summary>
    public static IReadOnlyList<TowerFloor> All { get; } =
    [
        new(Employer.Of(JobLine.GameStudio), ContactId.GameStudioBoss, ContactId.Recruiter),
        new(Employer.Of(JobLine.Design), ContactId.DesignBoss, ContactId.DesignSecretary),
        new(Employer.Of(JobLine.Newspaper), ContactId.NewspaperBoss),
        new(Employer.Of(JobLine.Logistics), ContactId.LogisticsBoss),
        new(null, ContactId.Gatekeeper),
    ];

    /// <summary>The floor with a <see cref="Number"/>.</summary>
    public static TowerFloor At(int number) => All[^number];

    public int IndexFromTop => All.ToList().IndexOf(this);

    /// <summary>The number of the floor. The lobby is 1.</summary>
    public int Number => All.Count - IndexFromTop;

    public bool IsLobby => Firm == null;

    /// <summary>The person whom a visitor meets first.</summary>
    public int MainContact => Contacts[0];

    /// <summary>The picture, icon and colour of the floor's room.</summary>
    public BuildingInfo Style => Firm is { } firm
        ? new BuildingInfo(PlaceId.OfficeTower, firm.Art, firm.Icon, firm.Color, MainContact)
        : BuildingInfo.Of(PlaceId.OfficeTower) with { ArtName = "tower" };

    /// <summary>The name of the employer, or of the tower for the lobby.</summary>
    public string Name(GameStage game)
    {
        var tower = game.GameData.AllSences.Find(PlaceId.OfficeTower)!;
        return Firm?.Name(game) ?? game.GameData.Pick(tower.name, tower.name_cht, tower.name_eng);
    }

    public bool IsWorkplaceOf(PlayerData player) => player is { isEmployee: true, job: { } job } && job.jobType == Firm?.Line;
}
