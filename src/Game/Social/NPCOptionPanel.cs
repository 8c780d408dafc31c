namespace LanternStreet.Game.Social;

/// <summary>A contact's question: a speech bubble above the contact and the player's answers. It is not modal.</summary>
sealed class NPCOptionPanel : Column
{
    public const float MaxPanelWidth = 620;

    readonly PersonView host;
    readonly string question;
    readonly Button lastAnswer;
    SpeechBubble? bubble;

    /// <param name="details">What the player should know before answering, or null.</param>
    /// <param name="answers">The buttons. Each of them also closes the panel. The last one declines.</param>
    public NPCOptionPanel(PersonView host, string question, Element? details, params Button[] answers) : base(Gap.Inner)
    {
        this.host = host;
        this.question = question;
        lastAnswer = answers[^1];
        FixedWidth = MaxPanelWidth;
        this.WithSurface(Surfaces.CardOf(Theme.Paper), Gap.Block);
        foreach (var answer in answers)
        {
            answer.Pressed = Hide + answer.Pressed;
            answer.IsCostly = answers.Length > 1;
        }
        Add(details);
        Add(new Grid(answers.Length, Gap.Inner).WithChildren(answers));
    }

    /// <summary>Gives the last answer, as a click on it does.</summary>
    public void Decline() => lastAnswer.Pressed!();

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        host.Play("speak", 1);
        Ask();
        Pop();
    }

    // Another speech bubble, such as the contact's word on a purchase, replaces the question for a while.
    protected override void Update(float seconds)
    {
        if (!host.Children.OfType<SpeechBubble>().Any()) Ask();
    }

    void Ask()
    {
        host.Say(question, float.PositiveInfinity);
        bubble = host.Children.OfType<SpeechBubble>().Single();
    }

    void Hide()
    {
        bubble?.Remove();
        Remove();
    }
}
