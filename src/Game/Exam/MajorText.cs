namespace LanternStreet.Game.Exam;

/// <summary>Names the major of the player's first study, and whether it leads to a degree or a diploma.</summary>
static class MajorText
{
    public static string Of(GameStage game)
    {
        var player = game.PlayerData;
        var format = game.Text(player.testResult >= ExamResult.Admitted ? Txt.Degree : Txt.Diploma);
        return string.Format(format, game.DataManager.GetProfessionName(player.professions[0]));
    }

    static class Txt
    {
        public const int Degree = 720028;
        public const int Diploma = 720029;
    }
}
