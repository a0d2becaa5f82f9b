namespace Tembra.Art.Speech;

public enum Language
{
    English,
    Spanish,
}
