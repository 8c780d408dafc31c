using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Career.Market;

/// <summary>
/// A career line drawn as stairs, with one selectable step for each job. The player stands on the step of their job, or on the
/// ground before the first step.
/// </summary>
sealed class CareerStairsView : Row
{
    const float ViewHeight = 490;
    const float FirstStepHeight = 164;
    const float TotalRise = 170;
    const float GroundWidth = 110;
    const float PlayerScale = .3f;

    readonly List<JobStep> steps = [];
    readonly Action<Job> onSelected;

    public CareerStairsView(GameStage game, Employer employer, Action<Job> onSelected)
    {
        this.onSelected = onSelected;
        AlignChildren = Alignment.End;
        FixedHeight = ViewHeight;
        Surface = SkySurface(employer.Color);
        var jobs = employer.Jobs(game.GameData).ToArray();
        var playerJobId = game.DataManager.Work.IsEmployedIn(employer.Line) ? game.PlayerData.job!.id : 0;
        var playerView = new PersonView(PlayerAppearance.Of(game.PlayerData), PlayerScale) { TimeScale = 0 };

        Add(new PlayerAnchor(playerJobId == 0 ? playerView : null) { FixedWidth = GroundWidth, CanShrink = false });
        foreach (var job in jobs)
        {
            var step = new JobStep(game, employer, job) { Pressed = () => Select(job) };
            step.FixedHeight = FirstStepHeight + TotalRise * steps.Count / (jobs.Length - 1);
            steps.Add(step);
            Add(new Column { new PlayerAnchor(job.id == playerJobId ? playerView : null), step }.Grow());
        }
    }

    /// <summary>Highlights the step of a job and calls the selection callback.</summary>
    public void Select(Job job)
    {
        foreach (var step in steps) step.IsSelected = step.Job == job;
        onSelected(job);
    }

    static Surface SkySurface(SKColor color) => (canvas, element) =>
    {
        var topColor = Colors.Mix(color, SKColors.White, .72f);
        canvas.GradientBox(0, 0, element.Width, element.Height, topColor, Theme.Paper, Corner.Card);
        canvas.DrawArt("city/cloud", SKRect.Create(90, 60, 190, 90));
        canvas.DrawArt("city/cloud", SKRect.Create(430, 28, 150, 70));
        canvas.DrawArt("city/cloud", SKRect.Create(790, 50, 170, 80));
    };

    /// <summary>An invisible line on which the player's figure stands, if it is given one.</summary>
    sealed class PlayerAnchor : Element
    {
        readonly PersonView? playerView;

        public PlayerAnchor(PersonView? playerView)
        {
            this.playerView = playerView;
            FixedHeight = 1;
            Add(playerView);
        }

        protected override void Arrange() => playerView?.StandAt(Width / 2, 0);
    }

    /// <summary>One step, with the icon, name and wage of its job.</summary>
    sealed class JobStep : Pressable
    {
        const float TreadHeight = 14;

        readonly SKColor color;

        public Job Job { get; }

        public bool IsSelected { get; set => SetAndRedraw(ref field, value); }

        public JobStep(GameStage game, Employer employer, Job job)
        {
            Job = job;
            color = employer.Color;
            CornerRadius = Corner.Chip;
            Surface = DrawStep;
            Padding = new Padding(Gap.Tiny, TreadHeight + 6, Gap.Tiny, 0);
            Add(new Column(2)
            {
                new Icon(job.image, 34, color).AlignSelf(Alignment.Center),
                new Label(game.DataManager.GetJobName(job), TextStyle.Note.Strong).Centered(),
                new Label(JobText.DailyWage(game, job), TextStyle.Note.Strong, Theme.Price.Darken(.15f)).Centered(),
            }.Grow().AlignSelf(Alignment.Start));
        }

        void DrawStep(SKCanvas canvas, Element element)
        {
            var whiteShare = IsSelected ? .74f : Hovered ? .82f : .88f;
            var frontColor = Colors.Mix(color, SKColors.White, whiteShare);
            canvas.GradientBox(0, 4, Width, Height - 4, frontColor.Lighten(.3f), frontColor, 8);
            canvas.Box(Width - 2, TreadHeight, 2, Height - TreadHeight, color.Fade(.25f));
            canvas.Box(-3, 0, Width + 6, TreadHeight, IsSelected ? Theme.Main : color, 7);
            canvas.Box(0, 2, Width, 4, SKColors.White.Fade(.4f), 2);
        }
    }
}
