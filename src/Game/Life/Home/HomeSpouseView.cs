using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Home;

/// <summary>The player's spouse, who is at home on the wedding day and while their workplace is closed, and the couple's lantern.</summary>
sealed class HomeSpouseView : Node
{
    const int Noon = 12;
    const float FigureScale = .84f;
    const float FigureTurn = .3f;
    const float LanternScale = .56f;
    const float LanternBottom = 400;
    const float CordThickness = 4;

    static readonly SKColor CordColor = Colors.Rgb(0x8f5646);

    readonly GameStage game;
    readonly Npc npc;
    readonly Courtship spouse;
    readonly Sence workplace;
    readonly PersonView person;
    readonly SceneryPicture lantern = new("romance/lantern-for-two", Light.Noon, Season.Summer);
    int linesSaid;

    bool IsMorning => game.PlayerData.hour is >= SleepRules.WakeUpHour and < Noon;

    HomeSpouseView(GameStage game, HomeRoomView room, Npc npc, Courtship spouse)
    {
        this.game = game;
        this.npc = npc;
        this.spouse = spouse;
        workplace = game.GameData.AllSences.Find(WorkplaceOf(spouse.id))!;
        Width = Stage.Width;
        Height = Stage.Height;
        var place = room.Slot("spouse") ?? SKRect.Create(Width, Height);
        Add(lantern.StandAt(Width / 2, LanternBottom, LanternScale));
        person = AddChild(new PersonView(ContactAppearance.Of(spouse.id), FigureScale).StandAt(place.MidX, place.Bottom));
        person.Name = "home.spouse";
        person.Pressed = SayNextLine;
        person.Figure.Turn = place.MidX > Width / 2 ? -FigureTurn : FigureTurn;
        person.Figure.Light = color => Art.ApplyLight(color, room.Light, room: true);
        Refresh();
    }

    /// <summary>Returns null if the player is not married.</summary>
    public static HomeSpouseView? Create(GameStage game, HomeRoomView room) =>
        game.PlayerData.npcs.Find(npc => npc.gfState == RomanceState.Married) is { } npc
            && game.GameData.AllCourtships.Find(npc.id) is { } spouse
            ? new HomeSpouseView(game, room, npc, spouse)
            : null;

    /// <summary>Shows or hides the spouse for the current hour, and applies the room's light.</summary>
    public void Refresh()
    {
        person.Visible = !OpeningHours.IsOpen(workplace, game.PlayerData) || game.DataManager.Romance.IsOnWeddingDay(npc);
        person.Figure.Light = person.Figure.Light;
    }

    protected override void OnEnterStage() => person.Play("wave", 1);

    // The picture has a margin for the glow; its hook is a fifth of the way down.
    protected override void Draw(SKCanvas canvas)
    {
        var x = lantern.X + lantern.Width / 2;
        canvas.Line(x, 0, x, lantern.Y + lantern.Height / 5, CordColor, CordThickness);
    }

    // The boss of the game studio has no building, but a floor of the office tower.
    static int WorkplaceOf(int contactId) =>
        BuildingInfo.All.FirstOrDefault(building => building.HostId == contactId)?.Id ?? PlaceId.OfficeTower;

    void SayNextLine()
    {
        var data = game.GameData;
        string[] linesOfHour = IsMorning
            ? [data.Pick(spouse.morning, spouse.morning_cht, spouse.morning_eng), .. Txt.Morning.Select(game.Text)]
            : [data.Pick(spouse.evening, spouse.evening_cht, spouse.evening_eng), .. Txt.Evening.Select(game.Text)];
        string[] lines = [.. spouse.atHome.Select(game.DataManager.NpcActions.GetDialogue), .. linesOfHour];

        // Each day begins with another line, and each month with another day.
        person.Say(lines[(game.PlayerData.day + game.PlayerData.month + linesSaid) % lines.Length]);
        linesSaid++;
        person.Play("happy", 1);
        game.Sound.Play(Sfx.Pop);
    }

    static class Txt
    {
        public static readonly int[] Morning = [742350, 742351];
        public static readonly int[] Evening = [742352, 742353];
    }
}
