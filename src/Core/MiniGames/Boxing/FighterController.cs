using System.Numerics;

namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>
/// A boxer, seen from above. The player's boxer follows a <see cref="FighterInput"/>, and the opponent decides by itself. A punch
/// hits if its glove touches the head, whatever the other boxer is doing.
/// </summary>
public sealed class FighterController
{
    public const float HeadRadius = .8f;
    public const float GloveRadius = .5f;
    public const float StepLength = .2f;

    // The distances that boxers keep from each other.
    const float WalkingDistance = 2.6f;
    const float HurtDistance = 2.92f;
    const float DodgeDistance = 3;

    // Seconds.
    const float DodgeTime = .35f;
    const float HurtTime = .33f;
    const float GroggyTime = 1;
    const float FallTime = .16f;

    /// <summary>The share of the angle to the opponent by which a boxer turns in a second.</summary>
    const float TurnRate = 5;

    readonly FighterTemplate template;
    readonly ComputerDecisions? decisions;
    FighterController enemy = null!;
    float extension;
    bool isTouchingHead;
    bool wasBlocked;

    public CombatStates State { get; private set; }

    /// <summary>The time since the state began.</summary>
    public float StateSeconds { get; private set; }

    public float Health { get; private set; }
    public float MaxHealth => template.Health;
    public float RelativeHealth => Health / MaxHealth;
    public int KnockOuts { get; private set; }
    public bool IsDead => KnockOuts >= template.KnockOutsLimit;

    public Vector2 Position { get; private set; }

    /// <summary>The direction in which the boxer looks. Its length is 1.</summary>
    public Vector2 Forward { get; private set; }

    public Vector2 RightSide => new(Forward.Y, -Forward.X);

    public bool IsCharging => State is CombatStates.ChargingLeft or CombatStates.ChargingRight;
    public bool IsThrowing => State is CombatStates.ThrowingLeft or CombatStates.ThrowingRight;
    public bool IsReturning => State is CombatStates.ReturningLeft or CombatStates.ReturningRight;
    public bool IsDodging => State is CombatStates.DodgeLeft or CombatStates.DodgeRight;
    public bool IsHurt => State is CombatStates.GettingHurtLeft or CombatStates.GettingHurtRight;

    /// <summary>The hand of the running punch, or null.</summary>
    public Hand? PunchingHand => State switch
    {
        CombatStates.ChargingLeft or CombatStates.ThrowingLeft or CombatStates.ReturningLeft => Hand.Left,
        CombatStates.ChargingRight or CombatStates.ThrowingRight or CombatStates.ReturningRight => Hand.Right,
        _ => null,
    };

    /// <summary>How far the running punch is extended, from 0 to 1. A blocked punch returns from where it was stopped.</summary>
    public float PunchExtension => IsReturning ? extension * (1 - Progress) : extension;

    /// <summary>The share of the state's time that has passed, from 0 to 1. In a state without an end it stays 0.</summary>
    public float Progress => StateDuration == 0 ? 0 : Math.Min(StateSeconds / StateDuration, 1);

    float StateDuration => State switch
    {
        CombatStates.DodgeLeft or CombatStates.DodgeRight => DodgeTime,
        CombatStates.GettingHurtLeft or CombatStates.GettingHurtRight => HurtTime,
        CombatStates.Groggy => GroggyTime,
        CombatStates.Falling => FallTime,
        _ when IsReturning && wasBlocked => enemy.template.OpeningSeconds,
        _ => PunchingHand == null ? 0 : 1f / template.PunchRate / 3,
    };

    bool IsEnemyClose => ComputerDecisions.IsInCollisionRange(DistanceToEnemy);
    float DistanceToEnemy => Vector2.Distance(Position, enemy.Position);
    Vector2 DirectionToEnemy => Vector2.Normalize(enemy.Position - Position);

    /// <param name="template">The boxer's abilities.</param>
    /// <param name="start">Where the boxer stands at first, looking to the middle of the ring.</param>
    /// <param name="random">The dice of a computer's boxer, or null for the player's.</param>
    public FighterController(FighterTemplate template, Vector2 start, Random? random = null)
    {
        this.template = template;
        decisions = random == null ? null : new ComputerDecisions(random);
        Health = template.Health;
        Position = start;
        Forward = Vector2.Normalize(-start);
    }

    /// <summary>The middle of a glove, on the floor.</summary>
    public Vector2 GloveAt(Hand hand)
    {
        var glove = GlovePose.Of(this, hand);
        return Position + RightSide * glove.X + Forward * glove.Y;
    }

    internal float ReachOf(Hand hand) => hand == Hand.Left ? template.Reach.Left : template.Reach.Right;

    internal void Meet(FighterController opponent) => enemy = opponent;

    /// <summary>Moves the boxer on by one step of the match.</summary>
    internal void Step(FighterInput input)
    {
        if (Choose(input) is { } next && next != State) Enter(next);
        StateSeconds += BoxingMatch.StepSeconds;
        if (IsThrowing) extension = Progress;
        Move(input);
    }

    /// <summary>Finds out what the glove of the running punch has touched, and applies the damage.</summary>
    internal PunchContact Touch()
    {
        if (PunchingHand is not { } hand || IsCharging || (IsReturning && wasBlocked)) return PunchContact.None;
        var glove = GloveAt(hand);
        if (IsThrowing && enemy.IsBlockedAt(glove))
        {
            Enter(AfterThrowing);
            wasBlocked = true;
            return PunchContact.Block;
        }
        var wasTouchingHead = isTouchingHead;
        isTouchingHead = Vector2.Distance(glove, enemy.Position) < HeadRadius + GloveRadius;
        if (!isTouchingHead || wasTouchingHead) return PunchContact.None;
        enemy.TakeHit(template.PunchPower, hand);
        return PunchContact.Hit;
    }

