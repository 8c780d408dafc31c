using LanternStreet.Game.Shopping.Errand;

namespace LanternStreet.Game.Shopping;

/// <summary>The first day: two letters for the post, and the first newspaper.</summary>
public sealed partial class ShopPanel
{
    const int PostageGreeting = 11199;
    const int PostThem = 11200;
    const int NewsGreeting = 11205;
    const int BuyOne = 18003;
    const int Posted = 68770;
    const int Jobs = 68771;
    const float DeskHeight = 690;
    const float TimeToThank = 2.6f;

    readonly PostCounter desk = new() { FixedHeight = DeskHeight };

    bool HasErrand => Game.DataManager.ShopErrand.IsDue;

    bool HasLetters => Game.PlayerData.letters.Count > 0;

    int ErrandGreeting => HasLetters ? PostageGreeting : NewsGreeting;

    IEnumerable<Element?> Errand()
    {
        desk.Clear();
        desk.Add(HasLetters ? Letters() : new FrontPage(Game).AlignSelf(Alignment.Center));
        yield return desk;
        yield return new Space();
        yield return new Button(Game.Text(HasLetters ? PostThem : BuyOne))
        {
            Name = HasLetters ? "shop.letters" : "shop.news",
            Large = true,
            Price = ShopErrandRules.Postage.ToString(),
            Pressed = HasLetters ? SentLetter : BuyNewsPaper,
        }.AlignSelf(Alignment.Center);
    }

    Row Letters()
    {
        var letters = Game.PlayerData.letters;
        return new Row(Gap.Edge).WithChildren(letters.Select((letter, place) =>
            new Envelope(Game, letter) { Rotation = place % 2 == 0 ? -4 : 3 })).AlignSelf(Alignment.Center);
    }

    void SentLetter()
    {
        Game.DataManager.ShopErrand.SentLetter();
        Hand("mail", to: Host, Posted);
        After(TimeToThank, () => Say(Game.Text(NewsGreeting)));
    }

    void BuyNewsPaper()
    {
        Game.DataManager.ShopErrand.BuyNewsPaper();
        Hand("news", to: bag, Jobs);
    }

    /// <summary>What lay on the counter changes hands.</summary>
    void Hand(string icon, Node? to, int remark)
    {
        if (to != null) desk.SendSprites(to, ParticleShapes.Icon(icon), Theme.Paper, count: 2, ThingSize);
        Pay(desk);
        Say(Game.Text(remark));
        Refresh();
    }
}
