namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>Writing a novel and handing it in.</summary>
static class WritingActions
{
    /// <summary>Plays one game and keeps its words. Returns the settled session, or null if nothing was written.</summary>
    /// <param name="watchesClip">Watches the clip that doubles the points. Returns false if there is none.</param>
    public static WritingSession? Write(
        DataManager life, int units, TileBot bot, bool replays = false, Func<bool>? watchesClip = null)
    {
        if (life.Writing.StartSession(units, TileBot.Layouts) is not { } session) return null;
        bot.Play(session.Game);
        if (replays) ReplayForBetterScore(session, bot);
        if (watchesClip?.Invoke() == true) session.DoublePoints();
        return session.Settle() ? session : null;
    }

    /// <summary>Hands in the manuscript, claims the titles that are earned and takes a new commission.</summary>
    public static void VisitEditor(DataManager life)
    {
        life.Manuscripts.HandIn();
        foreach (var title in WriterTitle.All) life.Manuscripts.ClaimTitle(title);
        life.Manuscripts.TakeCommission(NovelKind.Game);
    }

    /// <summary>Plays a second game, then replays until a game matches the better of the two or none is left.</summary>
    static void ReplayForBetterScore(WritingSession session, TileBot bot)
    {
        var firstScore = session.Game.score;
        session.Replay();
        bot.Play(session.Game);
        var goal = Math.Max(firstScore, session.Game.score);
        while (session.Replay())
        {
            bot.Play(session.Game);
            if (session.Game.score >= goal) return;
        }
    }
}
