using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Street.BlackOut;

/// <summary>The player in front of the game company's office, whose sign hangs crooked.</summary>
sealed class OfficeFrontView : Node
{
    const float SkyScale = 1.05f;
    const float HouseScale = 1.42f;
    const float HouseSpacing = 500;
    const float LampScale = 2.1f;
    const float LampDistance = 712;
    const float PavementY = 500;
    const float PersonY = 562;
    const float PersonScale = .68f;
    const float PersonDistance = 250;
    const float SignAngle = 3.5f;

    /// <summary>The houses on both sides: −1 is on the left.</summary>
    static readonly (int PlaceId, int Side)[] Neighbours = [(PlaceId.Bar, -1), (PlaceId.Library, 1)];

    /// <param name="game">The stage.</param>
    /// <param name="pose">The player's animation.</param>
    /// <param name="guestId">The contact on the other side of the door, or null for none.</param>
    /// <param name="isClosed">Whether the company has closed. It is night then, and the office is dark.</param>
    public OfficeFrontView(GameStage game, string pose, int? guestId = null, bool isClosed = false)
    {
        Width = 1500;
        Height = 600;
        ClipsChildren = true;
        ClipRadius = Corner.Panel;
        IsScenery = true;
        var season = Daylight.SeasonOf(game.PlayerData);
        var light = isClosed ? Light.Night : Daylight.LightOf(game.PlayerData);
        var centerX = Width / 2;
        Add(new SceneryPicture("city/sky", light, season).StandAt(centerX, PavementY, SkyScale));
        Add(new PavementView(light) { Y = PavementY, Width = Width, Height = Height - PavementY });
        foreach (var (placeId, side) in Neighbours)
        {
            var house = new FacadePicture(BuildingInfo.Of(placeId), game.GameData, light, season, HouseScale, dark: !isClosed);
            var left = centerX + side * HouseSpacing - house.Width / 2;
            Add(house.Dock(Alignment.Start, Alignment.Start).Margin(new Padding(left, PavementY - house.Height, 0, 0)));
            Add(new SceneryPicture("city/streetlamp", light, season)
                .StandAt(centerX + side * LampDistance, PavementY + 12, LampScale));
        }

        var office = BuildingInfo.Of(PlaceId.GameCompany).WithCompany(game.PlayerData);
        Add(new OfficeView(office, game.GameData, light, season, isClosed) { X = centerX, Y = PavementY, Scale = HouseScale });
        AddPerson(PlayerAppearance.Of(game.PlayerData), centerX + PersonDistance, light, turn: -.5f).Play(pose);
        if (guestId is { } contactId)
            AddPerson(ContactAppearance.Of(contactId), centerX - PersonDistance, light, turn: .5f).Play("happy");
    }

    PersonView AddPerson(Person person, float x, Light light, float turn)
    {
        var view = AddChild(new PersonView(person, PersonScale).StandAt(x, PersonY));
        // At night people are lit by the street lamps, so they are brighter than the houses.
        view.Figure.Light = color => Art.ApplyLight(color, light == Light.Night ? Light.Dusk : light);
        view.Figure.Turn = turn;
        return view;
    }

    /// <summary>The office without its usual sign, and its own sign at an angle. The doorstep is at the origin.</summary>
    sealed class OfficeView(BuildingInfo office, GameData data, Light light, Season season, bool isClosed) : Node
    {
        const float FrameWidth = 2.5f;

        static readonly SKColor FrameColor = Colors.Rgb(0xffd166);

        readonly SKRect sign = FacadePicture.LoadArtwork(office, light, season, dark: false).Slot("sign");
        readonly Artwork facade = Art.Get($"city/{office.ArtName}", light, season,
            "--sign:none;" + (isClosed ? FacadePicture.DarkWindowColors : ""));

        protected override void Draw(SKCanvas canvas)
        {
            canvas.DrawPicture(facade.Picture);
            canvas.RotateDegrees(SignAngle, sign.Left, sign.Top);
            canvas.GradientBox(sign.Left - 4, sign.Top - 3, sign.Width + 8, sign.Height + 6, Colors.Rgb(0x3f3769), Colors.Rgb(0x292349), 11);
            canvas.Frame(sign.Left - 1.5f, sign.Top - .5f, sign.Width + 3, sign.Height + 1, FrameColor, 9, FrameWidth);
            NameSignPainter.Paint(canvas, sign, office, data, Stage.Language);
        }
    }

    sealed class PavementView(Light light) : Node
    {
        protected override void Draw(SKCanvas canvas)
        {
            canvas.Box(0, 0, Width, Height, Art.ApplyLight(Colors.Rgb(0xdccdd8), light));
            if (light == Light.Night) canvas.Glow(Width / 2, Height * .4f, Width * .36f, Height * .5f, 30, Colors.Rgb(0xffd98a, .22f));
        }
    }
}
