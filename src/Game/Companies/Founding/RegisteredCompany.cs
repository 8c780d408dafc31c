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
    const float HolderDistance = 300;
    const float RibbonY = 742;
    const float GongX = 1560;
    const float BannerTop = 26;

    readonly CrowdView guests;
    readonly RibbonView ribbon;
    readonly GongView gong;
    readonly PersonView player;
    readonly Button scissors;
    bool isCut;

    public RegisteredCompany(GameStage game, int companyType)
        : base(game, "street", Daylight.LightOf(game.PlayerData))
    {
        var building = BuildingInfo.Of(CompanyStyle.Of(companyType).PlaceId);
        var facade = new SceneryPicture($"city/{building.ArtName}", Light, Daylight.SeasonOf(game.PlayerData), "--sign:none");
        Room.Add(facade.StandAt(PlayerX, FacadeGround, FacadeScale));

        var family = FamilyLook.Of(game.PlayerData.mode);
        guests = Room.AddChild(new CrowdView(game, Light));
        guests.AddRow(groundY: 822, scale: .66f,
            (ContactId.Banker, 80), (ContactId.Postman, 245), (ContactId.CafeOwner, 405), (ContactId.Librarian, 560),
            (ContactId.NetCafeOwner, 1365), (ContactId.Projectionist, 1530), (ContactId.Doctor, 1690), (ContactId.Coach, 1850));
        guests.AddRow(groundY: 905, scale: .74f,
            (ContactId.Bean, 110), (family.FatherId, 290), (family.MotherId, 455), (ContactId.GrannyPlum, 1865));
        gong = Room.AddChild(new GongView(Light).StandAt(GongX, FrontGround, 1));
        guests.AddRow(FrontGround, scale: .76f, (ContactId.AuntieHua, GongX + 150));

        player = AddPlayer(PlayerX, FrontGround - 14, PersonScale);
        var hands = new SKPoint(HolderDistance - 40, 0);
        ribbon = Room.AddChild(new RibbonView(new SKPoint(PlayerX, RibbonY) - hands, new SKPoint(PlayerX, RibbonY) + hands));
        AddHolder(ContactId.EstateAgent, PlayerX - HolderDistance);
        AddHolder(ContactId.Barkeeper, PlayerX + HolderDistance);

        Add(new FestiveBanner(game.PlayerData.myCompanyName, "star").Dock(Alignment.Center, Alignment.Start).Margin(BannerTop));
        scissors = AddChild(new Button(game.Text(Txt.CutRibbon))
        {
            Name = "opening.cut",
            Large = true,
            Icon = "scissors",
            Pressed = () => isCut = true,
        }.Dock(Alignment.Center, Alignment.End).Margin(Gap.Huge));
    }

    void AddHolder(int contactId, float x)
    {
        var holder = AddPerson(Wardrobe.Shared.GetPerson($"{contactId}"), x, FrontGround, PersonScale * .94f);
        holder.Figure.Turn = x > PlayerX ? -.5f : .5f;
        holder.Play("carry");
    }

    protected override IEnumerable<Wait> Play()
    {
        yield return Wait.Until(() => isCut);
        scissors.Visible = false;
        ribbon.Cut();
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
