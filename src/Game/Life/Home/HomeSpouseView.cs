using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Life.Home;

/// <summary>The player's spouse, who is at home in the evening and the morning, and the couple's lantern.</summary>
sealed class HomeSpouseView : Node
{
    const int LeavingHour = 9;
    const int ReturnHour = 18;
    const float FigureScale = .84f;
    const float FigureTurn = .3f;
    const float GroundY = 926;
    const float LanternScale = .56f;
    const float LanternBottom = 400;
    const float CordThickness = 4;
    const float SpeechSeconds = 4.5f;

    static readonly SKColor CordColor = Colors.Rgb(0x8f5646);

    /// <summary>By house: where the spouse stands without covering a small hotspot.</summary>
    static readonly float[] SpouseXs = [1500, 130, 330, 980, 260];

    /// <summary>The contacts who can be married, in the order of their texts.</summary>
    static readonly int[] SpouseIds =
    [
        ContactId.Librarian, ContactId.NetCafeOwner, ContactId.Banker, ContactId.TravelGuide, ContactId.GameStudioBoss,
        ContactId.CafeOwner, ContactId.Projectionist,
    ];

    readonly GameStage game;
    readonly int spouseId;
    readonly PersonView person;
    readonly SceneryPicture lantern = new("romance/lantern-for-two", Light.Noon, Season.Summer);
    int linesSaid;

    bool IsMorning => game.PlayerData.hour is >= SleepRules.WakeUpHour and < LeavingHour;

    HomeSpouseView(GameStage game, HomeRoomView room, int spouseId)
    {
        this.game = game;
        this.spouseId = spouseId;
        Width = Stage.Width;
        Height = Stage.Height;
        var spouseX = SpouseXs[room.ShownHouseId - HouseId.BoxRoom];
        Add(lantern.StandAt(Width / 2, LanternBottom, LanternScale));
        person = AddChild(new PersonView(Wardrobe.Shared.GetPerson($"{spouseId}"), FigureScale).StandAt(spouseX, GroundY));
        person.Name = "home.spouse";
        person.Pressed = SayNextLine;
        person.Figure.Turn = spouseX > Width / 2 ? -FigureTurn : FigureTurn;
        person.Figure.Light = color => Art.ApplyLight(color, room.Light, room: true);
        Refresh();
    }

    /// <summary>Returns null if the player is not married.</summary>
    public static HomeSpouseView? Create(GameStage game, HomeRoomView room) =>
        game.PlayerData.npcs.Find(npc => npc.gfState == RomanceState.Married && SpouseIds.Contains(npc.id)) is { } spouse
            ? new HomeSpouseView(game, room, spouse.id)
            : null;

    /// <summary>Shows or hides the spouse for the current hour, and applies the room's light.</summary>
    public void Refresh()
    {
        person.Visible = game.PlayerData.hour is < LeavingHour or >= ReturnHour;
        person.Figure.Light = person.Figure.Light;
    }

    protected override void OnEnterStage() => person.Play("wave", 1);

    // The picture has a margin for the glow; its hook is a fifth of the way down.
    protected override void Draw(SKCanvas canvas)
    {
        var x = lantern.X + lantern.Width / 2;
        canvas.Line(x, 0, x, lantern.Y + lantern.Height / 5, CordColor, CordThickness);
    }

    void SayNextLine()
    {
        var index = Array.IndexOf(SpouseIds, spouseId);
        int[] lines = IsMorning ? [Txt.OwnMorning[index], .. Txt.Morning] : [Txt.OwnEvening[index], .. Txt.Evening];
        person.Say(game.Text(lines[linesSaid % lines.Length]), SpeechSeconds);
        linesSaid++;
        person.Play("happy", 1);
        game.Sound.Play(Sfx.Pop);
    }

    static class Txt
    {
        public static readonly TextRange OwnMorning = new(742330, 7);
        public static readonly TextRange OwnEvening = new(742340, 7);
        public static readonly int[] Morning = [742350, 742351];
        public static readonly int[] Evening = [742352, 742353];
    }
}
