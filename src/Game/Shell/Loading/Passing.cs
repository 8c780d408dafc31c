namespace LanternStreet.Game.Shell.Loading;

/// <summary>A part of the street that goes past a traveller, faster if it is nearer. It is painted once, beside the game.</summary>
class Passing : Node
{
    readonly float nearness;

    public Passing(float nearness, float top, float width, float height)
    {
        this.nearness = nearness;
        Y = top;
        Width = width;
        Height = height;
        BitmapCacheMargin = 0;
    }

    public void Pass(float way) => X = -way * nearness;
}
