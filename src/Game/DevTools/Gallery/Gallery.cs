namespace LanternStreet.Game.DevTools;

/// <summary>Every block, room, person, effect and sound, to look at, try and hear. The arrows turn the pages.</summary>
public sealed class Gallery : Node
{
    const string DefaultPage = "city";

    readonly GameStage stage;
    readonly Node wall;
    int page;

    public Gallery(GameStage stage, string first = "")
    {
        this.stage = stage;
        Width = Stage.Width;
        Height = Stage.Height;
        wall = Put(new Node { Width = Width, Height = Height });
        var names = GalleryPage.All.Select(page => page.Name).ToList();
        page = names.IndexOf(names.Contains(first) ? first : DefaultPage);
    }

    protected override void Entered() => Show(page);

    protected override void OnLanguage() => After(0, () => Show(page));

    void Show(int number)
    {
        var pages = GalleryPage.All;
        page = (number + pages.Count) % pages.Count;
        stage.Popups.CloseAll();
        wall.Clear();
        pages[page].Show(stage, wall);
        ShowSigns();
    }

    /// <summary>Above everything, so that an open panel does not end the tour.</summary>
    void ShowSigns()
    {
        stage.Notices.Clear();
        stage.Notices.Add(new Row(Gap.Inner)
        {
            new IconButton("left", () => Show(page - 1)),
            new Choice([.. GalleryPage.All.Select(page => page.Name)], page) { Changed = Show }.Broad(210).Tall(44),
            new IconButton("right", () => Show(page + 1)),
            new Button("简", small: true) { Kind = ButtonKind.Quiet, Pressed = () => stage.Speak(Language.Simplified) },
            new Button("繁", small: true) { Kind = ButtonKind.Quiet, Pressed = () => stage.Speak(Language.Traditional) },
            new Button("En", small: true) { Kind = ButtonKind.Quiet, Pressed = () => stage.Speak(Language.English) },
        }.On(Surfaces.Night, (Gap.Inner, Gap.Hair)).Docked(Place.Middle, Place.End));
    }
}
