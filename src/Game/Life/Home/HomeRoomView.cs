using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Life.Home;

/// <summary>The room of the player's home with its furniture, in the light of the current hour, season and weather.</summary>
sealed class HomeRoomView : Node
{
    const float FadeSeconds = 1;
    const float FirstHighlightDelay = .9f;
    const float HighlightInterval = .5f;

    /// <summary>Half the width of a standing figure, and a gap.</summary>
    const float SpaceBesideNewspaper = 100;

    public const string BookshelfSlot = "books";

    /// <summary>The place of the alarm clock, at the right end of the bookshelf.</summary>
    public const string ClockSlot = "clock";

    public const string ComputerSlot = "computer";
    public const string NewspaperSlot = "news";

    readonly DataManager life;
    readonly string path;
    Node? layer;
    string shownParts = "";

    public Light Light { get; private set; }
    public Season Season { get; private set; }

    /// <summary>The house that is drawn. A player without a home sees the first one.</summary>
    public int ShownHouseId { get; }

    /// <summary>
    /// Makes the artwork show the weather, the day and what the stories have brought: Dad's quilt and wok, and the window from a parcel.
    /// Hides the socks in it, and each built-in piece that other furniture replaces.
    /// </summary>
    string ShownParts => string.Concat(FurniturePicture.OwnedBy(Player).Select(piece => piece.Slot).Append("socks").Select(slot => $"--{slot}:none;"))
        + Daylight.SkyOf(life) + Daylight.ChangesOf(Player)
        + (life.Homes.HasDadsGifts ? "--dads-gifts:inline;" : "")
        + (Player.triggeredStoryEventIDList.Contains(StoryEventId.WindowIsHung) ? "--drawing:none;--hung:inline;" : "");

    PlayerData Player => life.PlayerData;

    public HomeRoomView(DataManager life)
    {
        this.life = life;
        ShownHouseId = Math.Max(HouseId.BoxRoom, Player.myHouse.id);
        path = $"place/home{ShownHouseId}";
        Width = Stage.Width;
        Height = Stage.Height;
        BuildLayer();
    }

    /// <summary>The bounds of a named slot in the room's artwork, or null if it has no such slot.</summary>
    public SKRect? Slot(string name) => Art.Get(path, Light, Season).Slots.TryGetValue(name, out var bounds) ? bounds : null;

    /// <summary>The walkable point in front of something, or beside the newspaper if that lies there.</summary>
    public SKPoint FreeFloorAt(SKRect bounds)
    {
        var point = WalkableFloor.InFrontOf(bounds);
        if (Slot(NewspaperSlot) is not { } paper) return point;
        var distance = paper.Width / 2 + SpaceBesideNewspaper;
        if (MathF.Abs(point.X - paper.MidX) >= distance) return point;
        var hasRoomAtLeft = paper.MidX - distance >= WalkableFloor.SideMargin;
        return point with { X = paper.MidX + (point.X < paper.MidX && hasRoomAtLeft ? -distance : distance) };
    }

    /// <summary>The shelf with the player's books and room for the alarm clock, or null if the room has none.</summary>
    public HomeBookshelfView? CreateBookshelf()
    {
        if (Slot(BookshelfSlot) is not { } bounds) return null;
        var hasClock = life.checkProp2(GoodsId.AlarmClock);
        var bookAreaWidth = hasClock && Slot(ClockSlot) is { } clock ? clock.Left - bounds.Left : bounds.Width;
        return new HomeBookshelfView([.. life.Bookshelf.OwnedBooks], bounds, bookAreaWidth, Light);
    }

    /// <summary>The picture of the player's computer in its slot, or null if the player has none.</summary>
    public FurniturePicture? CreateComputer() => life.Computers.computerId is not 0 and var id && Slot(ComputerSlot) is { } bounds
        ? new FurniturePicture($"place/home/computer_{id}", bounds, Light, Season)
        : null;

    /// <summary>Fades to the current light, season and weather, or to what a story has brought, if any of them has changed.</summary>
    public void UpdateLight()
    {
        var current = (Daylight.LightOf(Player), Daylight.SeasonOf(Player), ShownParts);
        if ((Light, Season, shownParts) != current) FadeToCurrentState();
    }

    /// <summary>Rebuilds the room and fades it in over the old one.</summary>
    public void FadeToCurrentState()
    {
        var oldLayer = layer!;
        BuildLayer();
        layer!.FadeInWhenCached(FadeSeconds).Then(oldLayer.Remove);
    }

    /// <summary>Highlights, one after another, the furniture that the player has not seen in the room yet.</summary>
    public void HighlightNewFurniture()
    {
        var delay = FirstHighlightDelay;
        foreach (var (slot, goodsId) in FurniturePicture.OwnedBy(Player))
        {
            if (!life.Furniture.MarkAsSeen(goodsId)) continue;
            After(delay, () => Highlight(slot));
            delay += HighlightInterval;
        }
    }

    void Highlight(string slot)
    {
        if (layer!.Find(slot) is not { } picture) return;
        picture.Pop();
        picture.Burst(ParticleStyle.Stars);
        Stage.Sound.Play(Sfx.Pop);
    }

    void BuildLayer()
    {
        Light = Daylight.LightOf(Player);
        Season = Daylight.SeasonOf(Player);
        shownParts = ShownParts;
        layer = AddChild(new Node { Width = Width, Height = Height });
        layer.Add(new SceneryPicture(path, Light, Season, shownParts));
        if (WallClockView.Of(Art.Get(path, Light, Season)) is { } clock) layer.Add(clock);
        foreach (var (slot, goodsId) in FurniturePicture.OwnedBy(Player))
        {
            if (Slot(slot) is not { } bounds) continue;
            layer.Add(new FurniturePicture($"place/home/{slot}_{goodsId}", bounds, Light, Season) { Name = slot });
        }
    }
}
