using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Shopping.Backpack;
using LanternStreet.Game.Social.Phone;

namespace LanternStreet.Game.Social;

/// <summary>
/// The interaction with the contact who works in a building: the introduction, the cards for one action a day, and the card
/// that shows the closeness.
/// </summary>
public sealed class NPCActive : HostOverlay
{
    const float CardWidth = 794;
    const float BottomMargin = Gap.Block;
    const float ActionsTop = 690;

    const float BlockerSeconds = 3.5f;
    const float PauseSeconds = 1.2f;
    const float ReplySeconds = 1.5f;

    readonly PersonView host;
    readonly int placeId;
    readonly ScenesNpc card;
    readonly ProposalButton proposal;
    ActionCardGrid? actionCards;
    int dateOfCard;
    (int Date, PayLoss LostPay, int EnergyDrain, int Missing)? stateOfOffers;

    public GameStage Game { get; }

    /// <summary>The contact's relationship with the player.</summary>
    public Npc npc { get; }

    /// <summary>The figure of the contact.</summary>
    public PersonView Host => host;

    /// <summary>The name of the room's picture in art/place.</summary>
    public string RoomArt => ((RoomView)host.Parent!).ArtName;

    DataManager Life => Game.DataManager;

    /// <summary>
    /// What the action cards depend on besides the contact: the day, the pay and the energy that an hour here would cost, and how much the player
    /// lacks of what the contact asks for.
    /// </summary>
    (int Date, PayLoss LostPay, int EnergyDrain, int Missing) StateNow =>
    (
        Life.gameDate, Life.Work.PayLostWith(npc, hours: 1), Life.Hospital.EnergyDrainIn(hours: 1),
        Enum.GetValues<ActionName>().Sum(action => Life.RomanceConditions.MissingOf(npc, action).Count()));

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
        dateOfCard = Life.gameDate;
        card = AddChild(new ScenesNpc(game, host, npc) { HeartGiven = RefreshActions }
            .FixedWidth(CardWidth).Dock(Alignment.Center, Alignment.End).Margin(new Padding(0, 0, 0, BottomMargin)));
        proposal = AddChild(new ProposalButton(game, host, npc));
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
            var isPartner = npc.gfState is RomanceState.Together or RomanceState.Married;
            if (!isPartner || Welcome() is not { } welcome) return false;
            Reply("happy", welcome);
            return true;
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

    /// <summary>Shows the action cards, or removes them if today's action is used up.</summary>
    public void InitActive()
    {
        stateOfOffers = StateNow;
        // Somebody's very first shift is the only thing to decide on.
        card.HasActions = !(Life.Work.IsFirstShift && Parent is VenuePanel { IsForStaff: true });
        card.RefreshActionNote();
        actionCards?.Remove();
        if (npc.Interacted || !card.HasActions || Children.OfType<NPCOptionPanel>().Any()) return;
        var cards = Life.NpcActions.OffersOf(npc)
            .Where(offer => IsShown(offer) && NpcActionDefinition.All.ContainsKey(offer.Action))
            .Select(offer => new ActionCard(Game, npc, offer, NpcActionDefinition.All[offer.Action])
            {
                Name = $"host.{offer.Action}",
                Pressed = () => Choose(offer),
            }).ToArray();
        if (cards.Length == 0) return;
        actionCards = PutAboveCard(new ActionCardGrid(cards), ActionCardGrid.WidthOf(cards.Length));
    }

    public override string? Welcome() => Life.NpcActions.Welcome(npc, Game.Random);

    public override void FollowLife()
    {
        if (dateOfCard != Life.gameDate)
        {
            dateOfCard = Life.gameDate;
            card.Refresh();
        }
        if (stateOfOffers != null && stateOfOffers != StateNow) InitActive();
    }

    /// <summary>Changes the closeness and shows the change.</summary>
    public override void checkLock(int value, CloseSource source) =>
        ShowClosenessChange(Life.Closeness.checkLock(npc, value, source));

    /// <summary>Shows a speech bubble above the contact.</summary>
    public void ShowDiaPanel(string text) => host.Say(text);

