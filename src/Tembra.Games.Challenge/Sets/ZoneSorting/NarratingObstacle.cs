/*
 * Plays a scene part's narration when a press is followed by a tap soon enough, while the sorting
 * challenge is still open. Press records the time, Tap checks it, and pointer events and direct
 * calls share these methods.
 */
namespace Tembra.Games.Challenge.Sets.ZoneSorting;

/// <summary>A part of the scene that tells about itself at a short tap.</summary>
public abstract class NarratingObstacle : Component, IKeyboardTarget
{
    public required double audioTineOnTineline;

    private bool isTapOnOption;
    private double tapTime;

    public void Press() => (isTapOnOption, tapTime) = (true, Clock.Time);

    public void Release() => isTapOnOption = false;

    public void Tap()
    {
        // Tap must come before Release, which clears the flag.
        if (
            isTapOnOption
            && ShortTap.Since(tapTime)
            && World.Find<ZoneSortingController>() is { challengeCompleted: false } game
        )
            game.Narrate(audioTineOnTineline);
    }

    protected sealed override void OnPress() => Press();

    protected sealed override void OnRelease() => Release();

    protected sealed override void OnTap() => Tap();
}
