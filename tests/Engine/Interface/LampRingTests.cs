namespace LanternStreet.Tests.Interface;

public class LampRingTests
{
    readonly Stage stage = new(seed: 1);

    static LampFace[] Faces(int count) => [.. Enumerable.Repeat(new LampFace(SKColors.Red), count)];

    [Theory]
    [InlineData(false, 4.2, 5)]
    [InlineData(true, 0, 1.4)]
    public void The_light_stops_on_the_requested_cell_and_reports_once(bool clicks, double stillRunningAt, double thenDoneWithin)
    {
        var ring = stage.Screen.AddChild(new LampRing(600, Faces(10)));
        foreach (var cell in new[] { 0, 9, 4, 4 })
        {
            var reports = 0;
            ring.RunTo(cell, () => reports++);
            stage.Advance(stillRunningAt + .02);
            Assert.True(ring.IsRunning);
            if (clicks) stage.Click(ring);
            stage.Advance(thenDoneWithin);
            Assert.Equal(1, reports);
            Assert.Same(ring.Cells[cell], Assert.Single(ring.Cells, lamp => lamp.IsLit));
            Assert.Same(ring.Cells[cell], Assert.Single(ring.Cells, lamp => lamp.IsSelected));
        }
    }

    [Fact]
    public void A_second_spin_restarts_the_outer_light_and_continues_the_inner_one()
    {
        var ring = stage.Screen.AddChild(new DoubleLampRing(600, Faces(20), 16, new Dictionary<int, int>()));
        ring.Start(1.25f);
        stage.Advance(1.8);
        Assert.False(ring.CanStop);
        stage.Advance(.5);
        Assert.True(ring.CanStop);
        var stopped = ring.Stop();
        stage.Advance(1);
        Assert.Equal(stopped, ring.LitCells);
        Assert.True(ring.OuterCells[stopped.Outer].IsSelected);

        ring.Start(1.25f);
        Assert.Equal((0, (stopped.Inner + 1) % 16), ring.LitCells);
    }
}