    /// <summary>Lets the contact ask a question, with the player's answers below.</summary>
    /// <param name="details">What the player should know before answering, or null.</param>
    public void Ask(string question, Element? details, params Button[] answers) =>
        PutAboveCard(new NPCOptionPanel(host, question, details, answers), NPCOptionPanel.MaxPanelWidth);

    /// <summary>Creates an answer that leads back to the action cards.</summary>
    public Button CreateBackButton(int textId = SharedTxt.NotNow) =>
        new(Game.Text(textId)) { Name = "host.back", Kind = ButtonKind.Secondary, Pressed = InitActive };

    public override bool TryGoBack()
    {
        if (Children.OfType<NPCOptionPanel>().LastOrDefault() is not { } question) return false;
        question.Decline();
        return true;
    }

    /// <summary>Shows the contact's refusal of the action that the player has committed to.</summary>
    /// <param name="words">What the contact says.</param>
    /// <param name="reason">What the player can do about it. By default, only ask again tomorrow.</param>
    public void ShowRefusal(string words, string? reason = null)
    {
        InitActive();
        var goodbye = CreateBackButton(Txt.SeeYouTomorrow);
        goodbye.Kind = ButtonKind.Main;
        Ask(words, new Label(reason ?? Game.Text(Txt.AskAgainTomorrow), TextStyle.Note), goodbye);
    }

    /// <summary>Asks a question of the table ActivePre and shows the contact's reply.</summary>
    /// <param name="isMet">Whether the player has what the contact asks about.</param>
    /// <param name="accepted">Called after the reply if the player has it and gives the first answer.</param>
    /// <param name="details">What the player should know before answering, or null.</param>
    public void AskPrompt(ActivePre prompt, bool isMet, Action? accepted = null, Element? details = null)
    {
        var data = Game.GameData;
        var question = data.Pick(prompt.content, prompt.content_cht, prompt.content_eng);
        if (prompt.options is not [var yesTextId, var noTextId, ..])
        {
            ShowDiaPanel(question);
            InitActive();
            return;
        }
        var yesButton = new Button(Game.Text(yesTextId)) { Name = "prompt.yes", Pressed = isMet ? Accept : Doubt };
        var noButton = new Button(Game.Text(noTextId)) { Name = "prompt.no", Kind = ButtonKind.Secondary, Pressed = Decline };
        Ask(question, details, yesButton, noButton);

        void Accept()
        {
            var reply = data.Pick(prompt.option1True, prompt.option1True_cht, prompt.option1True_eng);
            host.Play("happy", 1);
            if (reply != "") ShowDiaPanel(reply);
            if (accepted != null) After(reply == "" ? 0 : ReplySeconds, accepted);
        }

        void Doubt() => GoBack("hips", data.Pick(prompt.option1False, prompt.option1False_cht, prompt.option1False_eng));

        void Decline() => GoBack("think", data.Pick(prompt.option2, prompt.option2_cht, prompt.option2_eng));

        void GoBack(string animation, string reply)
        {
            Reply(animation, reply);
            InitActive();
        }
    }

    /// <summary>Plays an animation of the contact once and shows a speech bubble.</summary>
    public void Reply(string animation, string text)
    {
        host.Play(animation, 1);
        ShowDiaPanel(text);
    }

    /// <summary>Updates the contact's card after the relationship has changed in another way than by closeness.</summary>
    public void ShowRelationship() => card.Refresh();

    /// <summary>Updates the venue after a scene, a game or a present, and shows a change of closeness, if there is one to show.</summary>
    public void Resume(CloseChange? change)
    {
        (Parent as VenuePanel)?.Refresh();
        ShowClosenessChange(change);
        InitActive();
    }

    internal void Hello()
    {
        var (answer, change) = Life.NpcActions.Hello(npc);
        host.Play(GreetingStyle.Of(npc.id).FirstAnimation, 1);
        ShowDiaPanel(answer);
        ShowClosenessChange(change);
    }

    internal void GiveGift() => new InventoryPanel(Game, npc.id, OfferGift) { Closed = InitActive }.Open(Game);

