using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Social;

/// <summary>
/// The dialogue in which a contact introduces themselves: a speech bubble and the player's answers. It is not modal.
/// </summary>
sealed class HelloPanel : Column
{
    public const float MaxPanelWidth = 560;

    const float LastLineSeconds = 4.5f;

    readonly GameStage game;
    readonly PersonView host;
    readonly HelloDia firstLine;
    HelloDia currentLine;
    SpeechBubble? bubble;

    /// <summary>Called after the last line, with the change in closeness from it.</summary>
    public required Action<CloseChange?> Ended { get; init; }

    public HelloPanel(GameStage game, PersonView host, HelloDia firstLine) : base(Gap.Tight)
    {
        this.game = game;
        this.host = host;
        this.firstLine = firstLine;
        currentLine = firstLine;
        MaxWidth = MaxPanelWidth;
        AlignChildren = Alignment.Center;
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        diaLogic(firstLine);
    }

    /// <summary>
    /// Other words of the host, for example about a purchase, interrupt the dialogue. It goes on when they have been said, so that the
    /// player does not lose the introduction.
    /// </summary>
    protected override void Update(float seconds)
    {
        if (Children.Count == 0 || bubble is not { OnStage: false }) return;
        Visible = !host.Children.OfType<SpeechBubble>().Any();
        if (Visible) Speak(currentLine);
    }

    /// <summary>Applies a line of the dialogue and shows it with its answers. A line without answers is the last.</summary>
    void diaLogic(HelloDia line)
    {
        var buysGymCard = BuysGymCard(line);
        // If the player cannot pay for the answer, the question stays open.
        if (!game.DataManager.Greetings.Hear(line, out var change)) return;
        if (buysGymCard) game.Sound.Play(Sfx.Buy);
        currentLine = line;
        Clear();
        Speak(line);
        // The first button is where the player has been clicking through the dialogue, so an answer that costs money comes last.
        foreach (var (textId, nextLine) in AnswersTo(line).OrderBy(answer => BuysGymCard(answer.NextLine)))
            Add(AnswerButton(textId, nextLine));
        if (Children.Count > 0) return;
        bubble!.After(LastLineSeconds, bubble.Remove);
        Remove();
        Ended(change);
    }

    IEnumerable<(int TextId, HelloDia NextLine)> AnswersTo(HelloDia line)
    {
        foreach (var (textId, nextId) in line.options.Zip(line.nextID))
        {
            if (nextId == 0 || game.GameData.AllHelloDias.Find(nextId) is not { } nextLine) continue;
            yield return (textId == 0 ? Txt.Continue : textId, nextLine);
        }
    }

    bool BuysGymCard(HelloDia line) => line.gymCard > 0 && !game.PlayerData.hasGymCard;

    Button AnswerButton(int textId, HelloDia nextLine)
    {
        var button = new Button(game.Text(textId)) { Kind = Children.Count == 0 ? ButtonKind.Main : ButtonKind.Secondary };
        var buysGymCard = BuysGymCard(nextLine);
        if (buysGymCard)
        {
            button.Price = $"{GymRules.CardPrice}";
            button.RefusalText = game.Text(game.DataManager.Gym.RefusalOfCard(), GymRules.CardPrice);
        }
        button.Pressed = buysGymCard ? () => ConfirmGymCard(textId, nextLine) : () => diaLogic(nextLine);
        return button;
    }

    /// <summary>Asks before the gym card is bought, because it costs money every week.</summary>
    void ConfirmGymCard(int answerTextId, HelloDia nextLine)
    {
        var terms = $"{string.Format(game.Text(Txt.GymCardTerms), GymRules.CardPrice)}\n{OverspendingWarning.Of(game, GymRules.CardPrice)}".TrimEnd();
        var declineButton = new Button(game.Text(SharedTxt.NotNow));
        var buyButton = new Button(game.Text(answerTextId))
        {
            Kind = ButtonKind.Secondary,
            Price = $"{GymRules.CardPrice}",
            Pressed = () => diaLogic(nextLine),
        };
        new ConfirmDialog("ticket", Theme.Gold, game.Text(Txt.GetGymCard), terms, buyButton, declineButton).Open(game);
    }

    void Speak(HelloDia line)
    {
        var style = GreetingStyle.Of(line.npcId);
        // A line in brackets describes an action and is not speech.
        var isAction = line.dia_chs.StartsWith('（');
        var words = game.DataManager.Greetings.WordsOf(line);
        var label = new Label(words, TextStyle.Lead, isAction ? Theme.Soft : Theme.Text).Centered();
        bubble?.Remove();
        bubble = new SpeechBubble(label).ShowAbove(host);
        label.Typewrite(lettersASecond: style.LettersPerSecond);
        host.Play(line == firstLine ? style.FirstAnimation : style.LaterAnimation, 1);
    }

    static class Txt
    {
        public const int Continue = 14031;
        public const int GetGymCard = 740004;
        public const int GymCardTerms = 740005;
    }
}
