namespace Tembra.App.Framework.Challenges;

/// <summary>
/// Shows a stuck child how a challenge is answered. The scene gives it, since it knows how its rounds are played.
/// </summary>
public interface IAnswerGuide
{
    /// <summary>
    /// Whether the answers are all there is to see, so that the right one is right only beside the others.
    /// </summary>
    bool NeedsOthers(int challenge);

    /// <summary>Makes what is still missing of the answer, and leaves it in view.</summary>
    Task ShowMissing(int challenge);

    /// <summary>Has the button press itself that hands the answer in, if there is one.</summary>
    Task HandIn(int challenge);

    /// <summary>Has the right answer in view, and stand out, for as long as it is explained.</summary>
    void Present(int challenge);

    /// <summary>Takes away what it has left.</summary>
    void Clear(double seconds);
}
