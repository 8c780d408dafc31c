/*
 * Layers a floor's picture, its name tag and its room buttons, and draws a frame over them.
 * Whether the floor is open and whether it is the workplace are settled once in the constructor,
 * so a change of job needs a new button. The button itself doesn't stop a press on a closed floor;
 * what a press does is left to whoever sets Pressed.
 */
namespace LanternStreet.Game.Finance.Office;

/// <summary>
/// A button with the picture and the name of a floor. The current floor and the player's workplace are lit and framed. The
/// other employers' floors are dimmed and marked as closed.
/// </summary>
sealed class TowerFloorButton : Pressable
{
    const float IconSize = 44;
    const float FrameWidth = 5;

    readonly bool isCurrent;
    readonly bool isWorkplace;

    public TowerFloorButton(
        GameStage game, TowerFloor floor, bool isCurrent, float width, float height, IEnumerable<Button> roomButtons)
    {
        this.isCurrent = isCurrent;
        isWorkplace = floor.IsWorkplaceOf(game.PlayerData);
        CornerRadius = Corner.Picture;
        // The lobby is open to everybody. This one value decides both the dimming and the closed
        // mark, so the two can't disagree.
        var isOpen = isWorkplace || floor.IsLobby;
        var nameTag = new Row(Gap.Inner)
        {
            new IconTile(floor.Style.Icon, IconSize, floor.Style.Color, round: true),
            new Label(floor.Name(game), TextStyle.Lead, SKColors.White),
        }.WithSurface(Surfaces.Dark, new Padding(Gap.Tight, Gap.Tight, Gap.Edge, Gap.Tight));
        var workplaceBadge = isWorkplace ? new Badge(game.Text(SharedTxt.YouWorkHere), Theme.Gold) : null;
        var closedChip = isOpen ? null : new Chip(game.Text(Txt.StaffOnly), Theme.Soft, "lock");
        Add(new ZStack
        {
            new TowerFloorPicture(game, floor, width, height) { IsLit = isOpen },
            new Column
            {
                new Row(Gap.Inner) { nameTag, workplaceBadge },
                new Space(),
                new Row(Gap.Inner) { closedChip }.WithChildren(roomButtons),
            }.Padding(Gap.Block),
        });
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (isCurrent || isWorkplace)
        {
            const float Inset = FrameWidth / 2;
            // The current floor takes precedence when it is also the workplace.
            var color = isCurrent ? Theme.Main : Theme.Gold;
            canvas.Frame(Inset, Inset, Width - FrameWidth, Height - FrameWidth, color, CornerRadius - Inset, FrameWidth);
        }
        base.DrawOver(canvas);
    }

    static class Txt
    {
        public const int StaffOnly = 750014;
    }
}
