namespace LanternStreet.Game.Social;

/// <summary>
/// Somebody introduces themselves, across their counter and in their own manner. One answer, and both have met; until then
/// everything else in the room goes on as usual.
/// </summary>
sealed class HelloPanel : Column
{
    public const float Widest = 460;

    const int GoOn = 14031;
    const float TimeToRead = 4.5f;

    readonly GameStage game;
    readonly PersonView host;
    readonly HelloDia first;
    SpeechBubble? bubble;

    /// <summary>Called with what the last words have brought, or with nothing when somebody has changed the subject.</summary>
    public required Action<CloseChange?> Ended { get; init; }

    public HelloPanel(GameStage game, PersonView host, HelloDia first) : base(Gap.Tight)
    {
        this.game = game;
        this.host = host;
        this.first = first;
        MaxWidth = Widest;
        AlignChildren = Alignment.Center;
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        diaLogic(first);
    }

    protected override void Update(float seconds)
    {
        if (Children.Count == 0 || bubble is not { OnStage: false }) return;
        Remove();
        Ended(null);
    }

    void diaLogic(HelloDia words)
    {
        // What cannot be paid leaves the question open.
        if (!game.DataManager.Greetings.Hear(words, out var change)) return;
        Clear();
        Speak(words);
        foreach (var (text, next) in words.options.Zip(words.nextID))
        {
            if (next == 0 || game.GameData.AllHelloDias.Find(next) is not { } answered) continue;
            Add(new Button(game.Text(text == 0 ? GoOn : text))
            {
                Kind = Children.Count == 0 ? ButtonKind.Main : ButtonKind.Secondary,
                Pressed = () => diaLogic(answered),
            });
        }
        if (Children.Count > 0) return;
        bubble!.After(TimeToRead, bubble.Remove);
        Remove();
        Ended(change);
    }

    void Speak(HelloDia words)
    {
        var manner = GreetingStyle.Of(words.npcId);
        // What somebody does instead of speaking stands in brackets.
        var acts = words.dia_chs.StartsWith('（');
        var label = new Label(game.GameData.Pick(words.dia_chs, words.dia_cht, words.dia_eng), TextStyle.Lead,
            acts ? Theme.Soft : Theme.Text).Centered();
        bubble?.Remove();
        bubble = new SpeechBubble(label).ShowAbove(host);
        label.Typewrite(lettersASecond: manner.Pace);
        host.Play(words == first ? manner.First : manner.Then, 1);
    }
}
