using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Birth;

/// <summary>The player's appearance with the body of a child.</summary>
static class ChildAppearance
{
    public static Person Of(PlayerData player)
    {
        var person = PlayerAppearance.Of(player);
        person.Body = "child";
        return person;
    }
}
