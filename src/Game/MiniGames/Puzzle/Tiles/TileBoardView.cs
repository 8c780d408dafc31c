using LanternStreet.Core.MiniGames.Tiles;

namespace LanternStreet.Game.MiniGames.Puzzle.Tiles;

/// <summary>
/// The field of a <see cref="MatchGame"/> above its bar. A click makes the move at once and the tiles follow, so that the player
/// never waits for an animation.
/// </summary>
public sealed class TileBoardView : Node
{
    const float FlightSeconds = .2f;
    const float VanishSeconds = .18f;
    const float DropSeconds = .4f;
    const float DropSpreadSeconds = .45f;
    const float NextLevelDelay = .5f;

    readonly SKPoint fieldCenter;
    readonly SlotBarView bar = new();
    readonly Node fieldLayer = new();
    readonly Node barLayer = new();
    readonly Dictionary<GameItem, TileView> barTiles = [];

    public MatchGame Match { get; }

    /// <summary>Whether the player can take tiles. An example that plays itself turns it off, and is silent too.</summary>
    public bool IsInteractive { get; init; } = true;

    /// <summary>Called after every move.</summary>
    public Action<TileMove>? Moved { get; init; }

    /// <summary>The tiles on the field, from the lowest to the highest.</summary>
    public IEnumerable<TileView> FieldTiles => fieldLayer.Children.OfType<TileView>();

    /// <param name="height">The height of the field and the bar together.</param>
    /// <param name="fieldCenterY">The distance from the top to the middle of the field.</param>
    public TileBoardView(MatchGame match, float height, float fieldCenterY)
    {
        Match = match;
        Width = bar.Width;
        Height = height;
        fieldCenter = new SKPoint(Width / 2, fieldCenterY);
        bar.Y = Height - bar.Height;
        Add(bar);
        Add(fieldLayer);
        Add(barLayer);
    }

    /// <summary>Moves a tile into the bar, or shakes it if it is covered.</summary>
    public void Take(TileView tile)
    {
        if (Match.IsOver) return;
        if (Match.Take(tile.Item) is not { } move)
        {
            tile.Shake(6, .3f);
            PlaySound(Sfx.Miss);
            return;
        }

        PlaySound(Sfx.Click);
        var hadFocus = tile.Focused;
        tile.Touchable = false;
        tile.Focusable = false;
        barLayer.Add(tile);
        barTiles[tile.Item] = tile;
        if (move.Triple.Count > 0) ShowTriple(move);
        ArrangeBar(delay: move.Triple.Count > 0 ? FlightSeconds + VanishSeconds / 2 : 0);
        if (move.ClearedLevel) After(NextLevelDelay, LayTiles);
        else UpdateCovers();
        if (hadFocus) FocusNearestTo(tile);
        if (Match.IsOver) After(FlightSeconds, () => bar.Shake());
        Moved?.Invoke(move);
    }

    protected override void OnEnterStage() => LayTiles();

    /// <summary>Drops the tiles of the current level onto the field, the lowest first.</summary>
    void LayTiles()
    {
        const float Scale = TileView.Size / TileLayout.TileSize;
        var layout = Match.Field.Layout;
        foreach (var item in Match.Field.AllGameItems)
        {
            var position = layout.Positions[item.Index] * Scale;
            var center = fieldCenter + new SKPoint(position.X, position.Y);
            var tile = fieldLayer.AddChild(new TileView(item)
            {
                X = center.X - TileView.Size / 2,
                Y = center.Y - TileView.Size / 2 - Height,
                Touchable = IsInteractive,
                Pressed = Take,
            });
            tile.MoveCenterTo(center, DropSeconds).Delay(DropSpreadSeconds * item.Index / layout.Positions.Count).Named(nameof(Slide));
        }
        UpdateCovers();
        After(DropSeconds, () => PlaySound(Sfx.Drop));
    }

    void UpdateCovers()
    {
        foreach (var tile in FieldTiles) tile.IsCovered = !Match.Field.IsFree(tile.Item);
    }

    void FocusNearestTo(TileView taken)
    {
        var center = new SKPoint(taken.X, taken.Y);
        Stage.MoveFocus(FieldTiles.Where(tile => tile.Focusable).MinBy(tile => SKPoint.Distance(center, new SKPoint(tile.X, tile.Y))));
    }

    void ArrangeBar(float delay)
    {
        bar.TileCount = Match.Bar.Items.Count;
        foreach (var (slot, item) in Match.Bar.Items.Index()) Slide(barTiles[item], slot).Delay(delay);
    }

    /// <summary>Lines the three tiles up in the bar, then lets them burst.</summary>
    void ShowTriple(TileMove move)
    {
        var firstSlot = move.Slot - (move.Triple.Count - 1);
        foreach (var (offset, item) in move.Triple.Index())
        {
            var tile = barTiles[item];
            barTiles.Remove(item);
            Slide(tile, firstSlot + offset).Then(() =>
            {
                if (IsInteractive) tile.Burst(ParticleStyle.Stars, 7);
                tile.ScaleTo(0, VanishSeconds, Ease.InQuad).Then(tile.Remove);
            });
        }
        After(FlightSeconds, () => PlaySound(Sfx.ThreeVanish));
    }

    Tween Slide(TileView tile, int slot)
    {
        tile.StopMotions(nameof(Slide));
        return tile.MoveCenterTo(bar.CenterOf(slot), FlightSeconds).Named(nameof(Slide));
    }

    void PlaySound(int effect)
    {
        if (IsInteractive) Stage.Sound.Play(effect);
    }
}
