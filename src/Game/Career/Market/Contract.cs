namespace LanternStreet.Game.Career.Market;

/// <summary>The paper on which a boss weighs what somebody brings. It ends with a stamp, or with what is still missing.</summary>
sealed class Contract : Column
{
    const int InDebt = 82004;

    readonly GameStage game;
    readonly Job job;
    readonly Column end = new(Gap.Tight) { FixedHeight = 150, Justify = Alignment.Center };
    readonly int refusal;

    /// <summary>What is looked at, one after the other.</summary>
    public IReadOnlyList<Line> Lines { get; }

    public Contract(GameStage game, Employer employer, Job job) : base(Gap.Inner)
    {
        this.game = game;
        this.job = job;
        refusal = game.DataManager.Hiring.RefusalOf(job);
        FixedWidth = 590;
        Surface = Paper.PaperSurface;
        Padding = (40, 40);
        Lines = [.. Demand.Of(game.PlayerData, job).Select(demand => new Line(game, demand))];
        Add(Paper.PrintedLabel(game.Text(68976), 40, bold: true).Centered());
        Add(Paper.PrintedLabel($"{employer.Name(game)} · {game.DataManager.GetJobName(job)}", 22).Centered());
        Add(Paper.Divider());
        foreach (var line in Lines) Add(line);
        Add(Papers.Of(game, job));
        Add(Paper.Divider());
        Add(end);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Stage.Sound.Play("drop");
        VisualOffset = new VisualOffset(X: -800, Rotation: -8);
        Animate(.4f, at => VisualOffset = new VisualOffset(X: -800 * (1 - at), Rotation: -8 * (1 - at)), Ease.OutCubic);
    }

    /// <summary>Says what came of it.</summary>
    public void Decide(bool hired)
    {
        end.Clear();
        if (hired)
        {
            var stamp = new DocumentStamp(game.Text(68971));
            end.Add(stamp.AlignSelf(Alignment.Center));
            stamp.Land(this);
            return;
        }
        end.Add(new Label(game.Text(refusal == InDebt ? InDebt : 68367), TextStyle.Body.Strong).Centered());
        end.Add(new Flow(Gap.Tight).WithChildren(Missing()).AlignSelf(Alignment.Center));
    }

    IEnumerable<Chip> Missing()
    {
        foreach (var (talent, has, asked) in Demand.Of(game.PlayerData, job).Where(demand => !demand.IsMet))
            yield return new Chip($"{game.Text(talent.Name).Trim()} +{asked - has}", Theme.Bad, talent.Icons[0]);
        foreach (var (name, _) in Papers.Names(game, job).Where(paper => !paper.Held))
            yield return new Chip(name, Theme.Bad, "diploma");
    }

    /// <summary>An attribute on the scales.</summary>
    internal sealed class Line : Row
    {
        readonly Demand demand;
        readonly Meter meter;
        readonly Icon mark;

        public Line(GameStage game, Demand demand) : base(Gap.Inner)
        {
            this.demand = demand;
            var color = demand.IsMet ? Theme.Good : Theme.Bad;
            meter = new Meter(0, color, 16).Grow();
            mark = new Icon(demand.IsMet ? "check" : "close", 26, color) { Opacity = 0 };
            Add(new IconTile(demand.Talent.Icons[0], 40, demand.Talent.Color, round: true));
            Add(new Label(game.Text(demand.Talent.Name).Trim(), TextStyle.Body.Strong) { FixedWidth = 120 }.ShrinkToFit());
            Add(meter);
            Add(new Label($"{demand.Has}/{demand.Asked}", TextStyle.Note.Strong, Theme.Soft)
            {
                FixedWidth = 92,
                TextAlign = Engine.Text.Align.Right,
            });
            Add(mark);
        }

        public void Weigh()
        {
            meter.Value = demand.Share;
            mark.Opacity = 1;
            mark.Pop(.5f);
            Stage.Sound.Play(demand.IsMet ? "right" : "miss");
        }
    }
}
