using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Stages;

/// <summary>Says that too few people are at work to go on with the game. It can be given up, or wait until they are back.</summary>
static class TooFewStaffDialog
{
    public static Sheet Create(GameStage game)
    {
        var wait = new Button(game.Text(Txt.Wait)) { Kind = ButtonKind.Secondary };
        var giveUp = new Button(game.Text(Txt.GiveUp))
        {
            Name = "stage.giveup.confirm",
            Kind = ButtonKind.Danger,
            Pressed = game.DataManager.DevelopmentStages.GiveUpWithoutStaff,
        };
        return new ConfirmDialog("people", Theme.Bad, game.StudioText(GameCommonTxt.TooFewStaff), game.Text(Txt.Explanation), wait, giveUp);
    }

    static class Txt
    {
        public const int GiveUp = 765151;
        public const int Wait = 765157;
        public const int Explanation = 765158;
    }

    static class GameCommonTxt
    {
        public const int TooFewStaff = 50044;
    }
}
