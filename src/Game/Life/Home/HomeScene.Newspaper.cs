using LanternStreet.Game.Finance.Newspaper;

namespace LanternStreet.Game.Life.Home;

// The newspaper on the floor. A rabbit hops on it while it has an investment tip that the player has not seen.
public sealed partial class HomeScene
{
    const float RabbitSize = 84;
    const float RabbitHop = 14;

    void AddNewspaperHotspot()
    {
        if (!Life.Newspaper.IsDelivered || room.Slot(HomeRoomView.NewspaperSlot) is not { } bounds) return;
        var art = Player.NewsInvest == NewsTipState.None ? "newspaper0" : "newspaper1";
        hotspots.Add(new FurniturePicture($"place/home/{art}", bounds, room.Light, room.Season));
        if (Life.Newspaper.HasUnreadTip) AddRabbit(bounds);
        var caption = Game.Text(ShowNewspaper.Txt.Read);
        var refusal = Life.Newspaper.RefusalOfReading();
        // The rabbit marks an unread tip at any hour, but only a paper that can be read calls for a press.
        var glows = refusal == null && Life.Newspaper.HasUnreadTip;
        AddHotspot(HomeRoomView.NewspaperSlot, "news", caption, ReadNewspaper, Game.Text(refusal), "home.news", glows: glows,
            isUsable: refusal == null);

        if (refusal == null && Life.Newspaper.IsLessonDue) new Pointer(hotspots.Children[^1], Game.Text(ShowNewspaper.Txt.OpenLesson)).Show(Game);
    }

    void AddRabbit(SKRect paper)
    {
        var bounds = SKRect.Create(paper.MidX - RabbitSize / 2, paper.Top - RabbitSize + RabbitHop, RabbitSize, RabbitSize);
        hotspots.AddChild(new FurniturePicture("place/home/rabbit", bounds, room.Light, room.Season)).Float(RabbitHop, .7f);
    }

    void ReadNewspaper()
    {
        if (Game.Events.StartIfDue()) return;
        ShowNewspaper.PickUp(Game);
        RefreshHotspots();
    }
}