    /// <summary>Takes damage, and staggers unless the boxer is already hurt, down or blocking.</summary>
    /// <param name="damage">The health that is lost.</param>
    /// <param name="hand">The hand that has hit. It decides to which side the head turns.</param>
    internal void TakeHit(float damage, Hand hand)
    {
        Health = Math.Max(Health - damage, 0);
        if (IsHurt || State is CombatStates.Blocking or CombatStates.Groggy or CombatStates.Falling or CombatStates.KnockOut) return;
        Enter(hand == Hand.Left ? CombatStates.GettingHurtLeft : CombatStates.GettingHurtRight);
    }

    CombatStates AfterThrowing => PunchingHand == Hand.Left ? CombatStates.ReturningLeft : CombatStates.ReturningRight;

    /// <summary>The next state, or null to stay in this one.</summary>
    CombatStates? Choose(FighterInput input)
    {
        switch (State)
        {
            case CombatStates.Idle or CombatStates.Walking:
                if (Health <= 0) return CombatStates.Groggy;
                return decisions?.Next(DistanceToEnemy, enemy.State) ?? Follow(input);
            case CombatStates.Blocking:
                return enemy.IsCharging || enemy.IsThrowing ? null : CombatStates.Idle;
            case CombatStates.GettingHurtRight when Health <= 0:
                return CombatStates.Groggy;
            case CombatStates.KnockOut:
                return null;
        }
        if (StateSeconds < StateDuration - BoxingMatch.StepSeconds / 2) return null;
        return State switch
        {
            CombatStates.ChargingLeft => CombatStates.ThrowingLeft,
            CombatStates.ChargingRight => CombatStates.ThrowingRight,
            CombatStates.ThrowingLeft or CombatStates.ThrowingRight => AfterThrowing,
            // A sidestep within reach ends in a punch with the other hand.
            CombatStates.DodgeLeft when IsEnemyClose => CombatStates.ChargingRight,
            CombatStates.DodgeRight when IsEnemyClose => CombatStates.ChargingLeft,
            CombatStates.Groggy when IsDead => CombatStates.Falling,
            CombatStates.Falling => CombatStates.KnockOut,
            _ => CombatStates.Idle,
        };
    }

    static CombatStates Follow(FighterInput input) => input switch
    {
        { PunchesLeft: true } => CombatStates.ChargingLeft,
        { PunchesRight: true } => CombatStates.ChargingRight,
        { IsMoving: true } => CombatStates.Walking,
        _ => CombatStates.Idle,
    };

    void Enter(CombatStates next)
    {
        // A boxer who gets up again has lost a part of the stamina for good.
        if (State == CombatStates.Groggy && next == CombatStates.Idle)
            Health = MaxHealth * (1 - (float)KnockOuts / template.KnockOutsLimit);
        State = next;
        StateSeconds = 0;
        if (IsCharging) (extension, isTouchingHead, wasBlocked) = (0, false, false);
        if (next == CombatStates.Groggy) KnockOuts++;
    }

    void Move(FighterInput input)
    {
        switch (State)
        {
            case CombatStates.Walking:
                var direction = decisions == null ? new Vector2(input.AxisH, input.AxisV) : DirectionToEnemy;
                MoveTo(KeepAway(Position + StepLength * direction, WalkingDistance));
                break;
            case CombatStates.DodgeLeft or CombatStates.DodgeRight:
                var side = State == CombatStates.DodgeLeft ? -StepLength : StepLength;
                var target = Position + side * RightSide;
                MoveTo(IsEnemyClose ? PlaceAt(target, DodgeDistance) : KeepAway(target, DodgeDistance));
                break;
            case CombatStates.GettingHurtLeft or CombatStates.GettingHurtRight:
                MoveTo(KeepAway(Position - StepLength * DirectionToEnemy, HurtDistance));
                break;
            case CombatStates.Idle or CombatStates.Blocking or CombatStates.ReturningLeft or CombatStates.ReturningRight:
                break;
            default:
                return;
        }
        TurnToEnemy();
    }

    void MoveTo(Vector2 target)
    {
        var share = Math.Min(template.Speed * BoxingMatch.StepSeconds, 1);
        Position = Vector2.Lerp(Position, BoxingRing.Clamp(target), share);
    }

    Vector2 KeepAway(Vector2 target, float distance) =>
        Vector2.Distance(target, enemy.Position) < distance ? PlaceAt(target, distance) : target;

    /// <summary>The point at a distance from the enemy, in the direction of the target.</summary>
    Vector2 PlaceAt(Vector2 target, float distance) =>
        enemy.Position + distance * Vector2.Normalize(target - enemy.Position);

    void TurnToEnemy()
    {
        var direction = DirectionToEnemy;
        var angle = MathF.Atan2(Forward.X * direction.Y - Forward.Y * direction.X, Vector2.Dot(Forward, direction));
        Forward = Vector2.Transform(Forward, Matrix3x2.CreateRotation(angle * TurnRate * BoxingMatch.StepSeconds));
    }

    bool IsBlockedAt(Vector2 glove) => State == CombatStates.Blocking
        && (Vector2.Distance(glove, GloveAt(Hand.Left)) < 2 * GloveRadius
            || Vector2.Distance(glove, GloveAt(Hand.Right)) < 2 * GloveRadius);
}
