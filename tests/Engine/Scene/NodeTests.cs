namespace LanternStreet.Tests.Scene;

public class NodeTests
{
    readonly Stage stage = new();

    /// <summary>Uses its stage in every frame, as most nodes do.</summary>
    sealed class Walker : Node
    {
        public double Seen { get; private set; }
        protected override void Update(float seconds) => Seen = Stage.Time;
    }

    [Fact]
    public void Anything_may_leave_the_stage_in_the_middle_of_a_step()
    {
        var parent = new Walker();
        var child = new Walker();
        var sister = new Walker();
        stage.Screen.Add(parent);
        stage.Screen.Add(sister);
        parent.Add(child);

        child.After(.1f, parent.Remove);
        child.After(.1f, () => Assert.Fail("ended with the node"));
        parent.After(.05f, sister.Remove);
        sister.Tick(100, () => stage.Screen.Add(new Walker()));
        stage.Advance(1);

        Assert.False(parent.OnStage || child.OnStage || sister.OnStage);
        Assert.All(stage.Screen.Children, walker => Assert.Equal(stage.Time, ((Walker)walker).Seen));
    }

    /// <summary>Looks different in each language, as a sign does.</summary>
    sealed class Sign : Node
    {
        protected override void Draw(SKCanvas canvas) =>
            canvas.Clear(Stage.Language == Language.English ? SKColors.Red : SKColors.Blue);
    }

    [Fact]
    public void A_frozen_sign_speaks_the_language_of_the_player()
    {
        stage.Freeze = (picture, view, size) => Task.FromResult(Bands.Paint(picture, view, size));
        stage.Screen.Add(new Node { new Sign { Width = 1920, Height = 1080, Clips = true, Frozen = 0 } });
        for (var frame = 0; frame < 6; frame++) Assert.Equal(SKColors.Blue, Seen());

        stage.Language = Language.English;
        Assert.Equal(SKColors.Red, Seen());
    }

    SKColor Seen()
    {
        using var picture = SKBitmap.FromImage(stage.Photograph(new SKSizeI(16, 9)));
        return picture.GetPixel(8, 4);
    }

    [Fact]
    public void A_node_that_changes_its_parent_goes_on_with_what_it_does()
    {
        var left = new Node();
        var right = new Node { X = 500 };
        var card = new Walker { Width = 100, Height = 100, Touchable = true };
        stage.Screen.Add(left);
        stage.Screen.Add(right);
        left.Add(card);
        card.MoveTo(100, 0, 1);
        stage.PointerPressed(new SKPoint(50, 50));
        stage.Advance(.5);

        right.Add(card);
        stage.Advance(.5);

        Assert.Empty(left.Children);
        Assert.Equal((100, stage.Time, card), (card.X, card.Seen, stage.PressedNode));
        Assert.Equal(new SKPoint(600, 0), card.ToStage(default));
    }

    [Fact]
    public void Places_on_the_stage_and_in_the_node_belong_together()
    {
        var outer = stage.Screen.Put(new Node { X = 300, Y = 200, Width = 400, Height = 300, Turn = 30, Scale = 1.5f });
        var inner = outer.Put(new Node { X = 50, Y = 20, Width = 100, Height = 60, Turn = -90, ScaleX = -1, Touchable = true });
        var point = new SKPoint(10, 50);

        var onStage = inner.ToStage(point);
        var back = inner.FromStage(onStage);

        Assert.Equal((10, 50), (MathF.Round(back.X, 2), MathF.Round(back.Y, 2)));
        Assert.Same(inner, stage.Root.Pick(onStage));
    }
}
