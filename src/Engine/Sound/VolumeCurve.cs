namespace LanternStreet.Engine.Sound;

/// <summary>Converts a volume from 0 to 1 into a gain, so that half the volume sounds half as loud.</summary>
static class VolumeCurve
{
    public static float ToGain(double volume) => (float)Math.Pow(Math.Clamp(volume, 0, 1), 5 / 3.0);
}
