using LanternStreet.Engine.Figures;

namespace LanternStreet.Engine.Interface;

/// <summary>
/// The base class of conversations that cover the stage and type their lines into a box at the bottom. A click anywhere
/// completes the line; the next click asks for the next line.
/// </summary>
public abstract class StageTalk : Node, IConversation
{
    public Action? Next { get; set; }

    public Element? Extra
    {
        get => Box.Extra;
        set => Box.Extra = value;
    }

    private protected TalkBox Box { get; } = new();

    private protected StageTalk()
    {
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
    }

    public abstract void Hear(Person person, string name, string text);
    public abstract void Say(string text);
    public abstract void Tell(string text);

    public void Ask(IReadOnlyList<string> answers, Action<int> onAnswer) => Box.Ask(answers, onAnswer);

    protected override void OnClick() => AdvanceDialogue();

    protected internal override bool OnKey(KeyPress key)
    {
        if (key.Key is not (Key.Enter or Key.Space) || key.Repeated || Stage.Focus != null) return false;
        // While answers are shown, Enter and Space belong to the answer buttons.
        if (Box.Asks && !Box.IsWriting) return false;
        AdvanceDialogue();
        return true;
    }

    void AdvanceDialogue()
    {
        if (Box.IsWriting) Box.Finish();
        else if (!Box.Asks) Next?.Invoke();
    }
}
