using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Social.Phone;

/// <summary>Shows a <see cref="CallPlayer"/> as a chat: its lines, its options as buttons, and what they did.</summary>
sealed class CallChatView : Column
{
    const float SecondsUntilInput = .35f;
    const float FadeSeconds = .15f;

    readonly GameStage game;
    readonly PhoneChat chat;
    bool skipsPause;

    /// <summary>Called when the conversation has nothing more to show.</summary>
    public Action? Ended { get; set; }

    /// <summary>Called when an option was applied.</summary>
    public Action<CallOutcome>? Chosen { get; set; }

    DataManager Life => game.DataManager;

    public CallChatView(GameStage game)
    {
        this.game = game;
        Grow = 1;
        chat = AddChild(new PhoneChat(PlayerAppearance.Of(game.PlayerData), game.Text(SharedTxt.Continue))
        {
            NextRequested = () => skipsPause = true,
        });
    }

    /// <summary>Plays a conversation below the earlier messages.</summary>
    /// <param name="call">The conversation.</param>
    /// <param name="otherSubject">A button that is offered beside the first options, or at the end if there are none.</param>
    public void Play(CallPlayer call, Button? otherSubject = null) => Start(Conversation(call, otherSubject, firstPause: 0));

    /// <summary>Shows a request of the player, and then plays the conversation that answers it.</summary>
    public void PlayAfter(string request, CallPlayer call)
    {
        ShowLine(new CallLine(CallLine.Player, request));
        Start(Conversation(call, otherSubject: null, CallPace.Of(call.Channel).AfterOption));
    }

    /// <summary>Shows lines that are in no call record, and then a menu.</summary>
    public void PlayGreeting(IEnumerable<CallLine> lines, Func<Element> createMenu) => Start(Greeting(lines, createMenu));

    void Start(IEnumerable<Wait> routine)
    {
        StopMotions(nameof(Play));
        chat.ExtraInput = null;
        chat.ShowsNextButton = true;
        Run(routine).Named(nameof(Play));
    }

    IEnumerable<Wait> Greeting(IEnumerable<CallLine> lines, Func<Element> createMenu)
    {
        foreach (var line in lines)
        {
            ShowLine(line);
            yield return Pause(CallPace.Of(CallChannel.Phone).AfterContact);
        }
        Offer(createMenu());
    }

    IEnumerable<Wait> Conversation(CallPlayer call, Button? otherSubject, float firstPause)
    {
        var pace = CallPace.Of(call.Channel);
        if (firstPause > 0) yield return Pause(firstPause);
        while (call.HasLines)
        {
            var line = call.NextLine();
            ShowLine(line);
            if (call.HasLines) yield return Pause(line.SpeakerId == CallLine.Player ? pace.AfterPlayer : pace.AfterContact);
        }

        var options = call.Options;
        if (CallTermsCard.For(game, call.npc, options) is { } terms) chat.ShowAttachment(terms);
        var buttons = options.Select((option, index) => OptionButton(call, option, index)).Append(otherSubject).OfType<Button>();
        Offer(options.Count > 0 || otherSubject != null ? new Column(Gap.Tight).WithChildren(buttons) : null);
        if (options.Count == 0) Ended?.Invoke();
    }

    /// <summary>Waits for some seconds, or until the player asks for the next line.</summary>
    Wait Pause(float seconds)
    {
        skipsPause = false;
        StopMotions(nameof(Pause));
        After(seconds, () => skipsPause = true).Named(nameof(Pause));
        return Wait.Until(() => skipsPause);
    }

    void Offer(Element? input)
    {
        chat.ShowsNextButton = false;
        chat.ExtraInput = input;
        if (input == null) return;
        // It takes the place of the button that the player may still be clicking. What cannot be seen cannot be pressed.
        input.Opacity = 0;
        input.After(SecondsUntilInput, () => input.FadeTo(1, FadeSeconds));
    }

