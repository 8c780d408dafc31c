namespace LanternStreet.Engine.Interface;

/// <summary>An input control with a caption above it.</summary>
public sealed class Field : Column
{
    public Field(string name, Element input) : base(Gap.Tight)
    {
        Add(new Label(name, TextStyle.Note.Strong, Role.Soft));
        Add(input);
    }
}
