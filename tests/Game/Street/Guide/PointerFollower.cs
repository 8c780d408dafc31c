namespace LanternStreet.Tests.Street.Guide;

/// <summary>A player who does what the tutorial says.</summary>
static class PointerFollower
{
    const int MaxClicks = 1500;

    /// <summary>Clicks where the pointer points until the tutorial is over. Returns the steps that it went through.</summary>
    public static List<FirstDayStep> Follow(GameStage game, Action? stepStarted = null, Action<Pointer>? pointing = null)
    {
        var steps = new List<FirstDayStep>();
        for (var click = 0; click < MaxClicks && game.PlayerData.gameStatus != FirstDayStep.Over; click++)
        {
            if (steps.LastOrDefault() != game.PlayerData.gameStatus)
            {
                steps.Add(game.PlayerData.gameStatus);
                stepStarted?.Invoke();
            }
            game.Advance(.4);
            if (game.Notices.Subtree().OfType<Pointer>().LastOrDefault(pointer => pointer.Opacity > 0) is { } pointer)
            {
                pointing?.Invoke(pointer);
                if (pointer.Target.OnStage) game.Click(pointer.Target);
            }
            else if (game.Root.Subtree().OfType<Button>().LastOrDefault(button => button.Kind == ButtonKind.Main) is { } next)
                game.Click(next);
            else game.Click(game.Root.StageCenter);
        }
        return steps;
    }
}