    void ShowLine(CallLine line)
    {
        if (line.SpeakerId == CallLine.Narrator)
        {
            chat.ShowNarration(line.Text);
            return;
        }
        game.Sound.Play(Sfx.Pop, volume: .7);
        if (line.SpeakerId == CallLine.Player) chat.ShowPlayerLine(line.Text);
        else chat.ShowOtherLine(ContactAppearance.Of(line.SpeakerId), Life.GetContactNameById(line.SpeakerId), line.Text);
    }

    Button OptionButton(CallPlayer call, CallOption option, int index)
    {
        var price = option.Loan == LoanOutcome.Repaid ? Life.FriendLoans.RepaymentTo(call.npc) : option.Purchase?.costMoney;
        var caption = game.Text(option.TextId);
        if (option.Loan == LoanOutcome.RepaymentRefused)
            caption = string.Format(game.Text(Txt.CostsCredit), caption, FriendLoanRules.CreditLossForRefusing);
        // No investment is suggested that takes more than half of the cash.
        var isSuggested = option.Purchase?.costMoney <= game.PlayerData.money / 2 || option.Loan is LoanOutcome.Granted or LoanOutcome.Repaid;
        return new Button(caption)
        {
            Name = $"call.option{index}",
            Kind = isSuggested ? ButtonKind.Main : ButtonKind.Secondary,
            Icon = option.Closeness > 0 ? "heart" : null,
            Price = price is { } cost ? $"−{cost:#,0}" : null,
            IsDefaultFocus = true,
            IsCostly = call.Options.Count > 1,
            RefusalText = game.Text(call.RefusalOfOption(index)),
            Pressed = () => Choose(call, index),
        };
    }

    void Choose(CallPlayer call, int index)
    {
        if (index >= call.Options.Count) return;
        var answer = game.Text(call.Options[index].TextId);
        if (call.Choose(index) is not { } outcome) return;
        ShowLine(new CallLine(CallLine.Player, answer));
        ShowOutcome(call.npc, outcome);
        Chosen?.Invoke(outcome);
        Start(Conversation(call, otherSubject: null, CallPace.Of(call.Channel).AfterOption));
    }

    void ShowOutcome(Npc npc, CallOutcome outcome)
    {
        if (outcome.Bought != null) ShowNote("plant", Theme.Good, game.Text(SharedTxt.Invested), Sfx.Buy);
        if (outcome.Closeness > 0)
        {
            var gain = string.Format(game.Text(outcome.NewHeart ? Txt.NewHeart : Txt.ClosenessGain), outcome.Closeness);
            ShowNote("heart", Theme.Bad, gain, outcome.NewHeart ? Sfx.Star3 : Sfx.Star1);
        }
        switch (outcome.Loan)
        {
            case LoanOutcome.Granted:
                var principal = Life.FriendLoans.TermsOf(npc).Principal;
                ShowNote("coin", Theme.Good, string.Format(game.Text(Txt.LoanReceived), $"{principal:#,0}"), Sfx.Cash);
                break;
            case LoanOutcome.Repaid:
                ShowNote("check", Theme.Good, game.Text(PhoneTxt.LoanRepaid), Sfx.Cash);
                break;
            case LoanOutcome.RepaymentRefused:
                ShowNote("fall", Theme.Bad, game.Text(Txt.CreditLost), Sfx.Wrong);
                break;
        }
    }

    void ShowNote(string icon, SKColor color, string text, int sound)
    {
        game.Sound.Play(sound);
        chat.ShowAttachment(new Row(Gap.Inner)
        {
            new IconTile(icon, 40, color, round: true),
            new Label(text, TextStyle.Note.Strong).Grow(),
        }.WithSurface(Surfaces.Warm, Gap.Inner));
    }

    static class Txt
    {
        public const int CreditLost = 15160;
        public const int ClosenessGain = 15159;
        public const int NewHeart = 740509;
        public const int CostsCredit = 740510;
        public const int LoanReceived = 740511;
    }
}