    void OfferGift(int propId)
    {
        if (Life.NpcActions.GiveGift(npc) is { } refusal) ShowRefusal(refusal);
        else AcceptGift(propId);
        Resume(change: null);
    }

    /// <summary>Gives the contact an item from the backpack and shows the reaction.</summary>
    public void AcceptGift(int propId)
    {
        var isLoved = Life.NpcActions.IsLiked(npc.id, propId);
        var (thanks, change) = Life.NpcActions.AcceptGift(npc, propId);
        var present = ParticleShapes.Picture(ItemPicture.PathOf(Life.GetGoodsDataById(propId)!));
        card.SendSprites(host, present, Theme.Main, count: 1, size: 150, landed: () =>
        {
            host.Play(isLoved ? "happy" : "greet", 1);
            ShowDiaPanel(thanks);
            ShowClosenessChange(change);
        });
    }

    void Choose(NpcOffer offer)
    {
        // The cards still receive input while they fade out.
        if (npc.Interacted) return;
        var action = NpcActionDefinition.All[offer.Action];
        if (offer.State == OfferState.Locked)
        {
            ShowDiaPanel(Game.Text(CanFlirt ? Txt.NoHurry : Txt.NotCloseEnough));
            return;
        }
        if (offer.State == OfferState.Refused)
        {
            ShowDiaPanel(Game.Text(Txt.WillNotInvest));
            return;
        }
        if (action.DescribeBlocker(Game, npc) is { } blocker)
        {
            Game.GlobalTip.showTips(blocker, BlockerSeconds);
            return;
        }
        actionCards?.Close();
        action.Run(this);
        card.RefreshActionNote();

        // The sheet may have promised something for the action that is now used.
        if (npc.Interacted) (Parent as VenuePanel)?.Refresh();
    }

    /// <summary>Reopens the action cards, because a new heart may unlock an action.</summary>
    void RefreshActions()
    {
        proposal.Refresh();
        if (actionCards is not { OnStage: true }) return;
        actionCards.Close();
        After(PauseSeconds, InitActive);
    }

    /// <summary>
    /// Whether an action has a card. A locked one has it before the heart that unlocks it, or once the player may prepare what else it needs.
    /// </summary>
    bool IsShown(NpcOffer offer) => offer.State switch
    {
        OfferState.Done => false,
        OfferState.Locked => offer.Hearts <= npc.Level + 1 || (npc.Level > 0 && offer.Action is (ActionName.Date or ActionName.Love)),
        _ => true,
    };

    bool CanFlirt => Life.NpcActions.OffersOf(npc).Any(offer => offer.Action == ActionName.Flirt);

    /// <summary>Adds an element below the contact, as close as the edges of the screen allow.</summary>
    T PutBelowHost<T>(T element, float width) where T : Element =>
        AddChild(element.Dock(Alignment.Center, Alignment.Start).Margin(MarginTowardsHost(width) with { Top = ActionsTop }));

    /// <summary>Like <see cref="PutBelowHost"/>, but a tall element grows upwards from the contact's card.</summary>
    T PutAboveCard<T>(T element, float width) where T : Element
    {
        // The card's notes have just changed, and with them its height.
        Stage.UpdateLayout();
        var bottom = BottomMargin + card.Height + Gap.Tiny;
        return AddChild(element.Dock(Alignment.Center, Alignment.End).Margin(MarginTowardsHost(width) with { Bottom = bottom }));
    }

    Padding MarginTowardsHost(float width)
    {
        var maxOffset = Math.Max(0, (CardWidth - width) / 2);
        var hostX = host.StageBounds.Left + host.Pivot.X * host.StageBounds.Width;
        // A margin on one side moves a centred element by half its size.
        var margin = 2 * Math.Clamp(hostX - StageCenter.X, -maxOffset, maxOffset);
        return new Padding(Math.Max(0, margin), 0, Math.Max(0, -margin), 0);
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
        public const int AskAgainTomorrow = 742220;
        public const int SeeYouTomorrow = 742221;
    }
}
