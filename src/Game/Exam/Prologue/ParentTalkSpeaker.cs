namespace LanternStreet.Game.Exam.Prologue;

/// <summary>Who says a line in the talk with the parents.</summary>
enum ParentTalkSpeaker
{
    Narrator,
    Father,
    Mother,
    Player,
}
