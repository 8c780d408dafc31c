using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shopping.Wheels;

namespace LanternStreet.Game.Shopping.SignIn;

/// <summary>The daily gift: a calendar of seven days, the two bonuses, and the way to the rich-card wheel.</summary>
public sealed class SignPanel : HeaderSheet
{
    const float SheetWidth = 1520;
    const float ClaimRowHeight = 72;
    const float ClaimWidth = 400;
    const float FooterPictureSize = 110;

    readonly GameStage game;
    SignInDayCard[] dayCards = [];

    public SignPanel(GameStage game) : base(null, game.Text(Txt.Title), "", Colors.Rgb(0xe0688e))
    {
        this.game = game;
        FixedWidth = SheetWidth;
        ShowPurse(new WalletView(game));
        Refresh();
    }

    SignInRules SignIn => game.DataManager.SignIn;

    void Refresh()
    {
        Clear();
        // Once the gift is claimed, the player wants to go on rather than to a lottery.
        CloseButton!.Focusable = CloseButton.IsDefaultFocus = SignIn.RefusalOfClaim() != null;
        ShowSubtitle(string.Format(game.Text(Txt.DaysSignedIn), game.PlayerData.SignDays));
        dayCards = [.. Enumerable.Range(0, SignInRules.Rewards.Count).Select(day => new SignInDayCard(game, day))];
        Add(new Label(game.Text(Txt.Explanation), TextStyle.Body, Theme.Soft).Centered());
        Add(new Grid(dayCards.Length, Gap.Inner).WithChildren(dayCards));
        Add(new Row(Gap.Block) { Justify = Alignment.Center, MinHeight = ClaimRowHeight }.WithChildren(ClaimControls()));
        Add(new Row(Gap.Inner).AlignChildren(Alignment.Stretch)
            .WithChildren([.. SignInRules.Bonuses.Select(bonus => BonusCard(bonus).Grow()), RichCardOffer()]));
    }

    Element[] ClaimControls()
    {
        if (SignIn.RefusalOfClaim() is { } refusal)
            return [new Icon("moon", 32, Theme.Gold), new Label(game.Text(refusal), TextStyle.Lead)];

        var reward = SignInRules.Rewards[SignIn.Today];
        var amount = reward.Diamonds + reward.Points;
        var claim = new Button($"{game.Text(SharedTxt.Claim)} +{amount}") { Name = "sign.claim", Pressed = () => Claim(1) };
        var gain = string.Format(game.Text(Txt.LargerGift), amount * SignInRules.TimesAfterClip);
        var clip = ClipButton.Create(game, gain, WatchClip, ClipReward.SignIn);
        return [claim.FixedWidth(ClaimWidth), clip];
    }

    Row BonusCard(SignInBonus bonus)
    {
        var signIns = game.PlayerData.SignDays;
        Element progress = signIns >= bonus.SignIns
            ? new Chip(game.Text(GiftTxt.Claimed), Theme.Good, "check")
            : new Chip($"{signIns} / {bonus.SignIns}", Theme.Info, "date");
        return new Row(Gap.Inner)
        {
            new ItemPicture("goods/gift-box", FooterPictureSize),
            new Column(Gap.Tiny)
            {
                new Label(string.Format(game.Text(Txt.BonusCondition), bonus.SignIns), TextStyle.Note, Theme.Soft),
                new Label($"{game.Text(SharedTxt.Diamonds)} +{bonus.Diamonds}", TextStyle.Body.Strong, Theme.Gem),
                progress.AlignSelf(Alignment.Start),
            }.Grow(),
        }.WithSurface(Surfaces.Card, Gap.Block);
    }

    Row RichCardOffer() => new Row(Gap.Block)
    {
        new ItemPicture(RichCardPanel.PicturePath, FooterPictureSize),
        new Column(Gap.Tight)
        {
            new Label(game.Text(Txt.RichCardHint), TextStyle.Body.Strong),
            new Button(game.Text(RichCardPanel.Txt.Title))
            {
                Name = "sign.wheel",
                Kind = ButtonKind.Secondary,
                Icon = "wheel",
                Pressed = () => new RichCardPanel(game).Open(game),
            }.AlignSelf(Alignment.Start),
        }.Grow(),
    }.WithSurface(Surfaces.Warm, Gap.Block).FixedWidth(SheetWidth * .42f);

    void WatchClip() => game.ZumoVideo.LoadRewardAd(ClipReward.SignIn, () => Claim(SignInRules.TimesAfterClip));

    void Claim(int times)
    {
        var isClaimed = SignIn.Claim(times);
        game.MoveFocus(null);
        Refresh();
        if (!isClaimed) return;
        game.UpdateLayout();
        dayCards[SignIn.Today].Celebrate(times);
    }

    static class Txt
    {
        public const int Title = 14082;
        public const int DaysSignedIn = 14083;
        public const int Explanation = 14084;
        public const int BonusCondition = 747001;
        public const int RichCardHint = 747002;
        public const int LargerGift = 747006;
    }
}
