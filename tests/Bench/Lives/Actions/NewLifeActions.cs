/*
 * Settles the exam, and university if the player was admitted, before ending the first day,
 * renting the first home, taking the first job and starting the tasks. The birth mode is set
 * first, so that all later steps run under it.
 */
namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>Everything before the first free morning: the exam's result, university, the first home and the first job.</summary>
static class NewLifeActions
{
    public static void Begin(DataManager life, int examScore, Mode birth = Mode.平民)
    {
        life.PlayerData.mode = birth;
        FinishExam(life, examScore);
        life.PlayerData.gameStatus = FirstDayStep.Over;
        life.Homes.dealRent(life.GameData.AllHouses[0]);
        life.Hiring.Employ(life.GameData.AllJobs[0]);
        life.ShopErrand.SentLetter();
        life.ShopErrand.BuyNewsPaper();
        life.StartMyTaskFollow();
        life.InitMyWeekTask();
    }

    /// <summary>
    /// The score must be stored before the exam ends, and each station saved before the step that
    /// follows it.
    /// </summary>
    static void FinishExam(DataManager life, int score)
    {
        var player = life.PlayerData;
        player.examScore = score;
        var exam = new TestManager(life);
        life.SaveAtStation(BirthStation.Retake);
        exam.End();
        exam.EndTest();
        if (player.testResult == ExamResult.Admitted)
        {
            // Gives 1 to 3 wins, as the upper bound is exclusive.
            player.universityWins = life.Random.Next(1, 4);
            life.University.Graduate();
        }

        life.SaveAtStation(BirthStation.Parents);
        exam.dialogueEnd();
    }
}
