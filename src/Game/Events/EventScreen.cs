using LanternStreet.Game.MiniGames;
using LanternStreet.Game.MiniGames.Arcade.Bill;

namespace LanternStreet.Game.Events;

/// <summary>
/// Shows the running event: the knock, the background, each line in its <see cref="IEventPresenter"/>, the prompts and the
/// gifts. It keeps no state of the event; every input goes to the <see cref="EventPlayer"/> first.
/// </summary>
public sealed class EventScreen : Node
{
    const float FadeSeconds = .4f;
    /// <summary>How many times faster than somebody reads the lines follow each other in fast-forward.</summary>
    const float FastForwardSpeed = 8;

    const double RefusalSeconds = 2.5;

    readonly GameStage game;
    readonly AnswerNotes notes;
    readonly EventBackdrop backdrop;
    readonly Node presenterLayer = new() { Width = Stage.Width, Height = Stage.Height };
    readonly EventPictureCard pictureCard = new();
    readonly Button fastForwardButton;
    IEventPresenter? presenter;
    CompanyNameInput? nameInput;
    Motion? fastForward;

    /// <summary>Whether input is ignored, because the screen has not caught up with the last one.</summary>
    bool isBusy = true;

    /// <summary>Called after the last line, unless the event leads to another scene or ends the life.</summary>
    public Action? Ended { get; init; }

    /// <summary>Whether a line is shown and waits for the player.</summary>
    public bool AwaitsInput => !isBusy;

    EventPlayer Events => game.DataManager.Events;

    bool IsFastForwarding => fastForward is { Ended: false };

    public EventScreen(GameStage game)
    {
        this.game = game;
        notes = new AnswerNotes(game);
        Width = Stage.Width;
        Height = Stage.Height;
        CoversStage = true;
        Opacity = 0;
        backdrop = AddChild(new EventBackdrop(game));
        Add(presenterLayer);
        // In the corner, where a click too many hits nothing that costs anything when the event has closed.
        fastForwardButton = new Button(game.Text(SharedTxt.Skip), small: true)
        {
            Name = "event.forward",
            Kind = ButtonKind.Secondary,
            Icon = "next",
            AllowsRapidPresses = true,
            Pressed = FastForward,
        };
        Add(fastForwardButton.Dock(Alignment.End, Alignment.Start).Margin(Gap.Edge));
    }

