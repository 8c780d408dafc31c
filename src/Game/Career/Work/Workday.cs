using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Career.Work;

/// <summary>
/// A day at work in a few seconds: the role stands where the boss stood this morning, the light changes, and every hour leaves
/// something that was not there before.
/// </summary>
sealed class Workday : Node
{
    const float PersonSize = .84f;
    const float EachHour = .3f;
    const float Beginning = .35f;
    const float End = .55f;
    const float HeapX = 440;
    const float HeapY = 1016;
    const float BossX = 1250;
    const float BossY = 1040;
    const float Hands = 70;
    const int Remark = 69010;

    readonly GameStage game;
    readonly Employer employer;
    readonly RoomView evening;
    readonly Heap heap;
    readonly Node people;
    readonly Light[] lights;
    readonly int hours, end;
    readonly SkyDial sky = new();
    readonly Label clock = new("", TextStyle.Head, SKColors.White) { FixedWidth = 84, TextAlign = Align.Center };

    /// <summary>The role.</summary>
    public PersonView Me { get; }

    public PersonView Boss { get; }

    /// <param name="game">Whose day it was.</param>
    /// <param name="employer">Where.</param>
    /// <param name="morning">The light in which it began.</param>
    /// <param name="hours">How long it was; now it is over.</param>
    public Workday(GameStage game, Employer employer, Light morning, int hours)
    {
        this.game = game;
        this.employer = employer;
        this.hours = hours;
        end = game.PlayerData.hour;
        Width = Stage.Width;
        Height = Stage.Height;
        var season = Daylight.SeasonOf(game.PlayerData);
        lights = [morning, Daylight.LightOf(game.PlayerData)];
        Add(new RoomView(employer.Art, game.GameData, lights[0], season));
        evening = AddChild(new RoomView(employer.Art, game.GameData, lights[1], season) { Opacity = 0, BitmapCacheMargin = 0 });
        heap = AddChild(new Heap(employer.Art, morning, season) { X = HeapX, Y = HeapY });
        people = AddChild(new Node());
        Me = people.AddChild(new PersonView(PlayerAppearance.Of(game.PlayerData), PersonSize)
            .StandBehind(Art.Get($"place/{employer.Art}").Slot("host")));
        Me.Figure.Turn = -.4f;
        Boss = people.AddChild(new PersonView(employer.Face, PersonSize).StandAt(BossX, BossY));
        Boss.Figure.Turn = .4f;
        Add(new Row(Gap.Inner) { sky, clock }.WithSurface(Surfaces.Dark, new Padding(Gap.Tight, Gap.Tight, Gap.Block, Gap.Tight))
            .Dock(Alignment.Center, Alignment.Start).Margin(Gap.Edge));
        SeeTheLight(lights[0]);
        Show(0);
    }

    /// <summary>The hours go by.</summary>
    public IEnumerable<Wait> Pass()
    {
        Me.Play("work");
        yield return Beginning;
        evening.FadeTo(1, hours * EachHour, Ease.InCubic).Named(nameof(Pass));
        for (var hour = 1; hour <= hours; hour++)
        {
            heap.Grow(Me.ToStage(new SKPoint(Me.Width / 2, Me.Pivot.Y * Me.Height - Hands)));
            Show(hour);
            if (hour == hours / 2) Boss.Say(game.Text(Remark + employer.Line), hours * EachHour);
            yield return EachHour;
        }
        yield return End;
    }

    /// <summary>The day is over, however much of it was seen.</summary>
    public void Finish()
    {
        evening.StopMotions(nameof(Pass));
        evening.Opacity = 1;
        SeeTheLight(lights[1]);
        heap.Fill(hours);
        Show(hours);
        Me.Play("cheer", 2);
        // The room steps back behind what is to be read; whoever has worked in it does not.
        var dusk = AddChild(new Dusk());
        dusk.FadeTo(1, .3f);
        Add(people);
    }

    void SeeTheLight(Light light)
    {
        foreach (var person in (PersonView[])[Me, Boss]) person.Figure.Light = color => Art.ApplyLight(color, light, room: true);
    }

    void Show(int hour)
    {
        var now = (end - hours + hour + 24) % 24;
        sky.Show(now);
        clock.Text = $"{now}:{game.PlayerData.minute:00}";
    }

    sealed class Dusk : Node
    {
        const float Depth = .45f;

        public Dusk()
        {
            Width = Stage.Width;
            Height = Stage.Height;
            Opacity = 0;
        }

        protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Theme.Shadow.Fade(Depth));
    }
}
