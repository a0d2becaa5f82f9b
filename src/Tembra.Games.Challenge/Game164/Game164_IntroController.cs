/*
 * Practice alternates between taps and timeline sections. IntroStarQuestionAsked readies the
 * stars, opens input and pauses. TouchStar closes input, sends the star off and plays its section,
 * at whose end IntroStarCorrectAnswerFinished pauses again, raises the count, and either reopens
 * input or plays the closing section. introCanClickStarObject and currentStarTouchCount carry the
 * state between these calls.
 */
namespace Tembra.Games.Challenge.Game164;

/// <summary>
/// The telescope opens the game. Three stars are then counted for practice, with an arrow over the next one.
/// </summary>
public sealed class Game164_IntroController : TapThroughIntro
{
    public const int PracticeStars = 3;

    public required double[] TelescopeAnswerJumpTime;

    /// <summary>The section for each practice star, and the one after the last.</summary>
    public required double[] starAnswerJumpTime;
    public required double starPromptTime;
    public required SceneObject[] starIntroObject;
    public required SceneObject arrowObject;
    public bool introCanClickStarObject;

    /// <summary>
    /// Goes up when a star's section has finished, not at the tap, so TouchStar reads the number of
    /// stars done before this one.
    /// </summary>
    private int currentStarTouchCount;

    protected override double[] TaskAnswers => TelescopeAnswerJumpTime;
    private static Game164_ChallengeController game164_ChallengeController =>
        World.Find<Game164_ChallengeController>()!;

    public void IntroStarQuestionAsked()
    {
        Game164_ChallengeController.Ready(starIntroObject);
        introCanClickStarObject = true;
        ArrowController(true);
        gameController.SwitchAvatar(true);
        IntroStarPromptFinished();
    }

    public void IntroStarRepeatPrompt() => Play(starPromptTime);

    public void IntroStarPromptFinished() => timeLineManager.Pause();

    public void TouchStar(int seqId)
    {
        // The row is counted from its last index down: with five stars, only 4, then 3, then 2 is
        // accepted.
        if (!introCanClickStarObject || seqId != starIntroObject.Length - 1 - currentStarTouchCount)
            return;
        // The last practice star has no next one to point at. In a row of three its seqId is 0, so
        // seqId - 1 would be out of range.
        if (currentStarTouchCount == PracticeStars - 1)
            ArrowController(false);
        else
            PointAt(starIntroObject[seqId - 1].Parent!);
        introCanClickStarObject = false;
        game164_ChallengeController.SendOff(starIntroObject[seqId], seqId);
        IntroStarInteraction(currentStarTouchCount);
    }

    public void IntroStarCorrectAnswerFinished()
    {
        IntroStarPromptFinished();
        introCanClickStarObject = ++currentStarTouchCount < PracticeStars;
        if (!introCanClickStarObject)
            IntroStarInteraction(PracticeStars);
    }

    public void ArrowController(bool show) => arrowObject.Active = show;

    public void ChangeStarFace(bool show) => game164_ChallengeController.ChangeStarFace(starIntroObject, show);

    private void IntroStarInteraction(int count) => Play(starAnswerJumpTime[count]);

    private void Play(double section) => timeLineManager.PauseAndJumpToTime(section);

    private void PointAt(SceneObject place)
    {
        // The animator is off during the flight and comes back on at landing, so that the two do
        // not move the arrow at once.
        var bounce = arrowObject.Require<Animator>();
        bounce.Enabled = false;
        TransformAnimation.Fly(
            arrowObject,
            place.Position + Game164_ChallengeController.AboveStar,
            withScaling: false,
            _ => bounce.Enabled = true
        );
    }
}
