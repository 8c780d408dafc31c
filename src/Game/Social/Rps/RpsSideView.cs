namespace LanternStreet.Game.Social.Rps;

/// <summary>One player of a match: the figure, the name with the rounds won above it, and the hand beside it.</summary>
sealed class RpsSideView : Node
{
    const float PersonScale = 1.24f;
    const float PersonOffset = 560;
    const float GroundY = 1050;
    const float HandSize = 320;
    const float HandOffset = 195;
    const float HandY = 530;
    const float ScoreY = 290;
    const float StarSize = 44;
    const float ShakeDegrees = 22;
    const float SpeechSeconds = 2.5f;

    readonly PersonView figure;
    readonly RpsHandView hand;
    readonly Node handHolder;
    readonly Row stars = new(Gap.Tiny) { Justify = Alignment.Center };
    readonly Row plate;
    readonly int side;

    /// <param name="side">-1 for the left half of the screen, 1 for the right.</param>
    public RpsSideView(Person person, string name, int side)
    {
        this.side = side;
        Width = Stage.Width;
        Height = Stage.Height;
        var personX = Width / 2 + side * PersonOffset;
        figure = AddChild(new PersonView(person, PersonScale).StandAt(personX, GroundY));
        figure.Figure.Turn = -side * .5f;
        hand = new RpsHandView(person, HandSize, pointsLeft: side > 0);
        handHolder = AddChild(new Node { X = Width / 2 + side * HandOffset, Y = HandY });
        handHolder.Add(hand);
        plate = new Row(Gap.Inner) { new Label(name, TextStyle.Lead, SKColors.White), stars };
        AddChild(new Node { X = personX, Y = ScoreY }).Add(plate.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Tight)));
        ShowScore(0);
    }

    /// <summary>Shows a speech bubble in the place of the name and the score.</summary>
    public void Say(string text)
    {
        plate.Visible = false;
        figure.Say(text, SpeechSeconds);
        After(SpeechSeconds, () => plate.Visible = true);
    }

    /// <summary>Shows a fist and waits.</summary>
    public void GetReady()
    {
        hand.Hand = RpsHand.Rock;
        hand.RimColor = SKColors.White;
        figure.Play("think");
    }

    /// <summary>Raises the fist and brings it down again.</summary>
    public void ShakeFist(float seconds)
    {
        figure.Play("hips");
        handHolder.Animate(seconds, progress =>
        {
            var lift = MathF.Sin(progress * MathF.PI);
            handHolder.Rotation = side * ShakeDegrees * lift;
            handHolder.Y = HandY - Gap.Huge * lift;
        });
    }

    /// <summary>Opens the hand and lets the person react.</summary>
    public void Reveal(RpsHand shown, string animation, bool hasWon)
    {
        hand.Hand = shown;
        hand.RimColor = hasWon ? Theme.Gold : SKColors.White;
        hand.Pop(hasWon ? .25f : .08f);
        figure.Play(animation);
        if (hasWon) hand.Burst(ParticleStyle.Stars);
    }

    public void ShowScore(int score)
    {
        stars.Clear();
        for (var i = 0; i < RpsMatch.RoundsToWin; i++) stars.Add(new Icon("star", StarSize, i < score ? Theme.Gold : Theme.Soft));
    }
}
