using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Shopping.Stall;

/// <summary>Moves one customer through the night market, from left to right.</summary>
sealed class StallCustomer(PersonView view)
{
    const float ApproachDistance = 560;
    const float ApproachSeconds = 1.5f;
    const float WalkSpeed = 380;
    const float RunSpeed = 800;
    const float ExitX = Stage.Width + 200;
    const float TurnToCart = .5f;
    const float ReactionSeconds = 1.5f;

    /// <summary>The speed, in units a second, that matches the walking animation at its normal rate.</summary>
    const float StrideSpeed = 220;

    const float ParcelSize = 110;

    /// <summary>The top left corner of a carried good, from the customer's feet.</summary>
    static readonly SKPoint ParcelOffset = new(-15, -235);

    float FeetX => view.Pivot.X * view.Width;

    public void StandAt(float x)
    {
        view.X = x - FeetX;
        view.Figure.Turn = TurnToCart;
    }

    public void WalkUpTo(float x, Action? arrived)
    {
        StandAt(x - ApproachDistance);
        view.Opacity = 0;
        view.FadeTo(1, .3f);
        Walk(x, ApproachDistance / ApproachSeconds).Then(() =>
        {
            StandAt(x);
            view.Play("stand");
            arrived?.Invoke();
        });
    }

    public void React(string gesture, string? line)
    {
        view.Play(gesture, 1);
        if (line != null) view.Say(line);
    }

    /// <summary>Lets a good fly from a point on the stage into the customer's arms.</summary>
    public void Take(string picturePath, SKPoint from)
    {
        var start = view.FromStage(from);
        var parcel = view.AddChild(new Node { X = start.X, Y = start.Y, Width = ParcelSize, Height = ParcelSize });
        parcel.Add(new ItemPicture(picturePath, ParcelSize));
        parcel.MoveTo(FeetX + ParcelOffset.X, view.Pivot.Y * view.Height + ParcelOffset.Y, .6f, Ease.OutCubic);
    }

    public void Leave(string gesture, string? line)
    {
        React(gesture, line);
        view.After(ReactionSeconds, () => Walk(ExitX, WalkSpeed).Then(view.Remove));
    }

    public void RunAway()
    {
        view.StopSpeaking();
        view.Play("surprised", 1);
        view.After(ReactionSeconds / 2, () => Walk(ExitX, RunSpeed).Then(view.Remove));
    }

    Tween Walk(float x, float speed)
    {
        view.Figure.Turn = 0;
        view.Figure.Play("walk", speed: speed / StrideSpeed);
        return view.MoveTo(x - FeetX, view.Y, (x - FeetX - view.X) / speed, Ease.Linear);
    }
}
