namespace LanternStreet.Game.Exam;

/// <summary>Names the major of the player's first study, and whether it leads to a degree or a diploma.</summary>
static class MajorText
{
    /// <summary>The programme to which the player is admitted.</summary>
    public static string Of(GameStage game) => Format(game, Txt.DegreeProgramme);

    /// <summary>What the player has graduated with.</summary>
    public static string OfGraduate(GameStage game) => Format(game, Txt.Degree);

    static string Format(GameStage game, int degreeTextId)
    {
        var player = game.PlayerData;
        var format = game.Text(player.testResult >= ExamResult.Admitted ? degreeTextId : Txt.Diploma);
        return string.Format(format, game.DataManager.GetProfessionName(player.professions[0]));
    }

    static class Txt
    {
        public const int DegreeProgramme = 720028;
        public const int Diploma = 720029;
        public const int Degree = 724000;
    }
}
