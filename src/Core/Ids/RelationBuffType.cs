namespace LanternStreet.Core.Ids;

/// <summary>The effects of relation buffs: values of <c>NpcRelationBuff.type</c>.</summary>
public static class RelationBuffType
{
    public const int DailyEffect = 1;
    public const int TestScore = 2;
    public const int TreatmentHours = 3;
    public const int TrainingDays = 4;
    public const int Salary = 6;
}
