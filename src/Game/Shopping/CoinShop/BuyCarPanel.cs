namespace LanternStreet.Game.Shopping.CoinShop;

/// <summary>The coin shop's showroom. Choosing a car drives it onto the platform; none is for sale.</summary>
sealed class BuyCarPanel : Column
{
    const float ThumbnailWidth = 140;
    const float ThumbnailHeight = 77;

    static readonly string[] CarPictures = ["car/loaf", "car/frog", "car/unhurried", "car/roofless"];

    readonly GameStage game;
    readonly ShowroomView showroom;
    readonly Card[] carCards;
    readonly Label description = new("", TextStyle.Body);

    public BuyCarPanel(GameStage game) : base(Gap.Block)
    {
        this.game = game;
        showroom = new ShowroomView(game.PlayerData);
        carCards = [.. Enumerable.Range(0, CarPictures.Length).Select(CarCard)];
        Add(new FittedBox(showroom));
        Add(new Row(Gap.Block) { description.Grow(), new Chip(game.Text(Txt.NotForSale), Theme.Info, "eye") }.Grow());
        Add(new Grid(carCards.Length, Gap.Inner).WithChildren(carCards));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        // The showroom enters the stage after this page.
        After(0, () => ShowCar(0));
    }

    Card CarCard(int car) => new Card { Name = $"car.{car}", Pressed = () => ShowCar(car) }.WithChildren(new Row(Gap.Tight)
    {
        new Picture(CarPictures[car], ThumbnailWidth, ThumbnailHeight) { Light = Light.Noon, Radius = 0 },
        new Label(game.Text(Txt.CarNames[car]), TextStyle.Body.Strong).Grow(),
    });

    void ShowCar(int car)
    {
        foreach (var card in carCards) card.IsSelected = card == carCards[car];
        description.Text = game.Text(Txt.CarDescriptions[car]);
        showroom.DriveIn(CarPictures[car]);
    }

    static class Txt
    {
        public const int NotForSale = 14097;
        public static readonly TextRange CarNames = new(14093, 4);
        public static readonly TextRange CarDescriptions = new(747050, 4);
    }
}
