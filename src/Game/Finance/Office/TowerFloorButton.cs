namespace LanternStreet.Game.Finance.Office;

/// <summary>
/// A button with the picture and the name of a floor. The current floor and the player's workplace are lit and framed; any other
/// floor is lit under the pointer.
/// </summary>
sealed class TowerFloorButton : Pressable
{
    const float IconSize = 40;
    const float FrameWidth = 5;

    readonly TowerFloorPicture picture;
    readonly bool isCurrent;
    readonly bool isWorkplace;

    public TowerFloorButton(GameStage game, TowerFloor floor, bool isCurrent, float width, float height, Button? extraButton)
    {
        this.isCurrent = isCurrent;
        isWorkplace = floor.IsWorkplaceOf(game.PlayerData);
        CornerRadius = Corner.Picture;
        picture = new TowerFloorPicture(game, floor, width, height) { IsLit = IsHighlighted };
        var nameTag = new Row(Gap.Inner)
        {
            new IconTile(floor.Style.Icon, IconSize, floor.Style.Color, round: true),
            new Label(floor.Name(game), TextStyle.Lead, SKColors.White),
        }.WithSurface(Surfaces.Dark, new Padding(Gap.Tight, Gap.Tight, Gap.Edge, Gap.Tight));
        var workplaceBadge = isWorkplace ? new Badge(game.Text(SharedTxt.YouWorkHere), Theme.Gold.Darken(.2f)) : null;
        Add(new ZStack
        {
            picture,
            new Column { new Space(), new Row(Gap.Inner) { nameTag, workplaceBadge, extraButton } }.Padding(Gap.Inner),
        });
    }

    bool IsHighlighted => isCurrent || isWorkplace;

    protected override void OnHover(bool over)
    {
        base.OnHover(over);
        picture.IsLit = over || IsHighlighted;
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (IsHighlighted)
        {
            const float Inset = FrameWidth / 2;
            var color = isCurrent ? Theme.Main : Theme.Gold;
            canvas.Frame(Inset, Inset, Width - FrameWidth, Height - FrameWidth, color, CornerRadius - Inset, FrameWidth);
        }
        base.DrawOver(canvas);
    }
}
