using LanternStreet.Engine.Figures;

namespace LanternStreet.Engine.Interface;

/// <summary>
/// Two people in front of whatever is on the stage: the other side at the left, the player at the right, and between them the box
/// in which their words write themselves. A touch anywhere finishes the sentence, the next one goes on.
/// </summary>
public sealed class FaceToFace : StageTalk
{
    const float Size = 2.1f;
    const float Ground = 1260;
    const float LeftX = 520;
    const float RightX = 1400;
    const float Silent = .95f;
    const float BehindBox = 960;

    readonly Node people = new() { Width = Stage.Width, Height = BehindBox, Clips = true };
    readonly PersonView player;
    readonly string playerName;
    PersonView? other;
    Person? otherWho;

    public FaceToFace(Person player, string playerName)
    {
        this.playerName = playerName;
        this.player = new PersonView(player, Size).On(RightX, Ground);
        this.player.Figure.Turn = -.45f;
        people.Add(this.player);
        Add(people);
        Add(Box);
    }

    public override void Hear(Person who, string name, string words)
    {
        if (otherWho != who) Meet(who);
        Speak(other, player);
        Box.Say(words, name, atRight: false);
    }

    public override void Say(string words)
    {
        Speak(player, other);
        Box.Say(words, playerName, atRight: true);
    }

    public override void Tell(string words)
    {
        Speak(null, player, other);
        Box.Say(words);
    }

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Role.Shade.Fade(.3f));

    void Meet(Person who)
    {
        other?.Remove();
        otherWho = who;
        other = new PersonView(who, Size).On(LeftX, Ground);
        other.Figure.Turn = .45f;
        people.Add(other);
        var x = other.X;
        other.X = x - 80;
        other.Opacity = 0;
        other.MoveTo(x, other.Y, .3f, Ease.OutCubic);
        other.FadeTo(1, .2f);
    }

    /// <summary>Whoever speaks moves and stands a little nearer.</summary>
    static void Speak(PersonView? speaker, params ReadOnlySpan<PersonView?> listeners)
    {
        if (speaker != null) Step(speaker, "speak", 1);
        foreach (var listener in listeners)
            if (listener != null) Step(listener, "stand", Silent);

        static void Step(PersonView person, string animation, float scale)
        {
            if (person.Figure.Playing != animation) person.Play(animation);
            person.StopMotions(nameof(Step));
            if (person.OnStage) person.ScaleTo(scale, .2f).Named(nameof(Step));
            else person.Scale = scale;
        }
    }
}
