using LanternStreet.Engine.Figures;

namespace LanternStreet.Engine.Interface;

/// <summary>
/// A conversation that fills the stage, with the box in which the words write themselves at its foot. A touch anywhere
/// finishes the sentence, the next one goes on.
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

    public abstract void Hear(Person who, string name, string words);
    public abstract void Say(string words);
    public abstract void Tell(string words);

    public void Ask(IReadOnlyList<string> answers, Action<int> chosen) => Box.Ask(answers, chosen);

    protected override void OnClick() => GoOn();

    protected internal override bool OnKey(KeyPress key)
    {
        if (key.Key is not (Key.Enter or Key.Space) || key.Repeated || Stage.Focus != null) return false;
        // With answers on the table the keyboard chooses among them.
        if (Box.Asks && !Box.IsWriting) return false;
        GoOn();
        return true;
    }

    void GoOn()
    {
        if (Box.IsWriting) Box.Finish();
        else if (!Box.Asks) Next?.Invoke();
    }
}
