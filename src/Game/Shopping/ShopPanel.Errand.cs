using LanternStreet.Game.Shopping.Errand;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Shopping;

// The first day's errand: post the letters, then buy the first newspaper.
public sealed partial class ShopPanel
{
    const float FlyingIconSize = 76;

    const float CounterTopHeight = 760;
    const float LettersRemarkSeconds = 2.6f;

    readonly CounterTopView counterTop = new() { FixedHeight = CounterTopHeight };

    /// <summary>Whether the errand has ended during this visit, and the player has not turned to the shelves yet.</summary>
    bool hasJustBoughtPaper;

    bool HasLetters => Game.PlayerData.letters.Count > 0;

    int ErrandGreetingText => HasLetters ? Txt.LettersGreeting : Txt.NewspaperGreeting;

    IEnumerable<Element?> ErrandPage()
    {
        counterTop.Clear();
        counterTop.Add(HasLetters ? Envelopes() : new FrontPageView(Game).AlignSelf(Alignment.Center));
        yield return counterTop;
        yield return new Space();
        yield return HasLetters ? PostButton() : NewspaperOffer();
    }

    /// <summary>After the errand: the way to the tutorial's next building, or to the shelves.</summary>
    IEnumerable<Element?> ErrandDonePage()
    {
        counterTop.Clear();
        counterTop.Add(new FrontPageView(Game).AlignSelf(Alignment.Center));
        yield return counterTop;
        yield return new Space();
        yield return new Row(Gap.Edge)
        {
            new Button(Game.Text(Txt.LookRound)) { Name = "shop.shelves", Kind = ButtonKind.Secondary, Pressed = ShowShelves },
            new Button(Game.Text(Txt.GoToJobMarket))
            {
                Name = "shop.market",
                Large = true,
                Icon = "people",
                Pressed = () => MapNavigation.GoTo(Game, PlaceId.JobMarket),
            },
        }.AlignSelf(Alignment.Center);
    }

    void ShowShelves()
    {
        hasJustBoughtPaper = false;
        Refresh();
    }

    Button PostButton() => new Button(Game.Text(Txt.PostLetters))
    {
        Name = "shop.letters",
        Large = true,
        Price = $"{ShopErrandRules.Postage}",
        Pressed = SentLetter,
    }.AlignSelf(Alignment.Center);

    /// <summary>The newspaper's terms and its button, which is at the side, away from the button just pressed.</summary>
    Row NewspaperOffer() => new(Gap.Edge)
    {
        new Label(string.Format(Game.Text(Txt.NewspaperTerms), NewspaperArticleRules.Price), TextStyle.Lead).Grow(),
        new Button(Game.Text(Txt.BuyNewspaper))
        {
            Name = "shop.news",
            Large = true,
            Price = $"{NewspaperArticleRules.Price}",
            Pressed = BuyNewsPaper,
        },
    };

    Row Envelopes()
    {
        var envelopes = Game.PlayerData.letters.Select((letter, index) => new EnvelopeView(Game, letter)
        {
            Rotation = index % 2 == 0 ? -4 : 3,
        });
        return new Row(Gap.Edge).WithChildren(envelopes).AlignSelf(Alignment.Center);
    }

    /// <summary>Posts the letters. The shopkeeper then offers the newspaper, if the tutorial has reached that step.</summary>
    void SentLetter()
    {
        Life.ShopErrand.SentLetter();
        ShowErrandStepDone("mail", target: Host, Txt.LettersRemark);
        After(LettersRemarkSeconds, OfferNewspaper);
    }

    void OfferNewspaper()
    {
        if (Life.ShopErrand.IsDue) ShowHostLine(Game.Text(Txt.NewspaperGreeting));
    }

    void BuyNewsPaper()
    {
        Life.ShopErrand.BuyNewsPaper();
        hasJustBoughtPaper = Game.PlayerData.gameStatus == FirstDayStep.FindWork;
        ShowErrandStepDone("news", target: paperBag, Txt.NewspaperRemark);
    }

    /// <summary>Lets icons fly from the counter to a target, and shows the payment and the shopkeeper's remark.</summary>
    void ShowErrandStepDone(string icon, Node? target, int remarkText)
    {
        if (target != null) counterTop.SendSprites(target, ParticleShapes.Icon(icon), Theme.Paper, count: 2, FlyingIconSize);
        ShowPayment(counterTop);
        ShowHostLine(Game.Text(remarkText));
        Refresh();
    }
}
