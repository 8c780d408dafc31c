using LanternStreet.Engine.Figures;

namespace LanternStreet.Engine.Interface;

/// <summary>
/// A conversation with two large figures in front of the scene: the other person at the left, the player at the right.
/// </summary>
public sealed class FaceToFaceTalk : FullScreenTalk
{
    const float FigureScale = 2.1f;
    const float GroundY = 1260;
    const float LeftX = 520;
    const float RightX = 1400;
    const float ListenerScale = .95f;
    const float ClipHeight = 960;

    readonly Node people = new() { Width = Stage.Width, Height = ClipHeight, ClipsChildren = true };
    readonly PersonView player;
    readonly string playerName;
    PersonView? other;
    Person? otherPerson;

    public FaceToFaceTalk(Person player, string playerName)
    {
        this.playerName = playerName;
        this.player = new PersonView(player, FigureScale).StandAt(RightX, GroundY);
        this.player.Figure.Turn = -.45f;
        people.Add(this.player);
        Add(people);
        Add(Box);
    }

    public override void ShowOtherLine(Person person, string name, string text)
    {
        if (otherPerson != person) ReplaceOther(person);
        SetSpeaker(other, player);
        Box.ShowLine(text, name, atRight: false);
    }

    public override void ShowPlayerLine(string text)
    {
        SetSpeaker(player, other);
        Box.ShowLine(text, playerName, atRight: true);
    }

    public override void ShowNarration(string text)
    {
        SetSpeaker(null, player, other);
        Box.ShowLine(text);
    }

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Theme.Shadow.Fade(.3f));

    void ReplaceOther(Person person)
    {
        other?.Remove();
        otherPerson = person;
        other = new PersonView(person, FigureScale).StandAt(LeftX, GroundY);
        other.Figure.Turn = .45f;
        people.Add(other);
        var x = other.X;
        other.X = x - 80;
        other.Opacity = 0;
        other.MoveTo(x, other.Y, .3f, Ease.OutCubic);
        other.FadeTo(1, .2f);
    }

    /// <summary>
    /// Plays the speaking animation for the speaker, and makes the listeners stand still and slightly smaller.
    /// </summary>
    static void SetSpeaker(PersonView? speaker, params ReadOnlySpan<PersonView?> listeners)
    {
        if (speaker != null) SetPose(speaker, "speak", 1);
        foreach (var listener in listeners)
            if (listener != null) SetPose(listener, "stand", ListenerScale);

        static void SetPose(PersonView person, string animation, float scale)
        {
            if (person.Figure.CurrentAnimation != animation) person.Play(animation);
            person.StopMotions(nameof(SetPose));
            if (person.OnStage) person.ScaleTo(scale, .2f).Named(nameof(SetPose));
            else person.Scale = scale;
        }
    }
}
