using LanternStreet.Game.Finance.Newspaper;

namespace LanternStreet.Game.Life.Home;

// The newspaper on the floor, which lies there as long as it can be read. A rabbit hops on it while it has an investment tip that the
// player has not seen.
public sealed partial class HomeScene
{
    const float RabbitSize = 84;
    const float RabbitHop = 14;

    void AddNewspaperHotspot()
    {
        if (!Life.Newspaper.LiesAtHome) return;
        if (room.Slot(HomeRoomView.NewspaperSlot) is not { } bounds) return;

        // The second picture has a ring round the tip.
        var art = Life.Newspaper.HasUnreadTip ? "newspaper1" : "newspaper0";
        hotspots.Add(new FurniturePicture($"place/home/{art}", bounds, room.Light, room.Season));
        if (Life.Newspaper.HasUnreadTip) AddRabbit(bounds);
        var paper = AddHotspot(HomeRoomView.NewspaperSlot, "news", Game.Text(ShowNewspaper.Txt.Read), ReadNewspaper, name: "home.news",
            glows: Life.Newspaper.HasUnreadTip);
        paper?.IsDefaultFocus = Life.Newspaper.HasBuyer || (IsBedtime && HasTaskHere && !IsTaskToRead);

        if (!Life.Newspaper.IsLessonDue) return;
        // The hint says the same, and its hand would cover the caption.
        paper?.Caption.Visible = false;
        new Pointer(hotspots.Children[^1], Game.Text(ShowNewspaper.Txt.OpenLesson)).Show(Game);
    }

    void AddRabbit(SKRect paper)
    {
        var bounds = SKRect.Create(paper.MidX - RabbitSize / 2, paper.Top - RabbitSize + RabbitHop, RabbitSize, RabbitSize);
        hotspots.AddChild(new FurniturePicture("place/home/rabbit", bounds, room.Light, room.Season)).Float(RabbitHop, .7f);
    }

    void ReadNewspaper() => ShowNewspaper.PickUp(Game);
}
