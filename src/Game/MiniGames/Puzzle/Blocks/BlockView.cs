using LanternStreet.Core.MiniGames.Blocks;

namespace LanternStreet.Game.MiniGames.Puzzle.Blocks;

/// <summary>A parcel of the unpacking game. It shows the state that its block had at the last <see cref="Refresh"/>.</summary>
public sealed class BlockView : Node
{
    public const float Size = 104;

    const float HoverScale = 1.1f;
    const float HoverSeconds = .1f;
    const float TurnSeconds = .16f;
    const float TipRise = 40;
    const float TipWidth = 400;
    const float TipSeconds = .8f;

    // The white label in the pictures of the ordinary parcels.
    const float LabelTop = 63;
    const float LabelHeight = 31;

    const float TooHeavyOpacity = .55f;

    static readonly SKColor FocusColor = Colors.Rgb(0xffe08a);

    static readonly ParticleStyle Scraps = ParticleStyle.Confetti with
    {
        Size = (10, 18),
        Speed = (120, 420),
        Lifetime = (.35f, .6f),
    };

    static readonly ParticleStyle LargeScraps = Scraps with { Speed = (300, 900), Lifetime = (.7f, 1.35f) };

    readonly Label pointsLabel;
    BlockStatus shownStatus = BlockStatus.LOCK;

    public WorkGameBlock Block { get; }

    public Action<BlockView>? Pressed { get; init; }

    /// <summary>Whether the health is not enough for it. It is then pale.</summary>
    public bool IsTooHeavy { set => Opacity = value ? TooHeavyOpacity : 1; }

    public BlockView(WorkGameBlock block)
    {
        Block = block;
        Width = Size;
        Height = Size;
        AllowsRapidPresses = true;
        BitmapCacheMargin = 4;
        pointsLabel = new Label($"+{block.Points}", TextStyle.Note.Strong, Theme.Text) { TextAlign = Align.Center };
        Add(new Column { pointsLabel }.FixedWidth(Size).FixedHeight(LabelHeight).Dock(Alignment.Start, Alignment.Start)
            .Margin(new Padding(0, LabelTop, 0, 0)));
        ShowStatus();
    }

    /// <summary>Shows the block's state at once.</summary>
    public void ShowStatus()
    {
        shownStatus = Block.blockStatus;
        // A quick click may come before the parcel has turned over.
        Touchable = shownStatus != BlockStatus.EMPTY;
        Focusable = shownStatus == BlockStatus.UNLOCK;
        pointsLabel.Visible = shownStatus == BlockStatus.UNLOCK && Block.Points > 0;
        if (shownStatus == BlockStatus.EMPTY) Scale = 1;
        Redraw();
    }

    /// <summary>Shows a change of the block's state: it turns over, or bursts and shows what it brings.</summary>
    public void Refresh()
    {
        if (shownStatus == Block.blockStatus) return;
        var isCollected = Block.blockStatus == BlockStatus.EMPTY;
        ShowStatus();
        if (isCollected) ShowDis();
        else Animate(TurnSeconds, progress => Scale = .7f + .3f * progress, Ease.OutBack);
    }

    /// <summary>Lets a text rise from the parcel.</summary>
    public void ShowAttrTip(string text, SKColor color)
    {
        var tip = new Row { new Label(text, TextStyle.Lead.Strong, color) }.WithSurface(Surfaces.Dark, (Gap.Inner, Gap.Tiny));
        var left = X + (Size - TipWidth) / 2;
        var holder = new Node { X = left, Y = Y, Width = TipWidth, Height = Size, IsScenery = true };
        holder.Add(tip.Dock(Alignment.Center, Alignment.Center));
        Parent!.Add(holder);
        holder.MoveTo(left, Y - TipRise, TipSeconds, Ease.OutQuad);
        holder.FadeTo(0, TipSeconds, Ease.InQuad).Then(holder.Remove);
    }

    protected override void OnHover(bool over)
    {
        if (Block.blockStatus == BlockStatus.UNLOCK) ScaleTo(over ? HoverScale : 1, HoverSeconds, Ease.OutQuad);
    }

    protected override void OnPress(Touch touch) => Pressed?.Invoke(this);

    protected override bool OnKey(KeyPress key)
    {
        if (!Focused || key.Key is not (Key.Enter or Key.Space)) return base.OnKey(key);
        if (!key.Repeated) Pressed?.Invoke(this);
        return true;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.DrawArt(BlockPicture.PathOf(Block, shownStatus), Bounds);
        if (Focused) canvas.Frame(3, 3, Width - 6, Height - 6, FocusColor, Corner.Picture, 5);
    }

    void ShowDis()
    {
        if (Block.Points > 0) ThrowScraps(Scraps, 6);
        else ThrowScraps(LargeScraps, 20);
    }

    /// <summary>Throws scraps of paper. They belong to the board, so that an example can keep them inside its frame.</summary>
    void ThrowScraps(ParticleStyle style, int count)
    {
        var emitter = new ParticleEmitter(style) { X = X + Size / 2, Y = Y + Size / 2, RemoveWhenEmpty = true };
        Parent!.AddChild(emitter).Burst(count);
    }
}
