/*
 * Runs a choice game in which each challenge shows its own scene object and two sides of scenery
 * along with the options. The public fade and avatar methods keep no record of their own: the
 * fades pick their objects by ChallengeId, so their effect depends on the challenge that is on
 * when they are called. FollowUp departs from the usual course in one challenge only, where a
 * right answer that does not yet complete it reopens the input instead of playing feedback.
 */
namespace Tembra.Games.Challenge.Game266;

/// <summary>
/// Each challenge fades in things on the left and on the right. The second takes two answers, the first in silence.
/// </summary>
public sealed class Game266_OverrideScript : ChallengeController
{
    public const int TwoAnswerChallenge = 2;
    public const int FirstChallengeWithExtra = 3;

    private const double FadeTime = 0.5;
    private const double SlowFadeTime = 2;

    // By challenge.
    public required SceneObject[] currentOpportunityObjects;
    public required objectParent[] opportunityObjects;

    /// <summary>By option.</summary>
    public required SceneObject[] particleEffect;

    /// <summary>By challenge, from <see cref="FirstChallengeWithExtra"/>.</summary>
    public required SceneObject[] objectsToFadeIn;

    public required SceneObject avatarSide;
    public required AvatarController avatar;

    public override PlayRules PlayRules { get; } = PlayRules.Marked with { FeedbackDelay = 0.5 };

    /// <summary>
    /// Challenge 3 reads index 0 and challenge 4 index 1. An earlier challenge would give a
    /// negative index and throw.
    /// </summary>
    private SceneObject Extra => objectsToFadeIn[ChallengeId - FirstChallengeWithExtra];

    public void OppWiseObjectsFadeIn()
    {
        // Zip ends with the shorter list, so an option without an effect of the same index is not
        // faded in here.
        foreach (var (option, effect) in Options.Zip(particleEffect))
        {
            Fade(option.interactionObject, 1, FadeTime);
            effect.Position = option.interactionObject.Position;
        }
        // This is the previous challenge's object. In challenge 1 the index is -1, which yields
        // null, and nothing is hidden.
        currentOpportunityObjects.ElementAtOrDefault(ChallengeId - 2)?.Active = false;
        currentOpportunityObjects[ChallengeId - 1].Active = true;
        var sides = opportunityObjects[ChallengeId - 1];
        FadeEach(sides.leftObjects.Concat(sides.rightObjects), 1, FadeTime);
    }

    public void ObjectsToFadeIn() => Fade(Extra, 1, SlowFadeTime);

    public void ObjectsToFadeOutForSkip() => Fade(Extra, 1, FadeTime);

    public void FadeOppObject() => FadeOptions(option => option.IsCorrect, FadeSpeed, 0);

    public void AvatarActivationState(bool isAvatarActive)
    {
        if (isAvatarActive)
            AvatarOn();
        else
            AvatarOff();
    }

    public void AvatarOn()
    {
        avatar.PlayAnimation("SittingIdle1");
        avatarSide.Scale = Vector2.One;
    }

    public void AvatarOff() => avatarSide.Scale = Vector2.Zero;

    protected override Task FollowUp(Answer answer)
    {
        if (answer.Challenge != TwoAnswerChallenge)
            return base.FollowUp(answer);

        timeLineControllerInstance.Pause();
        if (!answer.IsCorrect || challengeCompleted)
            return PlayFeedback(answer);

        // The object just accepted must not be tapped again as the second answer.
        answer.Object.Require<Collider>().Enabled = false;
        AcceptOptionInput();
        return Task.CompletedTask;
    }

    public sealed record objectParent(SceneObject[] leftObjects, SceneObject[] rightObjects);
}
