using LanternStreet.Game.Companies.Ceremonies;
using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Companies.Founding;

/// <summary>The opening of the player's first company: the street has come, and the player cuts the ribbon.</summary>
sealed class RegisteredCompany : CeremonyScreen
{
    const float FacadeScale = 1.9f;
    const float FacadeGround = 790;
    const float PersonScale = .82f;
    const float FrontGround = 930;
    const float PlayerX = 960;
    const float PostDistance = 352;
    const float RibbonScale = .92f;
    const string CutRibbon = "--whole:none;--cut:inline";
    const float GongX = 1560;
    const float BannerTop = 26;

    readonly CrowdView guests;
    readonly GongView gong;
    readonly PersonView player;
    readonly Button scissors;
    readonly SceneryPicture ribbon;
    bool isCut;

    public RegisteredCompany(GameStage game, int companyType)
        : base(game, "street", Daylight.LightOf(game.PlayerData), "--tower:none")
    {
        var building = BuildingInfo.Of(CompanyType.PlaceOf(companyType));
        var facade = new SceneryPicture($"city/{building.ArtName}", Light, Daylight.SeasonOf(game.PlayerData), "--sign:none");
        Room.Add(facade.StandAt(PlayerX, FacadeGround, FacadeScale));

        var family = FamilyLook.Of(game.PlayerData.mode);
        guests = Room.AddChild(new CrowdView(game, Light));
        guests.AddRow(groundY: 822, scale: .66f,
            (ContactId.Banker, 170), (ContactId.Postman, 328), (ContactId.CafeOwner, 480),
            (ContactId.NetCafeOwner, 1370), (ContactId.Projectionist, 1505), (ContactId.Doctor, 1640), (ContactId.Coach, 1788));
        guests.AddRow(groundY: 905, scale: .74f,
            (ContactId.Bean, 90), (family.FatherId, 250), (family.MotherId, 405), (ContactId.GrannyPlum, 1865));
        gong = Room.AddChild(new GongView(Light).StandAt(GongX, FrontGround, 1.3f));
        guests.AddRow(FrontGround, scale: .76f, (ContactId.EstateAgent, PlayerX - PostDistance - 60), (ContactId.AuntieHua, GongX + 150));

        player = AddPlayer(PlayerX, FrontGround - 14, PersonScale);
        ribbon = AddRibbon("");

        Add(new FestiveBanner(game.PlayerData.myCompanyName, "star").Dock(Alignment.Center, Alignment.Start).Margin(BannerTop));
        scissors = AddChild(new Button(game.Text(Txt.CutRibbon))
        {
            Name = "opening.cut",
            Large = true,
            Icon = "scissors",
            Pressed = () => isCut = true,
        }.Dock(Alignment.Center, Alignment.End).Margin(Gap.Huge));
    }

    SceneryPicture AddRibbon(string colors) =>
        Room.AddChild(new SceneryPicture("studio/ribbon", Light, Season.Summer, colors).StandAt(PlayerX, FrontGround + 10, RibbonScale));

    protected override IEnumerable<Wait> Play()
    {
        yield return Wait.Until(() => isCut);
        scissors.Visible = false;
        ribbon.Remove();
        AddRibbon(CutRibbon).Pop(.04f);
        gong.Strike();
        player.Play("cheer");
        guests.Cheer();
        Game.Sound.Play(Sfx.Cheering);
        StartBursts();
        yield return Tell(Game.Text(Txt.OpenForBusiness));
    }

    static class Txt
    {
        public const int OpenForBusiness = 14232;
        public const int CutRibbon = 760536;
    }
}
