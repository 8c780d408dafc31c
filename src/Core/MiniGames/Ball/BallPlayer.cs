using System.Collections.Immutable;

namespace LanternStreet.Core.MiniGames.Ball;

/// <summary>
/// The ball in a level. It runs by itself, and the player only makes it jump. A copy is a saved position, which the
/// <see cref="BallSolver"/> uses.
/// </summary>
public struct BallPlayer
{
    public const int StepsPerSecond = 60;
    public const float Radius = .4f;
    public const float MaxSpeed = 8;

    /// <summary>How long a <see cref="BallTile.RedPlatform"/> holds after the first touch.</summary>
    public const int StepsOfRedPlatform = StepsPerSecond / 2;

    /// <summary>How long steam hides the ball: it fades out, is gone, and fades in, for half a second each.</summary>
    public const int StepsOfFading = StepsPerSecond * 3 / 2;

    const float StepSeconds = 1f / StepsPerSecond;

    // How fast the speed approaches MaxSpeed, as a share a second.
    const float SpeedAccelerationOnGround = 10;
    const float SpeedAccelerationInAir = 5;

    // A jump is 2.3 tiles high and 5 tiles long.
    const float JumpSpeed = 14.6f;
    const float Gravity = 46;
    const float MaxFallSpeed = 19;

    // A jump still counts a moment after the edge of a roof, and a moment before landing.
    const int LateJumpSteps = 4;
    const int EarlyJumpSteps = 7;

    const float WallCheckLength = .1f;
    const float HalfTile = .5f;

    readonly BallLevel level;
    ImmutableArray<TouchedPlatform> touched = [];
    float speedX;
    float speedY;
    int lateJumpSteps;
    int earlyJumpSteps;
    int fadingSince = -StepsOfFading;

    public float X { get; private set; }
    public float Y { get; private set; }

    /// <summary>The steps since the start.</summary>
    public int Steps { get; private set; }

    /// <summary>The running direction: 1 is right, -1 is left.</summary>
    public int CurrentDir { get; private set; } = 1;

    public bool IsOnGround { get; private set; }

    /// <summary>What has ended the run before the goal, if anything.</summary>
    public BallLoss Loss { get; private set; }

    public bool IsAtGoal { get; private set; }

    public readonly bool IsDead => Loss != BallLoss.None;
    public readonly bool IsOver => IsDead || IsAtGoal;
    public readonly bool CanJump => lateJumpSteps > 0 && !IsOver;
    public readonly bool IsFading => StepsSinceFading < StepsOfFading;

    /// <summary>The steps since the ball last ran into steam.</summary>
    public readonly int StepsSinceFading => Steps - fadingSince;

    /// <summary>The red platforms that the ball has touched, also those that have gone.</summary>
    public readonly IReadOnlyList<TouchedPlatform> TouchedPlatforms => touched;

    public BallPlayer(BallLevel level)
    {
        this.level = level;
        X = level.Start.X;
        Y = level.Start.Y - HalfTile + Radius;
    }

    /// <summary>A value that is equal for two balls with the same future.</summary>
    internal readonly (int, int, int, int, int) Key
    {
        get
        {
            var platforms = new HashCode();
            foreach (var platform in touched)
            {
                // Without turns the ball never comes back to a platform.
                if (!level.HasTurns && platform.X < X - 1) continue;
                platforms.Add(platform.X);
                platforms.Add(platform.Y);
                platforms.Add(Math.Min(Steps - platform.Since, StepsOfRedPlatform));
            }
            var flags = lateJumpSteps * 2 + (CurrentDir + 1) / 2;
            return (Round(X), Round(Y), Round(speedX) * 64 + flags, Round(speedY), platforms.ToHashCode());

            static int Round(float value) => (int)MathF.Round(value * 128);
        }
    }

    /// <summary>Moves the ball on, and returns what the player should see and hear.</summary>
    /// <param name="isJumpPressed">Whether the player asks for a jump in this step.</param>
    public BallEvents Step(bool isJumpPressed)
    {
        if (IsOver) return BallEvents.None;
        Steps++;
        var events = Jump(isJumpPressed);
        var acceleration = IsOnGround ? SpeedAccelerationOnGround : SpeedAccelerationInAir;
        speedX += (CurrentDir * MaxSpeed - speedX) * acceleration * StepSeconds;
        speedY = Math.Max(speedY - Gravity * StepSeconds, -MaxFallSpeed);
        X += speedX * StepSeconds;
        Y += speedY * StepSeconds;

        var wasOnGround = IsOnGround;
        IsOnGround = false;
        TouchTiles(ref events);
        if (IsOnGround && !wasOnGround) events |= BallEvents.Landed;
        if (IsOnGround) lateJumpSteps = LateJumpSteps;
        if (IsAtGoal) return events | BallEvents.Cleared;

        if (Y < level.Bottom - Radius) Loss = BallLoss.Fall;
        else if (X < level.Left - Radius || X > level.Right + Radius) Loss = BallLoss.PastGoal;
        else if (CheckPlatform()) Loss = IsAboveGap ? BallLoss.Fall : BallLoss.Wall;
        return IsDead ? events | BallEvents.Died : events;
    }

