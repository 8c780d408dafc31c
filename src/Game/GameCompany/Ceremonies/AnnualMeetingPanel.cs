using LanternStreet.Game.Companies;
using LanternStreet.Game.Companies.Ceremonies;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.GameCompany.Ceremonies;

/// <summary>The annual meeting in the office: the dividend, and two awards for the people who work here.</summary>
sealed class AnnualMeetingPanel : CeremonyScreen
{
    const float PlayerX = 960;
    const float PlayerGround = 1020;
    const float PlayerScale = 1.08f;
    const float OthersGround = 960;
    const float OthersScale = .96f;
    const float OthersSpacing = 150;
    const float InvestorsX = 700;
    const float StaffX = 1220;
    const int StaffPerRow = 5;
    const float RowDistance = 170;
    const float FaceSize = 150;
    const float FacesBottom = 392;
    const float FaceSpacing = 200;
    const int FacePlaces = 5;
    const int RemarkCount = 5;
    const int MaxInvestors = 4;

    static readonly SKRect RemarksArea = new(0, 90, Stage.Width, 400);

    readonly AnnualMeeting meeting;
    readonly PersonView player;
    readonly List<(PersonView View, string Name)> investors = [];
    readonly DanmuLogic danMu;
    FestiveBanner? awardBanner;

    GameCompanyBase Company => Game.PlayerData.gameCompanyBase;

    public AnnualMeetingPanel(GameStage game, AnnualMeeting meeting)
        : base(
            game, $"studio{game.PlayerData.gameCompanyBase.officeLevel}", Light.Dusk,
            sign: BuildingInfo.Of(PlaceId.GameCompany) with { OwnName = game.PlayerData.myCompanyName })
    {
        this.meeting = meeting;
        foreach (var (index, staff) in Company.staffs.Index().Reverse())
        {
            // The second row is added first. It looks through the gaps in the row before it.
            var (row, place) = Math.DivRem(index, StaffPerRow);
            var x = StaffX + (place + row * .5f) * OthersSpacing;
            var view = AddPerson(game.PersonOf(staff), x, OthersGround - row * RowDistance, OthersScale);
            view.Figure.Turn = -.4f;
        }
        foreach (var (index, id) in meeting.InvestorIds.Take(MaxInvestors).Index())
        {
            var view = AddPerson(ContactAppearance.Of(id), InvestorsX - index * OthersSpacing, OthersGround, OthersScale);
            view.Figure.Turn = .4f;
            investors.Add((view, game.DataManager.GetContactNameById(id)));
        }
        player = AddPlayer(PlayerX, PlayerGround, PlayerScale);
        danMu = AddChild(new DanmuLogic(RemarksArea));
        Talk.BringToFront();
    }

    protected override IEnumerable<Wait> Play()
    {
        foreach (var wait in PayDividend()) yield return wait;
        if (meeting.HardestWorker != 0)
        {
            foreach (var wait in Award(GameCommonTxt.HardestWorker, meeting.HardestWorker, GameCommonTxt.FirstAward)) yield return wait;
            foreach (var wait in Award(GameCommonTxt.KindestColleague, meeting.KindestColleague, GameCommonTxt.SecondAward)) yield return wait;
            yield return Speak(GameCommonTxt.MeetingCloses);
        }
        yield return Tell(Game.StudioText(GameCommonTxt.LightsOut));
    }

    IEnumerable<Wait> PayDividend()
    {
        if (investors.Count == 0)
        {
            yield return Tell(Company.Listing ? Game.Text(Txt.SoleFounderOfListed) : Game.StudioText(GameCommonTxt.SoleOwner));
        }
        else
        {
            yield return Tell(Game.StudioText(GameCommonTxt.OwnersMeet));
            if (Company.Listing) yield return Tell(Game.Text(Txt.NewShareholders));
            yield return Speak(GameCommonTxt.Accounts);
            foreach (var (index, line) in GameCommonTxt.Questions.Ids.Index())
            {
                var (view, name) = investors[index % investors.Count];
                yield return Say(view, name, Game.StudioText(line));
            }
        }
        if (meeting.Dividend > 0) Game.Sound.Play(Sfx.Cash);
        var cost = new Chip(string.Format(Game.Text(Txt.MeetingCosts), $"{meeting.Cost:#,0}"), Theme.Soft, "bank");
        Talk.ExtraInput = cost.AlignSelf(Alignment.Center);
        yield return Tell(DescribeDividend());
        Talk.ExtraInput = null;
    }

