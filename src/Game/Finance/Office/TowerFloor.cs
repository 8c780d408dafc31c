using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Finance.Office;

/// <summary>A floor of the office tower.</summary>
/// <param name="Firm">The employer on this floor; null for the lobby.</param>
/// <param name="SecondRoom">The employer's room beside the boss's office, if there is one.</param>
sealed record TowerFloor(Employer? Firm, TowerRoom? SecondRoom = null)
{
    /// <summary>The floors, from the top down.</summary>
    public static IReadOnlyList<TowerFloor> All { get; } =
    [
        new(Employer.Of(JobLine.GameStudio), new TowerRoom(ContactId.Recruiter, Txt.StaffOffice, Txt.RecruiterGreetings)),
        new(Employer.Of(JobLine.Design), new TowerRoom(ContactId.DesignSecretary, Txt.FrontDesk, Txt.SecretaryGreetings)),
        new(Employer.Of(JobLine.Newspaper)),
        new(Employer.Of(JobLine.Logistics)),
        new(Firm: null),
    ];

    public static TowerFloor Lobby => All[^1];

    public int IndexFromTop => All.ToList().IndexOf(this);

    /// <summary>The number of the floor. The lobby is 1.</summary>
    public int Number => All.Count - IndexFromTop;

    public bool IsLobby => Firm == null;

    /// <summary>The boss, or the gatekeeper in the lobby.</summary>
    public int MainContact => Firm?.BossId ?? ContactId.Gatekeeper;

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

    static class Txt
    {
        public const int StaffOffice = 750011;
        public const int FrontDesk = 750012;
        public static readonly int[] RecruiterGreetings = [69595, 752143, 752144];
        public static readonly int[] SecretaryGreetings = [69597, 752145, 752146];
    }
}

/// <summary>A room in the office tower: the contact who works there, and the text ids of its name and of the greetings.</summary>
sealed record TowerRoom(int HostId, int NameId, int[] GreetingIds);
