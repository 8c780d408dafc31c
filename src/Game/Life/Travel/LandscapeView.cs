using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Travel;

/// <summary>One day at a destination: the landscape, its moving things, the player and the guide.</summary>
sealed class LandscapeView : Node
{
    const float PersonScale = .8f;
    const float PersonTurn = .45f;
    const float SwayDegrees = 2.5f;

    /// <summary>How far above the screen the area begins in which falling particles appear.</summary>
    const float SkyMargin = 40;

    /// <summary>What the player and the guide do on each day.</summary>
    static readonly (string Player, string Guide)[] Animations =
        [("wave", "point"), ("happy", "hips"), ("eat", "read"), ("dance", "happy"), ("cheer", "wave")];

    readonly Artwork artwork;
    readonly Light light;
    readonly PersonView playerView;

    public LandscapeView(GameStage game, DestinationStyle style, int day)
    {
        light = style.LightOn(day);
        var season = Daylight.SeasonOf(game.PlayerData);
        artwork = Art.Get(style.Landscape, light, season);
        Width = Stage.Width;
        Height = Stage.Height;
        Add(new SceneryPicture(style.Landscape, light, season));
        foreach (var actor in style.Actors) AddActor(actor);

        var animations = Animations[(day - 1) % Animations.Length];
        AddPerson(ContactAppearance.Of(ContactId.TravelGuide), "guide", animations.Guide);
        playerView = AddPerson(PlayerAppearance.Of(game.PlayerData), "player", animations.Player);
        if (style.Falling is not { } falling || (style.FallsOnlyIn ?? season) != season) return;
        Add(new ParticleEmitter(falling) { Y = -SkyMargin, Width = Width, Height = Height / 4, Rate = style.FallingPerSecond });
    }

    public void Celebrate()
    {
        playerView.Play("happy", 2);
        playerView.Burst(ParticleStyle.Stars);
    }

    PersonView AddPerson(Person person, string slot, string animation)
    {
        var view = AddChild(new PersonView(person, PersonScale).StandAt(artwork.Slot(slot)));
        view.Figure.Turn = PersonTurn;
        view.Figure.Light = color => Art.ApplyLight(color, light, room: true);
        view.Play(animation);
        return view;
    }

    void AddActor(SceneryActor actor)
    {
        var slot = artwork.Slot(actor.Slot);
        var picture = AddChild(new SceneryPicture($"travel/{actor.Art}", light, Season.Summer) { Pivot = new SKPoint(.5f, 1) });
        picture.StandAt(slot.MidX, slot.Bottom, slot.Height / picture.Height);
        switch (actor.Motion)
        {
            case SceneryMotion.Cross: Cross(picture, slot, actor.Seconds); break;
            case SceneryMotion.Bob: picture.Float(seconds: actor.Seconds); break;
            case SceneryMotion.Sway: picture.Swing(SwayDegrees, actor.Seconds); break;
        }
    }

    static void Cross(Node picture, SKRect slot, float seconds)
    {
        var startX = picture.X;
        var reach = (slot.Width - picture.Width) / 2;
        picture.Animate(seconds, progress =>
        {
            var (sin, cos) = MathF.SinCos(progress * MathF.Tau);
            picture.X = startX - sin * reach;
            picture.ScaleX = cos < 0 ? -1 : 1;
        }, Ease.Linear).Repeat();
    }
}