    string DescribeDividend()
    {
        var amount = WalletView.FormatMoney(Game, Math.Abs(meeting.Dividend));
        return meeting.Dividend switch
        {
            > 0 => $"{Game.StudioText(investors.Count == 0 ? GameCommonTxt.OwnDividend : GameCommonTxt.SharedDividend)} {amount}",
            0 => Game.Text(Txt.NoProfit),
            _ => string.Format(Game.Text(Txt.CoversLoss), amount),
        };
    }

    /// <summary>Announces an award, and draws the employee among the faces of all.</summary>
    /// <param name="awardId">The award's name.</param>
    /// <param name="staffId">The employee who gets it.</param>
    /// <param name="lines">The announcement, the spinning names and the result.</param>
    IEnumerable<Wait> Award(int awardId, int staffId, TextRange lines)
    {
        awardBanner = AddChild(new FestiveBanner(Game.StudioText(awardId), "medal").Dock(Alignment.Center, Alignment.Start).Margin(Gap.Edge));
        yield return Speak(lines[0]);
        yield return Speak(lines[1]);

        var faces = Room.AddChild(new SpinningRow(Company.staffs.Count, FaceOf, Places()));
        var winner = Company.staffs.FindIndex(staff => staff.Id == staffId);
        yield return Watch(faces.SpinTo(winner, _ => Game.Sound.Play(Sfx.WheelPeg)));
        faces.Reveal();
        Game.Sound.Play(Sfx.Cheering);
        player.Play("cheer", 2);
        StartBursts();
        danMu.danMuList = [.. DrawRemarks()];
        danMu.CreateDanMu();
        Talk.ExtraInput = new Label(Game.DataManager.Staff.getStaffName(staffId), TextStyle.Title, Theme.Main).Centered();
        yield return Speak(lines[2]);

        Talk.ExtraInput = null;
        StopBursts();
        danMu.ResetDanMu();
        faces.Remove();
        awardBanner.Remove();
    }

    Portrait FaceOf(int index) => new(Game.PersonOf(Company.staffs[index]), FaceSize) { Width = FaceSize, Height = FaceSize };

    static SKPoint[] Places() =>
        [.. Enumerable.Range(0, FacePlaces).Select(place => new SKPoint(PlayerX + (place - FacePlaces / 2) * FaceSpacing, FacesBottom))];

    IEnumerable<string> DrawRemarks()
    {
        int[] ids = [.. GameCommonTxt.Remarks.Ids];
        Game.Random.Shuffle(ids);
        return ids.Take(RemarkCount).Select(Game.StudioText);
    }

    Wait Speak(int lineId) => Say(player, Game.PlayerData.name, Game.StudioText(lineId));

    static class Txt
    {
        public const int MeetingCosts = 760560;
        public const int SoleFounderOfListed = 769730;
        public const int NewShareholders = 769731;
        public const int NoProfit = 769732;
        public const int CoversLoss = 769733;
    }

    static class GameCommonTxt
    {
        public const int HardestWorker = 43271;
        public const int KindestColleague = 43272;
        public const int OwnersMeet = 100001;
        public const int Accounts = 100002;
        public const int SharedDividend = 100006;
        public const int SoleOwner = 100007;
        public const int OwnDividend = 100008;
        public const int MeetingCloses = 100015;
        public const int LightsOut = 100016;
        public static readonly TextRange Questions = new(100003, 3);
        public static readonly TextRange FirstAward = new(100009, 3);
        public static readonly TextRange SecondAward = new(100012, 3);
        public static readonly TextRange Remarks = new(100017, 17);
    }
}
