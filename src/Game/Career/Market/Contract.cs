namespace LanternStreet.Game.Career.Market;

/// <summary>The paper on which a boss weighs what somebody brings. It ends with a stamp, or with what is still missing.</summary>
sealed class Contract : Column
{
    const int InDebt = 82004;

    readonly GameStage game;
    readonly Job job;
    readonly Column end = new(Gap.Tight) { FixedHeight = 150, Justify = Place.Middle };
    readonly int refusal;

    /// <summary>What is looked at, one after the other.</summary>
    public IReadOnlyList<Line> Lines { get; }

    public Contract(GameStage game, Employer employer, Job job) : base(Gap.Inner)
    {
        this.game = game;
        this.job = job;
        refusal = game.DataManager.Hiring.RefusalOf(job);
        FixedWidth = 590;
        Surface = Paper.Page;
        Padding = (40, 40);
        Lines = [.. Demand.Of(game.PlayerData, job).Select(demand => new Line(game, demand))];
        Add(Paper.Print(game.Text(68976), 40, bold: true).Centered());
        Add(Paper.Print($"{employer.Name(game)} · {game.DataManager.GetJobName(job)}", 22).Centered());
        Add(Paper.Rule());
        foreach (var line in Lines) Add(line);
        Add(Papers.Of(game, job));
        Add(Paper.Rule());
        Add(end);
    }

    protected override void Entered()
    {
        base.Entered();
        Stage.Sound.Play("drop");
        Sway = new Sway(X: -800, Turn: -8);
        Animate(.4f, at => Sway = new Sway(X: -800 * (1 - at), Turn: -8 * (1 - at)), Ease.OutCubic);
    }

    /// <summary>Says what came of it.</summary>
    public void Decide(bool hired)
    {
        end.Clear();
        if (hired)
        {
            var stamp = new DocumentStamp(game.Text(68971));
            end.Add(stamp.At(Place.Middle));
            stamp.Land(this);
            return;
        }
        end.Add(new Label(game.Text(refusal == InDebt ? InDebt : 68367), TextStyle.Body.Strong).Centered());
        end.Add(new Flow(Gap.Tight).Holding(Missing()).At(Place.Middle));
    }

    IEnumerable<Chip> Missing()
    {
        foreach (var (talent, has, asked) in Demand.Of(game.PlayerData, job).Where(demand => !demand.IsMet))
            yield return new Chip($"{game.Text(talent.Name).Trim()} +{asked - has}", Role.Bad, talent.Icons[0]);
        foreach (var (name, _) in Papers.Names(game, job).Where(paper => !paper.Held))
            yield return new Chip(name, Role.Bad, "diploma");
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
            var color = demand.IsMet ? Role.Good : Role.Bad;
            meter = new Meter(0, color, 16).Wide();
            mark = new Icon(demand.IsMet ? "check" : "close", 26, color) { Opacity = 0 };
            Add(new Tile(demand.Talent.Icons[0], 40, demand.Talent.Color, round: true));
            Add(new Label(game.Text(demand.Talent.Name).Trim(), TextStyle.Body.Strong) { FixedWidth = 120 }.Fitted());
            Add(meter);
            Add(new Label($"{demand.Has}/{demand.Asked}", TextStyle.Note.Strong, Role.Soft)
            {
                FixedWidth = 92,
                Side = Engine.Text.Align.Right,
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
