using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Tips;

namespace LanternStreet.Game.Shopping.CoinShop;

/// <summary>The coin shop's page of offers. Each asks once, plays a sponsor's clip, and then gives what it names.</summary>
sealed class BuyCoinPanel : Column
{
    const float PictureSize = 150;

    readonly GameStage game;
    readonly CoinShopRules rules;

    public BuyCoinPanel(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        rules = new CoinShopRules(game.DataManager, game.CoreSettings);
        Refresh();
    }

    void Refresh()
    {
        Clear();
        Element[] cardsOfWeek = [.. OffersFor(ClipSupply.EachWeek).Select(WideCard)];
        Element[] otherCards = [.. OffersFor(ClipSupply.Always).Select(TallCard)];
        Add(Heading("sun", Txt.OneOfWeek));
        Add(new Grid(cardsOfWeek.Length, Gap.Inner).WithChildren(cardsOfWeek));
        Add(new Space());
        Add(Heading("again", Txt.AnyTime));
        Add(new Grid(otherCards.Length, Gap.Inner).WithChildren(otherCards));
    }

    static IEnumerable<CoinShopOffer> OffersFor(ClipSupply supply) => CoinShopRules.Offers.Where(offer => offer.Reward.Supply == supply);

    Row Heading(string icon, int textId) => new(Gap.Tight)
    {
        new Icon(icon, 28, Theme.Price),
        new Label(game.Text(textId), TextStyle.Body.Strong),
    };

    Row WideCard(CoinShopOffer offer) => new Row(Gap.Block)
    {
        PictureOf(offer),
        new Column(Gap.Tiny)
        {
            new Label(TitleOf(offer), TextStyle.Lead),
            DescriptionOf(offer),
            new Space(),
            ClaimControl(offer),
        }.Grow(),
    }.AlignChildren(Alignment.Stretch).WithSurface(Surfaces.Warm, Gap.Inner);

    Column TallCard(CoinShopOffer offer) => new Column(Gap.Tight)
    {
        PictureOf(offer),
        new Label(TitleOf(offer), TextStyle.Body.Strong).Centered(),
        DescriptionOf(offer).Centered(),
        new Space(),
        ClaimControl(offer),
    }.WithSurface(Surfaces.Card, Gap.Inner);

    /// <summary>The gift's picture on a tinted ground, above the amount that the player has.</summary>
    Column PictureOf(CoinShopOffer offer)
    {
        var style = GiftStyle.Of(offer.Gift);
        var amountHeld = string.Format(game.Text(GiftTxt.AmountHeld), WalletView.FormatMoney(game, rules.AmountHeld(offer.Gift)));
        var top = Colors.Mix(style.Color, SKColors.White, .7f);
        var bottom = Colors.Mix(style.Color, SKColors.White, .9f);
        return new Column
        {
            new ItemPicture(style.PicturePath, PictureSize),
            new Label(amountHeld, TextStyle.Tiny, Theme.Text).Centered(),
        }.WithSurface((canvas, box) => canvas.GradientBox(0, 0, box.Width, box.Height, top, bottom, Corner.Picture), Gap.Tight);
    }

    string TitleOf(CoinShopOffer offer) => $"{game.Text(GiftStyle.Of(offer.Gift).Name).Trim()} +{offer.Amount:#,0}";

    Label DescriptionOf(CoinShopOffer offer) => new(game.Text(GiftStyle.Of(offer.Gift).Description), TextStyle.Note, Theme.Soft);

    Element ClaimControl(CoinShopOffer offer)
    {
        if (!game.DataManager.SponsorClips.IsLeft(offer.Reward)) return ReasonLabel(game.Text(Txt.NewOnMonday));
        if (rules.RefusalOfClaim(offer) is { } refusal) return ReasonLabel(game.Text(refusal));
        return new Button(game.Text(SharedTxt.Claim))
        {
            Name = $"offer.{offer.Gift}",
            Kind = ButtonKind.Good,
            Icon = "film",
            Pressed = () => GetRewardByVideo(offer),
        };
    }

    static Label ReasonLabel(string text) => new(text, TextStyle.Note.Strong, Theme.Text);

    /// <summary>Asks whether to watch the offer's clip.</summary>
    void GetRewardByVideo(CoinShopOffer offer)
    {
        var picture = new ItemPicture(GiftStyle.Of(offer.Gift).PicturePath, ItemPicture.CardSize);
        var cancelButton = new Button(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var clipButton = ClipButton.Create(game, $"+{offer.Amount:#,0}", () => WatchClip(offer), offer.Reward);
        new ConfirmDialog(picture, TitleOf(offer), game.Text(Txt.WatchQuestion), null, cancelButton, clipButton).Open(game);
    }

    void WatchClip(CoinShopOffer offer) => game.ZumoVideo.LoadRewardAd(offer.Reward, () =>
    {
        if (!rules.Claim(offer)) return;
        Refresh();
        new GetRewardPanel(game).ShowPicture(showTip: false, TitleOf(offer), GiftStyle.Of(offer.Gift).PicturePath);
    });

    static class Txt
    {
        public const int WatchQuestion = 15299;
        public const int OneOfWeek = 747021;
        public const int AnyTime = 747022;
        public const int NewOnMonday = 780005;
    }
}
