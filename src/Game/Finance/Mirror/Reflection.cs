using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Mirror;

/// <summary>Who somebody is, in one friendly sentence.</summary>
static class Reflection
{
    const int BestAt = 68360;
    const int AllRound = 68365;

    /// <summary>The text that says it.</summary>
    public static int Of(PlayerData life)
    {
        var best = Talent.All.MaxBy(talent => talent.Of(life))!;
        var others = Talent.All.Where(talent => talent != best).Max(talent => talent.Of(life));
        // Somebody stands out who is a tenth better at one thing than at any other.
        return best.Of(life) * 10 > others * 11 ? BestAt + (int)best.Kind - 1 : AllRound;
    }
}
