using LanternStreet.Game.GameCompany.Boxes;

namespace LanternStreet.Game.GameCompany.Market;

/// <summary>The shelf in the office with the boxes of the newest games. A new box drops onto it.</summary>
sealed class GameShelfView : Node
{
    const int MaxBoxes = 4;
    const float DropHeight = 150;
    const float DropSeconds = .5f;

    readonly GameStage game;
    readonly Row boxes = new(Gap.Tight);
    List<GameCover>? shownCovers;

    public GameShelfView(GameStage game, SKRect shelf)
    {
        this.game = game;
        Width = shelf.Width;
        Height = shelf.Height;
        Add(boxes.Dock(Alignment.Center, Alignment.End));
    }

    GameCompanyBase Company => game.PlayerData.gameCompanyBase;

    // The latest first: games on sale, then those that were sold before.
    IEnumerable<GameCover> Covers => Enumerable.Reverse(Company.onSaleProjects).Select(project => GameCover.Of(game, project))
        .Concat(Enumerable.Reverse(Company.soldProjects).Select(project => GameCover.Of(game, project)));

    protected override void Update(float seconds)
    {
        // A new box waits until the player can see it drop.
        if (shownCovers != null && game.Popups.Top != null) return;
        var covers = Covers.Take(MaxBoxes).ToList();
        if (shownCovers != null && covers.SequenceEqual(shownCovers)) return;
        var hasNewBox = shownCovers != null && covers.Count > 0 && !shownCovers.Contains(covers[0]);
        shownCovers = covers;
        boxes.Clear();
        foreach (var cover in covers) boxes.Add(new GameBoxPicture(cover, Height));
        if (hasNewBox) DropFirstBox();
    }

    void DropFirstBox()
    {
        var box = boxes.Children[0];
        Stage.Sound.Play(Sfx.BlockPlace);
        box.Animate(DropSeconds, progress => box.VisualOffset = new VisualOffset(Y: -DropHeight * (1 - progress)), Ease.OutBounce)
            .Then(() => box.Burst(ParticleStyle.Stars, 16));
    }
}
