using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Shopping.Backpack;

namespace LanternStreet.Game.Social;

/// <summary>
/// The role and whoever works in a building: their first words, the cards with what both could do together, once a day, and the
/// card on the counter that shows how close they are.
/// </summary>
public sealed class NPCActive : HostOverlay
{
    const float CounterWidth = 700;
    const float Edge = 40;
    const float CardsAt = 680;
    const float TimeToRead = 3.5f;
    const float Breath = 1.2f;
    const int NotYet = 11319;
    const int NoHurry = 11320;
    const int NoMoney = 11062;
    const int LovesIt = 68502;
    const int TakesIt = 68503;

    readonly PersonView host;
    readonly int senceId;
    readonly ScenesNpc card;
    ActionCardFan? hand;

    public GameStage Game { get; }

    /// <summary>How they stand with the role.</summary>
    public Npc npc { get; }

    /// <param name="game">The life.</param>
    /// <param name="host">Whoever stands there.</param>
    /// <param name="npc">How they stand with the role.</param>
    /// <param name="senceId">The building.</param>
    public NPCActive(GameStage game, PersonView host, Npc npc, int senceId)
    {
        Game = game;
        this.host = host;
        this.npc = npc;
        this.senceId = senceId;
        card = AddChild(new ScenesNpc(game, host, npc) { HeartGiven = Renew }
            .FixedWidth(CounterWidth).Dock(Alignment.Center, Alignment.End).Margin(new Padding(0, 0, 0, Edge)));
    }

    /// <summary>The role comes in. True if they have something of their own to say to it.</summary>
    public override bool Meet()
    {
        if (Game.DataManager.NpcActions.ColdWords(npc) is { } cold)
        {
            card.Refresh();
            ShowDiaPanel(cold);
            return true;
        }
        if (Game.DataManager.Greetings.FirstWords(npc.id, senceId) is not { } words)
        {
            InitActive();
            return false;
        }
        PutBelowHost(new HelloPanel(Game, host, words)
        {
            Ended = change =>
            {
                Show(change);
                After(Breath, InitActive);
            },
        }, HelloPanel.Widest);
        return true;
    }

    /// <summary>Holds out what both could do together, unless they have done something today.</summary>
    public void InitActive()
    {
        if (npc.Interacted) return;
        var cards = Game.DataManager.NpcActions.OffersOf(npc)
            .Where(offer => offer.State != OfferState.Done && NpcActionDefinition.All.ContainsKey(offer.Action))
            .Select(offer => new ActionCard(Game, offer, NpcActionDefinition.All[offer.Action])
            {
                Name = $"host.{offer.Action}",
                Pressed = () => Choose(offer),
            }).ToArray();
        if (cards.Length == 0) return;
        hand = PutBelowHost(new ActionCardFan(cards), ActionCardFan.WidthOf(cards.Length));
    }

    /// <summary>Something brings them closer, or apart.</summary>
    public override void checkLock(int value, CloseSource source) => Show(Game.DataManager.Closeness.checkLock(npc, value, source));

    /// <summary>They say something.</summary>
    public void ShowDiaPanel(string text) => host.Say(text, TimeToRead);

    internal void Hello()
    {
        var (answer, change) = Game.DataManager.NpcActions.Hello(npc);
        host.Play(GreetingStyle.Of(npc.id).First, 1);
        ShowDiaPanel(answer);
        Show(change);
    }

    internal void GiveGift()
    {
        if (Game.DataManager.NpcActions.GiveGift(npc) is { } refusal) ShowDiaPanel(refusal);
        else new InventoryPanel(Game, npc.id, AcceptGift).Open(Game);
    }

    /// <summary>They take a good out of the backpack.</summary>
    public void AcceptGift(int propId)
    {
        var isLoved = Game.DataManager.NpcActions.IsLiked(npc.id, propId);
        var change = Game.DataManager.NpcActions.AcceptGift(npc, propId);
        var present = ParticleShapes.Icon(Game.DataManager.GetGoodsDataById(propId)!.sprite);
        card.SendSprites(host, present, Theme.Main, count: 1, size: 90, landed: () =>
        {
            host.Play(isLoved ? "happy" : "greet", 1);
            ShowDiaPanel(Game.Text(isLoved ? LovesIt : TakesIt));
            Show(change);
        });
    }

    void Choose(NpcOffer offer)
    {
        // The cards can still be touched while they fold.
        if (npc.Interacted) return;
        var action = NpcActionDefinition.All[offer.Action];
        if (offer.State == OfferState.Locked)
        {
            ShowDiaPanel(Game.Text(CanFlirt ? NoHurry : NotYet));
            return;
        }
        if (action.MissingIn(Game) is not 0 and var missing)
        {
            Game.GlobalTip.showTips(Game.Text(missing), 2);
            return;
        }
        hand?.Fold();
        if (offer.State == OfferState.Refused) ShowDiaPanel(Game.Text(NoMoney));
        else action.Do(this);
    }

    /// <summary>A new heart may allow more.</summary>
    void Renew()
    {
        if (hand is not { OnStage: true }) return;
        hand.Fold();
        After(Breath, InitActive);
    }

    bool CanFlirt => Game.DataManager.NpcActions.OffersOf(npc).Any(offer => offer.Action == ActionName.Flirt);

    /// <summary>On the front of the counter, as near to the host as its width allows.</summary>
    T PutBelowHost<T>(T element, float width) where T : Element
    {
        var free = Math.Max(0, (Width - width) / 2);
        var aside = 2 * Math.Clamp(host.StageBounds.Left + host.Pivot.X * host.StageBounds.Width - StageCenter.X, -free, free);
        return AddChild(element.Dock(Alignment.Center, Alignment.Start)
            .Margin(new Padding(Math.Max(0, aside), CardsAt, Math.Max(0, -aside), 0)));
    }

    /// <summary>Shows on their card that they have come closer.</summary>
    public override void Show(CloseChange? change)
    {
        if (change is { } news) card.Show(news);
    }
}
