using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Shopping.Backpack;

namespace LanternStreet.Game.Social;

/// <summary>
/// The interaction with the contact who works in a building: the introduction, the cards for one action a day, and the card
/// that shows the closeness.
/// </summary>
public sealed class NPCActive : HostOverlay
{
    const float CardWidth = 740;
    const float BottomMargin = Gap.Edge;
    const float ActionsTop = 690;
    const float SpeechSeconds = 3.5f;
    const float PauseSeconds = 1.2f;

    readonly PersonView host;
    readonly int placeId;
    readonly ScenesNpc card;
    ActionCardFan? actionFan;

    public GameStage Game { get; }

    /// <summary>The contact's relationship with the player.</summary>
    public Npc npc { get; }

    DataManager Life => Game.DataManager;

    /// <param name="game">The stage.</param>
    /// <param name="host">The figure of the contact.</param>
    /// <param name="npc">The contact's relationship with the player.</param>
    /// <param name="placeId">The building.</param>
    public NPCActive(GameStage game, PersonView host, Npc npc, int placeId)
    {
        Game = game;
        this.host = host;
        this.npc = npc;
        this.placeId = placeId;
        card = AddChild(new ScenesNpc(game, host, npc) { HeartGiven = RefreshActions }
            .FixedWidth(CardWidth).Dock(Alignment.Center, Alignment.End).Margin(new Padding(0, 0, 0, BottomMargin)));
    }

    /// <summary>Starts the interaction when the player enters. Returns true if the contact has a greeting of their own.</summary>
    public override bool TryGreetPlayer()
    {
        if (Life.NpcActions.ColdWords(npc) is { } coldWords)
        {
            card.Refresh();
            ShowDiaPanel(coldWords);
            return true;
        }
        if (Life.Greetings.FirstWords(npc.id, placeId) is not { } words)
        {
            InitActive();
            return false;
        }
        PutBelowHost(new HelloPanel(Game, host, words)
        {
            Ended = change =>
            {
                ShowClosenessChange(change);
                After(PauseSeconds, InitActive);
            },
        }, HelloPanel.MaxPanelWidth);
        return true;
    }

    /// <summary>Shows the action cards, unless today's action is used up.</summary>
    public void InitActive()
    {
        if (npc.Interacted) return;
        var cards = Life.NpcActions.OffersOf(npc)
            .Where(offer => offer.State != OfferState.Done && NpcActionDefinition.All.ContainsKey(offer.Action))
            .Select(offer => new ActionCard(Game, npc, offer, NpcActionDefinition.All[offer.Action])
            {
                Name = $"host.{offer.Action}",
                Pressed = () => Choose(offer),
            }).ToArray();
        if (cards.Length == 0) return;
        actionFan = PutBelowHost(new ActionCardFan(cards), ActionCardFan.WidthOf(cards.Length));
    }

    /// <summary>Changes the closeness and shows the change.</summary>
    public override void checkLock(int value, CloseSource source) =>
        ShowClosenessChange(Life.Closeness.checkLock(npc, value, source));

    /// <summary>Shows a speech bubble above the contact.</summary>
    public void ShowDiaPanel(string text) => host.Say(text, SpeechSeconds);

    internal void Hello()
    {
        var (answer, change) = Life.NpcActions.Hello(npc);
        host.Play(GreetingStyle.Of(npc.id).FirstAnimation, 1);
        ShowDiaPanel(answer);
        ShowClosenessChange(change);
    }

    internal void GiveGift()
    {
        if (Life.NpcActions.GiveGift(npc) is { } refusal) ShowDiaPanel(refusal);
        else new InventoryPanel(Game, npc.id, AcceptGift).Open(Game);
    }

    /// <summary>Gives the contact an item from the backpack and shows the reaction.</summary>
    public void AcceptGift(int propId)
    {
        var isLoved = Life.NpcActions.IsLiked(npc.id, propId);
        var change = Life.NpcActions.AcceptGift(npc, propId);
        var present = ParticleShapes.Picture(ItemPicture.PathOf(Life.GetGoodsDataById(propId)!));
        card.SendSprites(host, present, Theme.Main, count: 1, size: 150, landed: () =>
        {
            host.Play(isLoved ? "happy" : "greet", 1);
            ShowDiaPanel(Game.Text(isLoved ? Txt.LovesGift : Txt.AcceptsGift));
            ShowClosenessChange(change);
        });
    }

    void Choose(NpcOffer offer)
    {
        // The cards still receive input while the fan closes.
        if (npc.Interacted) return;
        var action = NpcActionDefinition.All[offer.Action];
        if (offer.State == OfferState.Locked)
        {
            ShowDiaPanel(Game.Text(CanFlirt ? Txt.NoHurry : Txt.NotCloseEnough));
            return;
        }
        if (action.GetBlockerTextId(Game) is { } blockerTextId)
        {
            Game.GlobalTip.showTips(Game.Text(blockerTextId), SpeechSeconds);
            return;
        }
        actionFan?.Close();
        if (offer.State == OfferState.Refused) ShowDiaPanel(Game.Text(Txt.WillNotInvest));
        else action.Run(this);
        card.RefreshActionNote();
    }

    /// <summary>Reopens the action cards, because a new heart may unlock an action.</summary>
    void RefreshActions()
    {
        if (actionFan is not { OnStage: true }) return;
        actionFan.Close();
        After(PauseSeconds, InitActive);
    }

    bool CanFlirt => Life.NpcActions.OffersOf(npc).Any(offer => offer.Action == ActionName.Flirt);

    /// <summary>Adds an element below the contact, as close as the edges of the screen allow.</summary>
    T PutBelowHost<T>(T element, float width) where T : Element
    {
        var maxOffset = Math.Max(0, (Width - width) / 2);
        var hostX = host.StageBounds.Left + host.Pivot.X * host.StageBounds.Width;
        // A margin on one side moves a centred element by half its size.
        var margin = 2 * Math.Clamp(hostX - StageCenter.X, -maxOffset, maxOffset);
        return AddChild(element.Dock(Alignment.Center, Alignment.Start)
            .Margin(new Padding(Math.Max(0, margin), ActionsTop, Math.Max(0, -margin), 0)));
    }

    /// <summary>Animates a change in closeness on the contact's card.</summary>
    public override void ShowClosenessChange(CloseChange? change)
    {
        if (change is { } value) card.Show(value);
    }

    static class Txt
    {
        public const int WillNotInvest = 11062;
        public const int NotCloseEnough = 11319;
        public const int NoHurry = 11320;
        public const int LovesGift = 68502;
        public const int AcceptsGift = 68503;
    }
}
