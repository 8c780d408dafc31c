using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.Cinema;

/// <summary>
/// Shows a film that has been paid for: a countdown, the film with comments and the audience's reactions, and what it gave.
/// It changes no state, and can be skipped at any time.
/// </summary>
public sealed class AuditoriumView : Node
{
    const string RoomPath = "place/auditorium";
    const int Seats = 8;
    const int PlayerSeat = 2;
    const float PersonScale = .58f;
    const int CountdownSeconds = 3;
    const float SecondExpressionAt = 6.5f;
    const float MaxReactionDelay = .6f;
    const float EndCardSeconds = 3;
    const float CommentsHeight = 140;
    const float BarWidth = 1000;

    /// <summary>The animations for laughing, being moved, being scared, being shocked and thinking.</summary>
    static readonly string[] Expressions = ["happy", "sad", "scared", "surprised", "think"];

    static readonly SKColor ScreenLight = Colors.Rgb(0x5a4a9c);

    readonly GameStage game;
    readonly IReadOnlyList<EffectCaption> effects;
    readonly FilmScreenView screen;
    readonly DanmuLogic danMu;
    readonly PersonView[] audience;
    readonly Meter progressBar = new(0, Theme.Gold, 12);

    /// <param name="effects">What the film has changed.</param>
    public AuditoriumView(GameStage game, Services film, IReadOnlyList<EffectCaption> effects)
    {
        this.game = game;
        this.effects = effects;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        CoversStage = true;

        var room = Art.Get(RoomPath);
        var screenBounds = room.Slot("screen");
        Add(new SceneryPicture(RoomPath, Light.Noon, Season.Summer));
        screen = AddChild(new FilmScreenView(game, FilmScript.Of(film), screenBounds));
        var commentsBounds = SKRect.Create(screenBounds.Left, screenBounds.Top + Gap.Tight, screenBounds.Width, CommentsHeight);
        danMu = AddChild(new DanmuLogic(commentsBounds) { danMuList = [.. game.DataManager.Cinema.CommentsOn(film)] });
        audience = [.. Enumerable.Range(1, Seats).Select(seat => AddViewer(seat, room.Slot($"seat{seat}")))];
        Add(new Row(Gap.Block)
        {
            new Label(game.DataManager.Services.GetServiceName(film), TextStyle.Lead, SKColors.White),
            progressBar.Grow(),
            new Button(game.Text(SharedTxt.Skip), small: true) { Kind = ButtonKind.Secondary, Pressed = Close },
        }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Tight))
            .FixedWidth(BarWidth)
            .Dock(Alignment.Center, Alignment.End)
            .Margin(Gap.Edge));
    }

    protected override void OnEnterStage()
    {
        FadeInWhenCached(.3f);
        Run(PlaySequence());
    }

    protected override void OnExitStage() => game.PlayStreetMusic();

    protected override bool OnKey(KeyPress key)
    {
        if (key is { Repeated: false, Key: Key.Escape or Key.Enter or Key.Space }) Close();
        return true;
    }

    PersonView AddViewer(int seat, SKRect slot)
    {
        var body = game.Random.GetItems(["woman", "man", "elder"], 1)[0];
        var person = seat == PlayerSeat ? PlayerAppearance.Of(game.PlayerData) : Person.Random(game.Random, body);
        if (seat == PlayerSeat) person.Extras.Add("popcorn-tub#d8403c");
        var viewer = new PersonView(person, PersonScale).StandBehind(slot);
        viewer.Figure.Turn = slot.MidX < Width / 2 ? .6f : -.6f;
        if (seat != PlayerSeat) viewer.Figure.Light = color => Colors.Mix(color, ScreenLight, .25f);
        return AddChild(viewer);
    }

    IEnumerable<Wait> PlaySequence()
    {
        yield return Wait.Frame;
        // The films have music of their own.
        game.Sound.StopMusic();
        for (var number = CountdownSeconds; number > 0; number--) yield return screen.CountDown(number);

        string[] expressions = [.. Expressions];
        game.Random.Shuffle(expressions);
        React(expressions[0]);
        After(SecondExpressionAt, () => React(expressions[1]));
        danMu.CreateDanMu();
        progressBar.FillOver(FilmScript.Seconds);
        yield return screen.Play();

        danMu.ResetDanMu();
        React("cheer");
        game.Sound.Play(Sfx.Cheering);
        screen.ShowEndCard(CreateEndCard());
        yield return EndCardSeconds;
        Close();
    }

    /// <summary>Plays an animation on every viewer, each a little later, so that they do not move in step.</summary>
    void React(string animation)
    {
        foreach (var viewer in audience) viewer.After(game.Random.NextSingle() * MaxReactionDelay, () => viewer.Play(animation));
    }

    Column CreateEndCard() => new Column(Gap.Block)
    {
        new Label(game.Text(Txt.TheEnd), TextStyle.Figure with { Serif = true }, SKColors.White),
        effects.Count == 0 ? null : new Row(Gap.Tight).WithChildren(effects.Select(effect => effect.ToChip())),
    }.AlignChildren(Alignment.Center).WithSurface(Surfaces.Dark, (Gap.Huge, Gap.Edge));

    void Close() => game.Popups.Close(this);

    static class Txt
    {
        public const int TheEnd = 735533;
    }
}
