namespace LanternStreet.Game.Exam;

/// <summary>What a life takes along from the exam when it leaves home.</summary>
public sealed partial class TestManager
{
    /// <summary>
    /// The talk with the parents is over, and they pay: once, however often somebody comes back. Whoever did not finish an exam
    /// is given the free points now.
    /// </summary>
    public BirthStation dialogueEnd()
    {
        if (Player.station != BirthStation.Parents) return Player.station;
        if (Player.point <= 0) life.changePlayerPoint(Points);
        Player.startMoney = Money;
        life.ChangePlayerPro(Player.startMoney);
        return Player.station = BirthStation.StartMoney;
    }
}
