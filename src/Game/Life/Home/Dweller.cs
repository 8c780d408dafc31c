using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Home;

/// <summary>The player at home: walks to what is clicked, and does there what one does.</summary>
sealed class Dweller : Node
{
    const float Size = .84f;
    const float Pace = 520;
    const float Stride = 1.5f;
    const float LongestWalk = 1.8f;
    const float Sideways = .45f;

    /// <summary>Where somebody lies in a bed, as a share of its size; and how wide the bed is that fits them.</summary>
    static readonly SKPoint Pillow = new(.585f, .55f);
    const float BedWidth = 715;
    const float Stuffed = 1.16f;

    readonly PersonView me;
    Node? blanket;
    SKPoint feet;

    public Dweller(PlayerData life, Interior home, SKPoint start)
    {
        me = AddChild(new PersonView(PlayerAppearance.Of(life), Size));
        me.Figure.Light = color => Art.ApplyLight(color, home.Light, room: true);
        Stand(start);
    }

    /// <summary>Goes somewhere, and does something there. Whoever is sent elsewhere on the way has changed their mind.</summary>
    public void GoTo(SKPoint goal, Action? arrived = null)
    {
        StopMotions(nameof(GoTo));
        Run(Walk(goal)).Named(nameof(GoTo)).Then(() => arrived?.Invoke());
    }

    /// <summary>Does something on the spot, looking to a side: -1 left, 1 right.</summary>
    public void Do(string animation, float side = 0, int times = 0)
    {
        me.Figure.Turn = side * Sideways;
        me.Play(animation, times);
    }

    /// <summary>Sits down on something that stands on that point.</summary>
    public void Sit(SKPoint seat, string animation, float side)
    {
        Stand(seat);
        Do(animation, side);
    }

    /// <summary>Lies down under a blanket, with the head on the pillow.</summary>
    /// <param name="bed">The place of the bed in the room.</param>
    /// <param name="cover">The blanket, which lies where the bed is.</param>
    public void LieDown(SKRect bed, Node cover)
    {
        var size = bed.Width / BedWidth;
        Stand(new SKPoint(bed.Left + Pillow.X * bed.Width, bed.Top + Pillow.Y * bed.Height));
        // The sleeping figure has its head at the left, the pillow lies at the right.
        me.ScaleX = -size;
        me.ScaleY = size;
        Do("sleep");
        blanket = AddChild(cover);
        blanket.Pivot = new SKPoint(.5f, 1);
        blanket.ScaleY = Stuffed;
        blanket.Pulse(.025f, 4);
    }

    /// <summary>Stands up and steps before what it sat or lay on.</summary>
    public void GetUp()
    {
        me.Scale = 1;
        blanket?.Remove();
        GoTo(Floor.Before(SKRect.Create(feet.X, feet.Y, 0, 0)));
    }

    public void Say(string words, float seconds = 3) => me.Say(words, seconds);

    /// <summary>The room has another light now.</summary>
    public void SeeTheLight() => me.Figure.Light = me.Figure.Light;

    IEnumerable<Wait> Walk(SKPoint goal)
    {
        var start = feet;
        var way = SKPoint.Distance(start, goal);
        if (way > 1)
        {
            me.Figure.Turn = goal.X < start.X ? -Sideways : Sideways;
            me.Figure.Play("walk", speed: Stride);
            yield return Animate(Math.Min(way / Pace, LongestWalk),
                at => Stand(new SKPoint(float.Lerp(start.X, goal.X, at), float.Lerp(start.Y, goal.Y, at))), Ease.Linear)
                .Named(nameof(GoTo));
        }
        Do("stand", side: goal.X > Stage.Width / 2 ? -.5f : .5f);
    }

    void Stand(SKPoint on)
    {
        feet = on;
        me.StandAt(on.X, on.Y);
    }
}
