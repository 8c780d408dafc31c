namespace LanternStreet.Core.Exam;

/// <summary>Why <see cref="InputLimit"/> refuses a name. Of several errors, the first in this order is reported.</summary>
public enum NameError
{
    None = 0,
    ForbiddenCharacter = 1,
    TooLong = 2,
    TooShort = 3,
}
