using LanternStreet.Game.Career.Writing;

namespace LanternStreet.Game.Life.Home;

// The manuscript of a novel.
public sealed partial class HomeScene
{
    /// <summary>Puts the manuscript on the desk, if there is one. Waiting letters lie in the same slot and come first.</summary>
    void AddManuscriptHotspot()
    {
        if (Player.WritingStatus == ManuscriptStatus.None || Player.sentLetter.Count > 0) return;
        if (room.Slot("letters") is not { } bounds) return;
        hotspots.Add(new FurniturePicture("place/home/paper", bounds, room.Light, room.Season));
        var note = NovelLook.Words(Game, Player.WritingNumber);
        AddHotspot("letters", "pen", Game.Text(WritingTxt.Writing), Write, note, "home.writing", glows: Life.Writing.IsHintDue);

        void Write()
        {
            writingPanel.InitPanel(Game);
            RefreshHotspots();
        }
    }
}
