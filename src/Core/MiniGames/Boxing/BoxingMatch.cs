/*
 * Runs a bout in fixed steps: the caller passes the player's input to Step again and again until
 * IsOver, and gets back the events of that step. State decides what a step does. The opening
 * phases only wait, Fight moves both boxers and settles punches and socks, and the two end phases
 * let the boxers finish moving. The time in stateSeconds is shared by the waiting phases and
 * starts again with each change of phase.
 */
namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>A bout between the player and an opponent. It ends when one of them is beaten. It needs no screen and saves nothing.</summary>
public sealed class BoxingMatch
{
    /// <summary>
    /// A bout keeps real time only if Step is called this often each second. The round's start of 3
    /// seconds takes about 180 calls.
    /// </summary>
    public const int StepsPerSecond = 60;
    public const float StepSeconds = 1f / StepsPerSecond;

    // Seconds.
    const float VersusTime = .6f;
    const float RoundStartTime = 3;

    /// <summary>
    /// Step returns this very list and clears it on the next call, so a caller has to read or copy
    /// the events before stepping again.
    /// </summary>
    readonly List<BoxingEvent> events = [];
    float stateSeconds;

    public BoxingGameStates State { get; private set; } = BoxingGameStates.StartRound;
    public FighterController Player { get; }
    public FighterController Opponent { get; }
    public CrowdMeter Crowd { get; } = new();

    /// <summary>The socks that a helper of the opponent throws, or null if the opponent has no helper.</summary>
    public ThrownSocks? Socks { get; }

    /// <summary>
    /// Nothing leaves the two end states, so this stays true once it is.
    /// </summary>
    public bool IsOver => State is BoxingGameStates.PlayerWins or BoxingGameStates.PlayerLoses;
    public bool IsWon => State == BoxingGameStates.PlayerWins;

    /// <param name="player">The abilities of the player's boxer.</param>
    /// <param name="opponent">The abilities of the computer's boxer.</param>
    /// <param name="random">The dice of the opponent.</param>
    /// <param name="isFirst">Whether the two are introduced before the round.</param>
    public BoxingMatch(FighterTemplate player, FighterTemplate opponent, Random random, bool isFirst = false)
    {
        // Both boxers must exist before either can meet the other. The opponent and the socks
        // share one Random, so draws by one shift what the other gets.
        Player = new FighterController(player, BoxingRing.PlayerStart);
        Opponent = new FighterController(opponent, BoxingRing.OpponentStart, random);
        if (opponent.HasHelper) Socks = new ThrownSocks(random);
        Player.Meet(Opponent);
        Opponent.Meet(Player);
        // The introduction comes on top of the round's start: .6 and 3 seconds, so 3.6 before the
        // first punch.
        if (isFirst) State = BoxingGameStates.InitCombat;
    }

    /// <summary>Moves everything on. Returns what happened, for sounds and effects.</summary>
    public IReadOnlyList<BoxingEvent> Step(FighterInput input)
    {
        events.Clear();
        stateSeconds += StepSeconds;
        // While a waiting phase has time left, no case matches, and the input is ignored.
        switch (State)
        {
            case BoxingGameStates.InitCombat when stateSeconds >= VersusTime:
                Enter(BoxingGameStates.StartRound);
                break;
            case BoxingGameStates.StartRound when stateSeconds >= RoundStartTime:
                Enter(BoxingGameStates.Fight);
                break;
            case BoxingGameStates.Fight:
                Fight(input);
                break;
            case BoxingGameStates.PlayerWins or BoxingGameStates.PlayerLoses:
                // The loser still has to fall.
                StepFighter(Player, default);
                // Punches and socks are left out here, so an ended bout brings no more hits,
                // though changes of state are still reported.
                StepFighter(Opponent, default);
                break;
        }
        return events;
    }

    void Enter(BoxingGameStates next)
    {
        State = next;
        stateSeconds = 0;
    }

    void Fight(FighterInput input)
    {
        // Both boxers move before either punch is tested, so each punch is judged after the moves
        // of the same step.
        StepFighter(Player, input);
        StepFighter(Opponent, default);
        Punch(Player, Opponent);
        Punch(Opponent, Player);
        if (Socks != null) Throw(Socks);
        Crowd.Step();
        // Checked after punches and socks. If both are beaten in one step, the player loses.
        if (Player.IsDead) Enter(BoxingGameStates.PlayerLoses);
        else if (Opponent.IsDead) Enter(BoxingGameStates.PlayerWins);
    }

    void Throw(ThrownSocks socks)
    {
        if (socks.Step(Player)) events.Add(new BoxingEvent(BoxingEventKind.Throw, Opponent, ThrownSocks.ThrowerPlace));
        // Both boxers are tested, so the socks can also hit the opponent whose helper threw them.
        // Such hits do not count for the crowd.
        foreach (var fighter in (ReadOnlySpan<FighterController>)[Player, Opponent])
            if (socks.Hits(fighter)) events.Add(new BoxingEvent(BoxingEventKind.Hit, fighter, fighter.Position));
    }

    void StepFighter(FighterController fighter, FighterInput input)
    {
        // Read right before the step, so only changes that the boxer's own Step makes lead to an
        // event here.
        var before = fighter.State;
        fighter.Step(input);
        if (fighter.State == before) return;
        // The first match wins, so a throwing boxer is reported as a swing. Idle counts only after
        // Groggy; other returns to Idle are silent.
        BoxingEventKind? kind = fighter.State switch
        {
            _ when fighter.IsThrowing => BoxingEventKind.Swing,
            CombatStates.Groggy => BoxingEventKind.Groggy,
            CombatStates.KnockOut => BoxingEventKind.KnockOut,
            CombatStates.Idle when before == CombatStates.Groggy => BoxingEventKind.GetUp,
            _ => null,
        };
        if (kind is { } happened) events.Add(new BoxingEvent(happened, fighter, fighter.Position));
    }

    void Punch(FighterController attacker, FighterController defender)
    {
        if (attacker.PunchingHand is not { } hand) return;
        // Taken before Touch, so that the event holds the glove's place at contact whatever Touch
        // changes.
        var glove = attacker.GloveAt(hand);
        switch (attacker.Touch())
        {
            case PunchContact.Hit:
                // Hits by either boxer excite the crowd, blocked punches do not.
                Crowd.AddHit();
                events.Add(new BoxingEvent(BoxingEventKind.Hit, defender, glove));
                break;
            case PunchContact.Block:
                events.Add(new BoxingEvent(BoxingEventKind.Block, defender, glove));
                break;
        }
    }
}
