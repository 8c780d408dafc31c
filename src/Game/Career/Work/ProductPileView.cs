using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Career.Work;

/// <summary>A pyramid of the employer's products in the shift animation, one for each hour worked.</summary>
/// <param name="art">The product's picture in the art folder "work".</param>
/// <param name="light">The daylight in which the products are drawn.</param>
/// <param name="season">The season in which they are drawn.</param>
sealed class ProductPileView(string art, Light light, Season season) : Node
{
    const float ColumnWidth = 122;
    const float RowHeight = 94;
    const float FlightSeconds = .42f;
    const float FlightArcHeight = 190;
    const float FlightSpinDegrees = 200;
    const int BottomRowCount = 4;

    int count;

    /// <summary>Adds a product that flies onto the pile from a point in stage coordinates.</summary>
    public void ThrowProductFrom(SKPoint stagePoint)
    {
        var (product, target) = AddProduct();
        var start = FromStage(stagePoint);
        var flight = product.Animate(FlightSeconds, progress =>
        {
            var lift = MathF.Sin(progress * MathF.PI) * FlightArcHeight;
            product.X = float.Lerp(start.X - product.Width / 2, target.X, progress);
            product.Y = float.Lerp(start.Y - product.Height / 2, target.Y, progress) - lift;
            product.Rotation = (progress - 1) * FlightSpinDegrees;
        }, Ease.Linear);
        flight.Then(() =>
        {
            product.Pop(.18f, .25f);
            Stage.Sound.Play(Sfx.Pop);
        });
    }

    /// <summary>Rebuilds the pile with a number of products, without animation.</summary>
    public void SetCount(int products)
    {
        Clear();
        count = 0;
        while (count < products)
        {
            var (product, target) = AddProduct();
            product.X = target.X;
            product.Y = target.Y;
        }
    }

    /// <summary>Adds a product's node, and returns it with the position that it has in the pile.</summary>
    (SceneryPicture Product, SKPoint Target) AddProduct()
    {
        var product = AddChild(new SceneryPicture($"work/{art}", light, season));
        var row = 0;
        var column = count++;
        while (column >= CapacityOf(row))
        {
            column -= CapacityOf(row);
            row++;
        }
        var centerX = (column - (CapacityOf(row) - 1) / 2f) * ColumnWidth;
        return (product, new SKPoint(centerX - product.Width / 2, -row * RowHeight - product.Height));
    }

    /// <summary>Each row holds one product less than the row below it, but at least one.</summary>
    static int CapacityOf(int row) => Math.Max(1, BottomRowCount - row);
}
