namespace LanternStreet.Tests.Life.Days;

/// <summary>The activities of a day, so that the same day can be played with and without screens.</summary>
interface IDayActivities
{
    /// <summary>Goes from home to work, works the shift, and gives the first answer to its event card.</summary>
    void Work();

    void Train(int service);

    void Read(int hours);

    /// <summary>Buys the first thing on the first shelf, and uses it.</summary>
    void Shop();

    /// <summary>Goes home and to bed, and wakes up there.</summary>
    void Sleep();
}
