using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Life.Home;

/// <summary>The player's dog and cat. Decides where they walk: they greet and follow the player, and wander.</summary>
sealed class HomePetsView : Node
{
    const float MinX = 260;
    const float MaxX = 1660;

    /// <summary>The distance at which pets rest from each other. It keeps their tags apart.</summary>
    const float PetDistance = 320;

    const float PlayerDistance = 170;
    const float SearchStep = 20;
    const float GreetingDelay = .8f;
    const float MinPause = 5;
    const float MaxPause = 11;
    const float CatFollowChance = .4f;

    /// <summary>Small clickable things on the floor, which a resting pet must not cover.</summary>
    static readonly string[] KeptFreeSlots = ["news", "post"];

    readonly GameStage game;
    readonly HomeRoomView room;
    readonly HomePlayerView playerView;

    /// <summary>Called when the player has played with a pet, fed it or treated it.</summary>
    public Action? CaredFor { get; init; }

    IEnumerable<PetLogic> Pets => Children.OfType<PetLogic>();

    public HomePetsView(GameStage game, HomeRoomView room, HomePlayerView playerView)
    {
        this.game = game;
        this.room = room;
        this.playerView = playerView;
        Width = Stage.Width;
        Height = Stage.Height;
        Refresh();
    }

    /// <summary>Shows the pets that the player has now, in their current state.</summary>
    public void Refresh()
    {
        var owned = game.DataManager.Pets.All.ToArray();
        foreach (var view in Pets.Where(view => !owned.Contains(view.myPet)).ToArray()) view.Remove();
        foreach (var view in Pets) view.Refresh();
        foreach (var pet in owned.Where(pet => Pets.All(view => view.myPet != pet)))
        {
            var x = FreePlaceNear(room.Slot("pet")?.Left ?? MinX, null);
            var view = AddChild(new PetLogic(game, room, pet, x) { CaredFor = OnCaredFor });
            view.Run(Wander(view));
        }
    }

    /// <summary>Lets the pets follow the player to a point on the floor. The cat does not always want to.</summary>
    public void Follow(SKPoint goal)
    {
        foreach (var view in Pets.Where(view => view.CanWalk))
        {
            if (view.myPet.type == GoodsKind.Cat && game.Random.NextSingle() > CatFollowChance) continue;
            view.WalkTo(FreePlaceNear(goal.X, view), runs: true);
        }
    }

    protected override void Update(float seconds)
    {
        foreach (var view in Pets) view.IsNapping = playerView.IsInBed;
        KeepApart();
        if (game.PlayerData.lostPetIds.Count > 0) game.Interruptions.Enqueue(typeof(HomePetsView), ShowLostPet);
    }

    /// <summary>Moves a pet away from the other one. A pet whose walk is interrupted can stop anywhere.</summary>
    void KeepApart()
    {
        if (Children is not [PetLogic first, PetLogic second]) return;
        if (MathF.Abs(first.GoalX - second.GoalX) >= PetDistance - SearchStep) return;
        var walker = Pets.FirstOrDefault(view => view.CanWalk) ?? Pets.FirstOrDefault(view => view.CanStepAside);
        if (walker == null) return;
        var goal = FreePlaceNear(walker.GoalX, walker);
        if (MathF.Abs(goal - walker.GoalX) >= SearchStep) walker.WalkTo(goal, runs: true);
    }

    IEnumerable<Wait> Wander(PetLogic view)
    {
        yield return GreetingDelay;
        if (view.CanWalk) view.WalkTo(FreePlaceNear(playerView.GoalX, view), runs: true, view.Greet);
        while (true)
        {
            yield return float.Lerp(MinPause, MaxPause, game.Random.NextSingle());
            var goal = float.Lerp(MinX, MaxX, game.Random.NextSingle());
            if (view.CanWalk) view.WalkTo(FreePlaceNear(goal, view));
        }
    }

    /// <summary>The nearest place at which a pet covers neither the player, nor another pet, nor a thing on the floor.</summary>
    float FreePlaceNear(float goalX, PetLogic? walker)
    {
        var keptFree = KeptFreeSlots.Select(room.Slot).OfType<SKRect>().ToArray();
        return Enumerable.Range(0, (int)((MaxX - MinX) / SearchStep))
            .Select(step => MinX + step * SearchStep)
            .Where(x => MathF.Abs(x - playerView.GoalX) >= PlayerDistance)
            .Where(x => Pets.All(other => other == walker || MathF.Abs(x - other.GoalX) >= PetDistance))
            .Where(x => keptFree.All(slot => MathF.Abs(x - slot.MidX) >= (slot.Width + PetFigure.Size) / 2))
            .DefaultIfEmpty(MinX)
            .MinBy(x => MathF.Abs(x - goalX));
    }

    void OnCaredFor(PetLogic view)
    {
        BringPlayerTo(view);
        CaredFor?.Invoke();
    }

    void BringPlayerTo(PetLogic view)
    {
        var side = playerView.GoalX < view.GoalX ? -1 : 1;
        var place = WalkableFloor.InFrontOf(SKRect.Create(view.GoalX + side * PlayerDistance, Height, 0, 0));
        playerView.GoTo(place, () => playerView.Play("happy", -side, times: 1));
    }

    ConfirmDialog? ShowLostPet()
    {
        var life = game.DataManager;
        if (life.GetGoodsDataById(life.Pets.TakeLostPet()) is not { } pet) return null;
        var title = string.Format(game.Text(PetTxt.HasLeft), life.GetPropName(pet.shopId));
        var picture = new ItemPicture(pet, ItemPicture.CardSize);
        var button = new Button(game.Text(SharedTxt.Continue));
        var dialog = new ConfirmDialog(picture, title, game.Text(PetTxt.WhyItLeft), null, button);
        dialog.Open(game);
        game.Sound.Play(Sfx.Oh);
        return dialog;
    }
}
