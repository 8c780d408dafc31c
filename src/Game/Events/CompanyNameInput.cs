namespace LanternStreet.Game.Events;

/// <summary>The field in which the player names the future company, with the rule for names and a button.</summary>
sealed class CompanyNameInput : Row
{
    const float FieldWidth = 420;

    readonly TextField field;
    readonly Action<string> submit;

    public CompanyNameInput(GameStage game, Action<string> submit) : base(Gap.Block)
    {
        this.submit = submit;
        Justify = Alignment.Center;
        field = new TextField(game.PlayerData.myCompanyName, InputLimit.COMPANYNAME_LIMIT, InputLimit.GetLength, InputLimit.AllowsInTitle)
        {
            Name = "event.name",
            Placeholder = game.Text(Txt.CompanyName),
            Submitted = Submit,
        };
        Add(new Label(game.Text(Txt.Rule), TextStyle.Note, Theme.Soft));
        Add(field.FixedWidth(FieldWidth));
        Add(new Button(game.Text(Txt.UseName)) { Name = "event.name.ok", Pressed = Submit });
    }

    public void Submit() => submit(field.Text);

    public void StartTyping() => Stage.MoveFocus(field);

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        After(0, StartTyping);
    }

    static class Txt
    {
        public const int CompanyName = 755015;
        public const int Rule = 755016;
        public const int UseName = 755017;
    }
}
