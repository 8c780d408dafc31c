namespace LanternStreet.Game.GameCompany;

/// <summary>Asks before what the player has chosen for a new game or engine is dropped.</summary>
static class DropPlanDialog
{
    public static Sheet Create(GameStage game, Action dropped)
    {
        var stay = new Button(game.Text(Txt.GoOnPlanning)) { Kind = ButtonKind.Secondary };
        var leave = new Button(game.Text(Txt.DropPlan)) { Name = "plan.drop", Kind = ButtonKind.Danger, Pressed = dropped };
        return new ConfirmDialog("warn", Theme.Bad, game.Text(Txt.Question), "", stay, leave);
    }

    static class Txt
    {
        public const int Question = 765111;
        public const int DropPlan = 765112;
        public const int GoOnPlanning = 769727;
    }
}
