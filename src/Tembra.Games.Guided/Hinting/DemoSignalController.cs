/*
 * Lets signals play the demonstration and set the count of completed challenges to full, which the
 * end of the game does as well.
 */
namespace Tembra.Games.Guided.Hinting;

/// <summary>A signal plays the demonstration, and another gives full marks, since a skipped challenge earns nothing.</summary>
public abstract class DemoSignalController : HintingController
{
    public const int GradedChallenges = 3;
    private const double RevealTime = 0.35;

    public override PlayRules PlayRules => PlayRules.DemoBySignal;
    public override int? HintedOption => 0;

    protected override HintMoments HintMoments => HintMoments.AfterQuestion | HintMoments.AfterWrongAnswer;

    /// <summary>
    /// The object is only pressed, and the answer is judged by index, so both have to mean the same
    /// option.
    /// </summary>
    public void DemoAnswerPlay(SceneObject correctAnswerObject)
    {
        PressOn(correctAnswerObject);
        CheckForCorrectAnswer(FixedDemoOption ?? demoAnswerId);
    }

    public void FadeInOutOptionSprites() => ShowSpriteImmediately(RevealTime);

    public override void StartEndGameAnimation()
    {
        // Set before the base class starts the ending. It assigns 3 instead of adding, so repeated
        // calls change nothing.
        UpdateSuccessfullCompleteChallenges();
        base.StartEndGameAnimation();
    }

    public void UpdateSuccessfullCompleteChallenges() =>
        uniGameControllerInstance.successfullCompleteChallenges = GradedChallenges;
}
