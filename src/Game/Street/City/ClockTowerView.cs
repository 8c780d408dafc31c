using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Street.City;

/// <summary>The clock tower. In the story it is four minutes slow.</summary>
sealed class ClockTowerView : Node
{
    const int MinutesSlow = 4;
    const float AnimationSeconds = 1.5f;

    readonly ClockHandsView hands;

    public ClockTowerView()
    {
        Add(new LitPicture((light, season) => new SceneryPicture("city/tower", light, season).StandAtOrigin()));
        hands = AddChild(new ClockHandsView(Art.Get("city/tower").Slot("clock")));
    }

    /// <summary>Animates the hands to a time of day.</summary>
    public void ShowTime(int hour, int minute)
    {
        var target = hour * 60 + minute - MinutesSlow;
        if (!OnStage)
        {
            hands.Minutes = target;
            return;
        }
        var from = hands.Minutes;
        // The hands always move forwards, also across midnight.
        if (target < from) from -= 24 * 60;
        StopMotions(nameof(ShowTime));
        Animate(AnimationSeconds, progress => hands.Minutes = float.Lerp(from, target, progress), Ease.InOutSine)
            .Named(nameof(ShowTime));
    }

    sealed class ClockHandsView : Node
    {
        public float Minutes { get; set => SetAndRedraw(ref field, value); }

        public ClockHandsView(SKRect face)
        {
            X = face.Left;
            Y = face.Top;
            Width = face.Width;
            Height = face.Height;
        }

        protected override void Draw(SKCanvas canvas)
        {
            DrawHand(canvas, Minutes / 2, .5f, 5);
            DrawHand(canvas, Minutes * 6, .8f, 3.5f);
            canvas.Dot(Width / 2, Height / 2, 4, Theme.Text);
        }

        void DrawHand(SKCanvas canvas, float degrees, float length, float thickness)
        {
            canvas.Save();
            canvas.RotateDegrees(degrees, Width / 2, Height / 2);
            canvas.Line(Width / 2, Height / 2, Width / 2, Height / 2 * (1 - length), Theme.Text, thickness);
            canvas.Restore();
        }
    }
}
