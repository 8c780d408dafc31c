using LanternStreet.Game.Companies.Ceremonies;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.GameCompany.Ceremonies;

/// <summary>The company's first day at the exchange: the player strikes the gong three times among staff and shareholders.</summary>
sealed class CompanyListingPanel : CeremonyScreen
{
    const int Strikes = 3;
    const float StrikeSeconds = 1.3f;
    const float GongX = 1040;
    const float GongScale = 2.1f;
    const float PlayerX = 770;
    const float Ground = 930;
    const float PlayerScale = .95f;
    const float StaffScale = .76f;
    const float StaffSpacing = 150;

    static readonly float[] ShareholderPlaces = [1370, 1530, 1690, 1850];

    readonly ListingCeremony listing;
    readonly PersonView player;
    readonly CrowdView shareholders;
    readonly List<PersonView> staff = [];
    readonly GongView gong;
    readonly MalletView mallet;
    readonly Button strikeButton;
    int pressed;

    public CompanyListingPanel(GameStage game, ListingCeremony listing)
        : base(game, "exchange", Light.Noon, "--gong:none;" + SharePriceColors.InArt(game), BuildingInfo.Of(PlaceId.OfficeTower))
    {
        this.listing = listing;
        var company = game.PlayerData.gameCompanyBase;
        foreach (var (index, member) in company.staffs.Index())
        {
            var inBack = index % 2 == 1;
            var view = AddPerson(game.PersonOf(member), 90 + index * StaffSpacing / 2, inBack ? Ground - 90 : Ground - 10, StaffScale);
            view.Figure.Turn = .4f;
            staff.Add(view);
        }
        foreach (var view in staff.Where((_, index) => index % 2 == 0)) view.BringToFront();

        shareholders = Room.AddChild(new CrowdView(game, Light));
        int[] friends =
        [
            .. game.DataManager.Shareholders.Investors.Select(owner => owner.npcId),
            ContactId.ExchangeAttendant, ContactId.Banker, ContactId.AuntieHua, ContactId.Postman,
        ];
        shareholders.AddRow(Ground, StaffScale, friends.Distinct().Zip(ShareholderPlaces));
        gong = Room.AddChild(new GongView(Light).StandAt(GongX, Ground + 10, GongScale));
        player = AddPlayer(PlayerX, Ground, PlayerScale);
        player.Figure.Turn = .5f;
        mallet = Room.AddChild(new MalletView(player));
        Add(new FestiveBanner(game.PlayerData.myCompanyName, "chart").Dock(Alignment.Center, Alignment.Start).Margin(Gap.Edge));
        strikeButton = AddChild(new Button(StrikeText(1)) { Name = "listing.strike", Large = true, Icon = "bell", Pressed = () => pressed++ }
            .Dock(Alignment.Center, Alignment.End).Margin(Gap.Huge));
    }

    protected override IEnumerable<Wait> Play()
    {
        for (var strike = 1; strike <= Strikes; strike++)
        {
            var count = strike;
            strikeButton.Text = StrikeText(strike);
            strikeButton.Disabled = false;
            yield return Wait.Until(() => pressed >= count);
            strikeButton.Disabled = true;
            yield return mallet.Strike();
            gong.Strike();
            gong.Burst(ParticleStyle.Coins, 10 * strike);
            if (strike == Strikes) break;
            yield return StrikeSeconds;
        }
        strikeButton.Visible = false;
        shareholders.Cheer();
        foreach (var member in staff) member.Play("cheer");
        player.Play("happy");
        Game.Sound.Play(Sfx.Cheering);
        StartBursts();
        var price = new Chip(string.Format(Game.Text(Txt.FirstPrice), listing.Price), SharePriceColors.Of(Game, rises: true), "rise");
        Talk.ExtraInput = price.AlignSelf(Alignment.Center);
        yield return Tell(Game.Text(Txt.Listed));
        Talk.ExtraInput = null;
        var life = Game.DataManager;
        yield return Tell(string.Format(
            Game.Text(Txt.OwnShare), life.Shareholders.OwnShare, life.Stocks.HoldingLimit(StockId.OwnCompany)));
        yield return Tell(Game.Text(Txt.AWeekLater));
    }

    string StrikeText(int strike) => string.Format(Game.Text(Txt.Strike), strike, Strikes);

    /// <summary>The mallet in the player's hand.</summary>
    sealed class MalletView : Node
    {
        const float MalletScale = .62f;
        const float RestDegrees = -52;
        const float HitDegrees = 34;
        const float HitSeconds = .28f;

        readonly PersonView holder;
        readonly SceneryPicture picture = new("studio/mallet", Light.Noon, Season.Summer) { Pivot = new SKPoint(.22f, .84f) };

        public MalletView(PersonView holder)
        {
            this.holder = holder;
            Width = Stage.Width;
            Height = Stage.Height;
            picture.Scale = MalletScale;
            picture.Rotation = RestDegrees;
            Add(picture);
        }

        /// <summary>Swings the mallet. The returned motion ends when it hits.</summary>
        public Motion Strike()
        {
            holder.Play("point", 1);
            picture.Animate(HitSeconds, progress => picture.Rotation = float.Lerp(HitDegrees, RestDegrees, progress), Ease.OutCubic)
                .Delay(HitSeconds * 1.4f);
            return picture.Animate(HitSeconds, progress => picture.Rotation = float.Lerp(RestDegrees, HitDegrees, progress), Ease.InCubic);
        }

        protected override void Update(float seconds)
        {
            var hand = FromStage(holder.ToStage(holder.WristPoint(1)));
            picture.X = hand.X - picture.Pivot.X * picture.Width;
            picture.Y = hand.Y - picture.Pivot.Y * picture.Height;
        }
    }

    static class Txt
    {
        public const int Strike = 760561;
        public const int FirstPrice = 760562;
        public const int Listed = 760563;
        public const int AWeekLater = 760564;
        public const int OwnShare = 769113;
    }
}
