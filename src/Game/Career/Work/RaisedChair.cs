using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Career.Work;

/// <summary>A career as everybody at work can see it: the role's chair, two fingers higher with every rung.</summary>
sealed class RaisedChair : Element
{
    const float Breadth = 330;
    const float Length = 620;
    const float TimeToRise = 1.1f;
    const float Size = .72f;
    const float Ground = 30;
    const float Lowest = 78;
    const float TwoFingers = 34;
    const float SeatAbove = 112;
    const float HeadAboveSeat = 258;

    readonly SKColor color;
    readonly PersonView me;
    readonly bool rises;
    readonly int level, rungs;
    float piston;

    /// <param name="game">Whose chair it is.</param>
    /// <param name="job">The rung that it stands for.</param>
    /// <param name="rises">Whether the last two fingers are new.</param>
    public RaisedChair(GameStage game, Job job, bool rises = false)
    {
        var employer = Employer.Of(job.jobType);
        color = employer.Color;
        level = job.jobLevel;
        rungs = employer.Rungs(game.GameData).Count();
        this.rises = rises;
        FixedWidth = Breadth;
        FixedHeight = Length;
        piston = Lowest + job.jobLevel * TwoFingers;
        me = AddChild(new PersonView(PlayerAppearance.Of(game.PlayerData), Size));
        me.Play("sit");
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (!rises) return;
        var high = piston;
        Animate(TimeToRise, at =>
        {
            piston = high - TwoFingers * (1 - at);
            Arrange();
            Redraw();
        }, Ease.OutBack).Then(() => me.Play("cheer", 2, () => me.Play("sit")));
    }

    protected override void Arrange() => me.StandAt(Width / 2, Height - Ground - piston + SeatAbove * Size);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.GradientBox(0, 0, Width, Height, color.Lighten(.78f), color.Lighten(.5f), Corner.Card);
        var x = Width / 2;
        var floor = Height - Ground;
        for (var rung = 1; rung <= rungs; rung++)
        {
            var y = floor - Lowest - rung * TwoFingers - HeadAboveSeat;
            canvas.Line(Width - 52, y, Width - 22, y, rung <= level ? color : color.Fade(.35f), rung == level ? 9 : 5);
        }
        canvas.Glow(x, floor + 4, 120, 14, 8, Theme.Shadow.Fade(.22f));
        canvas.Line(x, floor - 20, x, floor - piston, Colors.Rgb(0x8a83b4), 16);
        canvas.Line(x, floor - 20, x, floor - piston / 2, Colors.Rgb(0x4b4570), 24);
        foreach (var side in (float[])[-74, 0, 74])
        {
            canvas.Line(x, floor - 28, x + side, floor - 8, Colors.Rgb(0x4b4570), 13);
            canvas.Dot(x + side, floor - 5, 11, Colors.Rgb(0x35304f));
        }
        canvas.Save();
        canvas.Translate(x, floor - piston);
        canvas.DrawArt("work/chair", SKRect.Create(-90, -250, 180, 260), colors: $"--seat:#{(uint)color & 0xffffff:x6}");
        canvas.Restore();
    }
}
