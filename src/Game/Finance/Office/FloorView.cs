namespace LanternStreet.Game.Finance.Office;

/// <summary>A floor as one sees it on the lift's panel. Its light goes on when one points at it, and stays on where one is.</summary>
sealed class FloorView : Pressable
{
    const int WorkHere = 68133;
    const float IconSize = 40;
    const float Rim = 5;

    readonly Window window;
    readonly bool isHere, isMine;

    /// <param name="game">Whose day it is.</param>
    /// <param name="storey">The floor.</param>
    /// <param name="isHere">Whether the lift stands there.</param>
    /// <param name="width">Its width.</param>
    /// <param name="height">Its height.</param>
    /// <param name="more">What else can be done there.</param>
    public FloorView(GameStage game, Storey storey, bool isHere, float width, float height, Element? more)
    {
        this.isHere = isHere;
        isMine = storey.IsMine(game);
        CornerRadius = Corner.Picture;
        window = new Window(game, storey, width, height) { Lit = isHere || isMine };
        Add(new ZStack
        {
            window,
            new Column
            {
                new Space(),
                new Row(Gap.Inner)
                {
                    new Row(Gap.Inner)
                    {
                        new IconTile(storey.Spot.Icon, IconSize, storey.Color, round: true),
                        new Label(storey.Name(game), TextStyle.Lead, SKColors.White),
                    }.WithSurface(Surfaces.Dark, new Padding(Gap.Tight, Gap.Tight, Gap.Edge, Gap.Tight)),
                    isMine ? new Badge(game.Text(WorkHere), Theme.Gold.Darken(.2f)) : null,
                    more,
                },
            }.Padding(Gap.Inner),
        });
    }

    protected override void OnHover(bool over)
    {
        base.OnHover(over);
        window.Lit = over || isHere || isMine;
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (isHere || isMine) canvas.Frame(Rim / 2, Rim / 2, Width - Rim, Height - Rim, isHere ? Theme.Main : Theme.Gold, CornerRadius - Rim / 2, Rim);
        base.DrawOver(canvas);
    }
}
