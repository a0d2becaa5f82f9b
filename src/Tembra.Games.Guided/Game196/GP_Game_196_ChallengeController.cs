/*
 * Swaps the middle picture when a challenge starts and settles how the options fade after the
 * right answer. OnCorrect dims the wrong ones to half, and FadeCorrectOptions, which ClearOptions
 * also uses, then finishes the job.
 */
namespace Tembra.Games.Guided.Game196;

/// <summary>Options around a middle picture. The wrong ones only dim when the right one is found.</summary>
public sealed class GP_Game_196_ChallengeController : GuidedController
{
    private const int ClearingChallenge = 3;
    private const float Dim = 0.5f;

    /// <summary>By option.</summary>
    public new required ParticleEmitter[] sparkle;

    public required SpriteRenderer middleObj;

    /// <summary>By challenge.</summary>
    public required Sprite[] middleImageSprite;

    /// <summary>
    /// Challenges count from 1, so challenge 1 takes element 0. The array needs a sprite for each
    /// challenge.
    /// </summary>
    protected override void OnChallengeStarting(int challenge) => middleObj.Sprite = middleImageSprite[challenge - 1];

    protected override void SparkleFor(Answer answer) => sparkle[answer.Index].PlayAt(answer.Object.Position);

    protected override void OnCorrect(Answer answer) => FadeOptions(option => !option.IsCorrect, FadeSpeed, Dim);

    protected override void FadeCorrectOptions()
    {
        // Challenge 3 fades all the options, while the others bring the wrong ones from 0.5 back
        // to 1.
        if (ChallengeId == ClearingChallenge)
            FadeAllOptions(FadeSpeed);
        else
            FadeOptions(option => !option.IsCorrect, FadeSpeed, 1);
    }

    protected override void ClearOptions() => FadeCorrectOptions();
}
