/*
 * Runs the cloud's picture and the options' size through each challenge. A starting challenge
 * resets what the last one changed and fades the cloud in; a correct answer starts a routine that
 * enlarges the tapped option.
 */
namespace Tembra.Games.Challenge.Game033;

/// <summary>
/// A big cloud shows each challenge's picture. The right little cloud swells, and a wrong one wiggles.
/// </summary>
public sealed class Game_033_2A_ChallangeController : ChallengeTapController
{
    private const double CloudFadeTime = 0.35;
    private const double GrowTime = 0.4;

    public required SceneObject bigCloud;

    /// <summary>By challenge.</summary>
    public required Sprite[] bigCloudSprites;
    public required Vector2 cloudOldScale;
    public required Vector2 targetScale;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Sparkle | Cheer.Reward,
            WrongWiggle = WiggleMoment.BeforeJump,
        };

    protected override void OnChallengeStarting(int challenge)
    {
        // EnlargeImage leaves the chosen option at targetScale, so sizes are reset before the next
        // choice.
        foreach (var option in Options)
            option.interactionObject.Scale = cloudOldScale;
        // Challenges count from 1 and the sprites from 0.
        bigCloud.Picture().Sprite = bigCloudSprites[challenge - 1];
        Fade(bigCloud, 1, CloudFadeTime);
    }

    protected override void OnCorrect(Answer answer) => StartRoutine(() => EnlargeImage(answer.Object));

    private Task EnlargeImage(SceneObject objectToScale)
    {
        // Taken once, so that each step blends from the same start: from 1 to 1.2, a part of 0.5
        // gives 1.1.
        var from = objectToScale.Scale;
        return VisualEffetManager.Blend(
            objectToScale,
            GrowTime,
            part => objectToScale.Scale = Vector2.Lerp(from, targetScale, part)
        );
    }
}
