using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Exam.University;

/// <summary>A memory as the player's eyes kept it: the place, who was there, and what was in the air.</summary>
sealed class Tableau : Node
{
    const float PersonSize = 1.06f;
    const float ThingSize = 1.05f;
    const float Ground = 832;
    const float PersonWidth = 330;
    const float ThingWidth = 640;
    const float Widest = 1500;
    const float Step = 70;
    const float ComesLater = .12f;
    const float LooksInward = .45f;
    const string Things = "prop/";

    static readonly Dictionary<string, (ParticleStyle Spray, float Rate)> air = new()
    {
        ["rain"] = (ParticleStyle.Rain, 240),
        ["hearts"] = (ParticleStyle.Hearts, 5),
        ["stars"] = (ParticleStyle.Stars with { Gravity = 40, Speed = (20, 90), Lifetime = (1.5f, 2.5f) }, 8),
        ["confetti"] = (ParticleStyle.Confetti with { Direction = (60, 120), Speed = (60, 260), Gravity = 120, Lifetime = (4, 6) }, 26),
    };

    readonly Light light;

    public Tableau(commonEvent memory, GameData data, Light light, Season season)
    {
        this.light = light;
        Width = Stage.Width;
        Height = Stage.Height;
        Add(new RoomView(memory.place, data, light, season));
        var widths = memory.cast.Select(role => role.StartsWith(Things) ? ThingWidth : PersonWidth).ToList();
        var closer = Math.Min(1, Widest / widths.Sum());
        var left = (Width - widths.Sum() * closer) / 2;
        for (var i = 0; i < memory.cast.Length; i++)
        {
            var x = left + widths[i] * closer / 2;
            left += widths[i] * closer;
            var (who, action) = memory.cast[i].Split(' ') is [var name, var what] ? (name, what) : (memory.cast[i], "");
            Enter(who.StartsWith(Things) ? Bring(who, x) : Invite(who, action, x, seed: memory.id + i), i);
        }
        if (!air.TryGetValue(memory.effect, out var weather)) return;
        // What rises comes from the floor, what falls from above.
        var rises = memory.effect is "hearts" or "stars";
        Add(new ParticleEmitter(weather.Spray) { Rate = weather.Rate, Width = Width, Height = 10, Y = rises ? Ground - 120 : -60 });
    }

    PersonView Invite(string who, string action, float x, int seed)
    {
        var person = Wardrobe.Shared.Choices.Bodies.ContainsKey(who)
            ? Wardrobe.Shared.RandomPerson(new Random(seed), who)
            : Wardrobe.Shared.GetPerson(who);
        var view = new PersonView(person, PersonSize).StandAt(x, Ground);
        view.Figure.Turn = Math.Sign(Width / 2 - x) * LooksInward;
        view.Figure.Light = color => Art.ApplyLight(color, light, room: true);
        view.Play(action);
        return view;
    }

    Thing Bring(string path, float x) => new(Art.Get(path, light), ThingSize, new SKPoint(x, Ground));

    void Enter(Node who, int place)
    {
        var x = who.X;
        who.X = x + Step;
        who.Opacity = 0;
        Add(who);
        who.FadeTo(1, .25f).Delay(place * ComesLater);
        who.MoveTo(x, who.Y, .45f, Ease.OutCubic).Delay(place * ComesLater);
    }

    /// <summary>Something that was brought along, and doesn't quite stand still.</summary>
    sealed class Thing : Node
    {
        readonly Artwork art;
        readonly float size;

        public Thing(Artwork art, float size, SKPoint foot)
        {
            this.art = art;
            this.size = size;
            Width = art.ViewBox.Width * size;
            Height = art.ViewBox.Height * size;
            X = foot.X + art.ViewBox.Left * size;
            Y = foot.Y + art.ViewBox.Top * size;
            Pivot = new SKPoint(.5f, 1);
        }

        protected override void OnEnterStage() => Swing(1.6f, 1.7f);

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Scale(size);
            canvas.Translate(-art.ViewBox.Left, -art.ViewBox.Top);
            canvas.DrawPicture(art.Picture);
        }
    }
}
