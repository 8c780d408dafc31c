/*
 * Spins a 400-unit wheel to chosen sectors and recovers the sector under the pointer from the
 * disc's rotation.
 */
namespace LanternStreet.Tests.Interface;

public class WheelTests
{
    [Theory]
    [InlineData(2)]
    [InlineData(7)]
    [InlineData(20)]
    [InlineData(30)]
    public void The_wheel_stops_on_the_requested_sector(int count)
    {
        var stage = new Stage(seed: 1);
        var wheel = new Wheel(400, [.. Enumerable.Range(0, count).Select(_ => new WheelSector("star", "", SKColors.Gold))]);
        stage.Screen.Add(wheel);
        // The repeated last value spins to the sector where the wheel already rests.
        foreach (var sector in new[] { 0, count - 1, count / 2, count / 2 })
        {
            wheel.Spin(sector, seconds: 1);
            stage.Advance(1.1);
            var disc = wheel.Children[1];
            // One sector spans 360 / count degrees, so with 20 sectors a rotation of -180 gives
            // 10. Whole turns and negative results are wrapped below.
            var underPointer = -disc.Rotation * count / 360;
            Assert.Equal(sector, ((int)MathF.Round(underPointer) % count + count) % count);
            // The pointer must not stop on the border between two sectors.
            Assert.InRange(MathF.Abs(underPointer - MathF.Round(underPointer)), 0, .45f);
        }
    }
}
