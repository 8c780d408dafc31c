using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.City;

/// <summary>The clock tower of the town. It is four minutes slow, and everybody defends it.</summary>
sealed class ClockTowerView : Node
{
    const int Slow = 4;
    const float Running = 1.5f;

    readonly Hands hands;

    public ClockTowerView()
    {
        Add(new LitPicture((light, season) => new Scenery("city/tower", light, season).Standing()));
        hands = AddChild(new Hands(Art.Get("city/tower").Slot("clock")));
    }

    /// <summary>The hands run to a time of the day.</summary>
    public void ShowTime(int hour, int minute)
    {
        var goal = hour * 60 + minute - Slow;
        if (!OnStage)
        {
            hands.Minutes = goal;
            return;
        }
        var from = hands.Minutes;
        // Never backwards, not even at midnight.
        if (goal < from) from -= 24 * 60;
        StopMotions(nameof(ShowTime));
        Animate(Running, at => hands.Minutes = float.Lerp(from, goal, at), Ease.InOutSine).Named(nameof(ShowTime));
    }

    sealed class Hands : Node
    {
        public float Minutes { get; set => SetAndRedraw(ref field, value); }

        public Hands(SKRect face)
        {
            X = face.Left;
            Y = face.Top;
            Width = face.Width;
            Height = face.Height;
        }

        protected override void Draw(SKCanvas canvas)
        {
            Hand(canvas, Minutes / 2, .5f, 5);
            Hand(canvas, Minutes * 6, .8f, 3.5f);
            canvas.Dot(Width / 2, Height / 2, 4, Theme.Text);
        }

        void Hand(SKCanvas canvas, float degrees, float length, float thickness)
        {
            canvas.Save();
            canvas.RotateDegrees(degrees, Width / 2, Height / 2);
            canvas.Line(Width / 2, Height / 2, Width / 2, Height / 2 * (1 - length), Theme.Text, thickness);
            canvas.Restore();
        }
    }
}
