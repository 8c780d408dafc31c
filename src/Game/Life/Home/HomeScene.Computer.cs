namespace LanternStreet.Game.Life.Home;

// The computer on the desk.
public sealed partial class HomeScene
{
    const string ComputerSlot = "computer";

    bool isComputerNew;

    void AddComputerHotspot()
    {
        var computerId = Life.Computers.computerId;
        if (computerId == 0 || room.Slot(ComputerSlot) is not { } bounds) return;
        isComputerNew |= Life.Computers.MarkAsSeen();
        hotspots.Add(new FurniturePicture($"place/home/computer_{computerId}", bounds, room.Light, room.Season));
        var note = Game.Text(ComputerTxt.Note);
        AddHotspot(ComputerSlot, "screen", Game.Text(ComputerTxt.Use), UseComputer, note, "home.computer", glows: isComputerNew);
    }

    void UseComputer()
    {
        if (Game.Events.StartIfDue()) return;
        if (Life.Computers.RefusalOfOpening() is not 0 and var refusal)
        {
            Life.EnergyLogic(Game.Text(refusal));
            return;
        }
        OpenComputer();
    }

    internal void OpenComputer()
    {
        isComputerNew = false;
        RefreshHotspots();
        if (room.Slot("chair") is { } chair) playerView.Sit(chair, "type");
        Game.Sound.Play(Sfx.Start);
        new ComputerPanel(Game) { Closed = playerView.GetUp }.Open(Game);
    }

    static class ComputerTxt
    {
        public const int Use = 736513;
        public const int Note = 736514;
    }
}
