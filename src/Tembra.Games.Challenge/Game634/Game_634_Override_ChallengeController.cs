/*
 * Ties the antenna and the avatar's two views to the course of a tapping round. A correct answer
 * switches the antenna on, and it goes dark when the next options are revealed or when the last
 * feedback is over. A wrong answer turns the avatar to the side view, and ResetAvatar brings back
 * the front one. Turn makes each change of view and moves the keyboard focus along with it.
 */
using Tembra.Art.Children;

namespace Tembra.Games.Challenge.Game634;

/// <summary>A right answer makes an antenna glow, and after a wrong one the avatar looks up at it.</summary>
public sealed class Game_634_Override_ChallengeController : ChallengeTapController
{
    public const int Challenges = 8;
    public const string Glow = "anteenaGlow";
    public const string Stop = "anteenaStop";
    public const string On = "anteenaOn";

    private const double RevealDelay = 0.3;
    private const double RevealTime = 0.45;

    public required Animator anteenaAnimator;
    public required SceneObject avatarFront;
    public required SceneObject avatarSide;
    public required Game_634_Override_KeyboardAccessibilityManager keyboardAccessibilityManager;

    public override PlayRules PlayRules { get; } = PlayRules.RewardAndSound with { ThirdWrongAnswer = null };

    public override void QuestionFinished()
    {
        OpenChallenge(ChallengeId);
        ResetAvatar();
    }

    public override void Celebrate()
    {
        // The front view has to be active before it is told to celebrate, as a wrong answer may
        // have left the side view showing.
        ResetAvatar();
        avatarFront.Require<AvatarController>().PlayAnimation(StageCharacter.Celebration);
    }

    protected override void OnFeedbackOver(int challenge)
    {
        // Earlier challenges leave the antenna on until FadeInAllOptions turns it off; after
        // challenge 8 no further reveal is counted on, so it is done here.
        if (challenge == Challenges)
            SwitchAntenna(isOn: false);
    }

    public override void SkipAnimFinished()
    {
        base.SkipAnimFinished();
        ResetAvatar();
    }

    public void FadeInAllOptions() =>
        Run(async () =>
        {
            // The antenna goes dark before the 0.3 second wait. The fades after it are not
            // awaited, so the options appear together.
            SwitchAntenna(isOn: false);
            await WaitForSecondAsync(RevealDelay);
            foreach (var option in Options)
                FadeInOptionSpritesNew(option);
        });

    protected override void OnAnswer(Answer answer) =>
        Run(() => VisualEffetManager.MouseOverEffect(WiggleTarget(answer.Index)!));

    protected override void OnCorrect(Answer answer) => SwitchAntenna(isOn: true);

    protected override void ReactToWrongAnswer()
    {
        AvatarIncorrectAnsBehaviour();
        keyboardAccessibilityManager.OptionsUpdated();
    }

    protected override SceneObject? WiggleTarget(int option) => OptionObject(option).Parent;

    private void ResetAvatar() => Turn(avatarSide, avatarFront);

    private void AvatarIncorrectAnsBehaviour()
    {
        // The side view is shown first, so that its animator is active when the trigger arrives.
        Turn(avatarFront, avatarSide);
        avatarSide.Require<AvatarController>().FireTrigger(ChildMoves.LookUp);
    }

    private void Turn(SceneObject from, SceneObject to)
    {
        (from.Active, to.Active) = (false, true);
        keyboardAccessibilityManager.ReplaceGameObject(from, to);
    }

    private void FadeInOptionSpritesNew(OptionDataContainer option) => FadeEach(option.FadingSprites(), 1, RevealTime);

    private void SwitchAntenna(bool isOn)
    {
        // The trigger starts or ends the glow, and the bool keeps the pulsing going, so the two
        // are set together.
        anteenaAnimator.SetTrigger(isOn ? Glow : Stop);
        anteenaAnimator.SetBool(On, isOn);
    }
}

/// <summary>The focus follows the avatar from one of its views to the other.</summary>
public sealed class Game_634_Override_KeyboardAccessibilityManager : StageKeyboard
{
    public void ReplaceGameObject(SceneObject toReplace, SceneObject newGameObject)
    {
        // The focus moves only if it was on the view being hidden; a child who has focused an
        // option keeps it there.
        if (tempHighlightedObject == toReplace)
            HighlightAndUnHighlightOption(newGameObject);
    }
}
