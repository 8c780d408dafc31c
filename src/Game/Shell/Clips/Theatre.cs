using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Clips;

/// <summary>The whole screen belongs to a sponsor for fifteen seconds, or until the player has something better to do.</summary>
public sealed class Theatre : Node
{
    const int SloganAt = 12;
    const int AdvertisementText = 67300;
    const int LeaveText = 67301;

    readonly GameStage game;
    readonly Commercial commercial;
    readonly Spot spot;
    readonly Label left = new("", TextStyle.Lead, SKColors.White) { MinWidth = 30 };
    readonly Meter meter = new(0, Role.Gold, 12);

    /// <summary>The clip was watched to its end.</summary>
    public bool IsOver { get; private set; }

    public Theatre(GameStage game, Commercial commercial)
    {
        this.game = game;
        this.commercial = commercial;
        spot = Spot.Of(commercial.Shop);
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = Clips = true;
        Add(new Sketch(game, commercial));
        Add(new Row(Gap.Block)
        {
            new Tile(spot.Icon, 42, spot.Color, round: true),
            new Label(game.Text(AdvertisementText), TextStyle.Note.Strong, SKColors.White),
            meter.Wide(),
            left,
            new RoundButton("close", Leave, size: 42) { Tip = game.Text(LeaveText) },
        }.On(Surfaces.Night, Gap.Tight).Broad(900).Docked(Place.Middle, Place.End).Apart(Gap.Edge));
    }

    protected override void Entered() => Run(Play());

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return base.OnKey(key);
        Leave();
        return true;
    }

    IEnumerable<Wait> Play()
    {
        meter.Fill(ZumoVideo.Seconds);
        for (var second = 0; second < ZumoVideo.Seconds; second++)
        {
            left.Text = (ZumoVideo.Seconds - second).ToString();
            if (second == SloganAt) ShowSlogan();
            yield return 1;
        }
        IsOver = true;
        Leave();
    }

    /// <summary>Below the countdown, above the sketch.</summary>
    void ShowSlogan()
    {
        var frame = Children[^1];
        var owner = commercial.Cast.Values.FirstOrDefault(actor => actor.Slot == "host")?.Person;
        Add(new SloganCard(game, spot, commercial.Slogan, owner == null ? null : Wardrobe.Shared.Who(owner)));
        frame.BringToFront();
    }

    void Leave() => Stage.Popups.Close(this);
}
