using LanternStreet.Engine.Figures;

namespace LanternStreet.Engine.Interface;

/// <summary>
/// The base class of conversations that cover the stage and type their lines into a box at the bottom. A click anywhere
/// completes the line; the next click asks for the next line.
/// </summary>
public abstract class FullScreenTalk : Node, IConversation
{
    public Action? NextRequested
    {
        get;
        set
        {
            field = value;
            Box.ShowNextArrow(value != null);
        }
    }

    public Element? ExtraInput
    {
        get => Box.ExtraInput;
        set => Box.ExtraInput = value;
    }

    /// <summary>Controls to choose from, above the box like <see cref="ShowAnswers"/>, so that nobody who reads on hits one.</summary>
    public Element? Choices
    {
        get => Box.Choices;
        set => Box.Choices = value;
    }

    /// <summary>Whether the box with the line is visible.</summary>
    public virtual bool ShowsLine
    {
        get => Box.Visible;
        set => Box.Visible = value;
    }

    private protected DialogueBox Box { get; } = new();

    /// <summary>Whether a press completes the line or asks for the next one. Otherwise, there is something to choose.</summary>
    bool CanAdvance => Box.IsTyping || (!Box.HasAnswers && NextRequested != null);

    /// <summary>The arrow: Tab leads back to reading on from a button beside the talk.</summary>
    protected internal override Node? KeyboardField => CanAdvance ? Box.Arrow : null;

    private protected FullScreenTalk()
    {
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        AllowsRapidPresses = true;
    }

    public abstract void ShowOtherLine(Person person, string name, string text);
    public abstract void ShowPlayerLine(string text);
    public abstract void ShowNarration(string text);

    public void ShowAnswers(IReadOnlyList<string> answers, Action<int> onAnswer) => Box.ShowAnswers(answers, answer =>
    {
        // The keys go on with the talk. Without this, the nearest button would take them.
        Stage.MoveFocus(null);
        onAnswer(answer);
    });

    public void ShowPrice(int answer, string price) => Box.ShowPrice(answer, price);

    public void ShowRefusal(int answer, string reason) => Box.ShowRefusal(answer, reason);

    /// <summary>Shows a line that came before the current one above it, until the next line.</summary>
    public void ShowEarlierLine(string text) => Box.ShowEarlierLine(text);

    /// <summary>Shows the whole line at once.</summary>
    public void FinishLine() => Box.FinishTyping();

    protected override void OnEnterStage() => Stage.KeyListener = this;

    protected override void OnClick() => AdvanceDialogue();

    protected internal override bool OnKey(KeyPress key)
    {
        if (key.Key is not (Key.Enter or Key.Space) || key.Repeated || Stage.Focus != null || !CanAdvance) return false;
        AdvanceDialogue();
        return true;
    }

    void AdvanceDialogue()
    {
        if (Box.IsTyping) Box.FinishTyping();
        else if (!Box.HasAnswers) NextRequested?.Invoke();
    }
}
