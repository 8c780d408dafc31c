using LanternStreet.Engine.Figures;

namespace LanternStreet.Engine.Interface;

/// <summary>A conversation as a phone chat: a scrolling list of messages, with the player's buttons below it.</summary>
public sealed class PhoneChat : Column, IConversation
{
    const float PortraitSize = 52;

    readonly Column messages = new(Gap.Inner) { Padding = (0, Gap.Tight) };
    readonly Column extra = new();
    readonly AnswerButtons answers = new(maxColumns: 1, Gap.Tight);
    readonly Column answerArea = new(Gap.Inner) { Visible = false };
    readonly Person player;
    readonly Button nextButton;

    public Action? NextRequested { get; set; }

    /// <summary>Whether the button that asks for the next line is shown.</summary>
    public bool ShowsNextButton
    {
        get => nextButton.Visible;
        set => nextButton.Visible = value;
    }

    public Element? ExtraInput
    {
        get;
        set
        {
            extra.Clear();
            field = value;
            extra.Add(value);
            extra.Visible = value != null;
        }
    }

    /// <param name="player">The player, whose portrait is shown beside their messages.</param>
    /// <param name="nextText">The text of the button that asks for the next line.</param>
    public PhoneChat(Person player, string nextText) : base(Gap.Inner)
    {
        this.player = player;
        Grow = 1;
        extra.Visible = false;
        nextButton = new Button(nextText)
        {
            Kind = ButtonKind.Secondary,
            AllowsRapidPresses = true,
            Pressed = () => NextRequested?.Invoke(),
        };
        Add(new ScrollArea(messages) { FollowsEnd = true });
        Add(extra);
        Add(answerArea);
        Add(nextButton);

        // The place of the next button stays free under the answers, so that a click too many hits none of them.
        answerArea.Add(answers);
        answerArea.Add(new Space { Grow = 0 }.FixedHeight(nextButton.PreferredSize(float.PositiveInfinity).Height));
    }

    public void ShowOtherLine(Person person, string name, string text)
    {
        var portrait = new Portrait(person, PortraitSize);
        var bubble = MessageBubble(text, SKColors.White, Theme.Text);
        Append(new Row(Gap.Tight) { portrait, bubble }.AlignChildren(Alignment.End), Alignment.Start);
    }

    public void ShowPlayerLine(string text)
    {
        var bubble = MessageBubble(text, Theme.Main, SKColors.White);
        var portrait = new Portrait(player, PortraitSize);
        Append(new Row(Gap.Tight) { bubble, portrait }.AlignChildren(Alignment.End), Alignment.End);
    }

    public void ShowNarration(string text) => Append(new Label(text, TextStyle.Note, Theme.Soft).Centered(), Alignment.Center);

    /// <summary>Adds any element to the chat at full width, such as a picture or an invitation with buttons.</summary>
    public void ShowAttachment(Element content) => Append(content, Alignment.Stretch);

    public void ShowAnswers(IReadOnlyList<string> answers, Action<int> onAnswer)
    {
        nextButton.Visible = false;
        answerArea.Visible = true;
        this.answers.Offer(answers, index =>
        {
            answerArea.Visible = false;
            nextButton.Visible = true;
            onAnswer(index);
        });
    }

    public void ShowPrice(int answer, string price) => answers.ShowPrice(answer, price);

    public void ShowRefusal(int answer, string reason) => answers.ShowRefusal(answer, reason);

    void Append(Element message, Alignment alignment)
    {
        messages.Add(message.AlignSelf(alignment));
        if (!OnStage) return;
        message.Pivot = new SKPoint(alignment == Alignment.End ? 1 : 0, 1);
        message.Scale = .6f;
        message.ScaleTo(1, .22f, Ease.OutBack);
    }

    static Column MessageBubble(string text, SKColor color, SKColor textColor) =>
        new Column { new Label(text, TextStyle.Body, textColor) }.WithSurface((canvas, element) =>
        {
            canvas.Shadow(0, 0, element.Width, element.Height, Gap.Block, 3, .1f, 1);
            canvas.Box(0, 0, element.Width, element.Height, color, Gap.Block);
        }, (14, 10));
}
