using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Career.Market;

/// <summary>A line of work as a staircase. The player stands on their rung, or looks up from the street.</summary>
sealed class Stairs : Row
{
    const float FullHeight = 510;
    const float Lowest = 128;
    const float Climb = 228;
    const float Landing = 130;
    const float Size = .3f;

    readonly List<Rung> rungs = [];

    /// <param name="game">Whose life it is about.</param>
    /// <param name="employer">Whose stairs they are.</param>
    /// <param name="chosen">Called with the rung that is looked at.</param>
    public Stairs(GameStage game, Employer employer, Action<Job> chosen)
    {
        AlignChildren = Alignment.End;
        FixedHeight = FullHeight;
        Surface = Sky(employer.Color);
        var rows = employer.Rungs(game.GameData).ToArray();
        var here = game.PlayerData is { isEmployee: true, job: { } job } && job.jobType == employer.Line ? job.id : 0;
        var me = new PersonView(PlayerAppearance.Of(game.PlayerData), Size) { TimeScale = 0 };
        Add(new Step(here == 0 ? me : null) { FixedWidth = Landing, FixedHeight = 1, CanShrink = false });
        foreach (var row in rows)
        {
            var rung = new Rung(game, employer, row) { Pressed = () => Choose(row, chosen) };
            rung.FixedHeight = Lowest + Climb * rungs.Count / (rows.Length - 1);
            rungs.Add(rung);
            Add(new Column { new Step(row.id == here ? me : null) { FixedHeight = 1 }, rung }.Grow());
        }
    }

    public void Choose(Job row, Action<Job> chosen)
    {
        foreach (var rung in rungs) rung.On = rung.Job == row;
        chosen(row);
    }

    static Surface Sky(SKColor color) => (canvas, on) =>
    {
        canvas.GradientBox(0, 0, on.Width, on.Height, Colors.Mix(color, SKColors.White, .72f), Theme.Paper, Corner.Card);
        canvas.DrawArt("city/cloud", SKRect.Create(90, 60, 190, 90));
        canvas.DrawArt("city/cloud", SKRect.Create(430, 28, 150, 70));
        canvas.DrawArt("city/cloud", SKRect.Create(790, 50, 170, 80));
    };

    /// <summary>Where somebody can stand.</summary>
    sealed class Step : Element
    {
        readonly PersonView? who;

        public Step(PersonView? who) => Add(this.who = who);

        protected override void Arrange() => who?.StandAt(Width / 2, 0);
    }

    /// <summary>A rung: what one does there and what it pays.</summary>
    sealed class Rung : Pressable
    {
        const float Tread = 14;

        readonly SKColor color;

        public Job Job { get; }

        /// <summary>Marked as the one that is looked at.</summary>
        public bool On { get; set => SetAndRedraw(ref field, value); }

        public Rung(GameStage game, Employer employer, Job job)
        {
            Job = job;
            color = employer.Color;
            CornerRadius = Corner.Chip;
            Surface = DrawBlock;
            Padding = new Padding(Gap.Tiny, Tread + 6, Gap.Tiny, 0);
            Add(new Column(2)
            {
                new Icon(job.image, 34, color).AlignSelf(Alignment.Center),
                new Label(game.DataManager.GetJobName(job), TextStyle.Note.Strong).Centered().ShrinkToFit(),
                new Label($"{job.money:#,0}/{game.Text(68981)}", TextStyle.Note.Strong, Theme.Price).Centered(),
            }.Grow().AlignSelf(Alignment.Start));
        }

        void DrawBlock(SKCanvas canvas, Element on)
        {
            var wall = Colors.Mix(color, SKColors.White, On ? .68f : Hovered ? .78f : .86f);
            canvas.GradientBox(0, 4, Width, Height - 4, wall.Lighten(.3f), wall, 8);
            canvas.Box(Width - 2, Tread, 2, Height - Tread, color.Fade(.25f));
            canvas.Box(-3, 0, Width + 6, Tread, On ? Theme.Main : color, 7);
            canvas.Box(0, 2, Width, 4, SKColors.White.Fade(.4f), 2);
        }
    }
}
