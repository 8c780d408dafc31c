namespace LanternStreet.Engine.Interface;

/// <summary>Something to fill in, with its name above.</summary>
public sealed class Field : Column
{
    public Field(string name, Element input) : base(Gap.Tight)
    {
        Add(new Label(name, TextStyle.Note.Strong, Role.Soft));
        Add(input);
    }
}