    /// <summary>Shows the first line, after a knock or a ring if <paramref name="announces"/>.</summary>
    public void Begin(EventReport report, bool announces) => Run(Present(report, announces));

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return false;
        var hasLinesLeft = Events.CurrentPage is { Prompt: null };
        if (hasLinesLeft && !IsFastForwarding)
            game.GlobalTip.ConfirmSkip(game.Text(Txt.FastForwardScene), game.Text(SharedTxt.Skip), FastForward);
        return true;
    }

    /// <summary>
    /// Shows the lines up to the next decision or the end in quick succession, but long enough to follow them. The line that leads to
    /// the decision stays beside it. Further presses change nothing: a player who clicks several times wants to get on.
    /// </summary>
    void FastForward()
    {
        // A press while the event fades in was meant for what stood there before, such as the settings.
        if (IsFastForwarding || Opacity < 1) return;
        fastForward = Run(ShowLines());

        IEnumerable<Wait> ShowLines()
        {
            var lineRead = Events.CurrentPage?.Line;
            while (true)
            {
                yield return Wait.Until(() => AwaitsInput && game.Popups.Top == this);
                if (Events.CurrentPage is not { Prompt: null, Line: var line }) yield break;
                if (line == lineRead)
                {
                    Proceed(Events.Advance);
                    continue;
                }
                // The player may go on before this time is over.
                lineRead = line;
                yield return ReadingTime.Of(line.Text) / FastForwardSpeed;
            }
        }
    }

    void Proceed(Func<EventReport> input)
    {
        if (isBusy) return;
        isBusy = true;
        // The keys go on with the story. Without this, the nearest button would take them after an answer.
        game.MoveFocus(null);
        var report = input();
        Run(Present(report, report.BeginsVisit));
    }

    IEnumerable<Wait> Present(EventReport report, bool beginsVisit)
    {
        EventNotices.Show(game, report);
        // The line has been read, and the gift and its caption stand in the place of its picture and text.
        if (report.Gifts.Count > 0 && presenter?.Conversation is FullScreenTalk talk)
        {
            talk.ShowsLine = false;
            pictureCard.Show("", atSide: false);
        }
        foreach (var gift in report.Gifts)
        {
            EventNotices.ShowGift(game, gift);
            yield return UntilOnTop();
        }

        var page = Events.CurrentPage;
        if (page == null || report.NextScene != "")
        {
            // Closing this popup would also close a message that the rules have opened above it.
            yield return UntilOnTop();
            if (!report.LeavesBuilding) yield return FadeTo(0, FadeSeconds);
            yield return UntilOnTop();
            End(report);
            yield break;
        }
        if (beginsVisit)
        {
            if (Opacity > 0) yield return FadeTo(0, FadeSeconds);
            presenter = null;
            // The toast would cover the first picture.
            if (EventNotices.Announce(game, page) is { } toast) yield return toast.Seconds;
        }

        if (Opacity == 0)
        {
            Show(page);
            yield return FadeInWhenCached(FadeSeconds);
        }
        else if (page.Line.FollowsFade)
        {
            yield return game.Curtain.Transition(() => Show(page), FadeSeconds);
        }
        else
        {
            Show(page);
        }
        isBusy = false;
    }

    Wait UntilOnTop() => Wait.Until(() => game.Popups.Top == this);

    void End(EventReport report)
    {
        if (report.Ceremony is { } ceremony) game.Views.OpenCeremony(ceremony, () => Leave(report));
        else Leave(report);
    }

    void Leave(EventReport report)
    {
        var nextScene = report.LeavesBuilding ? SceneName.Map : report.NextScene;
        if (nextScene != "")
        {
            if (report.CompanyLossText is { } loss) game.GlobalTip.showTips(loss, 2 * RefusalSeconds);
            game.LoadingPanel.readyLoading(nextScene);
            return;
        }
        game.Popups.Close(this);
        if (report.CompanyLossText is { } lossText) game.GlobalTip.ShowTipsNoClose(lossText);
        if (report.BadEndingText is { } ending) game.DarkPanel.showDarkPanelWithVideo(ending);
        else Ended?.Invoke();
    }

    void Show(EventPage page)
    {
        if (presenter?.Presentation != page.Presentation) ReplacePresenter(page);
        var fillsScreen = backdrop.Show(page);
        var hasCard = !fillsScreen && page.Picture != "";
        pictureCard.Show(hasCard ? page.Picture : "", atSide: page.Presentation == Presentation.Phone);
        if (page is { LineIndex: 0, Step.PopupPicture: not "" and var popup })
            AddChild(new AnimationPanel()).showAnimation(popup);

        fastForwardButton.Visible = page.Prompt == null;
        presenter!.Conversation.ExtraInput = null;
        var talk = presenter.Conversation as FullScreenTalk;
        talk?.ShowsLine = true;
        presenter.Show(page, showsPeople: !fillsScreen);
        if (IsFastForwarding && page.Prompt == null) talk?.FinishLine();
        if (IsFastForwarding && page.LineBeforePrompt is { } earlier) talk?.ShowEarlierLine(earlier.Text);
        game.KeyListener = presenter.KeyTarget;
        nameInput = page.Prompt is NamePrompt ? new CompanyNameInput(game, EnterName) : null;
        if (nameInput != null) presenter.Conversation.ExtraInput = nameInput;
        if (page.Prompt is OrderPrompt) ShowOrder(new FridgeOrderView(game), presenter.Conversation);
        if (page.Prompt is AnswerPrompt prompt) ShowAnswers(prompt, presenter.Conversation);
    }

    void ReplacePresenter(EventPage page)
    {
        presenter = page.Presentation switch
        {
            Presentation.Phone => new PhoneDialogPanel(game, page),
            Presentation.Narration => new BlackScreenAsidePanel(game),
            _ => new FaceDialogPanel(game),
        };
        presenter.Conversation.NextRequested = ClickDia;
        presenterLayer.Clear();
        presenterLayer.Add((Node)presenter);

        // Arms that a person spreads out stay in front of the picture.
        pictureCard.Remove();
        var pictureLayer = presenter is FaceDialogPanel panel ? panel.Background : presenterLayer;
        pictureLayer.Add(pictureCard);
    }

    /// <summary>Goes on from a line, to the next one or to the step's game.</summary>
    void ClickDia()
    {
        if (isBusy) return;
        switch (Events.CurrentPage?.Prompt)
        {
            case null:
                Proceed(Events.Advance);
                break;
            case NamePrompt:
                nameInput?.Submit();
                break;
            case GamePrompt { Condition: var condition }:
                isBusy = true;
                game.GetMiniGame(condition.para1, (int)condition.para2, FinishGame);
                break;
            case BillPrompt:
                isBusy = true;
                new PayBillGame(game) { SuccessAction = () => FinishGame(1), FailAction = () => FinishGame(0) }.Open();
                break;
        }
    }

    // A game also reports its result when a change of scene or the end of the program closes it.
    void FinishGame(int result)
    {
        var report = Events.FinishGame(result);
        if (OnStage) Run(Present(report, report.BeginsVisit));
    }

    void EnterName(string name)
    {
        if (NamingRules.RefusalOfCompanyName(name) is { } refusal)
        {
            Refuse(refusal);
            nameInput?.StartTyping();
        }
        else
        {
            Proceed(() => Events.EnterName(name));
        }
    }

    void ShowOrder(FridgeOrderView order, IConversation conversation)
    {
        conversation.ExtraInput = order;
        order.Changed = ShowPrice;
        ShowButtons();

        void ShowButtons()
        {
            conversation.ShowAnswers([game.Text(Txt.PlaceOrder), game.Text(SharedTxt.NotNow)], Answer);
            ShowPrice();
        }

        void ShowPrice()
        {
            conversation.ShowPrice(answer: 0, $"−{order.Price:#,0}");
            conversation.ShowRefusal(answer: 0, game.Text(game.DataManager.Fridge.RefusalOfOrder(order.Amount)));
        }

        void Answer(int answer)
        {
            if (isBusy) ShowButtons();
            else if (answer > 0) Proceed(Events.CancelOrder);
            else Proceed(() => Events.Order(order.Amount));
        }
    }

    void ShowAnswers(AnswerPrompt prompt, IConversation conversation)
    {
        var offerView = prompt.Offer == null ? null : new EventOfferView(game, prompt.Offer, conversation is PhoneChat);
        var captions = prompt.CaptionsFrom(game.DataManager).ToArray();
        conversation.ExtraInput = offerView ?? notes.Of(prompt);
        offerView?.Changed = ShowTerms;
        ShowButtons();

        void ShowButtons()
        {
            conversation.ShowAnswers(captions, Choose);
            ShowTerms();
        }

        void ShowTerms()
        {
            // The first answer buys what is offered.
            if (offerView != null) conversation.ShowPrice(answer: 0, $"−{offerView.Amount:#,0}");
            for (var answer = 0; answer < captions.Length; answer++)
                conversation.ShowRefusal(answer, game.Text(Events.RefusalOfAnswer(answer, Amount())));
        }

        void Choose(int answer)
        {
            if (isBusy) ShowButtons();
            else if (answer == prompt.ClipAnswer) WatchClip(answer);
            else Proceed(() => Events.Answer(answer, Amount()));
        }

        // The answers stay, because a clip that is not watched to its end gives nothing.
        void WatchClip(int answer)
        {
            ShowButtons();
            game.ZumoVideo.LoadRewardAd(ClipReward.Phone, () => Proceed(() => Events.Answer(answer)));
        }

        int Amount() => offerView?.Amount ?? 0;
    }

    void Refuse(Refusal refusal)
    {
        game.Sound.Play(Sfx.Wrong);
        game.GlobalTip.showTips(game.Text(refusal), RefusalSeconds);
        presenter?.Conversation.ExtraInput?.Shake();
    }

    static class Txt
    {
        public const int FastForwardScene = 759501;
        public const int PlaceOrder = 766263;
    }
}
