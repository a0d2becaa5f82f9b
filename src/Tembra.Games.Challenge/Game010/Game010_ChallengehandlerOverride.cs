/*
 * Changes the billboard picture between challenges and picks where a challenge opens after a skip.
 * ChangePicture grows BGObjectNext over BGObject, copies the picture to the lower object and
 * resets the upper one for the next change; it is started by the timeline signal after a solved
 * round and once more before the ending. The followsSkip flag is set in SkipAnimFinished, read by
 * OpeningTime and cleared when a challenge starts.
 */
namespace Tembra.Games.Challenge.Game010;

/// <summary>After each challenge the next picture grows over the last.</summary>
public sealed class Game010_ChallengehandlerOverride : ChallengeController
{
    public const float FullSize = 0.83f;
    public const float StartingSize = 0.5f;
    public const double TransitionTime = 1.1;

    /// <summary>
    /// Shorter than TransitionTime by 0.1 seconds, so growing and fading are over before the
    /// pictures are swapped.
    /// </summary>
    private const double GrowTime = 1;
    private const double SkipEndDelay = 0.51;

    /// <summary>Entry n follows challenge n, and the one after the last closes the game.</summary>
    public required Sprite[] BGSprites;
    public required SceneObject BGObject;
    public required SceneObject BGObjectNext;

    /// <summary>By challenge: where it starts when the one before it was skipped.</summary>
    public required double[] timelineJumpTimeOnSkip;

    private bool followsSkip;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    private SpriteRenderer firstSprite => BGObject.Picture();
    private SpriteRenderer nextSprite => BGObjectNext.Picture();

    /// <summary>
    /// Challenges count from 1 and the array from 0, so challenge 3 reads entry 2.
    /// </summary>
    protected override double OpeningTime => followsSkip ? timelineJumpTimeOnSkip[ChallengeId - 1] : base.OpeningTime;

    public void FadeOutCorrectOptionImage() => Run(() => ChangePicture(ChallengeId));

    public override void SkipAnimFinished() =>
        Run(async () =>
        {
            await WaitForSecondAsync(SkipEndDelay);
            // Set before the base call, so that an OpeningTime read from there on already gives
            // the skip time.
            followsSkip = true;
            base.SkipAnimFinished();
        });

    public override void StartEndGameAnimation() =>
        Run(async () =>
        {
            // Awaited, so the closing picture is in place before the ending begins. After
            // challenge 5 of 5 this asks for entry 6, the last of seven.
            await ChangePicture(ChallengeId + 1);
            base.StartEndGameAnimation();
        });

    protected override void OnChallengeStarting(int challenge) => followsSkip = false;

    private async Task ChangePicture(int index)
    {
        // An index past the end gives null. Both sprites then stay as they are, though the growing
        // still plays.
        var picture = BGSprites.ElementAtOrDefault(index);
        nextSprite.Sprite = picture ?? nextSprite.Sprite;
        BGObjectNext.Active = true;
        Fade(nextSprite, 1, GrowTime);
        // Neither the fade nor this routine is awaited; the wait below outlasts them both.
        _ = StartRoutine(() => VisualEffetManager.ScaleObject(BGObjectNext, GrowTime, FullSize, FullSize));
        await WaitForSecondAsync(TransitionTime);
        // The lower object takes the new picture while the upper one still covers it, so hiding
        // the upper one afterwards shows no change.
        firstSprite.Sprite = picture ?? firstSprite.Sprite;
        (BGObjectNext.Active, nextSprite.Alpha, BGObjectNext.Scale) = (false, 0, new Vector2(StartingSize));
    }
}