    BallEvents Jump(bool isPressed)
    {
        earlyJumpSteps = isPressed ? EarlyJumpSteps : earlyJumpSteps - 1;
        if (earlyJumpSteps <= 0 || lateJumpSteps <= 0)
        {
            lateJumpSteps = Math.Max(0, lateJumpSteps - 1);
            return BallEvents.None;
        }
        speedY = JumpSpeed;
        IsOnGround = false;
        earlyJumpSteps = 0;
        lateJumpSteps = 0;
        return BallEvents.Jumped;
    }

    /// <summary>Lets every tile act that the ball touches.</summary>
    void TouchTiles(ref BallEvents events)
    {
        var (column, row) = ((int)MathF.Round(X), (int)MathF.Round(Y));
        for (var y = row - 1; y <= row + 1; y++)
        {
            for (var x = column - 1; x <= column + 1; x++)
            {
                switch (level[x, y])
                {
                    case BallTile.Roof:
                        CollideWith(x, y);
                        break;
                    case BallTile.RedPlatform when !IsGone(x, y):
                        if (CollideWith(x, y)) events |= TouchPlatform(x, y);
                        break;
                    case BallTile.Spike:
                        if (Touches(x, y - .25f, .24f, .2f)) Loss = BallLoss.Spike;
                        break;
                    case BallTile.HangingSpike:
                        if (Touches(x, y + .25f, .24f, .2f)) Loss = BallLoss.Spike;
                        break;
                    case BallTile.WhiteBox when !IsFading && Touches(x, y, .3f, .3f):
                        fadingSince = Steps;
                        events |= BallEvents.Hidden;
                        break;
                    case BallTile.TurnRight when CurrentDir < 0 && Touches(x, y, .2f, .4f):
                    case BallTile.TurnLeft when CurrentDir > 0 && Touches(x, y, .2f, .4f):
                        CurrentDir = -CurrentDir;
                        events |= BallEvents.Turned;
                        break;
                    case BallTile.WinFlag:
                        IsAtGoal |= Touches(x, y, .2f, HalfTile);
                        break;
                }
            }
        }
    }

    /// <summary>
    /// Keeps the ball out of a roof that is below or above its middle. It rolls over edges. Returns whether it touches the roof.
    /// </summary>
    bool CollideWith(int x, int y)
    {
        var beside = Math.Max(0, Math.Abs(X - x) - HalfTile);
        if (beside >= Radius) return false;
        var distance = MathF.Sqrt(Radius * Radius - beside * beside) + HalfTile;
        if (Y >= y + HalfTile)
        {
            if (Y > y + distance) return false;
            Y = y + distance;
            if (speedY > 0) return true;
            speedY = 0;
            IsOnGround = true;
            return true;
        }
        if (Y <= y - HalfTile)
        {
            if (Y < y - distance) return false;
            Y = y - distance;
            speedY = Math.Min(speedY, 0);
            return true;
        }
        // A wall behind the ball, which has just turned and still slides backwards.
        if (Math.Sign(x - X) == CurrentDir) return false;
        X = x + CurrentDir * (HalfTile + Radius);
        speedX = 0;
        return true;
    }

    /// <summary>Whether nothing is below the ball that could stop its fall.</summary>
    readonly bool IsAboveGap
    {
        get
        {
            var x = (int)MathF.Round(X);
            for (var y = (int)MathF.Round(Y); y >= level.Bottom; y--)
                if (level[x, y] is BallTile.Roof or BallTile.RedPlatform) return false;
            return true;
        }
    }

    /// <summary>Whether the ball runs into the side of a roof.</summary>
    readonly bool CheckPlatform()
    {
        var x = (int)MathF.Round(X + CurrentDir * (Radius + WallCheckLength));
        var y = (int)MathF.Round(Y);
        return level[x, y] == BallTile.Roof || level[x, y] == BallTile.RedPlatform && !IsGone(x, y);
    }

    BallEvents TouchPlatform(int x, int y)
    {
        foreach (var platform in touched)
            if (platform.X == x && platform.Y == y) return BallEvents.None;
        touched = touched.Add(new TouchedPlatform(x, y, Steps));
        return BallEvents.PlatformTouched;
    }

    readonly bool IsGone(int x, int y)
    {
        foreach (var platform in touched)
            if (platform.X == x && platform.Y == y) return Steps - platform.Since >= StepsOfRedPlatform;
        return false;
    }

    /// <summary>Whether the ball touches a rectangle, which is given by its middle and half its size.</summary>
    readonly bool Touches(float x, float y, float halfWidth, float halfHeight)
    {
        var beside = Math.Max(0, Math.Abs(X - x) - halfWidth);
        var above = Math.Max(0, Math.Abs(Y - y) - halfHeight);
        return beside * beside + above * above < Radius * Radius;
    }
}

/// <summary>A red platform that was touched in the given step.</summary>
public readonly record struct TouchedPlatform(int X, int Y, int Since);

/// <summary>What happened in a step of a <see cref="BallPlayer"/>.</summary>
[Flags]
public enum BallEvents
{
    None = 0,
    Jumped = 1,
    Landed = 2,
    Turned = 4,
    Hidden = 8,
    PlatformTouched = 16,
    Died = 32,
    Cleared = 64,
}
