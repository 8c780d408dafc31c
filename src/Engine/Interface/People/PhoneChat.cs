using LanternStreet.Engine.Figures;

namespace LanternStreet.Engine.Interface;

/// <summary>A conversation on a telephone: it grows line by line, and below it is what the player can do.</summary>
public sealed class PhoneChat : Column, IConversation
{
    const float FaceSize = 44;
    static readonly SKColor Own = Colors.Rgb(0xff8c69);

    readonly Column lines = new(Gap.Inner) { Padding = new Padding(0, Gap.Tight, 0, Gap.Block) };
    readonly Column extra = new();
    readonly Answers answers = new(mostBeside: 1, Gap.Tight);
    readonly Person player;
    readonly Button next;

    public Action? Next { get; set; }

    public Element? Extra
    {
        get;
        set
        {
            extra.Clear();
            extra.Add(field = value);
            extra.Visible = value != null;
        }
    }

    /// <param name="player">Whose phone it is.</param>
    /// <param name="next">What stands on the button that goes on.</param>
    public PhoneChat(Person player, string next) : base(Gap.Inner)
    {
        this.player = player;
        Grow = 1;
        extra.Visible = false;
        this.next = new Button(next) { Kind = ButtonKind.Quiet, Pressed = () => Next?.Invoke() };
        Add(new ScrollArea(lines) { FollowsEnd = true });
        Add(extra);
        Add(answers);
        Add(this.next);
    }

    public void Hear(Person who, string name, string words) =>
        Append(new Row(Gap.Tight) { Align = Place.End }
            .Holding(new Portrait(who, FaceSize), Line(words, SKColors.White, Role.Text)), Place.Start);

    public void Say(string words) =>
        Append(new Row(Gap.Tight) { Align = Place.End }
            .Holding(Line(words, Own, SKColors.White), new Portrait(player, FaceSize)), Place.End);

    public void Tell(string words) => Append(new Label(words, TextStyle.Note, Role.Soft).Centered(), Place.Middle);

    /// <summary>Shows something else in the conversation: a picture, an invitation with its buttons.</summary>
    public void Show(Element thing) => Append(thing, Place.Fill);

    public void Ask(IReadOnlyList<string> answers, Action<int> chosen)
    {
        next.Visible = false;
        this.answers.Offer(answers, index =>
        {
            next.Visible = true;
            chosen(index);
        });
    }

    /// <summary>Begins anew with an empty screen.</summary>
    public void Forget() => lines.Clear();

    void Append(Element line, Place side)
    {
        lines.Add(line.At(side));
        if (!OnStage) return;
        line.Pivot = new SKPoint(side == Place.End ? 1 : 0, 1);
        line.Scale = .6f;
        line.ScaleTo(1, .22f, Ease.OutBack);
    }

    static Column Line(string words, SKColor color, SKColor ink) =>
        new Column { new Label(words, TextStyle.Note, ink) }.On((canvas, on) =>
        {
            canvas.Shadow(0, 0, on.Width, on.Height, Gap.Block, 3, .1f, 1);
            canvas.Box(0, 0, on.Width, on.Height, color, Gap.Block);
        }, (14, 10));
}
