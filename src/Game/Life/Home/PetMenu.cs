/*
 * Builds a popup over the whole stage with a card that sits above the pet. The constructor reads
 * the pet's hearts, needs and refusals once, so the card does not follow later changes. The rows
 * offer playing, feeding and treating; their buttons close the menu and then call the matching
 * method of PetLogic, which checks the refusal again and carries the action out.
 */
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Life.Home;

/// <summary>The card above a pet, with its state and its actions. A click beside the card closes it.</summary>
sealed class PetMenu : Node
{
    const float CardWidth = 620;
    const float PictureSize = 72;
    const float ButtonWidth = 140;

    readonly GameStage game;

    DataManager Life => game.DataManager;

    public PetMenu(GameStage game, PetLogic view)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;

        var pet = view.myPet;
        // A hungry pet gets no row for playing. Just one action counts as needed: feeding if the
        // pet is hungry, else treating if it is ill, else playing.
        var card = new Column(Gap.Inner)
        {
            new Row(Gap.Block) { new Label(Life.GetPropName(pet.id), TextStyle.Head).Grow(), CreateHearts(pet, 32) },
            CreateState(pet),
            PetRules.IsHungry(pet) ? null : CreatePlayRow(view),
            CreateGoodRow("pet.feed", PetTxt.Feed, PetRules.FoodOf(pet), Life.Pets.RefusalOfFeeding(pet), view.feedLogic,
                isNeeded: PetRules.IsHungry(pet)),
            CreateGoodRow("pet.treat", PetTxt.Treat, GoodsId.PetMedicine, Life.Pets.RefusalOfTreating(pet), view.treatLogic,
                isNeeded: PetRules.IsIll(pet) && !PetRules.IsHungry(pet)),
        }.WithSurface(Surfaces.Sheet, Gap.Edge);
        // Lets the card take its own clicks; otherwise they would reach the menu, whose OnClick
        // closes it.
        card.Touchable = true;
        card.BitmapCacheMargin = 80;

        // Centres the card on the pet but keeps it on the stage: with GoalX at 100 the result
        // would be -210, so it becomes Gap.Edge. Clamp throws if the stage is narrower than the
        // card and both edges.
        var left = Math.Clamp(view.GoalX - CardWidth / 2, Gap.Edge, Width - CardWidth - Gap.Edge);
        // The card is docked to the bottom, so this margin lifts its lower edge to Gap.Tight above
        // the top of the pet.
        var margin = new Padding(left, 0, 0, Height - view.Y + Gap.Tight);
        Add(card.FixedWidth(CardWidth).Dock(Alignment.Start, Alignment.End).Margin(margin));
        // Slides up from Gap.Edge below its place by a visual offset, which leaves the margin
        // above untouched.
        card.Animate(.2f, progress => card.VisualOffset = new VisualOffset(Y: Gap.Edge * (1 - progress)), Ease.OutBack);
    }

    public static Rating CreateHearts(MyPet pet, float size) => new("heart", pet.hp, PetRules.MaxHearts, Theme.BrightBad, size);

    protected override void OnClick() => Close();

    protected override bool OnKey(KeyPress key)
    {
        // Other keys are left unhandled, so the buttons can still be used from the keyboard.
        if (key.Key != Key.Escape) return false;
        Close();
        return true;
    }

    void Close() => game.Popups.Close(this);

    /// <summary>
    /// The first match wins, so the gravest state comes first, and hungry and ill together must
    /// stand before either alone.
    /// </summary>
    Label CreateState(MyPet pet) => pet switch
    {
        _ when PetRules.IsAboutToLeave(pet) => new(game.Text(PetTxt.AboutToLeave), TextStyle.Body.Strong, Theme.Bad),
        _ when PetRules.IsHungry(pet) && PetRules.IsIll(pet) => new(game.Text(PetTxt.HungryAndIllNote), TextStyle.Body, Theme.Bad),
        _ when PetRules.IsHungry(pet) => new(game.Text(PetTxt.HungryNote), TextStyle.Body, Theme.Bad),
        _ when PetRules.IsIll(pet) => new(game.Text(PetTxt.IllNote), TextStyle.Body, Theme.Bad),
        _ => new(game.Text(PetTxt.WellNote), TextStyle.Body, Theme.Soft),
    };

    Row CreatePlayRow(PetLogic view)
    {
        var pet = view.myPet;
        // Playing lowers the pressure, hence the minus: a pressValue of 5 is offered as -5.
        var effects = EffectCaption.OfOffer(game, new StatChange(Pressure: -pet.pressValue)).Select(effect => effect.ToChip());
        var details = new Flow(Gap.Tight).WithChildren([.. effects, new Chip(game.Text(PetTxt.OnceADay), Theme.Info, "clock")]);
        var refusal = PetRules.RefusalOfPlaying(pet);
        var button = CreateButton("pet.play", PetTxt.Play, refusal, view.playLogic, isNeeded: !PetRules.IsIll(pet));
        return CreateRow("place/home/ball", details, refusal, button);
    }

    /// <summary>Creates the row of an action that uses up a good from the backpack.</summary>
    Row CreateGoodRow(string name, int textId, int goodsId, Refusal? refusal, Action action, bool isNeeded)
    {
        // A good that is missing from the backpack counts as 0.
        var held = game.PlayerData.propList.Find(prop => prop.propId == goodsId)?.propHeld ?? 0;
        var details = new Label(string.Format(game.Text(PetTxt.UsesGood), Life.GetPropName(goodsId), held), TextStyle.Note);
        var picture = ItemPicture.PathOf(Life.GetGoodsDataById(goodsId)!);
        return CreateRow(picture, details, refusal, CreateButton(name, textId, refusal, action, isNeeded));
    }

    /// <summary>
    /// A refusal takes the place of the details, so the row says why the action is not possible.
    /// </summary>
    Row CreateRow(string picture, Element details, Refusal? refusal, Button button) => new Row(Gap.Inner)
    {
        new ItemPicture(picture, PictureSize),
        (refusal == null ? details : new Label(game.Text(refusal), TextStyle.Note, Theme.Soft)).Grow(),
        button,
    }.WithSurface(Surfaces.Card, (Gap.Inner, Gap.Tight));

    /// <summary>
    /// A refusal outweighs the need: a hungry pet without food gets a locked button, not a main
    /// one.
    /// </summary>
    Button CreateButton(string name, int textId, Refusal? refusal, Action action, bool isNeeded) => new(game.Text(textId))
    {
        Name = name,
        MinWidth = ButtonWidth,
        Kind = refusal != null ? ButtonKind.Locked : isNeeded ? ButtonKind.Main : ButtonKind.Secondary,
        Pressed = () =>
        {
            // Closes first, because the action may open a dialog of its own, as treating a healthy
            // pet does.
            Close();
            action();
        },
    };
}
