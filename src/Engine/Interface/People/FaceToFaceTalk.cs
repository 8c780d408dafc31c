using LanternStreet.Engine.Figures;

namespace LanternStreet.Engine.Interface;

/// <summary>
/// A conversation with two large figures in front of the scene: the other person at the left, the player at the right.
/// </summary>
public sealed class FaceToFaceTalk : FullScreenTalk
{
    const float FigureScale = 2.1f;
    const float GroundY = 1260;
    const float MinFaceY = 340;
    const float MaxFaceY = 540;
    const float LeftX = 520;
    const float RightX = 1400;
    const float ListenerScale = .95f;

    /// <summary>Where the figures end behind the dialogue box, so that no legs show below it.</summary>
    const float EndBehindBox = 960;

    readonly Node people = new() { Width = Stage.Width, Height = EndBehindBox, ClipsChildren = true };
    readonly PersonView player;
    readonly string playerName;
    PersonView? other;
    Person? otherPerson;

    /// <summary>What lies over the scene behind the figures, to make them stand out.</summary>
    public SKColor Veil { get; set => SetAndRedraw(ref field, value); } = Theme.Shadow.Fade(.3f);

    /// <summary>A layer for pictures: in front of the veiled scene, but behind the figures and what they hold.</summary>
    public Node Background { get; } = new() { Width = Stage.Width, Height = Stage.Height };

    /// <summary>Whether the figures are shown and the scene behind them is veiled.</summary>
    public bool ShowsPeople
    {
        get => people.Visible;
        set
        {
            if (value != people.Visible) Redraw();
            people.Visible = value;
        }
    }

    public override bool ShowsLine
    {
        get => base.ShowsLine;
        set
        {
            base.ShowsLine = people.ClipsChildren = value;
            // Somebody who keeps still need not be painted again under what moves in front.
            people.BitmapCacheMargin = value ? null : Stage.Height - EndBehindBox;
            foreach (var person in people.Children.OfType<PersonView>())
            {
                if (value) person.TimeScale = 1;
                else ComeToRest(person);
            }
        }
    }

    public FaceToFaceTalk(Person player, string playerName)
    {
        this.playerName = playerName;
        this.player = new PersonView(player, FigureScale).StandAt(RightX, GroundY);
        this.player.Figure.Turn = -.45f;
        people.Add(this.player);
        Add(Background);
        Add(people);
        Add(Box);
    }

    public override void ShowOtherLine(Person person, string name, string text)
    {
        ShowOther(person);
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

    /// <summary>Brings a person on at the left, without a line.</summary>
    public void ShowOther(Person person)
    {
        if (otherPerson != person) ReplaceOther(person);
    }

    /// <summary>Replaces the animations of the current line. An empty name keeps that person's.</summary>
    public void Act(string otherAnimation, string playerAnimation)
    {
        if (otherAnimation != "") other?.Play(otherAnimation);
        if (playerAnimation != "") player.Play(playerAnimation);
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (ShowsPeople) canvas.Box(0, 0, Width, Height, Veil);
    }

    void ReplaceOther(Person person)
    {
        other?.Remove();
        otherPerson = person;
        other = new PersonView(person, FigureScale);

        // A child is lifted, so that the face stays above the dialogue box, and somebody tall is lowered, so that a hat is not cut.
        var face = other.Figure.FaceCenter.Y * FigureScale;
        other.StandAt(LeftX, Math.Clamp(GroundY, MinFaceY - face, MaxFaceY - face));
        other.Figure.Turn = .45f;
        people.Add(other);
        var x = other.X;
        other.X = x - 80;
        other.Opacity = 0;
        other.MoveTo(x, other.Y, .3f, Ease.OutCubic);
        other.FadeTo(1, .2f);
    }

    /// <summary>Lets a person end the movement and then keep still until there is a line again.</summary>
    void ComeToRest(PersonView person)
    {
        var animation = person.Figure.CurrentAnimation;
        person.Play(animation, times: 1, whenDone: () =>
        {
            if (ShowsLine) return;
            person.Figure.Freeze(animation);
            person.TimeScale = 0;
        });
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
