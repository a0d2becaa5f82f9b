/*
 * Handles challenges that need several right taps. ScoreCorrectTap puts the next sparkle and poof
 * on the tapped shell but lights only the sparkle; the poofs wait until the scene calls
 * EnablePoofAnimation. CheckAnswer_OptionSelection lets the child go on tapping until
 * challengeCompleted is set, and then leaves the answer to the base class.
 */
namespace Tembra.Games.Challenge.Game171;

/// <summary>
/// Several options are right. Each sparkles once it is found, and only the last one plays the feedback.
/// </summary>
public sealed class Game_171_ChallengeController : ChallengeController
{
    private const int ChallengeWithDoubleSparkle = 3;

    private static readonly Vector2 OutOfSight = new(0, 15);

    // By right tap of a challenge.
    public required IReadOnlyList<SceneObject> particleSystemObj;
    public required IReadOnlyList<SceneObject> poofEffectObj;
    public required AudioClip sparkleAudioClip;

    public override PlayRules PlayRules => PlayRules.Marked;

    /// <summary>
    /// Switches on all poofs at once, even one that no tap has placed, which is why
    /// OnChallengeStarting first parks them out of sight.
    /// </summary>
    public void EnablePoofAnimation()
    {
        foreach (var poof in poofEffectObj)
            poof.Active = true;
    }

    public void DisableAllParticleSystemObj()
    {
        foreach (var effect in particleSystemObj.Concat(poofEffectObj))
            effect.Active = false;
    }

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        // A right tap that leaves the challenge open just reopens input. Wrong taps and the
        // completing tap take the base path.
        if (tempIsCorrect && !challengeCompleted)
            AcceptOptionInput();
        else
            base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var poof in poofEffectObj)
            poof.Position = OutOfSight;
    }

    protected override void ScoreCorrectTap(Answer answer)
    {
        // The count of right answers is the index, so a count of 0 takes the first sparkle and
        // poof, and 1 the second.
        var (sparkle, poof) = (
            particleSystemObj[correctAnsGivenForCurrentChallenge],
            poofEffectObj[correctAnsGivenForCurrentChallenge]
        );
        sparkle.Position = poof.Position = answer.Object.Position;
        sparkle.Active = true;
        base.ScoreCorrectTap(answer);
        // Checked after the base call, which may have completed the challenge; the last find then
        // plays no sparkle sound of its own.
        if (challengeCompleted)
            return;
        answer.Option.tappedOnce = true;
        audioManagerInstance.PlayAudioClip(sparkleAudioClip);
        if (ChallengeId == ChallengeWithDoubleSparkle)
            audioManagerInstance.PlayAudioClip(sparkleAudioClip);
    }
}
