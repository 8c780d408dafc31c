using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Life.Home;

/// <summary>One pet in the home: its figure, the tag that shows its hearts and needs, and its three actions.</summary>
sealed class PetLogic : Node
{
    const float WalkSpeed = 170;
    const float RunSpeed = 480;
    const float ActionSeconds = 2.5f;
    const float PropSize = 84;
    const float TagWidth = 420;
    const float TagHeight = 120;
    const float JumpClearance = 64;

    readonly GameStage game;
    readonly HomeRoomView room;
    readonly PetFigure figure;
    readonly Column tag = new(Gap.Tiny);
    Node? prop;
    bool isActing;
    bool isMenuOpen;

    public MyPet myPet { get; }

    /// <summary>The middle of the place where the pet is, or to which it walks.</summary>
    public float GoalX { get; private set; }

    /// <summary>Whether the pet sleeps although it is not hungry.</summary>
    public bool IsNapping
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (IsFree) ToNormal();
        }
    }

    /// <summary>Whether the pet can walk somewhere now.</summary>
    public bool CanWalk => CanStepAside && !IsNapping && !PetRules.IsHungry(myPet);

    /// <summary>Whether the pet can make room for the other one now. A hungry or sleeping pet does that too.</summary>
    public bool CanStepAside => IsFree && !figure.IsAttentive;

    /// <summary>Called when the player starts to play with the pet, feed it or treat it.</summary>
    public Action<PetLogic>? CaredFor { get; init; }

    bool IsFree => !isActing && !isMenuOpen;

    /// <summary>The id of the text that names what the pet needs most, or 0.</summary>
    int NeedTextId => myPet switch
    {
        _ when PetRules.IsAboutToLeave(myPet) => PetTxt.AboutToLeave,
        _ when PetRules.IsHungry(myPet) => PetTxt.Hungry,
        _ => PetRules.IsIll(myPet) ? PetTxt.Ill : 0,
    };

    PetRules Pets => game.DataManager.Pets;

    public PetLogic(GameStage game, HomeRoomView room, MyPet pet, float x)
    {
        this.game = game;
        this.room = room;
        myPet = pet;
        GoalX = x;
        Name = pet.type == GoodsKind.Dog ? "home.dog" : "home.cat";
        Width = PetFigure.Size;
        Height = PetFigure.Size;
        X = x - Width / 2;
        Y = WalkableFloor.WalkY - Height * (1 - ItemPicture.BelowGround);
        Touchable = true;
        Focusable = true;
        figure = AddChild(new PetFigure(pet, room));
        var tagArea = AddChild(new Node { X = (Width - TagWidth) / 2, Y = -TagHeight, Width = TagWidth, Height = TagHeight });
        tagArea.Add(tag.AlignChildren(Alignment.Center).Dock(Alignment.Center, Alignment.End));
        Refresh();
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (Focused) canvas.DrawFocusRing(Bounds, Corner.Picture);
    }

    /// <summary>Shows the pet's current state. It does not interrupt an action.</summary>
    public void Refresh()
    {
        showHP();
        if (IsFree) ToNormal();
    }

    public void WalkTo(float x, bool runs = false, Action? arrived = null)
    {
        StopMotions(nameof(WalkTo));
        prop?.Remove();
        GoalX = x;
        var distance = x - Width / 2 - X;
        var speed = runs && !PetRules.IsIll(myPet) ? RunSpeed : WalkSpeed;
        // The pictures have the tail on the right.
        figure.ScaleX = distance > 0 ? -1 : 1;
        figure.Animation = PetAnimation.Walk;
        MoveTo(X + distance, Y, MathF.Abs(distance) / speed, Ease.Linear).Named(nameof(WalkTo)).Then(() =>
        {
            ToNormal();
            arrived?.Invoke();
        });
    }

    /// <summary>Barks or meows, with a few hearts.</summary>
    public void Greet()
    {
        game.Sound.Play(myPet.type == GoodsKind.Dog ? Sfx.PetBark : Sfx.PetMeow);
        figure.Pop(.1f);
        figure.Burst(ParticleStyle.Hearts, 4);
    }

    /// <summary>Opens the menu of the actions. Does nothing while one of them is shown.</summary>
    public void clickLogic()
    {
        if (!IsFree) return;
        ToNormal();
        if (PetRules.IsHungry(myPet)) game.Sound.Play(Sfx.PetWhine);
        else Greet();
        isMenuOpen = true;
        tag.Visible = false;
        game.Popups.Open(new PetMenu(game, this), OnMenuClosed, darkness: 0);
    }

    public void playLogic()
    {
        if (game.GlobalTip.ShowIfRefused(PetRules.RefusalOfPlaying(myPet))) return;
        var effect = Pets.Play(myPet);
        Bounce(StartAction(PetAnimation.Tease, "ball"));
        Greet();
        foreach (var caption in EffectCaption.ForVitals(game, 0, 0, effect.Pressure)) ShowAbove(caption);
    }

    public void feedLogic()
    {
        if (game.GlobalTip.ShowIfRefused(Pets.RefusalOfFeeding(myPet))) return;
        Pets.Feed(myPet);
        StartAction(PetAnimation.Eat, "bowl-full").Pop();
        game.Sound.Play(Sfx.PetMunch);
    }

    /// <summary>Treats the pet. If it is healthy, asks first, because the medicine would be wasted.</summary>
    public void treatLogic()
    {
        if (game.GlobalTip.ShowIfRefused(Pets.RefusalOfTreating(myPet))) return;
        if (PetRules.IsIll(myPet))
        {
            Treat();
            return;
        }
        var title = string.Format(game.Text(PetTxt.NotIll), game.DataManager.GetPropName(myPet.id));
        new ConfirmDialog("pill", Theme.Info, title, game.Text(PetTxt.MedicineIsWasted),
            new Button(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary },
            new Button(game.Text(PetTxt.Treat)) { Pressed = Treat }).Open(game);
    }

    protected override void OnClick() => clickLogic();

    protected override void OnHover(bool over)
    {
        figure.IsAttentive = over;
        // It stops, so that it is easy to click.
        if (over && IsFree) ToNormal();
    }

    protected override void OnFocus(bool focused) => OnHover(focused);

    void Treat()
    {
        Pets.Treat(myPet);
        StartAction(PetAnimation.Eat, "bowl-medicine").Pop();
        game.Sound.Play(Sfx.Success);
        figure.Burst(ParticleStyle.Stars);
    }

    /// <summary>Bounces a ball beside the pet, in step with its jumps.</summary>
    void Bounce(Node ball) => ball.Animate(ActionSeconds, progress =>
    {
        var phase = progress * ActionSeconds * PetFigure.JumpSpeed;
        ball.X = -PropSize * (.7f + .2f * MathF.Cos(phase / 2));
        ball.Y = Height - PropSize - Height * MathF.Abs(MathF.Cos(phase));
    }, Ease.Linear);

    void OnMenuClosed()
    {
        isMenuOpen = false;
        tag.Visible = true;
    }

    /// <summary>Plays an animation once, and returns the object that it shows in front of the pet.</summary>
    Node StartAction(PetAnimation animation, string propArt)
    {
        ToNormal();
        isActing = true;
        figure.Animation = animation;
        showHP();
        After(ActionSeconds, () =>
        {
            isActing = false;
            Refresh();
            figure.Burst(ParticleStyle.Hearts, 10);
        });
        CaredFor?.Invoke(this);
        return ShowProp(propArt, Width / 2);
    }

    /// <summary>Stops walking and rests. A hungry pet lies beside its empty bowl.</summary>
    void ToNormal()
    {
        StopMotions(nameof(WalkTo));
        GoalX = X + Width / 2;
        prop?.Remove();
        var isHungry = PetRules.IsHungry(myPet);
        figure.Animation = isHungry || IsNapping ? PetAnimation.Sleep : PetAnimation.Normal;
        if (isHungry) ShowProp("bowl-empty", -Gap.Block);
    }

    Node ShowProp(string art, float x)
    {
        prop?.Remove();
        var bounds = SKRect.Create(x - PropSize / 2, Height - PropSize, PropSize, PropSize);
        return prop = AddChild(new FurniturePicture($"place/home/{art}", bounds, room.Light, room.Season));
    }

    /// <summary>Replaces the tag with an effect, high enough for the pet to jump below it, until the action ends.</summary>
    void ShowAbove(EffectCaption caption)
    {
        tag.Clear();
        var badge = new Column { new Badge(caption.Text, caption.Color) }.Padding(new Padding(0, 0, 0, JumpClearance));
        tag.AddChild(badge).Pop();
    }

    void showHP()
    {
        tag.Clear();
        if (NeedTextId is not 0 and var need) tag.AddChild(new Badge(game.Text(need), Theme.Bad)).Float(4, 1.2f);
        tag.Add(new Row { PetMenu.CreateHearts(myPet, 20) }.WithSurface(Surfaces.Pill(Theme.Paper), (Gap.Tight, Gap.Tiny)));
    }
}
