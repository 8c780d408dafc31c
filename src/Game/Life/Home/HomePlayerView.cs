using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Home;

/// <summary>The player's figure at home. It walks to what is clicked and plays animations there.</summary>
sealed class HomePlayerView : Node
{
    const float FigureScale = .84f;
    const float WalkSpeed = 520;
    const float WalkAnimationSpeed = 1.5f;
    const float MaxWalkSeconds = 1.8f;
    const float SideTurn = .45f;
    const float SittingTurn = .75f;
    const float GetUpSeconds = .3f;
    const float BlanketScaleY = 1.16f;

    /// <summary>The height of every chair's seat above the bottom of its slot, where a person has sunk into it.</summary>
    const float SeatHeight = 114;

    /// <summary>The width of a bed in which the figure sleeps at its normal size.</summary>
    const float BedWidth = 715;

    /// <summary>The position of the sleeping figure, as a share of the bed's size.</summary>
    static readonly SKPoint SleepPosition = new(.585f, .55f);

    readonly HomeRoomView room;
    readonly PersonView person;
    Node? blanket;
    SKPoint feet;

    public bool IsInBed => blanket is { OnStage: true };

    /// <summary>Where the figure is, or where its current walk ends.</summary>
    public float GoalX { get; private set; }

    public HomePlayerView(PlayerData player, HomeRoomView room, SKPoint start)
    {
        this.room = room;
        person = AddChild(new PersonView(PlayerAppearance.Of(player), FigureScale));
        person.Figure.Light = color => Art.ApplyLight(color, room.Light, room: true);
        StandAt(start);
        GoalX = start.X;
    }

    /// <summary>Walks to a point, then calls <paramref name="arrived"/>. A new walk cancels this one and its callback.</summary>
    public void GoTo(SKPoint goal, Action? arrived = null)
    {
        StopMotions(nameof(GoTo));
        GoalX = goal.X;
        Run(Walk(goal)).Named(nameof(GoTo)).Then(() => arrived?.Invoke());
    }

    /// <summary>Plays an animation without moving. The side to face is -1 for left and 1 for right.</summary>
    public void Play(string animation, float side = 0, int times = 0)
    {
        person.Figure.Turn = side * SideTurn;
        person.Play(animation, times);
    }

    /// <summary>Moves the figure at once onto the chair in a slot, and plays a sitting animation there.</summary>
    public void Sit(SKRect chair, string animation)
    {
        StopMotions(nameof(GoTo));
        feet = new SKPoint(chair.MidX, chair.Bottom);
        GoalX = feet.X;
        person.SitOn(chair.MidX, chair.Bottom - SeatHeight);
        person.Figure.Turn = SittingTurn;
        person.Figure.Freeze(animation);
    }

    /// <summary>Sits down with an open book that has a cover of this colour.</summary>
    public void Read(SKRect chair, SKColor coverColor)
    {
        person.Figure.CoverColor = coverColor;
        Sit(chair, "sit-read");
    }

    /// <summary>Lies down under a blanket, with the head on the pillow.</summary>
    /// <param name="bed">The bounds of the bed in the room.</param>
    /// <param name="cover">The picture of the blanket, already positioned over the bed.</param>
    public void LieDown(SKRect bed, Node cover)
    {
        var scale = bed.Width / BedWidth;
        StandAt(new SKPoint(bed.Left + SleepPosition.X * bed.Width, bed.Top + SleepPosition.Y * bed.Height));
        // Mirrored, because the sleeping figure has its head on the left and the pillow is on the right.
        person.ScaleX = -scale;
        person.ScaleY = scale;
        Play("sleep");
        blanket = AddChild(cover);
        blanket.Pivot = new SKPoint(.5f, 1);
        blanket.ScaleY = BlanketScaleY;
        blanket.Pulse(.025f, 4);
    }

    /// <summary>Leaves the chair or the bed and walks to the floor in front of it.</summary>
    public void GetUp()
    {
        person.Scale = 1;
        var floor = room.FreeFloorAt(SKRect.Create(feet.X, feet.Y, 0, 0));
        if (IsInBed)
        {
            // Not a walk, which would lead across the mattress.
            StandAt(floor);
            person.Figure.Freeze("stand");
            person.Opacity = 0;
            person.FadeTo(1, GetUpSeconds);
        }
        blanket?.Remove();
        GoTo(floor);
    }

    /// <summary>Shows a speech bubble. Its time stands still behind a sheet, such as a letter.</summary>
    public void Say(string text) => person.Say(text).PausesWhenDimmed = true;

    /// <summary>Applies the room's current light. Setting the same callback makes the figure call it again.</summary>
    public void RefreshLight() => person.Figure.Light = person.Figure.Light;

    IEnumerable<Wait> Walk(SKPoint goal)
    {
        var start = feet;
        var distance = SKPoint.Distance(start, goal);
        if (distance > 1)
        {
            person.Figure.Turn = goal.X < start.X ? -SideTurn : SideTurn;
            person.Figure.Play("walk", speed: WalkAnimationSpeed);
            var seconds = Math.Min(distance / WalkSpeed, MaxWalkSeconds);
            yield return Animate(seconds, Step, Ease.Linear).Named(nameof(GoTo));
        }
        Play("stand", side: goal.X > Stage.Width / 2 ? -.5f : .5f);

        void Step(float progress) =>
            StandAt(new SKPoint(float.Lerp(start.X, goal.X, progress), float.Lerp(start.Y, goal.Y, progress)));
    }

    void StandAt(SKPoint point)
    {
        feet = point;
        person.StandAt(point.X, point.Y);
    }
}
