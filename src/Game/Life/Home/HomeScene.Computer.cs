namespace LanternStreet.Game.Life.Home;

// The computer on the desk.
public sealed partial class HomeScene
{
    bool isComputerNew;

    void AddComputerHotspot()
    {
        if (room.CreateComputer() is not { } computer) return;
        isComputerNew |= Life.Computers.MarkAsSeen();
        hotspots.Add(computer);
        var note = Game.Text(ComputerTxt.Note);
        AddHotspot(HomeRoomView.ComputerSlot, "screen", Game.Text(ComputerTxt.Use), UseComputer, note,
            "home.computer", glows: isComputerNew);
    }

    void UseComputer()
    {
        if (Game.Events.StartIfDue(resume: UseComputer)) return;
        if (!Game.GlobalTip.ShowIfRefused(Life.Computers.RefusalOfOpening())) OpenComputer();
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
