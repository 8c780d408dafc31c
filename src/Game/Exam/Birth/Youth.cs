using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Birth;

/// <summary>The player as a child.</summary>
static class Youth
{
    public static Person Of(PlayerData life)
    {
        var who = PlayerAppearance.Of(life);
        who.Body = "child";
        return who;
    }
}
