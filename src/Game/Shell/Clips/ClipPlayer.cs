using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Clips;

/// <summary>
/// Plays a clip full screen, with a countdown and a button that closes it early. One that the player knows gives its reward all the
/// same.
/// </summary>
public sealed class ClipPlayer : Node
{
    const int SloganStartSecond = 12;

    readonly GameStage game;
    readonly ClipScript clip;
    readonly BuildingInfo building;
    readonly Label secondsLeft = new("", TextStyle.Lead, SKColors.White) { MinWidth = 36 };
    readonly Meter progress = new(0, Theme.Gold, 12);

    /// <summary>Whether the player gets the reward when the clip closes.</summary>
    public bool IsRewarded { get; private set; }

    public ClipPlayer(GameStage game, ClipScript clip, bool hasBeenSeen = false)
    {
        IsRewarded = hasBeenSeen;
        this.game = game;
        this.clip = clip;
        building = BuildingInfo.Of(clip.Shop);
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        ClipsChildren = true;
        Add(new ClipView(game, clip));
        Add(new Row(Gap.Block)
        {
            new IconTile(building.Icon, 48, building.Color, round: true),
            new Label(game.Text(Txt.FilmedByShopkeepers), TextStyle.Note.Strong, SKColors.White),
            progress.Grow(),
            secondsLeft,
            new Button(game.Text(hasBeenSeen ? Txt.LeaveWithReward : Txt.LeaveWithoutReward), small: true)
            {
                Kind = ButtonKind.Secondary,
                IsCostly = !hasBeenSeen,
                Pressed = Leave,
            },
        }.WithSurface(Surfaces.Dark, (Gap.Block, Gap.Tight)).FixedWidth(1200)
            .Dock(Alignment.Center, Alignment.End).Margin(Gap.Edge));
    }

    protected override void OnEnterStage() => Run(Play());

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return base.OnKey(key);
        Leave();
        return true;
    }

    IEnumerable<Wait> Play()
    {
        progress.FillOver(ZumoVideo.Seconds);
        for (var second = 0; second < ZumoVideo.Seconds; second++)
        {
            secondsLeft.Text = (ZumoVideo.Seconds - second).ToString();
            if (second == SloganStartSecond) ShowSlogan();
            yield return 1;
        }
        IsRewarded = true;
        Leave();
    }

    /// <summary>Adds the slogan card in front of the room and behind the countdown bar.</summary>
    void ShowSlogan()
    {
        var countdownBar = Children[^1];
        var owner = clip.Cast.Values.FirstOrDefault(actor => actor.Slot == "host")?.Person;
        Add(new SloganCard(game, building, clip.Slogan, owner == null ? null : Wardrobe.Shared.GetPerson(owner)));
        countdownBar.BringToFront();
    }

    void Leave() => Stage.Popups.Close(this);

    static class Txt
    {
        public const int FilmedByShopkeepers = 67300;
        public const int LeaveWithoutReward = 67301;
        public const int LeaveWithReward = 780007;
    }
}
