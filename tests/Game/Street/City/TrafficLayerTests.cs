using LanternStreet.Game.Street.City;

namespace LanternStreet.Tests.Street.City;

public class TrafficLayerTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Cars_of_a_lane_keep_their_distance(int seed)
    {
        var game = TestGame.Create();
        var traffic = game.Screen.AddChild(new TrafficLayer(rowY: 0, length: 2640, new Random(seed)));
        var carLength = Art.Get("city/car").ViewBox.Width;

        for (var frame = 0; frame < 5000; frame++)
        {
            game.Advance(.1);
            foreach (var lane in traffic.Children.GroupBy(car => car.Y))
            {
                var positions = lane.Select(car => car.X).Order().ToArray();
                Assert.All(positions.Zip(positions.Skip(1)), pair => Assert.True(pair.Second - pair.First > carLength));
            }
        }
    }
}
